using Salon.Client.Art.Sounds;
using Salon.Engine.Audio;

namespace Salon.Art.Tests.Sounds;

/// A player who knows the house's notes, and hears only them, must get the number and its colour.
public class CallOutTests
{
    const double Window = 0.06;
    const double Hop = 0.01;
    const double LowRed = 261.6;
    const double LowBlack = 220;

    static readonly double[] units = [349.2, 392, 440, 523.3, 587.3, 698.5, 784, 880, 1046.5, 1174.7];
    static readonly int[] red = [1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36];

    public static TheoryData<int> Numbers => new(Enumerable.Range(1, 36));

    [Theory]
    [MemberData(nameof(Numbers))]
    public void A_number_can_be_heard(int number)
    {
        var sound = Mono(SoundMakers.Find($"AudioClips/{number}")!.Make(1));
        double last = LoudestMoment(sound);
        double note = units.MaxBy(hz => Tone(sound, hz, last));
        int unit = Array.IndexOf(units, note);
        bool isRed = Tone(sound, note, last + 0.25) > 0.2 * Tone(sound, note, last);
        int tens = Strokes(sound, isRed ? LowRed : LowBlack, before: last);

        Assert.Equal((number, red.Contains(number)), (10 * tens + unit, isRed));
    }

    static double LoudestMoment(float[] sound)
    {
        int count = (int)((sound.Length / (double)AudioTake.Rate - Window) / Hop);
        return Enumerable.Range(0, count).Select(i => i * Hop).MaxBy(at => Level(sound, at));
    }

    /// How often a tone comes up again after it has begun to die.
    static int Strokes(float[] sound, double hz, double before)
    {
        double floor = 0.15 * units.Max(unit => Tone(sound, unit, before));
        int strokes = 0;
        double lowest = floor;
        double highest = 0;
        for (double at = 0; at < before - Window; at += Hop)
        {
            double tone = Tone(sound, hz, at);
            if (highest == 0 && tone > 1.4 * lowest)
            {
                strokes++;
                highest = tone;
            }
            highest = highest > 0 ? Math.Max(highest, tone) : 0;
            if (tone < 0.7 * highest)
            {
                highest = 0;
                lowest = tone;
            }
            lowest = Math.Max(floor, Math.Min(lowest, tone));
        }
        return strokes;
    }

    static double Level(float[] sound, double at) =>
        10 * Math.Log10(Part(sound, at).Sum(value => (double)value * value) + 1e-12);

    static double Tone(float[] sound, double hz, double at)
    {
        double real = 0;
        double imaginary = 0;
        int i = 0;
        int length = (int)(Window * AudioTake.Rate);
        foreach (float value in Part(sound, at))
        {
            double share = 0.5 - 0.5 * Math.Cos(2 * Math.PI * i / length);
            var (sin, cos) = Math.SinCos(2 * Math.PI * hz * i++ / AudioTake.Rate);
            real += share * value * cos;
            imaginary += share * value * sin;
        }
        return Math.Sqrt(real * real + imaginary * imaginary);
    }

    static ArraySegment<float> Part(float[] sound, double at)
    {
        int start = (int)(at * AudioTake.Rate);
        return new ArraySegment<float>(sound, start, Math.Min((int)(Window * AudioTake.Rate), sound.Length - start));
    }

    static float[] Mono(AudioTake take) =>
        Enumerable.Range(0, take.Frames).Select(frame => take.Samples[2 * frame] + take.Samples[2 * frame + 1]).ToArray();
}
