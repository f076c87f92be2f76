/*
 * Lays out tweens and calls on a time line in seconds. Tweens advances the sequence like any other
 * tween, while the sequence alone drives the tweens put into it. Apply runs only what lies between
 * done, where the last pass ended, and the present time.
 */
namespace Salon.Engine;

/// Tweens, waits and calls, one after another or at the same time; itself a tween.
public sealed class Sequence : Tween
{
    readonly List<(double At, Tween? Tween, Action? Call)> parts = [];
    double last, done = -1;

    public Sequence(object? target = null) : base(target, 0, null, null)
    {
        // Apply turns t back into seconds, so a curve would distort the time of every part.
        Eased(Ease.Linear);
        Tweens.Add(this);
    }

    public Sequence Append(Tween tween) => Insert(Length, tween);
    /// Starts at the same time as the last appended part.
    public Sequence Join(Tween tween) => Insert(last, tween);

    public Sequence Insert(double at, Tween tween)
    {
        // Otherwise Tweens would advance it as well. Its Length is read here, so fill a nested
        // sequence before inserting it.
        Tweens.Release(tween);
        parts.Add((at, tween, null));
        last = at;
        Length = Math.Max(Length, at + tween.Length);
        return this;
    }

    public Sequence Wait(double seconds)
    {
        // A Join after this starts together with the wait; an Append starts after it.
        last = Length;
        Length += seconds;
        return this;
    }

    public Sequence Call(Action call)
    {
        parts.Add((Length, null, call));
        return this;
    }

    protected override void Apply(float t)
    {
        var now = t * Length;
        if (now < done)
            Restart();
        foreach (var (at, tween, call) in parts.ToArray())
        {
            if (call is not null && at > done && at <= now)
                call();
            // A part at 1 s, with done at 0.9 and now at 1.1, runs for 0.1 s.
            if (tween is { IsRunning: true } && at <= now)
                tween.Run(now - Math.Max(at, done));
        }
        done = now;
    }

    /// <summary>
    /// For time that went backwards, as when a loop starts over. Rewind doesn't repeat a tween's
    /// begin action, so the start values read the first time are kept.
    /// </summary>
    void Restart()
    {
        done = -1;
        foreach (var (_, tween, _) in parts)
            tween?.Rewind();
    }
}
