using Salon.Rules;

namespace Salon.GameServer;

/// Keeps the time of a timed room's rounds. The first round begins when this is created.
sealed class RoundTime(TimeProvider clock, RoundCycle cycle)
{
    readonly long opened = clock.GetTimestamp();
    TimeSpan began;

    /// The length of the running round in seconds.
    public int Length { get; private set; } = cycle.Length;

    public TimeSpan Elapsed => SinceOpening - began;

    public int Second => Math.Min((int)Elapsed.TotalSeconds, Length - 1);

    TimeSpan SinceOpening => clock.GetElapsedTime(opened);

    /// Returns the time until that second of the round; negative if it has passed.
    public TimeSpan Until(int second) => TimeSpan.FromSeconds(second) - Elapsed;

    /// Changes the length of the running round, which never ends before its wins are announced.
    public void EndAt(int second) => Length = Math.Max(second, cycle.PayAt + 1);

    /// Begins the next round exactly where the last one ended, so that rounds don't drift, unless the machine has slept
    /// through a whole round.
    public void BeginNext()
    {
        began += TimeSpan.FromSeconds(Length);
        Length = cycle.Length;
        if (Elapsed > TimeSpan.FromSeconds(Length))
            began = SinceOpening;
    }
}
