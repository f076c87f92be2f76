using SkiaSharp;

namespace Salon.Engine.Text;

/// The advance width of each glyph, in font units (tables hhea and hmtx).
sealed class GlyphAdvances
{
    readonly ushort[] widths;

    public GlyphAdvances(SKTypeface typeface)
    {
        var measures = new FontTable(typeface, "hmtx");
        widths = new ushort[Math.Max(1, new FontTable(typeface, "hhea").Unsigned(34))];
        for (var glyph = 0; glyph < widths.Length; glyph++)
            widths[glyph] = (ushort)measures.Unsigned(glyph * 4);
    }

    /// The last width applies to all remaining glyphs.
    public ushort this[int glyph] => widths[Math.Min(glyph, widths.Length - 1)];
}
