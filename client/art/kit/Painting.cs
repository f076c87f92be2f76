using System.Numerics;

namespace Salon.Client.Art;

/// A picture: premultiplied RGBA, row by row from the top. Its size is known at once; it is painted when somebody first
/// looks at the pixels, on any thread. Density is its pixels a unit.
public sealed record Painting(int Width, int Height, Lazy<byte[]> Paint, float Density)
{
    public byte[] Pixels => Paint.Value;

    /// How far shade and glow reach beyond the thing itself.
    public Edges Margin { get; init; }

    /// The frame that keeps its size when the picture is stretched, measured from the picture's sides (margin included).
    public Edges Border { get; init; }

    /// The point of the whole picture that stands on the thing's place, as a share of its size, from the upper left.
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);

    /// The same picture, held at another point of the thing (in its units).
    internal Painting HeldAt(float x, float y) =>
        this with { Pivot = new Vector2((Margin.Left + x) * Density / Width, (Margin.Top + y) * Density / Height) };
}
