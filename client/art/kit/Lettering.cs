using Salon.Engine.Text;
using SkiaSharp;

namespace Salon.Client.Art;

public enum Align { Left, Center, Right }

public static class Lettering
{
    /// Half the height of capitals, in ems, for the house's fonts: y below is the middle of the capitals, not the baseline.
    const float HalfCapitals = 0.35f;

    public static void Text(this SKCanvas canvas, string text, float x, float y, TextStyle style, Ink ink, Align align = Align.Center)
    {
        if (text.Length == 0)
            return;
        var width = style.Width(text);
        var left = align switch { Align.Left => x, Align.Center => x - width / 2, _ => x - width };
        using var line = Line(text, style);
        using var paint = ink.Paint();
        canvas.DrawText(line, left, y + style.Size * HalfCapitals, paint);
        canvas.Note(text, left + width / 2, y);
    }

    /// Letters of gold leaf with their shadow.
    public static void GiltText(this SKCanvas canvas, string text, float x, float y, TextStyle style, Align align = Align.Center)
    {
        var size = style.Size;
        canvas.Text(text, x + size * 0.02f, y + size * 0.05f, style, ((Ink)Palette.Black(0.8f)).Blurred(0.7f), align);
        canvas.Text(text, x, y, style, Ink.Down(y - size * HalfCapitals, y + size * HalfCapitals, Gradient.Gilt), align);
    }

    /// Text pressed into gold, with a light edge one unit below it.
    public static void TextOnGold(this SKCanvas canvas, string text, float x, float y, TextStyle style, Align align = Align.Center)
    {
        canvas.Text(text, x, y + 1, style, Palette.LightOnGold.Faded(0.6f), align);
        canvas.Text(text, x, y, style, Palette.TextOnGold, align);
    }

    static SKTextBlob Line(string text, TextStyle style)
    {
        using var builder = new SKTextBlobBuilder();
        var letters = new List<PlacedGlyph>();
        foreach (var letter in new GlyphRun(style.Face, text, style.Size, style.Tracking, style.Tabular))
        {
            if (letters.Count > 0 && letters[^1].Face != letter.Face)
                Add(builder, letters, style.Size);
            letters.Add(letter);
        }
        Add(builder, letters, style.Size);
        return builder.Build()!;
    }

    static void Add(SKTextBlobBuilder builder, List<PlacedGlyph> letters, float size)
    {
        if (letters.Count == 0)
            return;
        using var font = new SKFont(letters[0].Face.Typeface, size)
        {
            Hinting = SKFontHinting.Slight,
            Subpixel = true,
            LinearMetrics = true,
            Edging = SKFontEdging.Antialias,
        };
        builder.AddPositionedRun(
            letters.Select(letter => letter.Glyph).ToArray(), font,
            letters.Select(letter => new SKPoint(letter.X, 0)).ToArray());
        letters.Clear();
    }
}
