namespace Salon.Engine.Audio;

/// A sound by name. Its takes are made when first needed, on whichever thread needs them.
public sealed class AudioClip
{
    static readonly AudioTake[] nothing = [new([0], [0])];

    readonly Lazy<AudioTake[]> takes;
    volatile AudioTake[]? ready;
    int turn;

    public AudioClip(string name, Func<AudioTake[]> make, AudioBehavior? behavior = null)
    {
        Name = name;
        Behavior = behavior ?? AudioBehavior.Plain;
        takes = new Lazy<AudioTake[]>(() => Make(make));
    }

    public string Name { get; }
    public AudioBehavior Behavior { get; }
    public bool IsReady => ready != null;

    /// In seconds. Blocks until the clip has been made.
    public double Length => takes.Value[0].Length;

    /// Makes the samples if necessary. Call it from a worker.
    public void Prepare() => _ = takes.Value;

    /// Returns each take in turn, or null while they are still being made.
    internal AudioTake? NextTake() => ready is { } made ? made[turn++ % made.Length] : null;

    AudioTake[] Make(Func<AudioTake[]> make)
    {
        try
        {
            return ready = make();
        }
        catch
        {
            ready = nothing;    // so that nobody waits for it forever
            throw;
        }
    }
}
