namespace Salon.Engine;

/// A solid thing at its node's place, seen through a SolidView.
public sealed class Solid : Component
{
    public SolidMesh? Mesh { get; set; }
    public SolidMaterial Material { get; set; } = new();
    /// Hardly ever moves: it is drawn once and kept while other things move before it.
    public bool Still { get; set; }
    /// Of the ball that stands for it where it shades what lies round it; 0 for none.
    public float ShadeRadius { get; set; }
}

/// How a solid takes light.
public sealed class SolidMaterial
{
    public Texture Paint { get; init; } = Texture.White;
    public Color Tint { get; init; } = Color.White;
    /// 0 wood, paint, ivory; 1 metal.
    public float Metal { get; init; }
    /// 0 a mirror, 1 chalk.
    public float Roughness { get; init; } = 0.5f;
    /// How much of its shine is seen: 0 bare, 1 varnished or polished.
    public float Varnish { get; init; } = 1;
}
