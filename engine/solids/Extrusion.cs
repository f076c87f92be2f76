/*
 * Builds a solid from an upright wall, optional bands that curve inwards at the top, and a flat
 * lid; no underside is made. Extrude passes the last ring of the rounding on to Lid, so that wall
 * and lid meet. All steps rely on the outline's direction, which decides where outward is and
 * which corners can be cut off as ears.
 */
using System.Numerics;

namespace Salon.Engine;

/// Extrudes a flat outline upwards.
public static class Extrusion
{
    /// The outline is in x and z, counter-clockwise when seen from above with x to the right and z downwards. Its upper edge is
    /// rounded inwards.
    public static SolidShape Extrude(
        this SolidShape shape, ReadOnlySpan<Vector2> outline, float height, Skin skin, float rounding = 0, int roundSteps = 4)
    {
        // The wall stops short by the rounding, whose bands fill the rest up to the full height.
        Wall(shape, outline, outline, 0, height - rounding, skin);
        var edge = outline.ToArray();
        var steps = rounding > 0 ? roundSteps : 0;
        for (var step = 0; step < steps; step++)
        {
            // Each ring is inset from the original outline, not from the previous ring, so the
            // insets don't add up.
            var (next, up) = Arc(outline, rounding, (step + 1f) / steps);
            var (_, from) = Arc(outline, rounding, (float)step / steps);
            Wall(shape, edge, next, height - rounding + from, height - rounding + up, skin);
            edge = next;
        }
        Lid(shape, edge, height, skin);
        return shape;
    }

    static (Vector2[] Outline, float Up) Arc(ReadOnlySpan<Vector2> outline, float rounding, float fraction)
    {
        // Follows a quarter circle: fraction 0 gives no inset and no rise, fraction 1 gives the
        // full rounding for both. With a rounding of 2, fraction 0.5 moves inwards by about 0.59
        // and up by about 1.41.
        var (sin, cos) = MathF.SinCos(fraction * MathF.PI / 2);
        return (Inset(outline, rounding * (1 - cos)), rounding * sin);
    }

    /// Moves the outline inwards by the same distance on all sides.
    static Vector2[] Inset(ReadOnlySpan<Vector2> outline, float by)
    {
        var moved = new Vector2[outline.Length];
        for (var i = 0; i < outline.Length; i++)
        {
            var before = Outward(outline, i == 0 ? outline.Length - 1 : i - 1);
            var after = Outward(outline, i);
            var middle = before + after;
            // Moves the corner along the sum of both outward normals, scaled so that each side
            // shifts by exactly the given distance. At a right angle with normals (-1, 0) and (0,
            // -1), the squared length is 2, so an inset of 1 moves the corner by (1, 1).
            moved[i] = outline[i] - middle * (2 * by / middle.LengthSquared());
        }
        return moved;
    }

    static Vector2 Outward(ReadOnlySpan<Vector2> outline, int side)
    {
        // Neighbouring points must differ, because a side without length has no direction.
        var along = Vector2.Normalize(outline[(side + 1) % outline.Length] - outline[side]);
        return new(-along.Y, along.X);
    }

    static void Wall(SolidShape shape, ReadOnlySpan<Vector2> lower, ReadOnlySpan<Vector2> upper, float from, float to, Skin skin)
    {
        for (var i = 0; i < lower.Length; i++)
        {
            var next = (i + 1) % lower.Length;
            var a = new Vector3(lower[i].X, from, lower[i].Y);
            var b = new Vector3(lower[next].X, from, lower[next].Y);
            var c = new Vector3(upper[next].X, to, upper[next].Y);
            var d = new Vector3(upper[i].X, to, upper[i].Y);
            // Points outwards for a counter-clockwise outline. Its length is the area spanned by
            // the two edges, not 1.
            var normal = Vector3.Cross(b - a, d - a);
            // Each side gets four vertices of its own, so neighbouring sides keep separate
            // normals.
            var first = shape.Add(a, normal, skin.From);
            shape.Add(b, normal, skin.From);
            shape.Add(c, normal, skin.To);
            shape.Add(d, normal, skin.To);
            shape.Quad(first, first + 1, first + 2, first + 3);
        }
    }

    /// Triangulates the outline by ear clipping.
    static void Lid(SolidShape shape, ReadOnlySpan<Vector2> outline, float height, Skin skin)
    {
        var first = shape.VertexCount;
        var left = new List<int>();
        for (var i = 0; i < outline.Length; i++)
        {
            shape.Add(new(outline[i].X, height, outline[i].Y), Vector3.UnitY, skin.To);
            left.Add(i);
        }
        // Each pass cuts off one corner, so an outline of n points yields n - 2 triangles.
        while (left.Count >= 3)
        {
            var ear = FindEar(outline, left);
            var count = left.Count;
            // The list holds indices into the outline, while the ear is a position in the list;
            // first shifts them to the shape's vertices.
            shape.Triangle(first + left[(ear + count - 1) % count], first + left[ear], first + left[(ear + 1) % count]);
            left.RemoveAt(ear);
        }
    }

    static int FindEar(ReadOnlySpan<Vector2> outline, List<int> left)
    {
        var count = left.Count;
        for (var i = 0; i < count; i++)
        {
            var (a, b, c) = (outline[left[(i + count - 1) % count]], outline[left[i]], outline[left[(i + 1) % count]]);
            // Skips corners that are straight or bend inwards, since a triangle there would be
            // flat or outside the outline.
            if (Cross(a, b, c) <= 0)
                continue;
            var free = true;
            foreach (var other in left)
            {
                var p = outline[other];
                // Points at the same place as a corner don't block the ear, but others inside the
                // triangle or on its border do.
                free &= p == a || p == b || p == c || Cross(a, b, p) < 0 || Cross(b, c, p) < 0 || Cross(c, a, p) < 0;
            }
            if (free)
                return i;
        }
        // Without a proper ear, for example when the remaining points lie on a line, the first is
        // taken so that Lid still ends.
        return 0;
    }

    /// Positive if the three points turn counter-clockwise, with y downwards.
    static float Cross(Vector2 a, Vector2 b, Vector2 c) => (b.Y - a.Y) * (c.X - a.X) - (b.X - a.X) * (c.Y - a.Y);
}
