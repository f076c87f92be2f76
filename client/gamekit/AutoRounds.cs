using Salon.Engine;

namespace Salon.Client.GameKit;

/// A series of rounds that play by themselves. The table calls Start and RoundSent when the player spins, RoundEnded when
/// a result is settled, and Step in every step or frame. However a series ends, it ends in Stop.
/// counts: what the player may choose, rising. pause: seconds between a round's end and the next.
public sealed class AutoRounds(IReadOnlyList<int> counts, double pause)
{
    double due;

    /// Stakes the same bets again and sends them. False if it can't, which ends the series.
    public Func<bool> PlayNext { get; set; } = () => false;

    /// While it holds, as while a top-up waits to be taken, the next round waits too.
    public Func<bool> IsHeldUp { get; set; } = () => false;

    /// Count, IsOn or IsPausing is another.
    public event Action? Changed;

    /// The series is over: played out, stopped, or refused.
    public event Action? Ended;

    /// The rounds chosen; in a series, those yet to be sent.
    public int Count { get; private set; } = counts[0];

    public bool IsOn { get; private set; }

    /// Between a round's end and the next.
    public bool IsPausing { get; private set; }

    public bool CanIncrease => !IsOn && Count < counts[^1];

    public bool CanDecrease => !IsOn && Count > counts[0];

    /// wraps: the highest count is followed by the lowest.
    public void Increase(bool wraps = false) => Choose(counts.FirstOrDefault(count => count > Count, wraps ? counts[0] : counts[^1]));

    public void Decrease() => Choose(counts.LastOrDefault(count => count < Count, counts[0]));

    /// Back to the lowest count, for tables that don't keep what a stopped series has left.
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

    /// For every round that is sent, also by PlayNext. Outside a series it does nothing.
    public void RoundSent()
    {
        if (!IsOn)
            return;
        Count = Math.Max(0, Count - 1);
        IsPausing = false;
        Changed?.Invoke();
    }

    /// Answers whether another round follows.
    public bool RoundEnded()
    {
        if (Count == 0)
            Stop();
        if (!IsOn)
            return false;
        due = Time.Now + pause;
        IsPausing = true;
        Changed?.Invoke();
        return true;
    }

    /// No further round is sent, even if its pause has begun.
    public void Stop()
    {
        if (!IsOn)
            return;
        IsOn = IsPausing = false;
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
