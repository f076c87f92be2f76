/*
 * Decodes the font's kerning pairs when constructed, so that a query only reads dictionaries and
 * arrays. Read chooses a class for each subtable: SinglePairs for listed pairs of glyphs,
 * ClassPairs for a grid of glyph classes. Both use ValueFormat to find the one number that matters
 * in each record. The indexer asks the subtables in file order and returns 0 for a pair that none
 * of them has.
 */
using System.Numerics;
using SkiaSharp;

namespace Salon.Engine.Text;

/// Adjusts the distance between two neighbouring letters, in font units (feature kern of the GPOS table).
sealed class PairKerning
{
    const int PairAdjustment = 2;

    readonly Subtable[][] lookups;

    public PairKerning(SKTypeface typeface)
    {
        var layout = new LayoutTable(typeface, "GPOS");
        lookups = [.. layout.Lookups("kern", PairAdjustment).Select(lookup => lookup.Select(at => Read(layout, at)).ToArray())];
    }

    public int this[ushort left, ushort right]
    {
        get
        {
            var sum = 0;
            foreach (var lookup in lookups)
            {
                foreach (var subtable in lookup)
                {
                    if (!subtable.TryGet(left, right, out var value))
                        continue;
                    sum += value;
                    // Within a lookup, the first subtable that has the pair ends the search, so
                    // exceptions can come before general classes. The results of different lookups
                    // add up.
                    break;
                }
            }
            return sum;
        }
    }

    static Subtable Read(LayoutTable layout, int at)
    {
        var table = layout.Table;
        int first = table.Unsigned(at + 4), second = table.Unsigned(at + 6);
        var format = new ValueFormat(first, second);
        var covered = layout.Coverage(at + table.Unsigned(at + 2));
        return table.Unsigned(at) == 1 ? new SinglePairs(table, at, covered, format) : new ClassPairs(layout, at, covered, format);
    }

    /// A pair has up to eight values for each letter; on a horizontal line, only the first letter's advance matters.
    readonly struct ValueFormat(int first, int second)
    {
        const int Advance = 4, BeforeAdvance = 3;

        /// <summary>
        /// In bytes: each set bit in the two formats stands for one 16-bit value in the record.
        /// </summary>
        public int Size { get; } = (BitOperations.PopCount((uint)first) + BitOperations.PopCount((uint)second)) * 2;

        /// <summary>
        /// Values are stored in the order of their bits, so the advance comes after those of the
        /// lower bits: at offset 0 for format 4, at offset 2 for format 5.
        /// </summary>
        public short Read(FontTable table, int at) =>
            (first & Advance) == 0 ? (short)0 : table.Signed(at + BitOperations.PopCount((uint)(first & BeforeAdvance)) * 2);
    }

    abstract class Subtable
    {
        public abstract bool TryGet(ushort left, ushort right, out short value);
    }

    sealed class SinglePairs : Subtable
    {
        readonly Dictionary<uint, short> pairs = [];

        public SinglePairs(FontTable table, int at, List<ushort> covered, ValueFormat format)
        {
            for (var i = 0; i < covered.Count; i++)
            {
                // The pair sets are in the order of the covered glyphs, so i selects both the left
                // glyph and its set.
                var set = at + table.Unsigned(at + 10 + i * 2);
                for (var k = 0; k < table.Unsigned(set); k++)
                {
                    // A record is the right glyph, 2 bytes, and then the values; with one value,
                    // records are 4 bytes apart.
                    var record = set + 2 + k * (2 + format.Size);
                    pairs.TryAdd(Key(covered[i], (ushort)table.Unsigned(record)), format.Read(table, record + 2));
                }
            }
        }

        public override bool TryGet(ushort left, ushort right, out short value) => pairs.TryGetValue(Key(left, right), out value);

        /// <summary>
        /// The left glyph takes the upper 16 bits, so no two pairs share a key: 3 and 5 give
        /// 196613.
        /// </summary>
        static uint Key(ushort left, ushort right) => (uint)left << 16 | right;
    }

    sealed class ClassPairs : Subtable
    {
        /// <summary>
        /// Marks glyphs outside the coverage. Class 0 can't do that, because a covered glyph
        /// without a listed class is in class 0 too.
        /// </summary>
        const ushort NotCovered = ushort.MaxValue;

        readonly ushort[] rows;
        readonly ushort[] columns;
        readonly short[,] values;

        public ClassPairs(LayoutTable layout, int at, List<ushort> covered, ValueFormat format)
        {
            var table = layout.Table;
            var classes = layout.Classes(at + table.Unsigned(at + 8));
            rows = new ushort[classes.Length];
            Array.Fill(rows, NotCovered);
            foreach (var glyph in covered)
                rows[glyph] = classes[glyph];
            columns = layout.Classes(at + table.Unsigned(at + 10));

            values = new short[table.Unsigned(at + 12), table.Unsigned(at + 14)];
            // The grid is stored row by row without gaps, so record moves on through both loops
            // and is never reset.
            var record = at + 16;
            for (var row = 0; row < values.GetLength(0); row++)
            {
                for (var column = 0; column < values.GetLength(1); column++, record += format.Size)
                    values[row, column] = format.Read(table, record);
            }
        }

        public override bool TryGet(ushort left, ushort right, out short value)
        {
            var row = rows[left];
            value = row == NotCovered ? (short)0 : values[row, columns[right]];
            // A covered left glyph counts as found even if its value is 0, which stops the lookup
            // from going on to later subtables.
            return row != NotCovered;
        }
    }
}
