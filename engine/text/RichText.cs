/*
 * Turns text with bold and colour tags into parallel arrays of characters, source indices and
 * styles. Read walks the text once, lets ReadTag consume known tags and hands everything else to
 * Add, which stamps each character with the current bold state and innermost colour. The arrays
 * are reused, so a result lasts only until the next Read.
 */
namespace Salon.Engine.Text;

/// Parses tags. The result is plain characters, each with its index in the text and its style.
sealed class RichText
{
    char[] characters = [];
    int[] indices = [];
    Style[] styles = [];
    readonly Stack<Color32?> colors = [];

    public readonly record struct Style(Color32? Color, bool Bold);

    public int Length { get; private set; }
    public ReadOnlySpan<char> Characters => characters.AsSpan(0, Length);
    /// <summary>
    /// Must be below Length: the array can be longer and hold leftovers of an earlier text.
    /// </summary>
    public int IndexOf(int character) => indices[character];
    public Style StyleOf(int character) => styles[character];

    public void Read(string text, bool tags)
    {
        Length = 0;
        colors.Clear();
        var bold = 0;
        for (var i = 0; i < text.Length; i++)
        {
            // Unknown tags return 0 and fall through as ordinary text. In "<b>Hi</b>" the tag's
            // length is 3, so i moves to 2, the loop goes on at 3, and H keeps index 3.
            if (tags && text[i] == '<' && ReadTag(text.AsSpan(i), ref bold) is > 0 and var length)
                i += length - 1;
            else if (text[i] == '\t')
                for (var blank = 0; blank < 4; blank++)
                    Add(' ', i, bold > 0);
            else if (text[i] is >= ' ' or '\n')
                Add(text[i], i, bold > 0);
        }
    }

    void Add(char character, int index, bool bold)
    {
        if (Length == characters.Length)
        {
            var room = Math.Max(16, Length * 2);
            Array.Resize(ref characters, room);
            Array.Resize(ref indices, room);
            Array.Resize(ref styles, room);
        }
        characters[Length] = character;
        indices[Length] = index;
        styles[Length++] = new(colors.TryPeek(out var color) ? color : null, bold);
    }

    /// The length of the tag, or 0 if there is no known tag.
    int ReadTag(ReadOnlySpan<char> text, ref int bold)
    {
        var end = text.IndexOf('>');
        if (end < 0)
            return 0;
        var tag = text[1..end];
        if (tag.Equals("b", StringComparison.OrdinalIgnoreCase))
            bold++;
        else if (tag.Equals("/b", StringComparison.OrdinalIgnoreCase))
            bold = Math.Max(0, bold - 1);
        else if (tag.Equals("/color", StringComparison.OrdinalIgnoreCase))
            colors.TryPop(out _);
        else if (tag.StartsWith("color=", StringComparison.OrdinalIgnoreCase) && Color.TryParse(tag[6..].Trim('"'), out var color))
            colors.Push(color);
        else
            return 0;
        return end + 1;
    }
}
