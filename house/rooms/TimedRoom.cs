using System.Globalization;
using Salon.Net;

namespace Salon.GameServer;

/// A room whose players are all in the same round. They may join at any second and send one "MD" a round. The result is
/// drawn, charged and paid at one moment, so a round is over or never was; "PMR" and "MR" only tell of it.
public class TimedRoom(string id, BetGame game, Cycle cycle) : Room(id)
{
    const int ResultsRemembered = 15;

    readonly Dictionary<string, (Hand Hand, Wager Wager)> bets = [];
    readonly Queue<string> past = [];
    List<Seat> listeners = [];
    long opened;
    TimeSpan roundBegan;
    string? drawn;

    /// The second of the running round.
    protected int Second => Math.Clamp((int)SinceRoundBegan.TotalSeconds, cycle.FirstSecondTold, cycle.Length - 1);

    protected bool IsDrawn => drawn != null;

    TimeSpan SinceOpening => Clock.GetElapsedTime(opened);

    TimeSpan SinceRoundBegan => SinceOpening - roundBegan;

    protected override void Open()
    {
        opened = Clock.GetTimestamp();
        At(cycle.DrawAt, Draw);
    }

    protected override void Describe(Seat seat, NetObject state)
    {
        var untilNext = (TimeSpan.FromSeconds(cycle.Length) - SinceRoundBegan).TotalMilliseconds;
        var willHearResult = SinceRoundBegan + ArrivalTime < TimeSpan.FromSeconds(cycle.DrawAt);
        state.PutUtfString("resultToCome", willHearResult ? "1" : "0");
        state.PutUtfString("takebtnflag", "0");
        state.PutUtfString("betssent", bets.ContainsKey(seat.Name) ? "1" : "0");
        state.PutUtfString("actualtime", Text(SinceRoundBegan.TotalMilliseconds));
        state.PutUtfString("nextHandStart", Text(untilNext));
        state.PutUtfString("pastresults", string.Join('`', past));
        state.PutInt("timer", Second);
    }

    protected override void Hear(Seat seat, string command, NetObject parameters)
    {
        switch (command)
        {
            case "MD":
                TakeBets(seat, parameters);
                break;
            case "GET_TIME":
                var time = new NetObject();
                time.PutUtfString("game_name", Id);
                time.PutInt("timer", Second);
                seat.Tell("TIME", time);
                break;
        }
    }

    /// The round goes on without the player, who is told of a win wherever he is.
    protected override void Leave(Seat seat)
    {
    }

    protected override string DrawResult(Random chance) => game.Draw(chance);

    protected override bool CanCome(string result) => game.CanCome(result);

    protected override bool TellsResultsTo(Seat seat) => seat.HasArrived;

    /// The "PMR" that goes to everybody.
    protected virtual NetObject Announcement(string result)
    {
        var told = new NetObject();
        told.PutUtfString("result", result);
        return told;
    }

    /// The "MR" of one player, who may have no hand in this round.
    protected virtual NetObject Answer(Seat seat, Hand? hand, string result)
    {
        var told = new NetObject();
        told.PutUtfString("winamount", Chips.Text(hand?.Win ?? 0));
        told.PutUtfString("handid", (hand?.Number ?? 0).ToString());
        told.PutUtfString("realchips", Chips.Text(seat.Balance));
        told.PutUtfString("comment", "0");
        return told;
    }

    /// Bets that were not taken. The player's table closes, since it shows stakes that nobody charged.
    protected virtual void Refuse(Seat seat)
    {
        var told = new NetObject();
        told.PutUtfString("comment", "Request Arrived At Invalid Time");
        told.PutUtfString("realchips", Chips.Text(seat.Balance));
        seat.Tell("INVALID_BET", told);
    }

    void TakeBets(Seat seat, NetObject move)
    {
        try
        {
            var wager = game.Accept(move);
            if (wager.Total == 0)
                return;
            if (IsDrawn || bets.ContainsKey(seat.Name))
                throw new BetRefused(IsDrawn ? "the result is drawn" : "there are bets in this round already");
            bets.Add(seat.Name, (seat.Stake(wager.Total), wager));
        }
        catch (BetRefused refusal)
        {
            Log($"refused {seat.Name}: {refusal.Message}");
            Refuse(seat);
        }
    }

    void Draw()
    {
        At(cycle.PayAt, Pay);
        drawn = TakeResult();
        past.Enqueue(drawn);
        if (past.Count > ResultsRemembered)
            past.Dequeue();
        foreach (var (hand, wager) in bets.Values)
            hand.Pay(wager.PaysBack(drawn));
        try
        {
            Settle(drawn, [.. bets.Values.Select(bet => bet.Hand)]);
        }
        catch
        {
            Seats.Where(seat => bets.ContainsKey(seat.Name)).ToList().ForEach(Refuse);
            throw;
        }
        listeners = [.. Seats.Where(TellsResultsTo)];
        listeners.ForEach(seat => seat.Tell("PMR", Announcement(drawn)));
    }

    void Pay()
    {
        At(cycle.Length, BeginRound);
        foreach (var seat in listeners.Intersect(Seats))
            seat.Tell("MR", Answer(seat, bets.GetValueOrDefault(seat.Name).Hand, drawn!));
    }

    void BeginRound()
    {
        roundBegan += TimeSpan.FromSeconds(cycle.Length);
        var hasSlept = SinceRoundBegan > TimeSpan.FromSeconds(cycle.Length);
        if (hasSlept)
            roundBegan = SinceOpening;
        bets.Clear();
        listeners.Clear();
        drawn = null;
        At(cycle.DrawAt, Draw);
    }

    void At(int second, Action action)
    {
        var wait = TimeSpan.FromSeconds(second) - SinceRoundBegan;
        After(wait > TimeSpan.Zero ? wait : TimeSpan.Zero, action);
    }

    static string Text(double milliseconds) => ((long)milliseconds).ToString(CultureInfo.InvariantCulture);
}
