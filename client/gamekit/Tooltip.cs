/*
 * Builds a hidden node whose plate and label stretch with it, so setting Text only has to resize
 * the node. Whoever uses it activates and places Node.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A small plate with a number, beside the pointer.
public sealed class Tooltip
{
    const float Margin = 12, PaintedWidth = 46;

    readonly Label label;

    public Tooltip(Node canvas)
    {
        Node = Node.WithRect("tooltip", canvas);
        Node.Rect!.Pivot = new(0, 0);
        var plate = Node.AddPainted("Plate", Painted.Get("tooltip", density => TipPainter.Paint(PaintedWidth, density)));
        plate.Rect.Stretch();
        label = Node.AddWords("Text", Words.Button, Palette.Gold50.ToColor());
        label.Tracking = 0;
        label.Wraps = false;
        label.Rect.Stretch();
        Node.Active = false;
    }

    public Node Node { get; }

    public string Text
    {
        get => label.Text;
        set
        {
            label.Text = value;
            // Fits the plate to the words but never below its painted width: a 30 wide text gives
            // 54, a 20 wide one gives 46 instead of 44.
            Node.Rect!.SizeDelta = new(Math.Max(PaintedWidth, label.PreferredWidth + 2 * Margin), TipPainter.Height);
        }
    }
}
