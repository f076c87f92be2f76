/*
 * Reads the command line from its end: Read takes off the last option and its value, and calls
 * itself for the rest. One bad part makes the whole null. If an option is repeated, the last wins:
 * --skin modern --skin classic gives Classic.
 */
using Skin = Salon.Client.Skins.ModernUiBootstrap.Skin;

namespace Salon.App;

/// The command line's options.
sealed record StartOptions(string? Room, Skin Skin)
{
    /// <summary>
    /// Reads the embedded text anew at each call.
    /// </summary>
    public static string Usage =>
        new StreamReader(typeof(StartOptions).Assembly.GetManifestResourceStream("usage.txt")!).ReadToEnd().TrimEnd();

    /// Null if the arguments aren't valid.
    public static StartOptions? Read(string[] arguments) => arguments switch
    {
        [] => new(Room: null, Skin.Mirel),
        [.. var before, "--room", var room] when Read(before) is { } options => options with { Room = room },
        [.. var before, "--skin", var name] when Read(before) is { } options && SkinNamed(name) is { } skin => options with { Skin = skin },
        _ => null,
    };

    static Skin? SkinNamed(string name) => name switch
    {
        "mirel" => Skin.Mirel,
        "modern" => Skin.Modern,
        "classic" => Skin.Classic,
        _ => null,
    };
}
