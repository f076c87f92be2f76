using Salon.Engine.Audio;

namespace Salon.Client.Art.Sounds;

/// A stereo sound under construction.
sealed class Wave(int length, bool loops = false)
{
    public const int Rate = AudioTake.Rate;

    const int Fade = Rate / 33;
    const double Unheard = 0.0007;   // 63 dB below the peak

    float[] left = new float[length];
    float[] right = new float[length];

    public ReadOnlySpan<float> Left => left;
    public ReadOnlySpan<float> Right => right;
    public int Length => left.Length;
    public bool Loops => loops;
    public double LastNote { get; set; }

    public double Peak
    {
        get
        {
            float peak = 0;
            for (int i = 0; i < left.Length; i++)
                peak = Math.Max(peak, Math.Max(Math.Abs(left[i]), Math.Abs(right[i])));
            return peak;
        }
    }

    public void Add(ReadOnlySpan<float> sound, int start, double toLeft, double toRight)
    {
        sound.AddTo(left, start, toLeft, loops);
        sound.AddTo(right, start, toRight, loops);
    }

    /// Fades the sound out where it is no longer audible.
    public void Trim()
    {
        double floor = Peak * Unheard;
        int end = Length;
        while (end > 1 && Math.Abs(left[end - 1]) < floor && Math.Abs(right[end - 1]) < floor)
            end--;
        end = Math.Min(Length, end + Fade);
        Array.Resize(ref left, end);
        Array.Resize(ref right, end);
        for (int i = 0; i < Math.Min(end, Fade); i++)
        {
            float keep = 0.5f - 0.5f * MathF.Cos(MathF.PI * i / Fade);
            left[end - 1 - i] *= keep;
            right[end - 1 - i] *= keep;
        }
    }

    public AudioTake ToTake(double gain)
    {
        for (int i = 0; i < Length; i++)
        {
            left[i] *= (float)gain;
            right[i] *= (float)gain;
        }
        return new AudioTake(left, right, loops, LastNote);
    }
}
