namespace Salon.Engine;

/// Caret positions, for text fields. Only for plain text on one line.
public sealed partial class Label
{
    float LineStart => Rect.Area.Left + (Rect.Width - lines[0].Width) * ((int)anchor % 3) / 2;

    /// The caret's x position before that character, in the rectangle's own coordinates.
    internal float PlaceBefore(int character)
    {
        Arrange();
        foreach (ref readonly var letter in letters.Letters)
            if (letter.Index >= character)
                return LineStart + letter.Start * fittedSize;
        return LineStart + lines[0].Width;
    }

    /// The character before which a caret is nearest to that position.
    internal int CharacterAt(float x)
    {
        Arrange();
        foreach (ref readonly var letter in letters.Letters)
            if (x < LineStart + (letter.Start + letter.End) / 2 * fittedSize)
                return letter.Index;
        return text.Length;
    }

    /// The caret's lower end and height.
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
