using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A small plate on a stack that shows its total amount, since the top chip shows only part of it.
public static class StakeTag
{
    const float Height = 16, Padding = 8;

    static readonly TextStyle figures = new(TextStyle.Bold, 12, -0.2f, true);

    public static NodeRect Add(Node parent, double amount)
    {
        var plate = Node.WithRect("StakeTag", parent).Add<Picture>(picture => picture.TakesPointer = false);
        var words = plate.Node.AddWords("Amount", figures, Palette.Gold50.ToColor(), AmountText.Of(amount));
        words.Wraps = false;
        words.Rect.Stretch();
        var width = MathF.Ceiling((words.PreferredWidth + Padding) / 4) * 4;
        plate.ShowPainted(Painted.Get($"stake tag {width}", density => TipPainter.PaintTag(new(width, Height), density)));
        plate.Rect.SizeDelta = new(width, Height);
        return plate.Rect;
    }
}
