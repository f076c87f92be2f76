using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// Rounds that a table times by itself, starting from the second at which its player sat down.
public sealed class CountedRounds : IRounds
{
    readonly PhaseReporter reporter;
    readonly string? setBy;
    long countedFrom = Time.Clock.GetTimestamp();
    int round;

    /// second: the session's SecondOfRound; if negative, the number of seconds until a round begins.
    /// setBy: the message that the house sends at the draw, which sets the clock to that second.
    public CountedRounds(ITimedTable table, RoundCycle cycle, double second, string? setBy = null)
    {
        reporter = new PhaseReporter(table);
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

    public bool TakesBets => reporter.IsOpen && Clock.TakesBets;

    public void Step()
    {
        Count();
        if (round != Clock.Round)
        {
            round = Clock.Round;
            reporter.BeginRound();
        }
        if (Clock.Phase is RoundPhase.Green or RoundPhase.Yellow)
            reporter.Open();
        else
            reporter.Close();
        reporter.Show(Clock.SecondsLeft, Clock.Phase);
        if (Clock.TakeSend())
            reporter.Table.SendBets();
        if (Clock.TakeAsk())
            reporter.Table.AskTime();
    }

    public void Handle(string command, NetObject message)
    {
        if (command == setBy)
        {
            JumpToDraw();
        }
        else if (command == "TIME" && !Clock.Cycle.AskTimeAt.IsEmpty)
        {
            Count();
            Clock.Correct(message.GetInt("timer"));
        }
    }

    /// Sets the clock to the draw unless its message is late. For a table that recognises the message itself.
    public void JumpToDraw()
    {
        Count();
        if (Clock.JumpToDraw())
            reporter.Close();
    }

    /// For a Bet button: the table sends its bets now, and not again in this round. Betting still closes at the usual
    /// second.
    public void SendNow()
    {
        if (Clock.SendNow())
            reporter.Table.SendBets();
    }

    void Count()
    {
        var now = Time.Clock.GetTimestamp();
        Clock.Advance(Time.Clock.GetElapsedTime(countedFrom, now));
        countedFrom = now;
    }
}
