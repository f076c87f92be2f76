/*
 * Holds who sits at the three-card table and the current bet limits. PlayerDetails finds a player
 * by KeyOf's form of the name, and PlayersList keeps the order of arrival; Seat fills both, so a
 * name in one is also in the other. Players who lose their seat to another stay in both with
 * position -1.
 */
using Salon.Rules.CardsThree;

namespace Salon.Client.CardsThree;

/// A player at the table, as sent by the house. Names are trimmed and in lower case.
public class Player
{
    public string Name { get; set; } = "";

    public int Position { get; set; } = -1;

    public double RealChips { get; set; }

    public List<BetDetails> bets { get; } = [];
}

public sealed record BetDetails;

public sealed class ZuzuZerizPlayer : Player;

public class PokerTable
{
    public Dictionary<string, Player> PlayerDetails { get; } = [];

    /// Names in the order of arrival.
    public List<string> PlayersList { get; } = [];

    /// <summary>
    /// Null becomes an empty key, and " Ace " becomes "ace".
    /// </summary>
    public static string KeyOf(string? name) => (name ?? "").Trim().ToLowerInvariant();

    public Player? getPlayerInstanceByName(string name) => PlayerDetails.GetValueOrDefault(KeyOf(name));
}

public sealed class ZuzuZerizTable(string tableid) : PokerTable
{
    public int SelfPosition { get; set; } = -1;

    public double Minbet { get; set; }

    public double Maxbet { get; set; }

    public string getTableId() => tableid;

    public string getPlayerNameByPosition(int pos) => PlayerDetails.Values.FirstOrDefault(player => player.Position == pos)?.Name ?? "";

    /// Seats a player. The seat's previous player has left.
    public Player Seat(string? name, int position, double chips)
    {
        var key = KeyOf(name);
        // Changing a player's Position inside the loop is allowed, because the dictionary itself
        // stays the same. If the player already holds this seat, the -1 is overwritten below.
        foreach (var other in PlayerDetails.Values.Where(other => other.Position == position))
            other.Position = -1;
        // A returning name keeps its Player object and its place in the order; only position and
        // chips change.
        if (PlayerDetails.TryAdd(key, new ZuzuZerizPlayer { Name = key }))
            PlayersList.Add(key);
        var player = PlayerDetails[key];
        player.Position = position;
        player.RealChips = chips;
        return player;
    }
}

public static class ZuzuZerizActionConstants
{
    public static string getAction(int action) => Enum.GetName((ThreeCardAction)action) ?? "NONE";
}
