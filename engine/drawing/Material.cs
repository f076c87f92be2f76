namespace Salon.Engine;

public enum Shader
{
    Plain,
    /// Adds light: it never darkens what is beneath.
    Additive,
    /// An additive band of light across letters, using the second texture coordinates; values "_Pos", "_Width", "_Y0", "_Slant", "_Gain".
    TextShine,
}

/// How a mesh is drawn: a shader and its named values.
public sealed class Material(Shader shader = Shader.Plain)
{
    readonly Dictionary<string, float> values = [];

    public static Material Plain { get; } = new();

    public Shader Shader { get; } = shader;
    public int Version { get; private set; }

    public float this[string name]
    {
        get => values.GetValueOrDefault(name);
        set
        {
            if (values.TryGetValue(name, out var old) && old == value)
                return;
            values[name] = value;
            Version++;
        }
    }
}
