using System.Numerics;
using System.Runtime.InteropServices;

namespace Salon.Engine;

[StructLayout(LayoutKind.Sequential)]
public readonly record struct SolidVertex(Vector3 Place, Vector3 Normal, Vector2 Uv);

/// A solid's vertices and its triangles as indices. Made with a SolidShape.
public sealed class SolidMesh(SolidVertex[] vertices, int[] indices)
{
    public SolidVertex[] Vertices { get; } = vertices;
    public int[] Indices { get; } = indices;

    /// Used by the presenter.
    public object? OnGpu { get; set; }
}
