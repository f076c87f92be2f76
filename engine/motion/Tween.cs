namespace Salon.Engine;

/// Moves something from where it is to where it shall be. Made by the Tweens and by what `new Sequence()` joins.
public class Tween
{
    readonly Action? begin;
    readonly Action<float>? set;
    Ease ease;
    float overshoot = 1.70158f;
    int loops = 1;
    bool yoyo, begun, realTime;
    double at, delay;
    Action? completed;

    internal Tween(object? target, double seconds, Action? begin, Action<float>? set) =>
        (Target, Length, this.begin, this.set) = (target, seconds, begin, set);

    /// What it moves; for Tweens.Kill and Pause. A tween whose target is a dead node or component ends by itself.
    public object? Target { get; private set; }
    public double Length { get; protected set; }
    public bool Going { get; private set; } = true;

    public Tween On(object? target) { Target = target; return this; }
    public Tween Eased(Ease by, float overshoot = 1.70158f) { (ease, this.overshoot) = (by, overshoot); return this; }
    /// -1 times: for ever. yoyo: back and forth, else from the start again.
    public Tween Loop(int times = -1, bool yoyo = true) { (loops, this.yoyo) = (times, yoyo); return this; }
    public Tween After(double seconds) { delay = seconds; return this; }
    /// Goes on when game time is slowed or stands still.
    public Tween RealTime(bool on = true) { realTime = on; return this; }
    public Tween Then(Action call) { completed += call; return this; }

    /// complete: jumps to the end and runs what follows; otherwise everything stays where it is.
    public void Kill(bool complete = false)
    {
        if (!Going)
            return;
        Going = false;
        if (!complete)
            return;
        Begin();
        Apply(yoyo && loops > 0 && loops % 2 == 0 ? 0 : 1);
        completed?.Invoke();
    }

    internal void Advance(float delta, float realDelta)
    {
        if (!Going)
            return;
        if (Target is Component { Alive: false } or Node { Alive: false } or Component { Node.Alive: false })
        {
            Going = false;
            return;
        }
        Run(realTime ? realDelta : delta);
    }

    /// Moves on by some seconds; answers what is left of them once it has ended.
    internal double Run(double seconds)
    {
        if (delay > 0)
        {
            delay -= seconds;
            if (delay > 0)
                return 0;
            seconds = -delay;
            delay = 0;
        }
        Begin();
        at += seconds;
        var whole = loops < 0 ? double.PositiveInfinity : Length * loops;
        if (at >= whole)
        {
            Apply(yoyo && loops % 2 == 0 ? 0 : 1);
            Going = false;
            completed?.Invoke();
            return at - whole;
        }
        var turn = Length <= 0 ? 0 : Math.Floor(at / Length);
        var t = Length <= 0 ? 1 : (float)(at / Length - turn);
        Apply(yoyo && turn % 2 == 1 ? 1 - t : t);
        return 0;
    }

    internal void Rewind() => (at, Going) = (0, true);

    void Begin()
    {
        if (begun)
            return;
        begun = true;
        begin?.Invoke();
    }

    protected virtual void Apply(float t) => set?.Invoke(ease.At(t, overshoot));
}
