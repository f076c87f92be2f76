using System.Text;

namespace Salon.Engine.Text;

/// A letter's position on a line. X is where its glyph's origin is placed.
public readonly record struct PlacedGlyph(FontFace Face, ushort Glyph, float X, float End, int Index);

/// Places the letters of one line, with kerning and tracking, without making garbage. Used for both measuring and drawing.
public ref struct GlyphRun(FontFace face, ReadOnlySpan<char> text, float size, float tracking = 0, bool tabular = false)
{
    readonly ReadOnlySpan<char> text = text;
    int next;
    float x;
    FontFace? lastFace;
    ushort last;

    public PlacedGlyph Current { get; private set; }

    public readonly GlyphRun GetEnumerator() => this;

    public bool MoveNext()
    {
        if (next >= text.Length)
            return false;

        var index = next;
        Rune.DecodeFromUtf16(text[index..], out var rune, out var length);
        next += length;
        var drawer = face.WhoDraws(rune.Value);
        if (tabular && char.IsAsciiDigit(text[index]))
        {
            var digit = drawer.Digit(text[index] - '0');
            Place(drawer, digit.Glyph, digit.Inset, digit.Advance, index);
            lastFace = null;
            return true;
        }

        var glyph = drawer.Glyph(rune.Value);
        if (lastFace == drawer)
            x += drawer.Kerning(last, glyph) * size;
        Place(drawer, glyph, 0, drawer.Advance(glyph), index);
        lastFace = drawer;
        last = glyph;
        return true;
    }

    void Place(FontFace drawer, ushort glyph, float inset, float advance, int index)
    {
        var end = x + advance * size;
        Current = new PlacedGlyph(drawer, glyph, x + inset * size, end, index);
        x = end + tracking;
    }

    /// The line's width. Tracking is only added between letters.
    public static float Width(FontFace face, ReadOnlySpan<char> text, float size, float tracking = 0, bool tabular = false)
    {
        var width = 0f;
        foreach (var letter in new GlyphRun(face, text, size, tracking, tabular))
            width = letter.End;
        return width;
    }
}
