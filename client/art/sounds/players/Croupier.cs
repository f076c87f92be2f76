using System.Runtime.InteropServices;
using Salon.Engine.Text;

namespace Salon.Client.Art.Sounds;

/// Calls the numbers, with the voice that scripts/speak-numbers.sh recorded into assets/voice.
static class Croupier
{
    const int Finer = Wave.Rate / 16_000;

    /// Number of samples on either side used for interpolation.
    const int Reach = 16;

    static readonly float[][] weights = [.. Enumerable.Range(0, Finer).Select(step => Weights((double)step / Finer))];

    /// word: "17", "00", "bonus" or "free-spins".
    public static Wave Call(string word)
    {
        var voice = Voice(word);
        double seconds = (double)voice.Length / Wave.Rate;
        return new Stage(seconds).Add(voice, room: 0.2).LastNote(seconds).Hear();
    }

    static float[] Voice(string word)
    {
        var file = File.ReadAllBytes(Path.Combine(AssetFolder.Root, "voice", word + ".wav")).AsSpan();
        var recorded = MemoryMarshal.Cast<byte, short>(file[(file.IndexOf("data"u8) + 8)..]);
        var padded = new float[recorded.Length + 2 * Reach];
        for (int i = 0; i < recorded.Length; i++)
            padded[Reach + i] = (float)recorded[i] / short.MaxValue;

        var sound = new float[Finer * recorded.Length];
        for (int i = 0; i < sound.Length; i++)
        {
            var near = padded.AsSpan(i / Finer, 2 * Reach + 1);
            var weight = weights[i % Finer];
            for (int at = 0; at < near.Length; at++)
                sound[i] += near[at] * weight[at];
        }
        return sound;
    }

    /// Weights of the samples around a position at this fraction between two of them.
    static float[] Weights(double share)
    {
        double Weight(double distance)
        {
            double x = Math.PI * distance;
            return x == 0 ? 1 : Math.Sin(x) / x * (0.5 + 0.5 * Math.Cos(x / (Reach + 1)));
        }
        return [.. Enumerable.Range(-Reach, 2 * Reach + 1).Select(at => (float)Weight(share - at))];
    }
}
