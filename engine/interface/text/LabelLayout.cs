using System.Numerics;
using Salon.Engine.Text;

namespace Salon.Engine;

/// Where a label's letters are placed, for measuring and drawing.
public sealed partial class Label
{
    [NotCopied] readonly ShapedText letters = new();
    [NotCopied] readonly List<LetterLine> breaks = [], measured = [];
    [NotCopied] readonly List<TextLine> lines = [];
    [NotCopied] bool shaped, arranged;
    [NotCopied] Vector2 arrangedFor;
    [NotCopied] float fittedSize, measuredFor = -1;

    /// The width of its longest line without wrapping.
    public float PreferredWidth
    {
        get
        {
            Measure(float.PositiveInfinity);
            var widest = 0f;
            foreach (var line in measured)
                widest = Math.Max(widest, line.Width);
            return widest * size;
        }
    }

    /// The height of its lines at the rectangle's current width.
    public float PreferredHeight => HeightAt(wraps ? Rect.Width : float.PositiveInfinity);

    /// The height of its lines when wrapped at another width.
    public float HeightAt(float width)
    {
        Measure(width / size);
        return HeightOf(measured.Count, size);
    }

    /// The font size in use, which BestFit may have changed.
    public float FittedSize { get { Arrange(); return fittedSize; } }

    /// Its lines as drawn, from the top.
    public IReadOnlyList<TextLine> Lines { get { Arrange(); return lines; } }

    internal FontFace Face => (font ?? Font.Default).Face;

    float LineHeight => Face.Ascent + Face.Descent + Face.LineGap;

    float HeightOf(int count, float at) => count == 0 ? 0 : at * LineHeight * (1 + (count - 1) * lineSpacing);

    void Shape()
    {
        if (shaped)
            return;
        shaped = true;
        measuredFor = -1;
        letters.Shape(drawn ?? text, Face, rich, tabularDigits, tracking / size);
    }

    void Measure(float limit)
    {
        Shape();
        if (limit == measuredFor)
            return;
        measuredFor = limit;
        LineBreaks.Find(letters, limit, measured);
    }

    internal void Arrange()
    {
        var room = Rect.Size;
        if (arranged && room == arrangedFor)
            return;
        (arranged, arrangedFor) = (true, room);
        Shape();
        fittedSize = bestFit ? LargestThatFits(room) : size;
        LineBreaks.Find(letters, wraps ? room.X / fittedSize : float.PositiveInfinity, breaks);
        if (cuts)
            while (breaks.Count > 1 && HeightOf(breaks.Count, fittedSize) > room.Y + 0.01f)
                breaks.RemoveAt(breaks.Count - 1);
        lines.Clear();
        var (height, step) = (LineHeight * fittedSize, LineHeight * fittedSize * lineSpacing);
        var top = FirstBaseline(Rect.Area) + (Face.Ascent + Face.LineGap / 2) * fittedSize;
        foreach (var line in breaks)
        {
            lines.Add(new(line.First, line.Width * fittedSize, top, height));
            top -= step;
        }
    }

    /// Vertically centred text has as much space above its first line's capitals as below its last baseline.
    float FirstBaseline(Area area)
    {
        var below = (breaks.Count - 1) * LineHeight * fittedSize * lineSpacing;
        return ((int)anchor / 3) switch
        {
            0 => area.Top - (Face.Ascent + Face.LineGap / 2) * fittedSize,
            1 => area.Center.Y + (below - Face.CapHeight * fittedSize) / 2,
            _ => area.Bottom + (Face.Descent + Face.LineGap / 2) * fittedSize + below,
        };
    }

    float LargestThatFits(Vector2 room)
    {
        var (least, most) = (bestFitMin, Math.Max(bestFitMin, bestFitMax));
        if (Fits(most, room))
            return most;
        // Uses whole steps, so that the size stays the same when the text changes only a little.
        var (fits, fails) = (0, (int)MathF.Ceiling(most - least));
        while (fails - fits > 1)
        {
            var middle = (fits + fails) / 2;
            if (Fits(least + middle, room))
                fits = middle;
            else
                fails = middle;
        }
        return least + fits;
    }

    bool Fits(float at, Vector2 room)
    {
        var whole = LineBreaks.Find(letters, wraps ? room.X / at : float.PositiveInfinity, breaks);
        if (!whole || HeightOf(breaks.Count, at) > room.Y + 0.01f)
            return false;
        foreach (var line in breaks)
            if (line.Width * at > room.X + 0.01f)
                return false;
        return true;
    }
}
