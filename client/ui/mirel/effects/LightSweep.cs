/*
 * Runs a timer with two states for a light picture: waiting and passing. OnFrame counts the wait
 * down through Starts, which shows the light and calls Begin, and then gives Move the progress of
 * the pass while it is below 1. At 1 the light is hidden and Pause sets the next wait. A subclass
 * must call Carry first, because OnFrame does nothing without a light.
 */
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A light that crosses something at intervals.
public abstract class LightSweep : Component
{
    float wait;
    float t = -1;

    public float Interval { get; set; }
    public float Duration { get; set; }
    public float Delay { get; set; }

    protected Picture? Light { get; private set; }
    protected bool IsPassing => t >= 0;

    /// Seconds until the next pass.
    protected virtual float Pause => Interval;
    protected virtual bool MayStart => !MirelLiteTier.Active;

    protected void Carry(Picture light)
    {
        Light = light;
        light.Enabled = false;
        wait = Delay;
    }

    protected void StartIn(float seconds)
    {
        wait = seconds;
        t = -1;
    }

    protected void Hide()
    {
        t = -1;
        if (Light is not null)
            Light.Enabled = false;
    }

    protected virtual void Begin() { }

    protected abstract void Move(Picture light, float t);

    protected override void OnFrame()
    {
        if (Light is not { } light || !IsPassing && !Starts(light))
            return;
        // Starts has just set t to 0 on the first frame of a pass, so Move first sees one frame's
        // share, not 0.
        t += Time.RealDelta / Duration;
        if (t < 1)
        {
            Move(light, t);
            return;
        }
        Hide();
        wait = Pause;
    }

    protected override void OnDisable() => Hide();

    bool Starts(Picture light)
    {
        // The wait stands still while a start is not allowed and goes on from there afterwards.
        if (!MayStart)
            return false;
        wait -= Time.RealDelta;
        if (wait > 0)
            return false;
        t = 0;
        light.Enabled = true;
        Begin();
        return true;
    }
}
