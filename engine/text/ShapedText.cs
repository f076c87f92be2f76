/*
 * Turns a text into a flat list of letters at font size 1. Shape has RichText read the text, cuts
 * the characters into runs of equal boldness that stop at line ends, and passes each run to
 * AddRun, which places its glyphs after those of the run before. Line ends become letters without
 * width, so positions keep growing over the whole text. The array is reused: the next Shape
 * overwrites it, so a span from Letters is only good until then.
 */
namespace Salon.Engine.Text;

/// A letter on a single unbroken line, in ems. Index is its index in the text.
readonly record struct ShapedLetter(
    FontFace Face, ushort Glyph, float Start, float X, float End, int Index, Color32? Color, LetterKind Kind);

enum LetterKind : byte { Ink, Blank, LineEnd }

/// A text's letters and their positions, independent of the font size: shaped once, then broken into lines as often as needed.
sealed class ShapedText
{
    const char NoBreakSpace = '\u00A0';

    readonly RichText plain = new();
    ShapedLetter[] letters = [];

    public int Count { get; private set; }
    public ReadOnlySpan<ShapedLetter> Letters => letters.AsSpan(0, Count);

    public void Shape(string text, FontFace face, bool tags, bool tabular, float tracking = 0)
    {
        plain.Read(text, tags);
        Count = 0;
        var bold = face;
        var x = 0f;
        for (var from = 0; from < plain.Length;)
        {
            if (plain.Characters[from] == '\n')
            {
                Add(new(face, 0, x, x, x, plain.IndexOf(from++), null, LetterKind.LineEnd));
                continue;
            }
            var isBold = plain.StyleOf(from).Bold;
            var to = from + 1;
            while (to < plain.Length && plain.Characters[to] != '\n' && plain.StyleOf(to).Bold == isBold)
                to++;
            if (isBold && bold == face)
                bold = BoldOf(face);
            x = AddRun(isBold ? bold : face, from, to, x, tabular, tracking);
            from = to;
        }
    }

    float AddRun(FontFace face, int from, int to, float x, bool tabular, float tracking)
    {
        var end = x;
        foreach (var letter in new GlyphRun(face, plain.Characters[from..to], 1, tracking, tabular))
        {
            var at = from + letter.Index;
            var kind = char.IsWhiteSpace(plain.Characters[at]) && plain.Characters[at] != NoBreakSpace ? LetterKind.Blank : LetterKind.Ink;
            // Start is the previous letter's end and X includes kerning and tracking, so the gap
            // belongs to the later letter. With advances of 0.5 and tracking 0.1, the second
            // letter has Start 0.5, X 0.6 and End 1.1.
            Add(new(letter.Face, letter.Glyph, end, x + letter.X, x + letter.End, plain.IndexOf(at), plain.StyleOf(at).Color, kind));
            end = x + letter.End;
        }
        return end;
    }

    void Add(ShapedLetter letter)
    {
        if (Count == letters.Length)
            Array.Resize(ref letters, Math.Max(16, Count * 2));
        letters[Count++] = letter;
    }

    /// <summary>
    /// Only a name with exactly one hyphen can change: "Cinzel-Regular" becomes "Cinzel-Bold". A
    /// face that is bold already, or has no installed bold, is returned as it is.
    /// </summary>
    static FontFace BoldOf(FontFace face) =>
        face.Name.Split('-') is [var family, not ("Bold" or "ExtraBold" or "Black")] ? FontFiles.TryLoad($"{family}-Bold") ?? face : face;
}
