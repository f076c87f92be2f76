using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Tests;

/// A word, suit or figure as the player sees it, painted or written, and its place in the scene.
public readonly record struct SeenMotif(string Name, Vector3 Place);

/// Finds the places of painted motifs: where the meshes show the pixels that bear them.
public static class PaintedMotifs
{
    public static IEnumerable<SeenMotif> On(DrawnGraphic thing) => thing.Graphic switch
    {
        Label label => [new(thing.Text, label.Node.ToWorld(new(label.Rect.Area.Center, 0)))],
        SolidView { World: { } world } => world.GetAllInChildren<Solid>().Where(solid => solid.Node.Shown).SelectMany(On),
        { Texture: { Alive: true } painting } => Find(painting, thing.Node, TrianglesOf(thing.Graphic)),
        _ => [],
    };

    public static IEnumerable<SeenMotif> On(Solid solid) =>
        Find(solid.Material.Paint, solid.Node,
        [
            .. from index in solid.Mesh!.Indices
               let corner = solid.Mesh.Vertices[index]
               select new Corner(corner.Place, corner.Uv),
        ]);

    static Corner[] TrianglesOf(Graphic graphic)
    {
        var mesh = new MeshBuilder();
        graphic.Build(mesh);
        return [.. from index in mesh.Indices let corner = mesh[index] select new Corner(new(corner.Place, 0), corner.Uv)];
    }

    static IEnumerable<SeenMotif> Find(Texture texture, Node node, Corner[] triangles)
    {
        // What is centred on the right edge belongs to the next repetition.
        foreach (var motif in Motifs.In(texture.Pixels).Where(motif => motif.Place.X < texture.Width))
        {
            var uv = new Vector2(motif.Place.X / texture.Width, motif.Place.Y / texture.Height);
            for (var i = 0; i < triangles.Length; i += 3)
                if (PlaceOf(uv, triangles[i], triangles[i + 1], triangles[i + 2]) is { } place)
                {
                    yield return new(motif.Name, node.ToWorld(place));
                    break;
                }
        }
    }

    /// Returns null if the triangle doesn't show this point of the texture.
    static Vector3? PlaceOf(Vector2 uv, Corner a, Corner b, Corner c)
    {
        var (toB, toC, to) = (b.Uv - a.Uv, c.Uv - a.Uv, uv - a.Uv);
        var area = Vector2.Cross(toB, toC);
        var (ofB, ofC) = (Vector2.Cross(to, toC) / area, Vector2.Cross(toB, to) / area);
        return ofB >= 0 && ofC >= 0 && ofB + ofC <= 1 ? a.Place + ofB * (b.Place - a.Place) + ofC * (c.Place - a.Place) : null;
    }

    readonly record struct Corner(Vector3 Place, Vector2 Uv);
}
