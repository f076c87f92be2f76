using Salon.Engine.Audio;

namespace Salon.Client.Art.Sounds;

/// Creates one sound. The same take is always identical, on any thread.
public sealed class SoundMaker
{
    readonly double lufs;
    readonly Func<Random, Wave> recipe;

    /// lufs: loudness at the volume at which it is played, of a loop as a whole, of other sounds in their loudest tenth of a second.
    internal SoundMaker(string path, double lufs, AudioBehavior behavior, Func<Random, Wave> recipe)
    {
        Path = path;
        Behavior = behavior;
        this.lufs = lufs;
        this.recipe = recipe;
    }

    /// Its resource path, without an extension.
    public string Path { get; }
    public AudioBehavior Behavior { get; }
    public int Takes { get; init; } = 1;

    /// The volume at which the game plays it.
    public double Volume { get; init; } = 1;

    public string Name => Path[(Path.LastIndexOf('/') + 1)..];
    public string Folder => Path[..Path.LastIndexOf('/')];

    /// number: from 1.
    public AudioTake Make(int number)
    {
        var wave = recipe(new Random(number));
        double loudness = wave.Loops ? Loudness.OfWhole(wave) : Loudness.OfMoment(wave);
        return wave.ToTake(Math.Pow(10, (lufs - loudness) / 20) / Volume);
    }

    /// A clip that is created when first needed.
    public AudioClip ToClip() => new(Name, () => [.. Enumerable.Range(1, Takes).Select(Make)], Behavior);
}
