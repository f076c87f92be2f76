/*
 * Maps the shared pulse to a graphic's drawn alpha, and sets it back to 1 when disabled.
 */
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Fades a graphic in and out with the shared pulse.
public sealed class MirelLiveDot : Component
{
    Graphic? graphic;

    public float Min { get; set; } = 0.35f;

    protected override void OnCreate() => MirelFx.NestedCanvas(Node);

    protected override void OnFrame()
    {
        graphic ??= Node.Get<Graphic>();
        // With Min at 0.35, a pulse of 0.5 gives 0.35 + 0.65 * 0.5 = 0.675.
        if (graphic is not null)
            graphic.DrawnAlpha = Min + (1 - Min) * Math.Clamp(MirelLiveClock.Value, 0, 1);
    }

    protected override void OnDisable()
    {
        if (graphic is not null)
            graphic.DrawnAlpha = 1;
    }
}
