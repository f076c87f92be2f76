/*
 * Collects a feature's replacements into a dictionary when constructed; the indexer then returns
 * the replacement, or the glyph itself if there is none.
 */
using SkiaSharp;

namespace Salon.Engine.Text;

/// The glyph that a feature substitutes for another (single substitutions of the GSUB table).
sealed class GlyphSubstitutes
{
    const int Single = 1;

    readonly Dictionary<ushort, ushort> others = [];

    public GlyphSubstitutes(SKTypeface typeface, string feature)
    {
        var layout = new LayoutTable(typeface, "GSUB");
        foreach (var subtable in layout.Lookups(feature, Single).SelectMany(lookup => lookup))
            Read(layout, subtable);
    }

    public ushort this[ushort glyph] => others.GetValueOrDefault(glyph, glyph);

    void Read(LayoutTable layout, int at)
    {
        var table = layout.Table;
        var shifted = table.Unsigned(at) == 1;
        var covered = layout.Coverage(at + table.Unsigned(at + 2));
        // Format 1 adds one signed offset to all covered glyphs: 20 with offset 300 gives 320.
        // Format 2 lists a replacement for each. TryAdd lets the earliest subtable win.
        for (var i = 0; i < covered.Count; i++)
            others.TryAdd(covered[i], (ushort)(shifted ? covered[i] + table.Signed(at + 4) : table.Unsigned(at + 6 + i * 2)));
    }
}
