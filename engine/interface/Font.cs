using Salon.Engine.Text;

namespace Salon.Engine;

/// A typeface as labels ask for it. `Resources.Load<Font>("Cinzel-Bold")`, or a path that a program registered.
public sealed class Font(FontFace face)
{
    public FontFace Face { get; } = face;
    public string Name => Face.Name;
}
