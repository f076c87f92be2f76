namespace Salon.Client.Art.Sounds;

/// <summary>Every sound of the house, by the path under which it is loaded.</summary>
public static class SoundMakers
{
    static readonly Dictionary<string, SoundMaker> byPath =
        KitSounds.All.Concat(TableSounds.All).Concat(NumberSounds.All).ToDictionary(sound => sound.Path);

    static readonly ILookup<string, SoundMaker> byFolder = byPath.Values.ToLookup(sound => sound.Folder);

    public static IReadOnlyCollection<SoundMaker> All => byPath.Values;

    public static SoundMaker? Find(string path) => byPath.GetValueOrDefault(path);

    public static IEnumerable<SoundMaker> In(string folder) => byFolder[folder];
}
