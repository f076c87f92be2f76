using Salon.Rules;

namespace Salon.GameServer;

/// Where a timed room stands in its round. The first round begins when this is made.
sealed class RoundTime(TimeProvider clock, RoundCycle cycle)
{
    readonly long opened = clock.GetTimestamp();
    TimeSpan began;

    /// The seconds of the running round.
    public int Length { get; private set; } = cycle.Length;

    public TimeSpan Elapsed => SinceOpening - began;

    public int Second => Math.Min((int)Elapsed.TotalSeconds, Length - 1);

    TimeSpan SinceOpening => clock.GetElapsedTime(opened);

    /// Below zero once that second is past.
    public TimeSpan Until(int second) => TimeSpan.FromSeconds(second) - Elapsed;

    /// Gives the running round another length; it never ends before its wins are told.
    public void EndAt(int second) => Length = Math.Max(second, cycle.PayAt + 1);

    /// Rounds follow each other without drifting, unless the machine has slept through a whole one.
    public void BeginNext()
    {
        began += TimeSpan.FromSeconds(Length);
        Length = cycle.Length;
        if (Elapsed > TimeSpan.FromSeconds(Length))
            began = SinceOpening;
    }
}
