using System.Runtime.InteropServices;
using Salon.Engine.Text;

namespace Salon.Client.Art.Sounds;

/// Calls the numbers, with the voice that scripts/speak-numbers.sh recorded into assets/voice.
static class Croupier
{
    const int Finer = Wave.Rate / 16_000;

    /// Samples on either side that a value between two of them depends on.
    const int Reach = 16;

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
        var sound = new float[Finer * recorded.Length];
        for (int i = 0; i < sound.Length; i++)
        {
            double place = (double)i / Finer;
            int first = Math.Max(0, (int)place - Reach + 1);
            int end = Math.Min(recorded.Length, (int)place + Reach + 1);
            double sum = 0;
            for (int at = first; at < end; at++)
                sum += recorded[at] * Weight(place - at);
            sound[i] = (float)(sum / short.MaxValue);
        }
        return sound;
    }

    static double Weight(double distance)
    {
        double x = Math.PI * distance;
        return x == 0 ? 1 : Math.Sin(x) / x * (0.5 + 0.5 * Math.Cos(x / Reach));
    }
}
