/*
 * Compares each number sound that the makers produce with all the recorded words, and expects the
 * right word to be the most alike. The recordings are read once, as 16-bit samples after a 44-byte
 * header, and Likeness scores every pair from the first sample on, without shifting one against
 * the other.
 */
using System.Runtime.InteropServices;
using Salon.Client.Art.Sounds;
using Salon.Engine.Text;

namespace Salon.Art.Tests.Sounds;

public class CallOutTests
{
    /// <summary>
    /// A made sound has this many samples for each one in a recording.
    /// </summary>
    const int Finer = 3;

    /// The croupier's recorded words, by file name.
    static readonly Dictionary<string, short[]> recorded = Directory.GetFiles(Path.Combine(AssetFolder.Root, "voice"), "*.wav")
        .ToDictionary(
            file => Path.GetFileNameWithoutExtension(file),
            file => MemoryMarshal.Cast<byte, short>(File.ReadAllBytes(file).AsSpan(44)).ToArray());

    [Theory]
    [InlineData("AudioClips", "00")]
    [InlineData("Roulette12")]
    [InlineData("WheelofRichesAudio", "bonus", "free-spins")]
    public void Each_result_is_called_out_with_its_own_word(string folder, params string[] beyond)
    {
        foreach (var sound in SoundMakers.In(folder))
        {
            var number = int.Parse(sound.Name);
            var samples = sound.Make(1).Samples.ToArray();
            // Left and right alternate, so every sixth value is the left side at the recording's
            // pace.
            var heard = samples.Where((_, i) => i % (2 * Finer) == 0).ToArray();
            var said = recorded.MaxBy(word => Likeness(heard, word.Value));

            // Results past 36 have names instead of digits: 37 takes beyond[0], 38 takes
            // beyond[1].
            Assert.Equal(number > 36 ? beyond[number - 37] : $"{number}", said.Key);
            Assert.InRange(Likeness(heard, said.Value), 0.8, 1);
        }
    }

    /// Returns how alike two sounds are, from 0 to 1, whatever their loudness.
    static double Likeness(float[] heard, short[] word)
    {
        // Dividing by the root of both energies cancels loudness: for a copy twice as loud, 2S /
        // √(4S · S) is 1.
        double both = 0, first = heard.Sum(value => (double)value * value), second = word.Sum(value => (double)value * value);
        for (var i = 0; i < Math.Min(heard.Length, word.Length); i++)
            both += heard[i] * word[i];
        return both / Math.Sqrt(first * second);
    }
}
