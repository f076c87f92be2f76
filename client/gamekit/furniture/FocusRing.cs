using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// Lights up round its node while the keyboard is at the control there, or at the one that the node belongs to.
public sealed class FocusRing : Component
{
    Control control = null!;
    Picture ring = null!;

    protected override void OnCreate()
    {
        control = Node.GetInParents<Control>()!;
        var size = new SKSize(MathF.Round(Rect.Width), MathF.Round(Rect.Height));
        ring = Node.AddPainted("Focus", Painted.Get($"focus {size.Width} × {size.Height}", density => FocusPainter.Paint(size, density)));
        ring.Rect.Stretch();
        ring.Enabled = false;
    }

    protected override void OnFrame() => ring.Enabled = Selection.ByKeys && Selection.Current == control.Node;
}
