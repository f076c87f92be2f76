using System.Collections.Concurrent;
using Salon.Engine.Text;

namespace Salon.Engine;

/// A typeface for labels: `Resources.Load<Font>("Cinzel-Bold")`, or a path that the program has registered.
public sealed class Font(FontFace face)
{
    static readonly ConcurrentDictionary<string, Font> installed = new();
    static Font? standard;

    /// Used by labels without a font of their own.
    public static Font Default { get => standard ??= Installed("Montserrat-Medium")!; set => standard = value; }

    public FontFace Face { get; } = face;
    public string Name => Face.Name;

    /// One of the fonts that come with the program, or null.
    public static Font? Installed(string name) =>
        installed.TryGetValue(name, out var known) ? known
        : FontFiles.TryLoad(name) is { } face ? installed.GetOrAdd(name, new Font(face)) : null;
}
