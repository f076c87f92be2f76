using System.Numerics;

namespace Salon.Client.Art;

/// A picture: premultiplied RGBA, row by row from the top. Its size is known at once. It is painted when its pixels are first
/// used, on any thread. Density is in pixels per unit.
public sealed record Painting(int Width, int Height, Lazy<byte[]> Paint, float Density)
{
    public byte[] Pixels => Paint.Value;

    /// How far shadow and glow extend beyond the object itself.
    public Edges Margin { get; init; }

    /// The frame that keeps its size when the picture is stretched, measured from the picture's sides (margin included).
    public Edges Border { get; init; }

    /// The pivot, as a fraction of the whole picture's size, from the upper left.
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);

    /// The same picture with its pivot at another point of the object, in units.
    internal Painting HeldAt(float x, float y) =>
        this with { Pivot = new Vector2((Margin.Left + x) * Density / Width, (Margin.Top + y) * Density / Height) };
}
