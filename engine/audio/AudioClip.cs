namespace Salon.Engine.Audio;

/// A sound by name. Its takes are made when they are first needed, on whichever thread asks.
public sealed class AudioClip
{
    static readonly AudioTake[] nothing = [new([0], [0])];

    readonly Lazy<AudioTake[]> takes;
    volatile AudioTake[]? ready;
    int turn;

    public AudioClip(string name, Func<AudioTake[]> make, AudioManner? manner = null)
    {
        Name = name;
        Manner = manner ?? AudioManner.Plain;
        takes = new Lazy<AudioTake[]>(() => Make(make));
    }

    public string Name { get; }
    public AudioManner Manner { get; }
    public bool IsReady => ready != null;

    /// Seconds. Waits until the clip is made.
    public double Length => takes.Value[0].Length;

    /// Makes the samples, unless they are there. Call it from a worker.
    public void Prepare() => _ = takes.Value;

    /// The takes by turns, or none while they are being made.
    internal AudioTake? NextTake() => ready is { } made ? made[turn++ % made.Length] : null;

    AudioTake[] Make(Func<AudioTake[]> make)
    {
        try
        {
            return ready = make();
        }
        catch
        {
            ready = nothing;    // whoever waits for it must not wait for ever
            throw;
        }
    }
}
