namespace Salon.Rules;

/// A player's count of the seconds of a round, which the house corrects now and then. Whatever happens to the count, bets
/// are sent once a round: the phase depends only on the count, and skipping a second counts as reaching it.
public sealed class RoundClock
{
    /// A message that would turn the count back further than this is taken for late.
    const int FurthestBack = 2;

    /// The time since the current second began. Negative while the count waits for the house to catch up.
    TimeSpan passed;
    int asksDone;
    bool awaitsTime;
    int lastAsked;

    /// How far the last such message would have turned the count back, and the round in which it arrived.
    (int Seconds, int Round)? lateness;

    /// For how many seconds the program stood still, if it did so in the last second, and the time since then.
    double stall, sinceStall;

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
        NoteStall(elapsed.TotalSeconds);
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
        if (told == lastAsked || IsOutdated(told))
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

    /// Called when the house has sent the result. Returns false if it is late and tells nothing about the time. Otherwise the
    /// count is set to the draw, and nothing more is sent in this round.
    public bool JumpToDraw()
    {
        if (IsOutdated(Cycle.DrawAt))
            return false;
        Second = Cycle.DrawAt;
        passed = TimeSpan.Zero;
        asksDone = AsksUpTo(Second);
        IsSent = true;
        return true;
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

    /// Whether a message that belongs to this second would be late now. Half a round after it, it is early instead.
    public bool IsLateFor(int second) => Second >= 0 && SecondsSince(second) is > FurthestBack and var since && since <= Cycle.Length / 2;

    /// Returns whether a message tells nothing about the time, because it is late. If two rounds in a row are equally late, it
    /// is the house's rounds that have shifted, unless the program has just stood still for that long.
    bool IsOutdated(int told)
    {
        var (since, before) = (SecondsSince(told), lateness);
        if (IsLateFor(told) && since <= stall + 1)
            return true;
        lateness = IsLateFor(told) ? (since, Round) : null;
        if (before is var (seconds, round) && round < Round && Math.Abs(since - seconds) <= FurthestBack)
            lateness = null;
        return lateness is not null;
    }

    void NoteStall(double seconds)
    {
        sinceStall += seconds;
        if (seconds > FurthestBack)
            (stall, sinceStall) = (seconds, 0);
        else if (sinceStall > 1)
            stall = 0;
    }

    int SecondsSince(int second) => (Second - second + Cycle.Length) % Cycle.Length;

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
