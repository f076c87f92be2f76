/*
 * Walks the structure that GPOS and GSUB share: Lookups goes from the script to its default
 * language, from there to the features with the wanted tag, and on to their lookups and subtables.
 * Coverage and Classes then decode the glyph lists that a subtable points to. Offsets in the file
 * count from the structure that holds them, but the methods here take and return offsets from the
 * table's start. Only Lookups checks for a missing table, so callers begin with it.
 */
using SkiaSharp;

namespace Salon.Engine.Text;

/// A GPOS or GSUB table: finds a feature's lookups, and reads the glyph lists that they use.
sealed class LayoutTable(SKTypeface typeface, string tag)
{
    const int Extension = 7, PositionExtension = 9;

    /// <summary>
    /// The type number that marks an extension subtable differs between the two tables.
    /// </summary>
    readonly int extension = tag == "GPOS" ? PositionExtension : Extension;
    readonly int glyphCount = typeface.GlyphCount;

    public FontTable Table { get; } = new(typeface, tag);

    /// For each of the feature's lookups, the offsets of its subtables of the given type, in order.
    public IEnumerable<int[]> Lookups(string feature, int type)
    {
        if (Table.IsMissing)
            yield break;
        var list = Table.Unsigned(8);
        // Lookups apply in the order of the table's lookup list, not of the feature. Distinct
        // keeps one that is listed twice from being applied twice.
        foreach (var number in LookupNumbers(feature).Distinct().Order())
            yield return [.. Subtables(list + Table.Unsigned(list + 2 + number * 2), type)];
    }

    IEnumerable<int> LookupNumbers(string feature)
    {
        var script = Script();
        // An offset of 0 means that the script has no default language, and so no features to
        // read.
        if (script == 0 || Table.Unsigned(script) == 0)
            yield break;
        var language = script + Table.Unsigned(script);
        var features = Table.Unsigned(6);
        for (var i = 0; i < Table.Unsigned(language + 4); i++)
        {
            // Feature records have 6 bytes, a tag of 4 and an offset of 2, after a count of 2:
            // record 3 starts 20 bytes into the list.
            var record = features + 2 + Table.Unsigned(language + 6 + i * 2) * 6;
            if (Table.Long(record) != FontTable.Tag(feature))
                continue;
            var found = features + Table.Unsigned(record + 4);
            for (var k = 0; k < Table.Unsigned(found + 2); k++)
                yield return Table.Unsigned(found + 4 + k * 2);
        }
    }

    int Script()
    {
        var scripts = Table.Unsigned(4);
        var found = 0;
        for (var i = 0; i < Table.Unsigned(scripts); i++)
        {
            var record = scripts + 2 + i * 6;
            var latin = Table.Long(record) == FontTable.Tag("latn");
            // Latin wins wherever it is in the list; DFLT is only taken while nothing has been
            // found.
            if (latin || found == 0 && Table.Long(record) == FontTable.Tag("DFLT"))
                found = scripts + Table.Unsigned(record + 4);
        }
        return found;
    }

    IEnumerable<int> Subtables(int lookup, int wanted)
    {
        for (var i = 0; i < Table.Unsigned(lookup + 4); i++)
        {
            var type = Table.Unsigned(lookup);
            var at = lookup + Table.Unsigned(lookup + 6 + i * 2);
            // An extension holds the real type and a 32-bit offset, counted from its own start, to
            // the real subtable. Without this step, its lookups would be skipped.
            if (type == extension)
            {
                type = Table.Unsigned(at + 2);
                at += (int)Table.Long(at + 4);
            }
            if (type == wanted)
                yield return at;
        }
    }

    /// The glyphs that a subtable applies to, in its own order.
    public List<ushort> Coverage(int at)
    {
        var covered = new List<ushort>();
        var ranges = Table.Unsigned(at) == 2;
        for (var i = 0; i < Table.Unsigned(at + 2); i++)
        {
            if (ranges)
                AddRange(covered, at + 4 + i * 6);
            else
                covered.Add((ushort)Table.Unsigned(at + 4 + i * 2));
        }
        return covered;
    }

    /// <summary>
    /// Both ends belong to the range: 5 to 7 adds three glyphs. The counter is an int, so a range
    /// up to 65535 still ends.
    /// </summary>
    void AddRange(List<ushort> covered, int record)
    {
        for (var glyph = Table.Unsigned(record); glyph <= Table.Unsigned(record + 2); glyph++)
            covered.Add((ushort)glyph);
    }

    /// The class of every glyph; unlisted glyphs are in class 0.
    public ushort[] Classes(int at)
    {
        var classes = new ushort[glyphCount];
        // Format 1 lists classes for consecutive glyphs from a first one; format 2 gives one class
        // to each range.
        if (Table.Unsigned(at) == 1)
        {
            for (var i = 0; i < Table.Unsigned(at + 4); i++)
                classes[Table.Unsigned(at + 2) + i] = (ushort)Table.Unsigned(at + 6 + i * 2);
            return classes;
        }
        for (var i = 0; i < Table.Unsigned(at + 2); i++)
        {
            var record = at + 4 + i * 6;
            for (var glyph = Table.Unsigned(record); glyph <= Table.Unsigned(record + 2); glyph++)
                classes[glyph] = (ushort)Table.Unsigned(record + 4);
        }
        return classes;
    }
}
