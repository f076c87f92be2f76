using System.Numerics;
using System.Runtime.InteropServices;

namespace Salon.Engine;

[StructLayout(LayoutKind.Sequential)]
public readonly record struct SolidVertex(Vector3 Place, Vector3 Normal, Vector2 Uv);

/// Vertices of a solid, and its triangles by index. Made by a SolidShape.
public sealed class SolidMesh(SolidVertex[] vertices, int[] indices)
{
    public SolidVertex[] Vertices { get; } = vertices;
    public int[] Indices { get; } = indices;

    /// The presenter's own handle.
    public object? OnGpu { get; set; }
}
