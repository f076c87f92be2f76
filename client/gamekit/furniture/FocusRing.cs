using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// Lights up around its node while the control on it, or the control that the node belongs to, has the keyboard focus.
public sealed class FocusRing : Component
{
    /// True for round chips and the main button.
    public bool Round;

    /// By default the control on the node or on one of its parents.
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
