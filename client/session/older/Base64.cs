/*
 * Encodes text as Base64 letters of a chosen alphabet and decodes it again. Encode makes standard
 * Base64 line by line and swaps each letter for the one at the same position in the alphabet, and
 * Decode looks those positions up again. Both ends must use the same alphabet.
 */
using System.Text;

namespace Salon.Client.Session.Older;

/// Base64 with a custom alphabet order, and a line feed after every 72 bytes.
public sealed class Base64
{
    public const string Standard = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

    const int BytesALine = 72;

    readonly string alphabet;

    public Base64(string alphabet)
    {
        if (alphabet.Length != 64 || alphabet.Distinct().Count(letter => letter is > ' ' and <= '~' and not '=') != 64)
            throw new ArgumentException("An alphabet has 64 different letters of ASCII, and no \"=\"");
        this.alphabet = alphabet;
    }

    public string Encode(string text)
    {
        var encoded = new StringBuilder();
        foreach (var line in Encoding.UTF8.GetBytes(text).Chunk(BytesALine))
        {
            foreach (var letter in Convert.ToBase64String(line))
                encoded.Append(letter == '=' ? letter : alphabet[Standard.IndexOf(letter)]);
            // 72 divides by 3, so a full line is 96 letters without padding.
            if (line.Length == BytesALine)
                encoded.Append('\n');
        }
        return encoded.ToString();
    }

    /// Stops at the first character that isn't in the alphabet.
    public byte[] Decode(string text)
    {
        var bytes = new List<byte>();
        var (bits, count) = (0, 0);
        foreach (var value in text.Replace("\n", "").Select(letter => alphabet.IndexOf(letter)).TakeWhile(value => value >= 0))
        {
            // Bits already written stay above the lowest `count` and are cut off by the cast. In
            // the standard alphabet "QQ" gives 16 << 6 | 16 = 1040 with 12 bits, so 1040 >> 4 = 65
            // is written.
            bits = bits << 6 | value;
            count += 6;
            if (count >= 8)
                bytes.Add((byte)(bits >> (count -= 8)));
        }
        return [.. bytes];
    }
}
