namespace Salon.Engine;

/// A typeface by its resource path, with the faces that stand in for letters that it lacks.
public sealed class Font(string name)
{
    public string Name { get; } = name;
}
