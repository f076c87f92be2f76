/*
 * Supplies the names, chips and lines shown for a room. For looks in the fixed table first, then
 * among the copies derived earlier, and only then has Derive build one from the id and stores it.
 * Derive reads the kind of room from words inside the id and gets the name from Humanise. Brief
 * and CategoryMeta are separate helpers that keep nothing.
 */
using System.Text;
using Salon.Client.Mirel.Core;
using RoomInfo = Salon.Client.Mirel.Core.RoomInfo;

namespace Salon.Client.Skins;

/// A large tile's texts about its room. The records are shared, so don't change them.
public static class RoomCopy
{
    /// <summary>
    /// Keyed by the exact id, including case. A duplicate id would make ToDictionary throw when the
    /// class is first used.
    /// </summary>
    static readonly Dictionary<string, RoomInfo> known = new RoomInfo[]
    {
        Make("ERouletteMiniTimer", "MINI TIMER", ["SINGLE ZERO", "MINI TIMER"], "Short timed rounds", Jewel.Sapphire, timed: true,
            neighbours: false),
        Make("ERouletteTimer", "TIMER", ["SINGLE ZERO", "TIMER"], "Timed betting rounds", Jewel.Emerald, timed: true, neighbours: false),
        Make("ERoulette", "CLASSIC", ["SINGLE ZERO", "CLASSIC"], "Play at your own pace", Jewel.Bronze, timed: false, neighbours: false),
        Make("RouletteNeighboursTimer", "NEIGHBOURS", ["NEIGHBOUR BETS", "TIMER"], "Neighbour bets, timed", Jewel.Ruby, timed: true,
            neighbours: true),
    }.ToDictionary(copy => copy.Id!);

    /// <summary>
    /// The key joins id and felt, because one room may appear at different positions; an id has at
    /// most four entries.
    /// </summary>
    static readonly Dictionary<string, RoomInfo> derived = [];

    /// index: the room's position among the live ones, which selects the felt of a room without its own copy.
    public static RoomInfo For(string? roomId, int index)
    {
        var id = roomId ?? "";
        // Adding 4 keeps negative positions in range: 5 gives 1, and −1 gives −1 + 4 = 3.
        var jewel = (index % 4 + 4) % 4;
        var key = $"{id}#{jewel}";
        // A room in the fixed table keeps its own felt, whatever the index.
        return known.GetValueOrDefault(id) ?? derived.GetValueOrDefault(key) ?? (derived[key] = Derive(id, (Jewel)jewel));
    }

    static RoomInfo Derive(string id, Jewel jewel)
    {
        // Case matters here: "SlotsTimer" counts as timed, "slotstimer" doesn't.
        var (timed, neighbours) = (id.Contains("Timer"), id.Contains("Neighbours"));
        (string[] Chips, string Line) words = (neighbours, timed) switch
        {
            (true, true) => (["NEIGHBOUR BETS", "TIMER"], "Neighbour bets with timed rounds"),
            (true, false) => (["NEIGHBOUR BETS"], "Neighbour bets"),
            (false, true) => (["TIMER"], "Timed betting rounds"),
            _ => ([], "Play at your own pace"),
        };
        return Make(id, Humanise(id), words.Chips, words.Line, jewel, timed, neighbours);
    }

    public static RoomInfo Make(string id, string shortName, string[] chips, string shortLine, Jewel jewel, bool timed, bool neighbours) =>
        new()
        {
            Id = id,
            ShortName = shortName,
            Chips = chips,
            ShortLine = shortLine,
            Jewel = jewel,
            Timed = timed,
            Neighbours = neighbours
        };

    /// "ThreeReelSlots" becomes THREE REEL SLOTS.
    public static string Humanise(string? id)
    {
        var words = new StringBuilder();
        for (var i = 0; i < id?.Length; i++)
        {
            var isGap = id[i] is '_' or '-' or ' ';
            // Adds a space only after a letter or digit already written, so "_big__win" becomes
            // "BIG WIN" without double gaps.
            if ((isGap || BeginsWord(id, i)) && words.Length > 0 && words[^1] != ' ')
                words.Append(' ');
            if (!isGap)
                words.Append(char.ToUpperInvariant(id[i]));
        }
        return words.ToString().Trim();
    }

    /// <summary>
    /// A word begins at a capital after a small letter, or at the last capital of a run when a
    /// small letter follows: "VIPRoom" splits before the R into "VIP ROOM". Digits start no word,
    /// so "Slots3" stays whole.
    /// </summary>
    static bool BeginsWord(string id, int i) =>
        i > 0 && char.IsUpper(id[i])
            && (char.IsLower(id[i - 1]) || char.IsUpper(id[i - 1]) && i + 1 < id.Length && char.IsLower(id[i + 1]));

    /// For tiles where the short line doesn't fit.
    public static string Brief(RoomInfo? copy) => copy switch
    {
        null => "",
        { Timed: false } => copy.Neighbours ? "Neighbour bets" : "At your pace",
        _ => copy.Id?.Contains("Mini") == true ? "Short rounds" : "Timed rounds",
    };

    /// <summary>
    /// Counts playable and coming rooms together: 2 and 1 give "3 TABLES".
    /// </summary>
    public static string CategoryMeta(int live, int soon) => (live + soon) switch
    {
        <= 0 => "",
        1 => "1 TABLE",
        var count => $"{count} TABLES",
    };
}
