using Salon.Engine.Text;
using SkiaSharp;

namespace Salon.Engine.Pages;

/// One of our fonts at one size, with kerning. As in a browser, letter spacing follows every letter, including the last.
sealed class PageFont(FontFace face, float size) : IDisposable
{
    readonly SKFont font = new(face.Typeface, size) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };
    readonly SKTextBlobBuilder builder = new();

    public float Width(string text, float spacing) => GlyphRun.Width(face, text, size, spacing) + spacing;

    public SKTextBlob? Set(string text, float x, float y, float spacing)
    {
        var glyphs = new ushort[text.Length];
        var places = new float[text.Length];
        var count = 0;
        foreach (var letter in new GlyphRun(face, text, size, spacing))
        {
            glyphs[count] = letter.Face == face ? letter.Glyph : default;
            places[count++] = x + letter.X;
        }
        builder.AddHorizontalRun(glyphs.AsSpan(0, count), font, places.AsSpan(0, count), y);
        return builder.Build();
    }

    public void Dispose()
    {
        font.Dispose();
        builder.Dispose();
    }
}
