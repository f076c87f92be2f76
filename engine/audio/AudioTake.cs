namespace Salon.Engine.Audio;

/// Stereo samples. A clip has one take, or several that differ slightly so that it doesn't sound mechanical.
public sealed class AudioTake
{
    /// Frames per second. A frame has one sample for each side.
    public const int Rate = 48_000;

    /// Padding at both ends, so that interpolation always finds neighbouring frames.
    internal const int Before = 1;
    const int After = 3;

    internal readonly float[] Padded;

    /// loops: the end continues seamlessly at the start.
    /// lastNote: when the last note or word ends, in seconds; after it, the sound only fades away.
    public AudioTake(ReadOnlySpan<float> left, ReadOnlySpan<float> right, bool loops = false, double lastNote = 0)
    {
        if (left.IsEmpty || left.Length != right.Length)
            throw new ArgumentException("A take needs samples, as many on the left as on the right.");
        Frames = left.Length;
        Loops = loops;
        LastNote = lastNote;
        Padded = new float[2 * (Before + Frames + After)];
        int first = loops ? -Before : 0;
        int end = loops ? Frames + After : Frames;
        for (int frame = first; frame < end; frame++)
        {
            int from = (frame + Frames) % Frames;
            Padded[2 * (Before + frame)] = left[from];
            Padded[2 * (Before + frame) + 1] = right[from];
        }
    }

    public int Frames { get; }
    public bool Loops { get; }
    public double LastNote { get; }
    public double Length => (double)Frames / Rate;

    /// Left and right samples, interleaved.
    public ReadOnlySpan<float> Samples => Padded.AsSpan(2 * Before, 2 * Frames);
}
