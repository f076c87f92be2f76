using System.Numerics;

namespace Salon.Engine;

/// A window of the interface onto solid things: all Solids below World, seen by Eye, lit by one lamp in a painted room.
/// It lies among pictures and labels like any of them.
public sealed class SolidView : Graphic
{
    /// Root of what is seen.
    public Node? World { get; set; }
    public Vector3 Eye { get; set; } = new(0, 2.95f, 2.45f);
    public Vector3 LooksAt { get; set; }
    /// Degrees from top to bottom.
    public float FieldOfView { get; set; } = 28;
    public Vector3 Lamp { get; set; } = Vector3.Normalize(new(-0.58f, 1, -0.42f));

    protected internal override void Fill(MeshBuilder mesh) => mesh.AddQuad(Rect.Area, Color, new(0, 1), new(1, 0));
}

/// Vertices of a solid: place, normal, texture coordinate; triangles by index.
public sealed class SolidMesh(Vector3[] places, Vector3[] normals, Vector2[] uvs, int[] indices)
{
    public Vector3[] Places { get; } = places;
    public Vector3[] Normals { get; } = normals;
    public Vector2[] Uvs { get; } = uvs;
    public int[] Indices { get; } = indices;
    public object? OnCard { get; set; }
}

/// How a solid takes light.
public sealed class SolidMaterial
{
    public Texture Paint { get; init; } = Texture.White;
    public Color Tint { get; init; } = Color.White;
    /// 0 wood, paint, ivory; 1 metal.
    public float Metal { get; init; }
    public float Roughness { get; init; } = 0.5f;
    /// Share of the room mirrored by the varnish.
    public float Varnish { get; init; } = 0.045f;
}

/// A solid thing at its node's place.
public sealed class Solid : Component
{
    public SolidMesh? Mesh { get; set; }
    public SolidMaterial Material { get; set; } = new();
    /// Never moves against the view: may be drawn once and kept.
    public bool Still { get; set; }
    /// Its own soft shade on what lies below it, as a ball's.
    public float ShadeRadius { get; set; }
}
