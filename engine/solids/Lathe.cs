using System.Numerics;

namespace Salon.Engine;

/// The part of a texture that covers a shape, in texture coordinates, v downwards.
public readonly record struct Skin(Vector2 From, Vector2 To)
{
    /// Uses a single texel's colour for the whole shape.
    public static Skin Spot(Vector2 at) => new(at, at);
    public static readonly Skin All = new(Vector2.Zero, Vector2.One);

    public Vector2 At(float along, float down) => new(From.X + (To.X - From.X) * along, From.Y + (To.Y - From.Y) * down);
}

/// Rotates a profile of (radius, height) around the vertical axis.
public static class Lathe
{
    /// Corners sharper than about 53° keep a hard edge; others are smoothed. To face outwards, the profile must go up the outer
    /// wall from its foot, then inwards.
    public static SolidShape Turn(this SolidShape shape, ReadOnlySpan<Vector2> profile, Skin skin, int steps = 148, float turnsOfSkin = 1)
    {
        const float smoothest = 0.6f;
        var length = 0f;
        for (var i = 1; i < profile.Length; i++)
            length += Vector2.Distance(profile[i - 1], profile[i]);

        var run = 0f;
        var first = shape.VertexCount;
        var rings = 0;
        for (var i = 0; i < profile.Length; i++)
        {
            if (i > 0)
                run += Vector2.Distance(profile[i - 1], profile[i]);
            var before = i > 0 ? Side(profile, i - 1) : Side(profile, i);
            var after = i < profile.Length - 1 ? Side(profile, i) : before;
            if (Vector2.Dot(before, after) >= smoothest)
            {
                Ring(profile[i], before + after);
                continue;
            }
            Ring(profile[i], before);
            shape.Grid(first, steps + 1, rings);
            first = shape.VertexCount;
            rings = 0;
            Ring(profile[i], after);
        }
        shape.Grid(first, steps + 1, rings);
        return shape;

        void Ring(Vector2 at, Vector2 side)
        {
            rings++;
            for (var step = 0; step <= steps; step++)
            {
                var (sin, cos) = MathF.SinCos(step % steps * MathF.Tau / steps);
                var along = (float)step / steps * turnsOfSkin;
                shape.Add(new(at.X * cos, at.Y, at.X * sin), new(side.X * cos, side.Y, side.X * sin), skin.At(along, run / length));
            }
        }
    }

    static Vector2 Side(ReadOnlySpan<Vector2> profile, int i)
    {
        var along = Vector2.Normalize(profile[i + 1] - profile[i]);
        return new(along.Y, -along.X);
    }
}
