using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

public static class AmountField
{
    /// Formats a text field for an amount: right-aligned digits, followed by a pencil of the given size.
    public static void ShowAsAmount(this TextField field, TextStyle style, float left, float pencil)
    {
        field.IsTypedOver = true;
        var text = field.TextLabel!;
        text.Font = Resources.Load<Font>(style.Font);
        text.Size = style.Size;
        text.Color = Words.ButtonInk;
        text.Anchor = Anchor.MiddleRight;
        var margin = field.Rect.Height / 4 - 3;
        text.Rect.Stretch(left, 0, pencil + 2.2f * margin, 0);
        var mark = field.Node.AddPainted("Pencil", SalonButton.Icon("edit", pencil));
        mark.Color = Words.CaptionInk;
        mark.Rect.At(field.Rect.Width - pencil - 1.4f * margin, (field.Rect.Height - pencil) / 2, pencil, pencil);
    }
}
