namespace Salon.Client.Art.Sounds;

/// The room whose reverb all sounds share.
static class Room
{
    const int Block = Fourier.Size - RoomEcho.Length;

    public const double Seconds = (double)RoomEcho.Length / Wave.Rate;

    static readonly (float[] Left, float[] Right) echo = Spectrum();

    /// Adds the room's reverb. Left and right are processed as one complex number.
    public static void Answer(float[] sound, Wave to)
    {
        var real = new float[Fourier.Size];
        var imaginary = new float[Fourier.Size];
        for (int from = 0; from < sound.Length; from += Block)
        {
            int count = Math.Min(Block, sound.Length - from);
            Array.Clear(real);
            Array.Clear(imaginary);
            Array.Copy(sound, from, real, 0, count);
            Fourier.Transform(real, imaginary);
            TimesEcho(real, imaginary);
            Fourier.Transform(real, imaginary);
            to.Add(real.AsSpan(0, count + RoomEcho.Length), from, 1, 0);
            to.Add(imaginary.AsSpan(0, count + RoomEcho.Length), from, 0, -1);
        }
    }

    /// Leaves the product mirrored, so that the next transform is the inverse one.
    static void TimesEcho(float[] real, float[] imaginary)
    {
        var (left, right) = echo;
        const float share = 1f / Fourier.Size;
        for (int i = 0; i < Fourier.Size; i++)
        {
            float re = real[i];
            float im = imaginary[i];
            real[i] = share * (re * left[i] - im * right[i]);
            imaginary[i] = -share * (re * right[i] + im * left[i]);
        }
    }

    static (float[], float[]) Spectrum()
    {
        var (left, right) = RoomEcho.Make();
        Array.Resize(ref left, Fourier.Size);
        Array.Resize(ref right, Fourier.Size);
        Fourier.Transform(left, right);
        return (left, right);
    }
}
