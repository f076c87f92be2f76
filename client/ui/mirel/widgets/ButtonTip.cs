/*
 * Hangs a text and its backing plate on a button and shows or hides them together. Call SetText
 * before Show, which reads the text to decide.
 */
using Salon.Engine;

namespace Salon.Client.Mirel;

/// A caption below a button, on a plate that keeps it readable over lines and other text.
sealed class ButtonTip
{
    const float Below = 8, Height = 22, PlateHeight = 28;

    readonly NodeRect plate;
    readonly Label label;

    public ButtonTip(NodeRect button)
    {
        // Centred 8 + 11 = 19 units below the button's edge, so the 28 high plate reaches 3 units
        // past the label above and below.
        plate = MirelWidgets.Place(MirelWidgets.Rect("TipPlate", button), new(0.5f, 0), new(0.5f), new(0, -Below - Height / 2), default);
        MirelWidgets.Fill(plate, 4, MirelTheme.Surface3, "Fill");
        MirelWidgets.Ring(plate, 4, MirelTheme.Gold300.WithAlpha(0.4f), 1.5f, 0, "Ring");
        label = MirelWidgets.Label("Tooltip", button, "", MirelTheme.Micro.WithTracking(1), MirelTheme.TextSecondary, Anchor.MiddleCenter);
        MirelWidgets.Place(label.Rect, new(0.5f, 0), new(0.5f, 1), new(0, -Below), new(200, Height));
        label.Wraps = false;
    }

    public void SetText(string text)
    {
        label.Text = text;
        // Measured after the text is set; 14 leaves 7 units on either side.
        plate.SizeDelta = new(MathF.Ceiling(MirelTracking.Width(label)) + 14, PlateHeight);
    }

    /// <summary>
    /// Without a text, both stay hidden even when `on` is true.
    /// </summary>
    public void Show(bool on) => plate.Node.Active = label.Enabled = on && label.Text != "";
}
