using System.Numerics;

namespace Salon.Engine;

/// Builds a solid's mesh from shapes, which are added one by one. Each is placed by the current Place.
public sealed class SolidShape
{
    readonly List<SolidVertex> vertices = [];
    readonly List<int> indices = [];

    /// Applied to the shapes that are added next.
    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;

    public int VertexCount => vertices.Count;

    public SolidShape At(Matrix4x4 place)
    {
        Place = place;
        return this;
    }

    public int Add(Vector3 place, Vector3 normal, Vector2 uv)
    {
        vertices.Add(new(Vector3.Transform(place, Place), Vector3.Normalize(Vector3.TransformNormal(normal, Place)), uv));
        return vertices.Count - 1;
    }

    public void Triangle(int a, int b, int c) => indices.AddRange([a, b, c]);

    public void Quad(int a, int b, int c, int d) => indices.AddRange([a, b, c, a, c, d]);

    /// Connects consecutive rows of vertices, each `width` long.
    public void Grid(int first, int width, int rows)
    {
        for (var row = 0; row + 1 < rows; row++)
            for (var i = 0; i + 1 < width; i++)
            {
                var at = first + row * width + i;
                Quad(at, at + 1, at + width + 1, at + width);
            }
    }

    public SolidMesh ToMesh() => new([.. vertices], [.. indices]);
}
