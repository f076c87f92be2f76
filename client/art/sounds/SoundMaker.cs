using Salon.Engine.Audio;

namespace Salon.Client.Art.Sounds;

/// Makes one sound of the house. The same take always comes out the same, on any thread.
public sealed class SoundMaker
{
    readonly double lufs;
    readonly Func<Random, Wave> recipe;

    /// lufs: how loud it is heard when played at its volume; a loop as a whole, any other sound in its loudest tenth of a second.
    internal SoundMaker(string path, double lufs, AudioManner manner, Func<Random, Wave> recipe)
    {
        Path = path;
        Manner = manner;
        this.lufs = lufs;
        this.recipe = recipe;
    }

    /// Where it is loaded from, without an ending.
    public string Path { get; }
    public AudioManner Manner { get; }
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

    /// A clip that is made when it is first needed.
    public AudioClip ToClip() => new(Name, () => [.. Enumerable.Range(1, Takes).Select(Make)], Manner);
}
