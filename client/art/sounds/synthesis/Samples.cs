using System.Numerics;

namespace Salon.Client.Art.Sounds;

static class Samples
{
    /// Adds a sound at a position. In a loop, the part beyond the end continues at the start.
    public static void AddTo(this ReadOnlySpan<float> sound, float[] target, int start, double gain, bool loops = false)
    {
        while (sound.Length > 0 && start < target.Length)
        {
            int count = Math.Min(sound.Length, target.Length - start);
            AddScaled(sound[..count], target.AsSpan(start, count), (float)gain);
            sound = sound[count..];
            start = loops ? 0 : target.Length;
        }
    }

    static void AddScaled(ReadOnlySpan<float> sound, Span<float> target, float gain)
    {
        int i = 0;
        for (; i + Vector<float>.Count <= sound.Length; i += Vector<float>.Count)
        {
            var sum = new Vector<float>(target[i..]) + gain * new Vector<float>(sound[i..]);
            sum.CopyTo(target[i..]);
        }
        for (; i < sound.Length; i++)
            target[i] += gain * sound[i];
    }
}
