/*
 * Shapes a line with HarfBuzz, reading the tables of a Skia typeface on demand, and adds up the
 * advances to get its width in ems.
 */
using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;

namespace Salon.Engine.Tests.Fonts;

/// Measures a line in another way than our own code.
sealed class HarfBuzzRuler : IDisposable
{
    readonly Face face;
    readonly HarfBuzzSharp.Font font;

    public HarfBuzzRuler(SKTypeface typeface)
    {
        face = new Face((_, tag) => Table(typeface, tag)) { UnitsPerEm = typeface.UnitsPerEm };
        font = new HarfBuzzSharp.Font(face);
        // With this scale advances come in font units, so Ems need only divide by UnitsPerEm.
        font.SetScale(face.UnitsPerEm, face.UnitsPerEm);
        font.SetFunctionsOpenType();
    }

    public float Ems(string text, bool tabular)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        // Ligatures and contextual forms are switched off, while kerning keeps its default, which
        // is on.
        font.Shape(buffer, Off("liga"), Off("clig"), Off("calt"), new Feature(Tag.Parse("tnum"), tabular ? 1u : 0));
        return buffer.GlyphPositions.Sum(letter => letter.XAdvance) / (float)face.UnitsPerEm;
    }

    static Feature Off(string feature) => new(Tag.Parse(feature), 0);

    static Blob? Table(SKTypeface typeface, Tag tag)
    {
        if (!typeface.TryGetTableData(tag, out var data))
            return null;
        var memory = Marshal.AllocHGlobal(data.Length);
        Marshal.Copy(data, 0, memory, data.Length);
        // The blob uses the unmanaged copy without copying it again, so the memory may be freed
        // only by its release callback.
        return new Blob(memory, data.Length, MemoryMode.ReadOnly, () => Marshal.FreeHGlobal(memory));
    }

    public void Dispose()
    {
        // The font goes before the face it was made from.
        font.Dispose();
        face.Dispose();
    }
}
