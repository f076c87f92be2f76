/*
 * Builds the surface as a grid of vertices, with rows from the top pole to the bottom one and
 * columns around the y axis.
 */
using System.Numerics;

namespace Salon.Engine;

public static class Ball
{
    /// A ball, or with unequal half axes an egg or lens.
    public static SolidShape Ellipsoid(this SolidShape shape, Vector3 halfAxes, Skin skin, int around = 24, int down = 12)
    {
        var first = shape.VertexCount;
        for (var row = 0; row <= down; row++)
            for (var i = 0; i <= around; i++)
            {
                var (sinDown, cosDown) = MathF.SinCos(row * MathF.PI / down);
                // The last column wraps to angle 0, so it meets the first exactly, but keeps its
                // own skin position of 1.
                var (sin, cos) = MathF.SinCos(i % around * MathF.Tau / around);
                var normal = new Vector3(sinDown * cos, cosDown, sinDown * sin);
                // Dividing by the half axes keeps the normal perpendicular to a stretched surface;
                // its length is then no longer 1.
                shape.Add(normal * halfAxes, normal / halfAxes, skin.At((float)i / around, (float)row / down));
            }
        shape.Grid(first, around + 1, down + 1);
        return shape;
    }
}
