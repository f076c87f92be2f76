using System.Numerics;
using System.Runtime.InteropServices;

namespace Salon.Engine;

/// Position in the graphic's own coordinates, straight colour, two sets of texture coordinates (v downwards).
public record struct Vertex(Vector2 Place, Color32 Color, Vector2 Uv, Vector2 Uv2 = default);

/// The vertices and triangles of one interface graphic, filled by it and then modified by its mesh effects.
public sealed class MeshBuilder
{
    readonly List<Vertex> vertices = [];
    readonly List<int> indices = [];

    public int VertexCount => vertices.Count;
    public int TriangleCount => indices.Count / 3;
    public IReadOnlyList<int> Indices => indices;

    internal Span<Vertex> VertexSpan => CollectionsMarshal.AsSpan(vertices);
    internal ReadOnlySpan<int> IndexSpan => CollectionsMarshal.AsSpan(indices);

    public Vertex this[int index] { get => vertices[index]; set => vertices[index] = value; }

    public void Clear()
    {
        vertices.Clear();
        indices.Clear();
    }

    public int Add(Vertex vertex)
    {
        vertices.Add(vertex);
        return vertices.Count - 1;
    }

    public int Add(Vector2 place, Color32 color, Vector2 uv = default, Vector2 uv2 = default) => Add(new(place, color, uv, uv2));

    public void AddTriangle(int a, int b, int c)
    {
        indices.Add(a);
        indices.Add(b);
        indices.Add(c);
    }

    /// Corners: lower left, upper left, upper right, lower right. Triangles: 0 1 2 and 2 3 0.
    public void AddQuad(Area area, Color32 color, Vector2 uvLowerLeft, Vector2 uvUpperRight)
    {
        var first = Add(new(area.Left, area.Bottom), color, uvLowerLeft);
        Add(new(area.Left, area.Top), color, new(uvLowerLeft.X, uvUpperRight.Y));
        Add(new(area.Right, area.Top), color, uvUpperRight);
        Add(new(area.Right, area.Bottom), color, new(uvUpperRight.X, uvLowerLeft.Y));
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first + 2, first + 3, first);
    }

    /// Puts a copy of everything so far beneath it, moved and in one colour, for shadows and outlines.
    public void AddCopyBelow(
        int firstVertex, int vertexCount, int firstIndex, int indexCount, Vector2 moved, Func<Color32, Color32> colored)
    {
        var shift = vertices.Count - firstVertex;
        for (var i = 0; i < vertexCount; i++)
        {
            var vertex = vertices[firstVertex + i];
            vertices.Add(vertex);
            vertices[firstVertex + i] = vertex with { Place = vertex.Place + moved, Color = colored(vertex.Color) };
        }
        for (var i = 0; i < indexCount; i++)
            indices.Add(indices[firstIndex + i] + shift);
    }
}
