using System.Globalization;
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer;

/// A room whose players are all in the same round. They may join at any second and send one "MD" a round. The result is
/// drawn, charged and paid in one step, so a round is either complete or void; "PMR" and "MR" only report it.
public class TimedRoom(string id, BetGame game, RoundCycle cycle) : Room(id)
{
    const int ResultsRemembered = 15;

    readonly RoundPlays plays = new();
    readonly Queue<string> past = [];
    List<Seat> listeners = [], latecomers = [];
    RoundTime round = null!;
    bool areWinsTold;

    protected virtual string BetCommand => "MD";

    /// Whether the tables count the seconds themselves, from the one they are told on joining. They are always told that
    /// no result is to come, or their session would count as well.
    protected virtual bool IsCounted => false;

    /// Whether a player's second bets in a round replace the first. If false, they are refused.
    protected virtual bool SecondBetsReplace => false;

    /// Whether a player who sat down within a second of the draw is sent the result as an onlooker, for the table's
    /// strip. If he has bets, he has already received their win as a top-up.
    protected virtual bool TellsLatecomers => false;

    /// The lowest second that is sent to the tables. Some take the first seconds of a round to mean that the clock is
    /// stopped.
    protected virtual int FirstSecondTold => 0;

    protected RoundCycle Cycle => cycle;

    /// The second of the running round, as it is sent to the tables.
    protected int Second => Math.Max(round.Second, FirstSecondTold);

    /// The result of the running round; null until the draw.
    protected string? Drawn { get; private set; }

    protected bool IsDrawn => Drawn != null;

    /// The last results, oldest first.
    protected IReadOnlyCollection<string> Past => past;

    protected TimeSpan UntilNextRound => round.Until(round.Length);

    /// How long the running round has lasted.
    public TimeSpan IntoRound => round.Elapsed;

    protected override void Open()
    {
        if (!(0 < cycle.DrawAt && cycle.DrawAt <= cycle.PayAt && cycle.PayAt < cycle.Length))
            throw new ArgumentException($"{Id}: draw at {cycle.DrawAt}, pay at {cycle.PayAt} of {cycle.Length} s is no round");
        round = new RoundTime(Clock, cycle);
        At(cycle.DrawAt, Draw);
    }

    protected override void Describe(Seat seat, NetObject state)
    {
        var willHearResult = round.Until(cycle.DrawAt) > ArrivalTime;
        state.PutUtfString("resultToCome", willHearResult && !IsCounted ? "1" : "0");
        state.PutUtfString("takebtnflag", "0");
        state.PutUtfString("betssent", HasBets(seat) ? "1" : "0");
        state.PutUtfString("actualtime", Milliseconds(round.Elapsed));
        state.PutUtfString("nextHandStart", Milliseconds(UntilNextRound));
        state.PutUtfString("pastresults", string.Join('`', past.Select(PastText)));
        state.PutInt("timer", Second);
    }

    protected override void Handle(Seat seat, string command, NetObject parameters)
    {
        if (command == BetCommand)
            TakeBets(seat, parameters);
        else if (command == "GET_TIME")
            SendTime(seat);
    }

    /// Sends a player who sat down just before the draw what he has missed, if the room tells him what he has won.
    protected override void Welcome(Seat seat)
    {
        if (!listeners.Contains(seat))
            return;
        Announce(seat);
        if (areWinsTold)
            TellWin(seat);
    }

    /// Keeps the player's bets in the round. He is told of a win wherever he is.
    protected override void Leave(Seat seat)
    {
    }

    protected override string DrawResult(Random chance) => game.Draw(chance);

    protected override bool CanCome(string result) => game.CanCome(result);

    protected override bool TellsResultsTo(Seat seat) => seat.HasArrived;

    /// Returns a result as it is written in "pastresults".
    protected virtual string PastText(string result) => result;

    /// Returns the length in seconds of a round with this result.
    protected virtual int LengthOf(string result) => cycle.Length;

    protected virtual void OnRoundBegan()
    {
    }

    protected virtual void SendTime(Seat seat) => seat.Send("TIME", Time());

    protected virtual NetObject Time()
    {
        var time = new NetObject();
        time.PutUtfString("game_name", Id);
        time.PutInt("timer", Second);
        return time;
    }

