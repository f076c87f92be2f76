using Salon.Net;
using Salon.Rules.CardsThree;
using static Salon.Rules.CardsThree.ThreeCardAction;

namespace Salon.GameServer.CardsThree;

/// Five seats. While two or more are taken, hand follows hand: boot, deal, and turns until one player is left or a show
/// is asked for.
sealed class ThreeCardTable(string id, Func<TimeSpan, Action, IDisposable> after)
{
    const int Nobody = -1, TurnSeconds = 20, PauseSeconds = 3, BootSeconds = 2;

    readonly Seat?[] seats = new Seat?[ThreeCardRules.Seats];
    readonly List<int> inHand = [];
    IDisposable? alarm;
    int turn = Nobody, opener = Nobody;

    public string Id => id;

    public bool IsFull => !seats.Contains(null);

    IEnumerable<int> Taken => Enumerable.Range(0, seats.Length).Where(position => seats[position] != null);

    ThreeCardAction[] ValidActions => [BLIND, CALL, PACK, inHand.Count > 2 ? SLIDESHOW : SHOW];

    public static NetObject Status(int status, string comment)
    {
        var told = new NetObject();
        told.PutInt("status", status);
        told.PutUtfString("comment", comment);
        return told;
    }

    public bool Seats(Seat seat) => seats.Contains(seat);

    /// At the wished seat if it is free, else at the first that is. Answers whether there was one.
    public bool Join(Seat seat, int wished)
    {
        var isNew = !Seats(seat);
        var position = isNew && (uint)wished < seats.Length && seats[wished] == null ? wished : Array.IndexOf(seats, isNew ? null : seat);
        if (position < 0)
            return false;
        if (isNew)
            TellAll("NEWJOIN", Newcomer(seat, position));
        seats[position] = seat;
        var answer = Status(ThreeCardRules.Seated, "ok");
        answer.PutInt("allotedseat", position);
        answer.PutIntArray("acs", [(int)BLIND]);
        answer.PutInt("time", TurnSeconds);
        seat.Tell("JOIN_RES", answer);
        if (alarm == null)
            AwaitHand();
        return true;
    }

    public void Leave(Seat seat)
    {
        var position = Array.IndexOf(seats, seat);
        seats[position] = null;
        Pack(position);
    }

    /// What isn't this player's to do now changes nothing.
    public void Act(Seat seat, string command)
    {
        if (turn == Nobody || seats[turn] != seat)
            return;
        switch (Array.Find(ValidActions, action => ThreeCardRules.CommandOf(action) == command))
        {
            case PACK:
                Pack(turn);
                break;
            case SHOW:
                EndHand();
                break;
            case not NONE:
                BeginTurn(After(turn));
                break;
        }
    }

    public NetObject Describe()
    {
        var told = new NetObject();
        told.PutBool("gamestarted", inHand.Count > 0);
        told.PutUtfString("tableid", id);
        told.PutInt("time", TurnSeconds);
        told.PutNetArray("playersinfo", Players("position", "userid", "realchips"));
        return told;
    }

    static NetObject Newcomer(Seat seat, int position)
    {
        var told = new NetObject();
        told.PutUtfString("newplayer", seat.Name);
        told.PutInt("newplayerpos", position);
        told.PutDouble("newplayerchips", (double)seat.Balance);
        return told;
    }

    static NetObject At(int position)
    {
        var told = new NetObject();
        told.PutInt("cutp", position);
        return told;
    }

    NetArray Players(string positionKey, string nameKey, string chipsKey)
    {
        var players = new NetArray();
        foreach (var position in Taken)
        {
            var player = new NetObject();
            player.PutInt(positionKey, position);
            player.PutUtfString(nameKey, seats[position]!.Name);
            player.PutDouble(chipsKey, (double)seats[position]!.Balance);
            players.AddNetObject(player);
        }
        return players;
    }

    void AwaitHand() => In(PauseSeconds, Boot);

    void Boot()
    {
        if (Taken.Count() < 2)
            return;
        inHand.AddRange(Taken);
        // A table counts the players it knows when the boot comes.
        TellAll("TIR", Describe());
        var boot = new NetObject();
        boot.PutNetArray("BI", Players("pos", "name", "rc"));
        TellAll("BI", boot);
        In(BootSeconds, () =>
        {
            BeginTurn(opener = After(opener));
            TellAll("SG", At(opener));
        });
    }

    void BeginTurn(int position)
    {
        turn = position;
        var told = At(turn);
        told.PutDouble("minb", ThreeCardRules.Boot);
        told.PutDouble("maxb", 2 * ThreeCardRules.Boot);
        told.PutUtfString("ut", seats[turn]!.Name);
        TellAll("CT", told);
        TellActions(seats[turn]!.Name, ValidActions);
        In(TurnSeconds, () =>
        {
            TellAll("TOP", At(turn));
            Pack(turn);
        });
    }

    void Pack(int position)
    {
        if (!inHand.Remove(position))
            return;
        if (inHand.Count < 2)
            EndHand();
        else if (position == turn)
            BeginTurn(After(turn));
        else if (turn != Nobody)
            TellActions(seats[turn]!.Name, ValidActions);
    }

    void EndHand()
    {
        inHand.Clear();
        turn = Nobody;
        TellActions("", []);
        AwaitHand();
    }

    int After(int position) => inHand.FirstOrDefault(other => other > position, inHand[0]);

    void TellActions(string name, ThreeCardAction[] actions)
    {
        var told = new NetObject();
        told.PutIntArray("acs", [.. actions.Select(action => (int)action)]);
        told.PutUtfString("name", name);
        TellAll("VAC", told);
    }

    void TellAll(string command, NetObject told)
    {
        foreach (var seat in seats.OfType<Seat>().ToList())
            seat.Tell(command, told);
    }

    /// One thing is waited for at a time.
    void In(int seconds, Action action)
    {
        alarm?.Dispose();
        alarm = after(TimeSpan.FromSeconds(seconds), () =>
        {
            alarm = null;
            action();
        });
    }
}
