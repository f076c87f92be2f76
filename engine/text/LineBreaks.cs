namespace Salon.Engine.Text;

/// The letters between From and To, on a line of that width in ems. First is the line's first character in the text.
readonly record struct LetterLine(int From, int To, int First, float Width);

static class LineBreaks
{
    /// Text must fit into a box of exactly its measured width, despite rounding errors.
    const float Tolerance = 1e-4f;

    /// Breaks the text at line ends and, if it exceeds the limit (in ems), between words. A word is only broken if it is too long
    /// for a line of its own. Returns false if that happened.
    public static bool Find(ShapedText text, float limit, List<LetterLine> lines)
    {
        lines.Clear();
        var letters = text.Letters;
        var (from, whole) = (0, true);
        limit += Tolerance * Math.Max(1, limit);
        while (true)
        {
            var to = from;
            var afterWord = -1;
            while (to < letters.Length && letters[to].Kind != LetterKind.LineEnd)
            {
                if (letters[to].Kind == LetterKind.Blank)
                    afterWord = to > from && letters[to - 1].Kind == LetterKind.Ink ? to : afterWord;
                else if (to > from && letters[to].End - letters[from].Start > limit)
                    break;
                to++;
            }
            if (to == letters.Length || letters[to].Kind == LetterKind.LineEnd)
            {
                lines.Add(Line(letters, from, to));
                if (to == letters.Length)
                    return whole;
                from = to + 1;
                continue;
            }
            whole &= afterWord >= 0;
            var end = afterWord >= 0 ? afterWord : to;
            lines.Add(Line(letters, from, end));
            from = end;
            while (from < letters.Length && letters[from].Kind == LetterKind.Blank)
                from++;
        }
    }

    static LetterLine Line(ReadOnlySpan<ShapedLetter> letters, int from, int to)
    {
        var first = from == 0 ? 0 : from < letters.Length ? letters[from].Index : letters.Length > 0 ? letters[^1].Index + 1 : 0;
        return new(from, to, first, to > from ? letters[to - 1].End - letters[from].Start : 0);
    }
}
