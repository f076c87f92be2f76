using Salon.Net;
using Salon.Rules.CardsThree;
using static Salon.Rules.CardsThree.ThreeCardAction;

namespace Salon.GameServer.CardsThree;

/// A table with five seats. While at least two are taken, one hand follows another: boot, deal, then turns until only one
/// player is left or a player asks for a show.
sealed class ThreeCardTable(string id, Func<TimeSpan, Action, IDisposable> after)
{
    const int Nobody = -1, PauseSeconds = 3, BootSeconds = 2;

    readonly Seat?[] seats = new Seat?[ThreeCardRules.Seats];
    readonly List<int> inHand = [];
    IDisposable? alarm;
    int turn = Nobody, opener = Nobody;

    public string Id => id;

    public bool IsFull => !seats.Contains(null);

    IEnumerable<int> Taken => Enumerable.Range(0, seats.Length).Where(position => seats[position] != null);

    ThreeCardAction[] ValidActions => [BLIND, CALL, PACK, inHand.Count > 2 ? SLIDESHOW : SHOW];

    public bool Seats(Seat seat) => seats.Contains(seat);

    /// Seats the player at the wished seat if it is free, else at the first free one. Returns false if the table is full.
    public bool Join(Seat seat, int wished)
    {
        var isNew = !Seats(seat);
        var position = isNew && (uint)wished < seats.Length && seats[wished] == null ? wished : Array.IndexOf(seats, isNew ? null : seat);
        if (position < 0)
            return false;
        if (isNew)
            SendToAll("NEWJOIN", ThreeCardMessages.Newcomer(seat, position));
        seats[position] = seat;
        seat.Send("JOIN_RES", ThreeCardMessages.Seated(position));
        if (alarm == null)
            AwaitHand();
        return true;
    }

    public void Leave(Seat seat)
    {
        var position = Array.IndexOf(seats, seat);
        seats[position] = null;
        Pack(position);
        // There is no message for leaving, so the remaining players are sent the table as it is now.
        SendToAll("TIR", Describe());
    }

    /// Carries out a player's command. One that he can't give now is ignored.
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

    public NetObject Describe() => ThreeCardMessages.Table(id, seats, isPlaying: inHand.Count > 0);

    void AwaitHand() => In(PauseSeconds, Boot);

    void Boot()
    {
        if (Taken.Count() < 2)
            return;
        inHand.AddRange(Taken);
        // The players' tables count the players they know of when the boot arrives.
        SendToAll("TIR", Describe());
        SendToAll("BI", ThreeCardMessages.Boot(seats));
        In(BootSeconds, () =>
        {
            BeginTurn(opener = After(opener));
            SendToAll("SG", ThreeCardMessages.At(opener));
        });
    }

    void BeginTurn(int position)
    {
        turn = position;
        SendToAll("CT", ThreeCardMessages.Turn(turn, seats[turn]!.Name));
        TellActions(seats[turn]!.Name, ValidActions);
        In(ThreeCardRules.TurnSeconds, () =>
        {
            SendToAll("TOP", ThreeCardMessages.At(turn));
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

    void TellActions(string name, ThreeCardAction[] actions) => SendToAll("VAC", ThreeCardMessages.Actions(name, actions));

    void SendToAll(string command, NetObject message)
    {
        foreach (var seat in seats.OfType<Seat>().ToList())
            seat.Send(command, message);
    }

    /// Runs an action later, in place of any action that is still pending.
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
