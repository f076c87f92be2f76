using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Art.Sounds;

/// Every sound, by its resource path.
public static class SoundMakers
{
    static readonly Dictionary<string, SoundMaker> byPath =
        KitSounds.All.Concat(TableSounds.All).Concat(NumberSounds.All).ToDictionary(sound => sound.Path);

    static readonly ILookup<string, SoundMaker> byFolder = byPath.Values.ToLookup(sound => sound.Folder);

    public static IReadOnlyCollection<SoundMaker> All => byPath.Values;

    public static SoundMaker? Find(string path) => byPath.GetValueOrDefault(path);

    public static IEnumerable<SoundMaker> In(string folder) => byFolder[folder];

    /// Registers them as resources. A clip is available at once; its samples are created when it is first played.
    public static void Register()
    {
        foreach (var sound in All)
            Resources.Register(sound.Path, sound.ToClip);
    }

    /// Creates samples in advance, one by one in the background. Call it while a scene opens, for the sounds heard first there.
    public static void Prepare(params string[] paths) => Workers.Run(() =>
    {
        foreach (var path in paths)
            Resources.Load<AudioClip>(path)?.Prepare();
        return paths;
    }, _ => { });
}
