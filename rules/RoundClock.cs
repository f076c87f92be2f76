namespace Salon.Rules;

/// A player's count of the seconds of a round, which the house corrects now and then. Whatever happens to the count, bets
/// are sent once a round: the phase depends only on the count, and skipping a second counts as reaching it.
public sealed class RoundClock
{
    /// The time since the current second began. Negative while the count waits for the house to catch up.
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

    /// Increases whenever a round begins.
    public int Round { get; private set; }

    public RoundPhase Phase => Cycle.PhaseAt(Second);

    public int SecondsLeft => Cycle.CountdownEnd - Second;

    public bool IsSent { get; private set; }

    public bool TakesBets => !IsSent && Phase is RoundPhase.Green or RoundPhase.Yellow;

    /// Adds the whole seconds of the elapsed time to the count, and keeps the rest for the next call.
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

    /// Sets the count to the second that the house has sent. An answer that only repeats the second at which it was asked
    /// for is ignored, since it may have been delayed. If the count is a single second ahead, it waits instead of
    /// stepping back.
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

    /// Called when the house has sent the result, which it does at that second. Nothing more is sent in this round,
    /// however late the result arrives.
    public void JumpTo(int second)
    {
        Second = second;
        passed = TimeSpan.Zero;
        asksDone = AsksUpTo(second);
        IsSent = true;
    }

    /// Called when the player sends his bets early. Returns false if this round's bets have been sent already.
    public bool SendNow()
    {
        if (IsSent)
            return false;
        IsSent = true;
        return true;
    }

    /// Returns true once a round, when the bets must be sent.
    public bool TakeSend() => Second + passed.TotalSeconds >= Cycle.SendFrom && Second < Cycle.DrawAt && SendNow();

    /// Returns true when the house should be asked for the time: once a round for each second in AskTimeAt.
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
