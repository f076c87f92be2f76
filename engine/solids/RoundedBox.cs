using System.Numerics;

namespace Salon.Engine;

/// A box with rounded edges, such as a die.
public static class RoundedBox
{
    /// Each side's outward axis, and the axes along which its texture runs to the right and down.
    static readonly (Vector3 Out, Vector3 Right, Vector3 Down)[] sides =
    [
        (Vector3.UnitX, -Vector3.UnitZ, -Vector3.UnitY),
        (-Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitY),
        (Vector3.UnitY, Vector3.UnitX, Vector3.UnitZ),
        (-Vector3.UnitY, Vector3.UnitX, -Vector3.UnitZ),
        (Vector3.UnitZ, Vector3.UnitX, -Vector3.UnitY),
        (-Vector3.UnitZ, -Vector3.UnitX, -Vector3.UnitY),
    ];

    /// The texture has the six sides in three columns and two rows: right, left, top; bottom, front, back.
    public static SolidShape Box(this SolidShape shape, Vector3 halfSize, float rounding, int steps = 12)
    {
        var core = halfSize - new Vector3(rounding);
        for (var side = 0; side < sides.Length; side++)
        {
            var (outward, right, down) = sides[side];
            var first = shape.VertexCount;
            for (var row = 0; row <= steps; row++)
                for (var i = 0; i <= steps; i++)
                {
                    // Points are closer together where the edge is round.
                    float across = Spread(i), along = Spread(row);
                    var onCube = (outward + right * across + down * along) * halfSize;
                    var inner = Vector3.Clamp(onCube, -core, core);
                    var normal = Vector3.Normalize(onCube - inner);
                    var cell = new Vector2((across + 1) / 2, (along + 1) / 2);
                    shape.Add(inner + normal * rounding, normal, (new Vector2(side % 3, side / 3) + cell) / new Vector2(3, 2));
                }
            shape.Grid(first, steps + 1, steps + 1);
        }
        return shape;

        float Spread(int i)
        {
            var t = 2f * i / steps - 1;
            return MathF.Sin(t * MathF.PI / 2);
        }
    }
}
