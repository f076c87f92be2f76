namespace Salon.Rules;

/// A player's count of the seconds of a round, which the house corrects now and then. Whatever the count does, bets are
/// sent once a round: the phase follows from the count alone, and a jump over a second counts as reaching it.
public sealed class RoundClock
{
    /// Of the running second. Below zero while the count waits for the house's.
    TimeSpan passed;
    int asksDone;
    bool awaitsTime;
    int lastAsked;

    public RoundClock(RoundCycle cycle, int second)
    {
        Cycle = cycle;
        Second = second;
        BeginRound();
    }

    public RoundCycle Cycle { get; }

    public int Second { get; private set; }

    /// Goes up whenever a round begins.
    public int Round { get; private set; }

    public RoundPhase Phase => Cycle.PhaseAt(Second);

    public int SecondsLeft => Cycle.CountdownEnd - Second;

    public bool IsSent { get; private set; }

    public bool TakesBets => !IsSent && Phase is RoundPhase.Green or RoundPhase.Yellow;

    /// Counts the whole seconds of the time that has passed and keeps the rest for later.
    public void Advance(TimeSpan elapsed)
    {
        passed += elapsed;
        var seconds = (int)passed.TotalSeconds;
        passed -= TimeSpan.FromSeconds(seconds);
        var reached = Second + seconds;
        var begins = reached >= Cycle.Length || (Second < 0 && reached >= 0);
        Second = reached % Cycle.Length;
        if (begins)
            BeginRound();
    }

    /// Takes over the second that the house has told. An answer that only repeats the second of the question is left
    /// aside: it may have been long under way. For a single second the count waits and doesn't step back.
    public void Correct(int told)
    {
        awaitsTime = false;
        if (told == lastAsked)
            return;
        if ((told + 1) % Cycle.Length == Second)
        {
            if (passed >= TimeSpan.Zero)
                passed -= TimeSpan.FromSeconds(1);
            return;
        }
        var before = Second;
        Second = told < Cycle.Length ? told : 0;
        var isPastTheEnd = before - Second > Cycle.Length / 2;
        if (isPastTheEnd || before < 0)
            BeginRound();
    }

    /// The house has told the result, which it does at that second. Nothing more is sent in this round, however late.
    public void JumpTo(int second)
    {
        Second = second;
        passed = TimeSpan.Zero;
        asksDone = AsksUpTo(second);
        IsSent = true;
    }

    /// The player sends before the time. False if this round's bets are out already.
    public bool SendNow()
    {
        if (IsSent)
            return false;
        IsSent = true;
        return true;
    }

    /// True once a round, when the bets must go out.
    public bool TakeSend() => Second + passed.TotalSeconds >= Cycle.SendFrom && Second < Cycle.DrawAt && SendNow();

    /// True when the house should be asked for the time: once a round at each second that is set for it.
    public bool TakeAsk()
    {
        var due = AsksUpTo(Second);
        if (due <= asksDone)
            return false;
        asksDone = due;
        if (awaitsTime)
            return false;
        awaitsTime = true;
        lastAsked = Second;
        return true;
    }

    void BeginRound()
    {
        Round++;
        IsSent = false;
        asksDone = AsksUpTo(Second - 1);
    }

    int AsksUpTo(int last)
    {
        var asks = 0;
        foreach (var second in Cycle.AskTimeAt)
            asks += second <= last ? 1 : 0;
        return asks;
    }
}
