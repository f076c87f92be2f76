/*
 * Measures the mark, the gap and the word before drawing, so that both parts can be placed from
 * one left edge.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// A button's icon (or a sign such as "×2") and its word, centred as one group.
public static class ButtonWords
{
    static readonly TextStyle word = new(TextStyle.Strong, 16, 1.5f), sign = new(TextStyle.Bold, 18);

    public static void Draw(
        SKCanvas canvas, SKRect place, string text, string? icon, string? signText, SKColor ink, SKColor iconInk, float size = 16)
    {
        var style = word with { Size = size };
        var (markSize, gap) = size < 16 ? (18f, 5f) : (22f, 8f);
        var mark = icon != null || signText != null ? markSize : 0;
        // A gap is needed only between two things. A 22 wide mark without text makes a group of
        // 22, not 30, and so stays in the middle.
        if (mark == 0 || text.Length == 0)
            gap = 0;
        var x = place.MidX - (mark + gap + style.Width(text)) / 2;
        if (icon != null)
            canvas.Icon(icon, x + mark / 2, place.MidY, mark, iconInk);
        // Sign and icon share one spot, so given both, the sign covers the icon.
        if (signText != null)
            canvas.Text(signText, x + mark / 2, place.MidY, sign, iconInk);
        canvas.Text(text, x + mark + gap, place.MidY, style, ink, Align.Left);
    }
}
