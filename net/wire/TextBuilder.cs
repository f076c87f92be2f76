using System.Buffers;

namespace Salon.Net;

/// A line is made of many short pieces: StringBuilder's chunks and a new buffer for each line would cost more than the text.
public sealed class TextBuilder : IDisposable
{
    char[] text = ArrayPool<char>.Shared.Rent(512);
    int length;

    public void Append(char character)
    {
        if (length == text.Length)
            Grow(1);
        text[length++] = character;
    }

    public void Append(ReadOnlySpan<char> characters)
    {
        if (characters.Length > text.Length - length)
            Grow(characters.Length);
        characters.CopyTo(text.AsSpan(length));
        length += characters.Length;
    }

    public override string ToString() => new(text, 0, length);

    public void Dispose()
    {
        ArrayPool<char>.Shared.Return(text);
        text = [];
        length = 0;
    }

    void Grow(int needed)
    {
        var larger = ArrayPool<char>.Shared.Rent(Math.Max(text.Length * 2, length + needed));
        text.AsSpan(0, length).CopyTo(larger);
        ArrayPool<char>.Shared.Return(text);
        text = larger;
    }
}
