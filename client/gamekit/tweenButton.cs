/*
 * Loops a half-second scale towards 1.24 and restores size 1 at the end, with isTweening tracking
 * a pulse begun by enabling and cantween one begun by StartTweening.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Makes a button grow and shrink continuously.
public sealed class tweenButton : Component
{
    static readonly Vector3 swollen = new(1.24f, 1.24f, 1);

    /// Whether it pulses as soon as it is enabled.
    public bool autoTween;

    bool isTweening;
    bool cantween;

    public void StartTweening()
    {
        if (isTweening)
            return;
        cantween = true;
        Pulse();
    }

    public void StopTweening()
    {
        if (!cantween)
            return;
        cantween = false;
        Rest();
    }

    protected override void OnEnable()
    {
        if (!autoTween)
            return;
        isTweening = true;
        Pulse();
    }

    protected override void OnDisable()
    {
        if (!isTweening)
            return;
        isTweening = false;
        Rest();
    }

    void Pulse()
    {
        // Ends a loop already running for this component, so that two never drive the scale at
        // once.
        Tweens.Kill(this);
        Node.ScaleTo(swollen, 0.5).On(this).Eased(Ease.Linear).Loop();
    }

    void Rest()
    {
        // The loop must end first, or it would overwrite the restored scale.
        Tweens.Kill(this);
        Node.LocalScale = Vector3.One;
    }
}
