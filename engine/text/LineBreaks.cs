namespace Salon.Engine.Text;

/// Letters From up to To stand on one line, Width ems wide. First is the index in the text of the line's first character.
readonly record struct LetterLine(int From, int To, int First, float Width);

static class LineBreaks
{
    /// What was measured must fit exactly as wide a box, whatever was rounded on the way.
    const float Tolerance = 1e-4f;

    /// Breaks at line ends and, where the limit in ems asks for it, between words; inside of one only where it alone is too wide.
    /// Answers whether no word was broken.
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
