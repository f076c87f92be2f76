namespace Salon.Engine.Text;

/// A digit's picture, its cell's width and how far the picture stands into the cell (ems).
public readonly record struct TabularDigit(ushort Glyph, float Advance, float Inset)
{
    /// Some fonts bring equal digits under the feature tnum. The others get the widest digit's cell.
    internal static TabularDigit[] AllOf(FontFace face)
    {
        var substitutes = new GlyphSubstitutes(face.Typeface, "tnum");
        var glyphs = Enumerable.Range('0', 10).Select(code => substitutes[face.Glyph(code)]).ToArray();
        var widest = glyphs.Max(face.Advance);
        return [.. glyphs.Select(glyph => new TabularDigit(glyph, widest, (widest - face.Advance(glyph)) / 2))];
    }
}
