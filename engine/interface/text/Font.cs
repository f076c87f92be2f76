using System.Collections.Concurrent;
using Salon.Engine.Text;

namespace Salon.Engine;

/// A typeface as labels ask for it. `Resources.Load<Font>("Cinzel-Bold")`, or a path that a program registered.
public sealed class Font(FontFace face)
{
    static readonly ConcurrentDictionary<string, Font> installed = new();
    static Font? standard;

    /// For labels that name none.
    public static Font Default { get => standard ??= Installed("Montserrat-Medium")!; set => standard = value; }

    public FontFace Face { get; } = face;
    public string Name => Face.Name;

    /// One of the fonts that come with the program, or none.
    public static Font? Installed(string name) =>
        installed.TryGetValue(name, out var known) ? known
        : FontFiles.TryLoad(name) is { } face ? installed.GetOrAdd(name, new Font(face)) : null;
}
