using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// Lights up round its node while the keyboard is at the control there, or at the one that the node belongs to.
public sealed class FocusRing : Component
{
    /// Round chips and the heart have a round one.
    public bool Round;

    /// By default the one on the node or above it.
    public Control? Control;

    Picture ring = null!;

    protected override void OnCreate()
    {
        Control ??= Node.GetInParents<Control>();
        var size = Rect.PaintedSize();
        ring = Node.AddPainted("Focus", Painted.Get($"focus {size.Width} × {size.Height} {Round}",
            density => Round ? FocusPainter.PaintRound(size.Width / 2, density) : FocusPainter.Paint(size, density)));
        ring.Rect.Stretch();
        ring.Enabled = false;
    }

    protected override void OnFrame() => ring.Enabled = Selection.ByKeys && Selection.Current == Control!.Node;
}
