using System.Numerics;

namespace Salon.Engine.Tests.Solids;

public class ShapeTests
{
    static readonly Vector2[] cone = [new(1, 0), new(0.001f, 1)];
    static readonly Vector2[] arrow = [new(-2, -0.5f), new(-2, 0.5f), new(0, 0.5f), new(0, 1), new(2, 0), new(0, -1), new(0, -0.5f)];

    public static TheoryData<string, SolidShape, float> Shapes => new()
    {
        // The volumes that the surfaces enclose; the lathe leaves the cone's base open, which is in the plane of 0.
        { "cone", new SolidShape().Turn(cone, Skin.All, 200), MathF.PI / 3 },
        { "ball", new SolidShape().Ellipsoid(new(1, 2, 0.5f), Skin.All, 100, 100), 4 * MathF.PI / 3 },
        { "box", new SolidShape().Box(new(1, 1, 1), 0.001f, 4), 8 },
        { "arrow", new SolidShape().Extrude(arrow, 0.5f, Skin.All), 2 },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void Every_shape_has_a_closed_surface_that_faces_outwards(string name, SolidShape shape, float volume)
    {
        var mesh = shape.ToMesh();
        var enclosed = 0f;
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var (a, b, c) = (mesh.Vertices[mesh.Indices[i]], mesh.Vertices[mesh.Indices[i + 1]], mesh.Vertices[mesh.Indices[i + 2]]);
            var face = Vector3.Cross(b.Place - a.Place, c.Place - a.Place);
            if (face.Length() < 1e-6f)
                continue;
            var outward = a.Normal + b.Normal + c.Normal;
            var turn = MathF.Sign(Vector3.Dot(face, outward));
            Assert.True(
                MathF.Abs(Vector3.Dot(Vector3.Normalize(face), Vector3.Normalize(outward))) > 0.5f,
                $"{name}: a normal lies along its face");
            enclosed += turn * Vector3.Dot(a.Place, Vector3.Cross(b.Place, c.Place)) / 6;
        }
        Assert.Equal(volume, enclosed, volume * 0.01f);
    }
}
