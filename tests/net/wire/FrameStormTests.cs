/*
 * Feeds 200,000 damaged or random lines to the frame parser and accepts two outcomes: a frame, or
 * a WireFormatException. Another exception fails the test. Frames that are understood must survive
 * a round trip through FormatFrame and ParseFrame. The seed is fixed, so a failure repeats.
 */
namespace Salon.Net.Tests;

public class FrameStormTests
{
    const int Lines = 200_000;
    const string Alphabet = "{}[]\",:\\tubdisao0123456789.-+eE \t\0é€\ud83d";

    [Fact]
    public void Any_line_is_either_a_valid_frame_or_refused()
    {
        var random = new Random(20_260_801);
        var understood = 0;
        for (var i = 0; i < Lines; i++)
        {
            var line = i % 8 == 0 ? Noise(random) : Mutated(random);
            try
            {
                // A null result and a ConnectResult are passed over: neither is counted nor
                // written again.
                if (FrameSerializer.ParseFrame(line) is { Kind: not MessageKind.ConnectResult } message)
                {
                    understood++;
                    var written = FrameSerializer.FormatFrame(message);
                    // Texts are compared, not messages, since the first writing already settles
                    // the form.
                    Assert.Equal(written, FrameSerializer.FormatFrame(FrameSerializer.ParseFrame(written)));
                }
            }
            catch (WireFormatException)
            {
            }
        }
        // Without this lower bound of 2,000, a parser that refused everything would pass.
        Assert.InRange(understood, Lines / 100, Lines);
    }

    static string Noise(Random random) => new(random.GetItems<char>(Alphabet, random.Next(60)));

    static string Mutated(Random random)
    {
        var line = FrameSerializerTests.Samples[random.Next(FrameSerializerTests.Samples.Length)];
        for (var changes = random.Next(1, 4); changes > 0; changes--)
        {
            var from = random.Next(line.Length + 1);
            // Stays within the line: with 10 characters and from = 8, cut is 0 to 2; with from =
            // 10 it is 0.
            var cut = random.Next(Math.Min(4, line.Length - from + 1));
            var other = FrameSerializerTests.Samples[random.Next(FrameSerializerTests.Samples.Length)];
            var start = random.Next(other.Length);
            var added = random.Next(3) switch
            {
                0 => "",
                1 => Alphabet[random.Next(Alphabet.Length)].ToString(),
                _ => other.Substring(start, random.Next(Math.Min(12, other.Length - start))),
            };
            line = line.Remove(from, cut).Insert(from, added);
        }
        return line;
    }
}
