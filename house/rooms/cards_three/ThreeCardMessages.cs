using Salon.Net;
using Salon.Rules.CardsThree;

namespace Salon.GameServer.CardsThree;

/// The messages of a three-card table. seats: by position, null if free.
static class ThreeCardMessages
{
    public static NetObject NoSeat() => Status(ThreeCardRules.Seated + 1, "no seat");

    public static NetObject Seated(int position)
    {
        var told = Status(ThreeCardRules.Seated, "ok");
        told.PutInt("allotedseat", position);
        told.PutIntArray("acs", [(int)ThreeCardAction.BLIND]);
        told.PutInt("time", ThreeCardRules.TurnSeconds);
        return told;
    }

    public static NetObject Newcomer(Seat seat, int position) => Player(seat, position, "newplayer", "newplayerpos", "newplayerchips");

    public static NetObject Table(string id, Seat?[] seats, bool isPlaying)
    {
        var told = new NetObject();
        told.PutBool("gamestarted", isPlaying);
        told.PutUtfString("tableid", id);
        told.PutInt("time", ThreeCardRules.TurnSeconds);
        told.PutNetArray("playersinfo", Players(seats, "userid", "position", "realchips"));
        return told;
    }

    public static NetObject Boot(Seat?[] seats)
    {
        var told = new NetObject();
        told.PutNetArray("BI", Players(seats, "name", "pos", "rc"));
        return told;
    }

    public static NetObject At(int position)
    {
        var told = new NetObject();
        told.PutInt("cutp", position);
        return told;
    }

    public static NetObject Turn(int position, string name)
    {
        var told = At(position);
        told.PutDouble("minb", ThreeCardRules.Boot);
        told.PutDouble("maxb", 2 * ThreeCardRules.Boot);
        told.PutUtfString("ut", name);
        return told;
    }

    public static NetObject Actions(string name, ThreeCardAction[] actions)
    {
        var told = new NetObject();
        told.PutIntArray("acs", [.. actions.Select(action => (int)action)]);
        told.PutUtfString("name", name);
        return told;
    }

    static NetObject Status(int status, string comment)
    {
        var told = new NetObject();
        told.PutInt("status", status);
        told.PutUtfString("comment", comment);
        return told;
    }

    static NetArray Players(Seat?[] seats, string nameKey, string positionKey, string chipsKey)
    {
        var players = new NetArray();
        foreach (var (position, seat) in seats.Index())
        {
            if (seat != null)
                players.AddNetObject(Player(seat, position, nameKey, positionKey, chipsKey));
        }
        return players;
    }

    static NetObject Player(Seat seat, int position, string nameKey, string positionKey, string chipsKey)
    {
        var player = new NetObject();
        player.PutUtfString(nameKey, seat.Name);
        player.PutInt(positionKey, position);
        player.PutDouble(chipsKey, (double)seat.Balance);
        return player;
    }
}
