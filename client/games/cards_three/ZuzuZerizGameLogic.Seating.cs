/*
 * Keeps the seats on screen in step with the table's player list. RequestSeat asks the house for a
 * place and TakeSeat handles the reply; FillPlayers and Seat apply the lists and newcomers that
 * the house sends. Seat writes to both tableref and the seat ring, so that the two match.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.CardsThree;

namespace Salon.Client.CardsThree;

/// The player's own seat, and other players who come and go.
public sealed partial class ZuzuZerizGameLogic
{
    const int PreferredSeat = 4;

    SeatRing seats = null!;

    public int echoPlayerCount() => tableref.PlayersList.Count;

    /// Shows the seats of all known players, unless there are fewer free decks than that.
    public void EnableDeck(int deckToEnable)
    {
        if (seats.GetAvailableDeck() < deckToEnable)
            return;
        foreach (var name in tableref.PlayersList)
            seats.enablePos(tableref.getPlayerInstanceByName(name)!.Position);
    }

    void RequestSeat()
    {
        if (string.IsNullOrWhiteSpace(tableref.getTableId()))
        {
            Log.Warning("Oops tableid is null");
            return;
        }
        // Only a provisional value: TakeSeat replaces it with the allotted seat, or with -1 if the
        // house refuses.
        tableref.SelfPosition = PreferredSeat;
        AwaitAnswer();
        Send("JOIN", ThreeCardRequests.Seat(tableref.getTableId(), PreferredSeat));
    }

    void TakeSeat(NetObject message)
    {
        Answered();
        if (!message.ContainsKey("comment") || message.GetInt("status") != ThreeCardRules.Seated)
        {
            tableref.SelfPosition = -1;
            Alerts.Show("There is no free seat at this table", AlertKind.Waiting);
            return;
        }
        tableref.SelfPosition = message.GetInt("allotedseat");
        seats.TurnTo(tableref.SelfPosition);
        seats.Show(tableref.Seat(loggedUser, tableref.SelfPosition, 0));
        if (message.GetIntArray("acs")?.Length > 0)
            Send("TI", new());
    }

    /// Updates the players. Those that the house doesn't list have left.
    void FillPlayers(NetObject message)
    {
        if (message.GetNetArray("playersinfo") is not { } players)
            return;
        // An entry with a value of the wrong type yields -1 here, and the others are still seated.
        int[] taken = [.. players.Cast<INetObject>().Select(player => Seat(player, "userid", "position", "realchips"))];
        seats.KeepOnly(taken);
        // While vactions holds something, the sign belongs to the current turn and is left alone.
        if (vactions.Length == 0)
            controls.Offer([], taken.Length > 1 ? AwaitingADeal : AwaitingPlayers);
    }

    /// Seats a player. Returns the position.
    int Seat(INetObject message, string name, string position, string chips)
    {
        try
        {
            // All three values are read before tableref.Seat runs, so a value of the wrong type
            // changes neither the table nor the ring.
            seats.Show(tableref.Seat(message.GetUtfString(name), message.GetInt(position), message.GetDouble(chips)));
            return message.GetInt(position);
        }
        catch (InvalidCastException error)
        {
            Log.Warning("*******Exception" + error.Message);
            return -1;
        }
    }
}