    /// Pays the hand's win, just before the hand is settled. A room whose wins must be taken holds them here.
    protected virtual void Pay(Hand hand, Wager wager, string result) => hand.Pay(wager.PaysBack(result));

    /// Returns the "PMR" that is sent to all players, or null if the tables don't know this message.
    protected virtual NetObject? Announcement(string result)
    {
        var message = new NetObject();
        message.PutUtfString("result", result);
        return message;
    }

    /// Returns the "MR" for one player. The hand is null if he has none in this round.
    protected virtual NetObject Answer(Seat seat, Hand? hand, IReadOnlyList<Bet> bets, string result)
    {
        var message = new NetObject();
        message.PutUtfString("winamount", Chips.Text(hand?.Win ?? 0));
        message.PutUtfString("handid", (hand?.Number ?? 0).ToString());
        message.PutUtfString("realchips", Chips.Text(seat.Balance));
        message.PutUtfString("comment", "0");
        return message;
    }

    /// Refuses a player's bets. His table closes, since it shows stakes that were never charged.
    protected virtual void Refuse(Seat seat)
    {
        var message = new NetObject();
        message.PutUtfString("comment", "Request Arrived At Invalid Time");
        message.PutUtfString("realchips", Chips.Text(seat.Balance));
        seat.Send("INVALID_BET", message);
    }

    protected bool HasBets(Seat seat) => plays.Of(seat) != null;

    protected static string Milliseconds(TimeSpan time) => ((long)time.TotalMilliseconds).ToString(CultureInfo.InvariantCulture);

    void TakeBets(Seat seat, NetObject move)
    {
        try
        {
            var wager = game.Accept(move);
            if (wager.Total == 0)
                return;
            if (IsDrawn)
                throw new BetRefused("the result is drawn");
            if (HasBets(seat) && !SecondBetsReplace)
                throw new BetRefused("there are bets in this round already");
            plays.Stake(seat, wager);
        }
        catch (BetRefused refusal)
        {
            Log($"refused {seat.Name}: {refusal.Message}");
            Refuse(seat);
        }
    }

    void Draw()
    {
        At(cycle.PayAt, TellWins);
        var result = Drawn = TakeResult();
        round.EndAt(LengthOf(result));
        past.Enqueue(result);
        if (past.Count > ResultsRemembered)
            past.Dequeue();
        SettleAll(result);
        listeners = [.. Seats.Where(TellsResultsTo)];
        latecomers = TellsLatecomers ? [.. Seats.Except(listeners)] : [];
        listeners.FindAll(seat => seat.HasArrived).ForEach(Announce);
    }

    void Announce(Seat seat)
    {
        if (Announcement(Drawn!) is { } announcement)
            seat.Send("PMR", announcement);
    }

    /// Settles all hands. One that can't be settled is void and the others count, or one player could undo the round for
    /// everybody.
    void SettleAll(string result)
    {
        var paid = plays.Pay((hand, wager) => Pay(hand, wager, result), Log);
        foreach (var name in plays.VoidAllBut(paid.Except(SettleApart(result, paid))))
        {
            if (Seats.FirstOrDefault(seat => seat.Name == name) is { } seat)
                Refuse(seat);
        }
    }

    void TellWins()
    {
        At(round.Length, BeginRound);
        areWinsTold = true;
        listeners.Intersect(Seats).Where(seat => seat.HasArrived).ToList().ForEach(TellWin);
        foreach (var seat in latecomers.Intersect(Seats))
            seat.Send("MR", Answer(seat, null, [], Drawn!));
    }

    void TellWin(Seat seat)
    {
        var play = plays.Of(seat);
        seat.Send("MR", Answer(seat, play?.Hand, play?.Wager.Bets ?? [], Drawn!));
    }

    void BeginRound()
    {
        areWinsTold = false;
        round.BeginNext();
        plays.Clear();
        listeners.Clear();
        Drawn = null;
        At(cycle.DrawAt, Draw);
        OnRoundBegan();
    }

    void At(int second, Action action)
    {
        var wait = round.Until(second);
        After(wait > TimeSpan.Zero ? wait : TimeSpan.Zero, action);
    }
}
