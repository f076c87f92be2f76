namespace Salon.Engine.Audio;

/// Stereo samples. A clip has one take or several that differ a little, as no two touches are alike.
public sealed class AudioTake
{
    /// Frames a second: one sample for each side.
    public const int Rate = 48_000;

    /// Spare frames at both ends, so that a place between two frames always has its neighbours.
    internal const int Before = 1;
    const int After = 3;

    internal readonly float[] Padded;

    /// loops: where the take ends it goes on at its start, without a joint.
    /// lastNote: seconds until the last thing it says; what follows only dies away.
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

    /// Left and right by turns.
    public ReadOnlySpan<float> Samples => Padded.AsSpan(2 * Before, 2 * Frames);
}
