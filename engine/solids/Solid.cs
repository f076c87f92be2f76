namespace Salon.Engine;

/// A three-dimensional object at its node's position, shown by a SolidView.
public sealed class Solid : Component
{
    public SolidMesh? Mesh { get; set; }
    public SolidMaterial Material { get; set; } = new();
    /// Set it for objects that hardly ever move: they are drawn once and cached while other objects move in front of them.
    public bool Still { get; set; }
    /// The radius of the ball that approximates it when it casts a shadow; 0 for no shadow.
    public float ShadowRadius { get; set; }
}

/// How a solid reflects light.
public sealed class SolidMaterial
{
    public Texture Paint { get; init; } = Texture.White;
    public Color Tint { get; init; } = Color.White;
    /// 0 for wood, paint or ivory; 1 for metal.
    public float Metal { get; init; }
    /// 0 for a mirror, 1 for chalk.
    public float Roughness { get; init; } = 0.5f;
    /// The strength of its reflections: 0 for a bare surface, 1 for a varnished or polished one.
    public float Varnish { get; init; } = 1;
}
