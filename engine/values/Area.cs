/*
 * A rectangle stored as its lower left corner and size, from which the other edges are derived;
 * Between builds one from edges instead.
 */
using System.Numerics;

namespace Salon.Engine;

/// A rectangle, y upwards.
public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public float Left => X;
    public float Bottom => Y;
    public float Right => X + Width;
    public float Top => Y + Height;
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);
    public Vector2 Size => new(Width, Height);

    public static Area Between(float left, float bottom, float right, float top) => new(left, bottom, right - left, top - bottom);

    /// <summary>
    /// The right and top edges are outside, so a point on the border of two adjoining areas is in
    /// only one.
    /// </summary>
    public bool Contains(Vector2 p) => p.X >= X && p.Y >= Y && p.X < Right && p.Y < Top;

    public Area Overlap(Area other)
    {
        float left = Math.Max(Left, other.Left), bottom = Math.Max(Bottom, other.Bottom);
        // Areas that don't meet give a size of 0, not a negative one: 0..2 and 5..7 give 5..5.
        return Between(left, bottom, Math.Max(left, Math.Min(Right, other.Right)), Math.Max(bottom, Math.Min(Top, other.Top)));
    }
}
