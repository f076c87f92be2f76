namespace Salon.Engine;

/// Between a label's letters, for those who write in it. Plain text on one line.
public sealed partial class Label
{
    float LineStart => Rect.Area.Left + (Rect.Width - lines[0].Width) * ((int)anchor % 3) / 2;

    /// Where a caret before that character stands, in the rectangle's own coordinates.
    internal float PlaceBefore(int character)
    {
        Arrange();
        foreach (ref readonly var letter in letters.Letters)
            if (letter.Index >= character)
                return LineStart + letter.Start * fittedSize;
        return LineStart + lines[0].Width;
    }

    /// The character before which a caret stands nearest to that place.
    internal int CharacterAt(float x)
    {
        Arrange();
        foreach (ref readonly var letter in letters.Letters)
            if (x < LineStart + (letter.Start + letter.End) / 2 * fittedSize)
                return letter.Index;
        return text.Length;
    }

    /// Foot and height of a caret on the line.
    internal (float Bottom, float Height) CaretReach
    {
        get
        {
            Arrange();
            var baseline = lines[0].Top - (Face.Ascent + Face.LineGap / 2) * fittedSize;
            return (baseline + (Face.CapHeight / 2 - 0.6f) * fittedSize, 1.2f * fittedSize);
        }
    }
}
