using Salon.Engine;

namespace Salon.Client.GameKit;

/// A series of rounds that play automatically. The table calls Start and RoundSent when the player spins, RoundEnded when a
/// result is settled, and Step in every step or frame. However a series ends, Stop is called.
/// counts: the numbers of rounds to choose from, in ascending order. pause: seconds between the end of a round and the next
/// one.
public sealed class AutoRounds(IReadOnlyList<int> counts, double pause)
{
    double due;

    /// Places the same bets again and sends them. Returns false if that isn't possible, which ends the series.
    public Func<bool> PlayNext { get; set; } = () => false;

    /// While this returns true, for example while a top-up waits to be taken, the next round waits too.
    public Func<bool> IsHeldUp { get; set; } = () => false;

    /// Raised when Count, IsOn, IsEnding or IsPausing changes.
    public event Action? Changed;

    /// Raised when the series is over: played out, stopped, or refused.
    public event Action? Ended;

    /// The number of rounds chosen; during a series, the number still to be sent.
    public int Count { get; private set; } = counts[0];

    public bool IsOn { get; private set; }

    /// True if the series ends with the running round, because the player has asked for that.
    public bool IsEnding { get; private set; }

    /// True between the end of a round and the next one.
    public bool IsPausing { get; private set; }

    public bool CanIncrease => !IsOn && Count < counts[^1];

    public bool CanDecrease => !IsOn && Count > counts[0];

    /// wraps: whether the highest count is followed by the lowest.
    public void Increase(bool wraps = false) => Choose(counts.FirstOrDefault(count => count > Count, wraps ? counts[0] : counts[^1]));

    public void Decrease() => Choose(counts.LastOrDefault(count => count < Count, counts[0]));

    /// Returns to the lowest count, for tables that don't keep the remaining count of a stopped series.
    public void ResetCount() => Choose(counts[0]);

    void Choose(int count)
    {
        if (IsOn)
            return;
        Count = count;
        Changed?.Invoke();
    }

    public void Start()
    {
        IsOn = true;
        Changed?.Invoke();
    }

    /// Called for every round that is sent, including those sent by PlayNext. Does nothing outside a series.
    public void RoundSent()
    {
        if (!IsOn)
            return;
        Count = Math.Max(0, Count - 1);
        IsPausing = false;
        Changed?.Invoke();
    }

    /// Returns whether another round follows.
    public bool RoundEnded()
    {
        if (Count == 0 || IsEnding)
            Stop();
        if (!IsOn)
            return false;
        due = Time.Now + pause;
        IsPausing = true;
        Changed?.Invoke();
        return true;
    }

    /// For a Stop button that is pressed during a round: the series is over when that round is.
    public void StopAfterRound()
    {
        IsEnding = IsOn;
        Changed?.Invoke();
    }

    /// Ends the series at once. No further round is sent, even if the pause before it has begun.
    public void Stop()
    {
        if (!IsOn)
            return;
        IsOn = IsPausing = IsEnding = false;
        if (Count == 0)
            Count = counts[0];
        Changed?.Invoke();
        Ended?.Invoke();
    }

    public void Step()
    {
        if (!IsPausing || Time.Now < due || IsHeldUp())
            return;
        IsPausing = false;
        if (!PlayNext())
            Stop();
    }
}
