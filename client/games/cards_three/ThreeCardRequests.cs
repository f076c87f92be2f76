/*
 * Builds the messages for choosing a table, taking a seat and betting. Seat extends the object
 * made by Table, so a change to the table's key reaches both.
 */
using Salon.Net;

namespace Salon.Client.CardsThree;

/// The requests that the list and the table send to the house.
static class ThreeCardRequests
{
    public static NetObject Table(string id)
    {
        var request = new NetObject();
        request.PutUtfString("tid", id);
        return request;
    }

    public static NetObject Seat(string tableId, int position)
    {
        var request = Table(tableId);
        request.PutInt("pos", position);
        return request;
    }

    /// <summary>
    /// A blind bet sends the table's Minbet with type 1, any other its Maxbet with type 2. The
    /// single bet still travels in an array.
    /// </summary>
    public static NetObject Bet(ZuzuZerizTable table, bool isBlind)
    {
        var bet = new NetObject();
        bet.PutInt("bpos", table.SelfPosition);
        bet.PutDouble("ba", isBlind ? table.Minbet : table.Maxbet);
        bet.PutInt("bt", isBlind ? 1 : 2);
        var bets = new NetArray();
        bets.AddNetObject(bet);
        var request = new NetObject();
        request.PutNetArray("bets", bets);
        return request;
    }
}
