/*
 * Animates the button's scale and shine from one clock, which runs while the component is active
 * and restarts when it is disabled.
 */
using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.RouletteNeighbours;

/// Makes Replay pulse and blink fast while it is visible.
sealed class ReplayBeckon : Component
{
    const float PulseSeconds = 0.5f, BlinkSeconds = 0.2f, Swell = 0.24f;

    RailButton rail = null!;
    float shown;

    public static void Add(Node button)
    {
        var rail = RailButton.Of(button)!;
        rail.IsOffer = false;
        button.Add<ReplayBeckon>(beckon => beckon.rail = rail);
    }

    protected override void OnFrame()
    {
        shown += Time.Delta;
        // A triangle wave: 1 at the start, 1.12 after 0.25 seconds, 1.24 after 0.5 and back to 1
        // after a full second.
        var scale = 1 + Swell * (1 - MathF.Abs(shown / PulseSeconds % 2 - 1));
        Node.LocalScale = new(scale, scale, 1);
        rail.Shines = shown / BlinkSeconds % 2 < 1;
    }

    protected override void OnDisable()
    {
        shown = 0;
        Node.LocalScale = Vector3.One;
    }
}
