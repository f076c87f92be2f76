/*
 * Maps a name of the form family-weight to a file in the installed packages and keeps the loaded
 * FontFace for all later calls. Both Load methods end in TryLoad, which asks Find only for names
 * it doesn't know yet; a missing font isn't remembered, so the disk is checked again each time.
 */
using System.Collections.Concurrent;

namespace Salon.Engine.Text;

/// Fonts by names such as "Cinzel-Bold", each loaded only once.
public static class FontFiles
{
    static readonly (string Name, int Number)[] weights =
    [
        ("Thin", 100), ("ExtraLight", 200), ("Light", 300), ("Regular", 400), ("Medium", 500),
        ("SemiBold", 600), ("Bold", 700), ("ExtraBold", 800), ("Black", 900),
    ];

    static readonly ConcurrentDictionary<string, Lazy<FontFace>> loaded = new();

    public static FontFace Load(string name) =>
        TryLoad(name) ?? throw new FileNotFoundException($"The font \"{name}\" is not installed in {AssetFolder.Root}.");

    public static FontFace Load(string family, int weight) => Load($"{family}-{Array.Find(weights, w => w.Number == weight).Name}");

    public static FontFace? TryLoad(string name)
    {
        if (loaded.TryGetValue(name, out var known))
            return known.Value;
        if (Find(name) is not { } file)
            return null;
        // GetOrAdd may run its factory on several threads at once, but only one Lazy is stored, so
        // the file is read once.
        return loaded.GetOrAdd(name, _ => new Lazy<FontFace>(() => FontFace.FromFile(name, file))).Value;
    }

    public static string? Find(string name)
    {
        if (name.Split('-') is not [var family, var weight])
            return null;
        // "Cinzel-Bold" leads to cinzel/700Bold/Cinzel_700Bold.ttf; an unknown weight gets number
        // 0.
        var number = weights.FirstOrDefault(w => w.Name == weight).Number;
        var folder = AssetFolder.Package("@expo-google-fonts/" + family.ToLowerInvariant());
        var file = Path.Combine(folder, $"{number}{weight}", $"{family}_{number}{weight}.ttf");
        return File.Exists(file) ? file : null;
    }
}
