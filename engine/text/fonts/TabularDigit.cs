namespace Salon.Engine.Text;

/// A digit's glyph, the width of its cell, and the glyph's offset in the cell (in ems).
public readonly record struct TabularDigit(ushort Glyph, float Advance, float Inset)
{
    /// Some fonts have digits of equal width (the feature tnum). In others, every digit gets a cell as wide as the widest one.
    internal static TabularDigit[] AllOf(FontFace face)
    {
        var substitutes = new GlyphSubstitutes(face.Typeface, "tnum");
        var glyphs = Enumerable.Range('0', 10).Select(code => substitutes[face.Glyph(code)]).ToArray();
        var widest = glyphs.Max(face.Advance);
        return [.. glyphs.Select(glyph => new TabularDigit(glyph, widest, (widest - face.Advance(glyph)) / 2))];
    }
}
