using SkiaSharp;

namespace Salon.Client.Art;

/// A button's icon (or a sign such as "×2") and its word, centred as one group.
static class ButtonWords
{
    const float IconSize = 22, Gap = 8;

    static readonly TextStyle word = new(TextStyle.Strong, 16, 1.5f), sign = new(TextStyle.Bold, 18);

    public static void Draw(SKCanvas canvas, SKRect place, string text, string? icon, string? signText, SKColor ink, SKColor iconInk)
    {
        var mark = icon != null || signText != null ? IconSize : 0;
        var gap = mark > 0 && text.Length > 0 ? Gap : 0;
        var x = place.MidX - (mark + gap + word.Width(text)) / 2;
        if (icon != null)
            canvas.Icon(icon, x + mark / 2, place.MidY, IconSize, iconInk);
        if (signText != null)
            canvas.Text(signText, x + mark / 2, place.MidY, sign, iconInk);
        canvas.Text(text, x + mark + gap, place.MidY, word, ink, Align.Left);
    }
}
