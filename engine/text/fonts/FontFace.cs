using SkiaSharp;

namespace Salon.Engine.Text;

/// A typeface and its unhinted metrics. All lengths are in ems: multiply them by the font size. Thread-safe.
public sealed class FontFace
{
    const int Indexed = 0x250;

    readonly ushort[] glyphs = new ushort[Indexed];
    readonly GlyphAdvances advances;
    readonly PairKerning kerning;
    readonly TabularDigit[] digits;
    readonly SKFont letters;
    readonly float em;

    internal FontFace(string name, SKTypeface typeface)
    {
        Name = name;
        Typeface = typeface;
        em = 1f / typeface.UnitsPerEm;
        letters = new SKFont(typeface, typeface.UnitsPerEm);
        for (var code = 0; code < Indexed; code++)
            glyphs[code] = letters.GetGlyph(code);
        advances = new GlyphAdvances(typeface);
        kerning = new PairKerning(typeface);
        digits = TabularDigit.AllOf(this);

        var metrics = letters.Metrics;
        Ascent = -metrics.Ascent * em;
        Descent = metrics.Descent * em;
        LineGap = metrics.Leading * em;
        CapHeight = metrics.CapHeight * em;
    }

    public static FontFace FromFile(string name, string path)
    {
        var typeface = SKTypeface.FromFile(path) ?? throw new InvalidDataException($"{path} is not a font.");
        return new FontFace(name, typeface);
    }

    public string Name { get; }
    public SKTypeface Typeface { get; }
    public float Ascent { get; }
    public float Descent { get; }
    public float LineGap { get; }
    public float CapHeight { get; }

    /// 0 if the font doesn't have the letter.
    public ushort Glyph(int codePoint) => codePoint < Indexed ? glyphs[codePoint] : letters.GetGlyph(codePoint);

    public bool Has(int codePoint) => Glyph(codePoint) != 0;

    public float Advance(ushort glyph) => advances[glyph] * em;

    public float Kerning(ushort left, ushort right) => kerning[left, right] * em;

    /// A digit in a cell that has the same width for all ten, for numbers that roll or are in columns.
    public TabularDigit Digit(int value) => digits[value];

    /// This font, or the first fallback font that has the letter; this font if there is none.
    public FontFace WhoDraws(int codePoint) => Has(codePoint) ? this : FontFallback.For(this, codePoint) ?? this;
}
