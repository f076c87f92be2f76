namespace Salon.Engine;

/// Changes a value smoothly over time. Create it with Tweens; to combine several, use a Sequence.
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

    /// The animated object, for Tweens.Kill and Pause. The tween ends if its target is a destroyed node or component.
    public object? Target { get; private set; }
    public double Length { get; protected set; }
    public bool IsRunning { get; private set; } = true;

    public Tween On(object? target) { Target = target; return this; }
    public Tween Eased(Ease by, float overshoot = 1.70158f) { (ease, this.overshoot) = (by, overshoot); return this; }
    /// times: -1 for an endless loop. yoyo: back and forth instead of starting over.
    public Tween Loop(int times = -1, bool yoyo = true) { (loops, this.yoyo) = (times, yoyo); return this; }
    public Tween After(double seconds) { delay = seconds; return this; }
    /// Ignores Time.Scale.
    public Tween RealTime(bool on = true) { realTime = on; return this; }
    public Tween Then(Action call) { completed += call; return this; }

    /// complete: jumps to the end and calls what follows; otherwise everything stays as it is.
    public void Kill(bool complete = false)
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        if (!complete)
            return;
        Begin();
        Apply(yoyo && loops > 0 && loops % 2 == 0 ? 0 : 1);
        completed?.Invoke();
    }

    internal void Advance(float delta, float realDelta)
    {
        if (!IsRunning)
            return;
        if (Target is Component { Alive: false } or Node { Alive: false } or Component { Node.Alive: false })
        {
            IsRunning = false;
            return;
        }
        Run(realTime ? realDelta : delta);
    }

    /// Advances by a number of seconds; returns the time left over after its end.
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
            IsRunning = false;
            completed?.Invoke();
            return at - whole;
        }
        var turn = Length <= 0 ? 0 : Math.Floor(at / Length);
        var t = Length <= 0 ? 1 : (float)(at / Length - turn);
        Apply(yoyo && turn % 2 == 1 ? 1 - t : t);
        return 0;
    }

    internal void Rewind() => (at, IsRunning) = (0, true);

    void Begin()
    {
        if (begun)
            return;
        begun = true;
        begin?.Invoke();
    }

    protected virtual void Apply(float t) => set?.Invoke(ease.At(t, overshoot));
}
