using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A small plate with a number, beside the pointer.
public static class Tooltip
{
    public static Node Build(Node canvas)
    {
        var tip = Node.WithRect("tooltip", canvas);
        tip.Rect!.SizeDelta = new(60, TipPainter.Height);
        tip.Add<Label>(label => (label.Size, label.TakesPointer) = (16, false));
        return tip;
    }
}
