using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Dice;

/// A kind of die: how it is turned to show each face, and what is painted on its sides. The face that is shown points along z.
public sealed class DieKind
{
    public const float Rounding = 0.22f;

    const int SideTexels = 192;

    /// In the order in which the box's skin is laid out.
    static readonly Vector3[] sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ];

    readonly Func<int, Quaternion> turn;

    /// turn: returns the rotation that shows a face from 1 to 6. drawSide: draws a face around the origin, with half edge 1.
    public DieKind(Func<int, Quaternion> turn, Action<SKCanvas, int> drawSide, float brightness = 1)
    {
        this.turn = turn;
        var skin = Easel.Paint(new SKSize(3 * SideTexels, 2 * SideTexels), 1, canvas => DrawSkin(canvas, drawSide));
        Material = new()
        {
            Paint = new Texture(skin.Width, skin.Height, skin.Paint, "die") { Mipmaps = true, OnlyForGpu = true },
            Tint = new(brightness, brightness, brightness),
            Roughness = 0.2f,
            Varnish = 0.6f,
        };
    }

    /// Has half edge 1.
    public static SolidMesh Mesh { get; } = new SolidShape().Box(Vector3.One, Rounding, steps: 16).ToMesh();

    public SolidMaterial Material { get; }

    /// Returns the rotation that shows a face, or no rotation if there is no such face.
    public Quaternion Showing(int face) => ThreeDice.IsFace(face) ? turn(face) : Quaternion.Identity;

    void DrawSkin(SKCanvas canvas, Action<SKCanvas, int> drawSide)
    {
        for (var side = 0; side < sides.Length; side++)
        {
            using var cell = canvas.At((side % 3 + 0.5f) * SideTexels, (side / 3 + 0.5f) * SideTexels, 0, SideTexels / 2f);
            canvas.ClipRect(Shapes.Around(0, 0, 1));
            drawSide(canvas, ThreeDice.Faces.MaxBy(face => Vector3.Transform(sides[side], Showing(face)).Z));
        }
    }
}
