/*
 * Reads big-endian numbers at byte offsets from the table's start. A missing table becomes an
 * empty array, so IsMissing has to be checked before reading: a read past the end throws.
 */
using System.Buffers.Binary;
using SkiaSharp;

namespace Salon.Engine.Text;

/// One table of a font file, read by offsets.
readonly struct FontTable
{
    readonly byte[] data;

    public FontTable(SKTypeface typeface, string tag)
    {
        data = typeface.TryGetTableData(Tag(tag), out var found) ? found : [];
    }

    public bool IsMissing => data.Length == 0;

    public int Unsigned(int at) => BinaryPrimitives.ReadUInt16BigEndian(data.AsSpan(at));

    public short Signed(int at) => BinaryPrimitives.ReadInt16BigEndian(data.AsSpan(at));

    public uint Long(int at) => BinaryPrimitives.ReadUInt32BigEndian(data.AsSpan(at));

    /// <summary>
    /// Packs the first four letters into one number: "kern" becomes 0x6B65726E.
    /// </summary>
    public static uint Tag(string name) => (uint)(name[0] << 24 | name[1] << 16 | name[2] << 8 | name[3]);
}
