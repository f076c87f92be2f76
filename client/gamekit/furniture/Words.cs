/*
 * Holds the text styles and inks that labels share, and builds labels from them. AddWords hangs a
 * label on a new child node and copies the style's settings to it one by one, so changing such a
 * label later leaves the shared style as it was. AddGoldText calls AddWords first, then puts a
 * gold effect and a shadow on the same node.
 */
using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// The game's text styles, by purpose.
public static class Words
{
    public static readonly TextStyle
        Money = new(TextStyle.Display, 28, 1),
        Title = new(TextStyle.Display, 24, 4),
        Button = new(TextStyle.Strong, 16, 1.5f),
        Small = new(TextStyle.Strong, 12),
        Message = new(TextStyle.Strong, 19),
        Text = new(TextStyle.Body, 16),
        Dots = new(TextStyle.Extra, 18, 1),
        Value = new(TextStyle.Strong, 14),
        Caption = new(TextStyle.Strong, 12, 1.5f);

    /// Text colours on lacquer.
    public static readonly Color
        CaptionInk = Palette.Gold500.ToColor(),
        ButtonInk = Palette.Gold100.ToColor(),
        GoldInk = Palette.TextOnGold.ToColor(),
        IconInk = Palette.Gold300.ToColor(),
        ValueInk = Palette.TextPrimary.ToColor(),
        QuietInk = Palette.TextSecondary.ToColor();

    /// <summary>
    /// Brings byte channels to the range 0 to 1, so 51 becomes 0.2 and 255 becomes 1. The divisor
    /// has to be a float: whole-number division would turn everything below 255 into 0.
    /// </summary>
    public static Color ToColor(this SKColor color) => new(color.Red / 255f, color.Green / 255f, color.Blue / 255f, color.Alpha / 255f);

    public static Label AddWords(
        this Node parent, string name, TextStyle style, Color ink, string text = "", Anchor anchor = Anchor.MiddleCenter)
    {
        var label = Node.WithRect(name, parent).Add<Label>();
        label.Font = Resources.Load<Font>(style.Font);
        label.Size = style.Size;
        label.Tracking = style.Tracking;
        label.TabularDigits = style.Tabular;
        label.Color = ink;
        label.Text = text;
        label.Anchor = anchor;
        // Otherwise the words could catch the pointer in place of the control beneath them.
        label.TakesPointer = false;
        return label;
    }

    /// Adds a label with letters of gold leaf.
    public static Label AddGoldText(this Node parent, string name, TextStyle style, string text = "", Anchor anchor = Anchor.MiddleCenter)
    {
        var label = parent.AddWords(name, style, Color.White, text, anchor);
        label.Wraps = false;
        label.Node.Add<GoldLeafEffect>();
        // The offset grows with the letters: size 24 gives (0.48, -1.2).
        label.Node.Add<Shadow>(
            shadow => (shadow.Color, shadow.Distance) = (Color.Black.WithAlpha(0.8f), new(style.Size * 0.02f, style.Size * -0.05f)));
        return label;
    }
}
