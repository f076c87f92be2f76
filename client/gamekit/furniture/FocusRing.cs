using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// Lights up round its node while the keyboard is at the control that the node belongs to.
public sealed class FocusRing : Component
{
    public Control Control = null!;

    Picture ring = null!;

    protected override void OnCreate()
    {
        var size = new SKSize(MathF.Round(Rect.Width), MathF.Round(Rect.Height));
        ring = Node.AddPainted("Focus", Painted.Get($"focus {size.Width} × {size.Height}", density => FocusPainter.Paint(size, density)));
        ring.Rect.Stretch();
        ring.Enabled = false;
    }

    protected override void OnFrame() => ring.Enabled = Selection.ByKeys && Selection.Current == Control.Node;
}
