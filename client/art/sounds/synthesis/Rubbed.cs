using System.Runtime.CompilerServices;

namespace Salon.Client.Art.Sounds;

/// Friction sounds: felt, paper, brushes, a hand, a rolling ball.
static class Rubbed
{
    const int Stride = 16;

    /// force: over the sound's course from 0 to 1.
    /// hz: middle of the noise's band, over the same course.
    /// width: of the band, relative to its centre.
    /// grain: 0 is as smooth as air, 1 crackles like paper.
    public static float[] Noise(Random chance, double seconds, Func<double, double> force, Func<double, double> hz,
        double width = 1.2, double grain = 0.3, bool loops = false)
    {
        var sound = Grains(chance, (int)Math.Round(seconds * Wave.Rate), grain);
        var first = new BandFilter(width);
        var second = new BandFilter(width);
        if (loops)
            Filter((float[])sound.Clone(), force, hz, ref first, ref second);   // so that its start follows on its end
        Filter(sound, force, hz, ref first, ref second);
        return sound;
    }

    static float[] Grains(Random chance, int length, double grain)
    {
        var noise = new float[length];
        for (int i = 0; i < length; i++)
        {
            double value = 2 * chance.NextDouble() - 1;
            double square = value * value;
            double peaked = square * square * square * square;
            noise[i] = (float)(value * (1 - grain + 4 * grain * peaked));
        }
        return noise;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Filter(float[] sound, Func<double, double> force, Func<double, double> hz, ref BandFilter first, ref BandFilter second)
    {
        double strength = force(0);
        for (int from = 0; from < sound.Length; from += Stride)
        {
            int to = Math.Min(from + Stride, sound.Length);
            double middle = hz((double)from / sound.Length);
            first.Tune(middle);
            second.Tune(middle);
            double next = force(Math.Min(1, (double)(from + Stride) / sound.Length));
            double rise = (next - strength) / Stride;
            for (int i = from; i < to; i++, strength += rise)
                sound[i] = (float)(strength * second.Next(first.Next(sound[i])));
        }
    }
}
