using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.Cards;

/// A faint light on the spot under the pointer.
public sealed class SpotGlow : Component
{
    const float Brightest = 0.45f, Seconds = 0.12f;

    Picture light = null!;
    Button spot = null!;
    float share;

    /// Returns the ring of light for a spot of that radius.
    public static Sprite Ring(float radius) => Painted.Get($"spot light {radius}", density => SpotLightPainter.Paint(radius, density));

    public static void Add(Button spot, Picture light) => light.Node.Add<SpotGlow>(glow =>
    {
        glow.spot = spot;
        glow.light = light;
        light.Enabled = false;
    });

    protected override void OnFrame()
    {
        share = Maths.MoveTowards(share, spot.State is ControlState.Hovered or ControlState.Pressed ? 1 : 0, Time.Delta / Seconds);
        light.Enabled = share > 0;
        light.DrawnAlpha = Brightest * share;
    }
}
