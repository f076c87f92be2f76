using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Shows that something is in progress. It rotates in every tier.
public sealed class MirelSpinner : Component
{
    /// Degrees per second, clockwise.
    public float Speed { get; set; } = 420;

    public static MirelSpinner Create(NodeRect parent, float size, Color colour)
    {
        var arc = MirelWidgets.Img("Spinner", parent, MirelArt.SpinnerArc, colour);
        arc.Rect.SizeDelta = new Vector2(size);
        return arc.Node.Add<MirelSpinner>();
    }

    protected override void OnFrame() => Node.LocalRotation *= MirelFx.Turned(-Speed * Time.RealDelta);
}
