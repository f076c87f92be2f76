using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// Rounds that a table times by itself, starting from the second at which its player sat down.
public sealed class CountedRounds : IRounds
{
    readonly RoundTurns turns;
    readonly string? setBy;
    long countedFrom = Time.Clock.GetTimestamp();
    int round;

    /// second: the session's SecondOfRound; if negative, the number of seconds until a round begins.
    /// setBy: the message that the house sends at the draw, which sets the clock to that second.
    public CountedRounds(ITimedTable table, RoundCycle cycle, double second, string? setBy = null)
    {
        turns = new RoundTurns(table);
        this.setBy = setBy;
        var whole = Math.Floor(second);
        Clock = new RoundClock(cycle, (int)whole);
        Clock.Advance(TimeSpan.FromSeconds(second - whole));
        if (Clock.Second > cycle.SendFrom)
            Clock.SendNow();
        round = Clock.Round;
    }

    public RoundClock Clock { get; }

    public int Second => Clock.Second;

    public bool TakesBets => turns.IsOpen && Clock.TakesBets;

    public void Step()
    {
        Count();
        if (round != Clock.Round)
        {
            round = Clock.Round;
            turns.BeginRound();
        }
        if (Clock.Phase is RoundPhase.Green or RoundPhase.Yellow)
            turns.Open();
        else
            turns.Close();
        turns.Show(Clock.SecondsLeft, Clock.Phase);
        if (Clock.TakeSend())
            turns.Table.SendBets();
        if (Clock.TakeAsk())
            turns.Table.AskTime();
    }

    public void Hear(string command, NetObject told)
    {
        if (command == setBy)
        {
            JumpToDraw();
        }
        else if (command == "TIME" && !Clock.Cycle.AskTimeAt.IsEmpty)
        {
            Count();
            Clock.Correct(told.GetInt("timer"));
        }
    }

    /// Sets the clock to the draw, for a table that recognises the draw's message itself.
    public void JumpToDraw()
    {
        Count();
        Clock.JumpTo(Clock.Cycle.DrawAt);
        turns.Close();
    }

    /// For a Bet button: the table sends its bets now, and not again in this round. Betting still closes at the usual
    /// second.
    public void SendNow()
    {
        if (Clock.SendNow())
            turns.Table.SendBets();
    }

    void Count()
    {
        var now = Time.Clock.GetTimestamp();
        Clock.Advance(Time.Clock.GetElapsedTime(countedFrom, now));
        countedFrom = now;
    }
}
