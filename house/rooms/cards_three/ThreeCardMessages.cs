/*
 * Builds the messages of a three-card table and sends none itself. A player's position is his
 * index in the seats array. Newcomer, Table and Boot all describe players through Player, with the
 * same three values under different keys. Names and balances are read when a message is built, so
 * chips have to be moved before that if the message is to show it.
 */
using Salon.Net;
using Salon.Rules.CardsThree;

namespace Salon.GameServer.CardsThree;

/// The messages of a three-card table. seats: by position, null if free.
static class ThreeCardMessages
{
    /// <summary>
    /// One more than the status of success, so the two can't be confused.
    /// </summary>
    public static NetObject NoSeat() => Status(ThreeCardRules.Seated + 1, "no seat");

    public static NetObject Seated(int position)
    {
        var message = Status(ThreeCardRules.Seated, "ok");
        message.PutInt("allotedseat", position);
        // The only action offered at this point is BLIND, sent as its enum value.
        message.PutIntArray("acs", [(int)ThreeCardAction.BLIND]);
        message.PutInt("time", ThreeCardRules.TurnSeconds);
        return message;
    }

    public static NetObject Newcomer(Seat seat, int position) => Player(seat, position, "newplayer", "newplayerpos", "newplayerchips");

    public static NetObject Table(string id, Seat?[] seats, bool isPlaying)
    {
        var message = new NetObject();
        message.PutBool("gamestarted", isPlaying);
        message.PutUtfString("tableid", id);
        message.PutInt("time", ThreeCardRules.TurnSeconds);
        message.PutNetArray("playersinfo", Players(seats, "userid", "position", "realchips"));
        return message;
    }

    /// <summary>
    /// Lists the same players as Table, but under the keys "name", "pos" and "rc".
    /// </summary>
    public static NetObject Boot(Seat?[] seats)
    {
        var message = new NetObject();
        message.PutNetArray("BI", Players(seats, "name", "pos", "rc"));
        return message;
    }

    public static NetObject At(int position)
    {
        var message = new NetObject();
        message.PutInt("cutp", position);
        return message;
    }

    /// <summary>
    /// Extends At, so "cutp" is in both messages. The limits follow from the boot alone: a boot of
    /// 5 gives 5 and 10.
    /// </summary>
    public static NetObject Turn(int position, string name)
    {
        var message = At(position);
        message.PutDouble("minb", ThreeCardRules.Boot);
        message.PutDouble("maxb", 2 * ThreeCardRules.Boot);
        message.PutUtfString("ut", name);
        return message;
    }

    public static NetObject Actions(string name, ThreeCardAction[] actions)
    {
        var message = new NetObject();
        // The codes keep the order of the given array, and an empty array is sent as an empty
        // list.
        message.PutIntArray("acs", [.. actions.Select(action => (int)action)]);
        message.PutUtfString("name", name);
        return message;
    }

    static NetObject Status(int status, string comment)
    {
        var message = new NetObject();
        message.PutInt("status", status);
        message.PutUtfString("comment", comment);
        return message;
    }

    static NetArray Players(Seat?[] seats, string nameKey, string positionKey, string chipsKey)
    {
        var players = new NetArray();
        // Free seats are left out of the list but still counted, so positions stay true: with
        // seats 0 and 2 taken, the two entries say 0 and 2.
        foreach (var (position, seat) in seats.Index())
        {
            if (seat != null)
                players.AddNetObject(Player(seat, position, nameKey, positionKey, chipsKey));
        }
        return players;
    }

    /// <summary>
    /// The caller names the keys, because each message calls the same values something else.
    /// </summary>
    static NetObject Player(Seat seat, int position, string nameKey, string positionKey, string chipsKey)
    {
        var player = new NetObject();
        player.PutUtfString(nameKey, seat.Name);
        player.PutInt(positionKey, position);
        player.PutDouble(chipsKey, (double)seat.Balance);
        return player;
    }
}
