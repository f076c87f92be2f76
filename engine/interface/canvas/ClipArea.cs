using System.Numerics;

namespace Salon.Engine;

/// Clips everything below its node to its rectangle; the edges may be soft.
public sealed class ClipArea : Component
{
    /// The width of the fade at the inside of the edges, in canvas units.
    public Vector2 Softness { get; set; }
    /// Moves the edges inwards: left, bottom, right, top.
    public Vector4 Padding { get; set; }
    /// The size of the cut at each corner, which is straight (45 degrees) or round.
    public float Corner { get; set; }
    public bool RoundCorners { get; set; }

    [field: NotCopied] internal CornerCut? Corners { get; private set; }

    internal Area Inner
    {
        get
        {
            var area = Rect.Area;
            return Area.Between(area.Left + Padding.X, area.Bottom + Padding.Y, area.Right - Padding.Z, area.Top - Padding.W);
        }
    }

    internal Clip InPixels(Canvas root)
    {
        if (Corner > 0)
            (Corners ??= new()).Fit(this, root);
        else
            Corners = null;
        var toPixels = Node.ToPlane() * root.ToPixels;
        var a = Vector2.Transform(new(Inner.Left, Inner.Bottom), toPixels);
        var b = Vector2.Transform(new(Inner.Right, Inner.Top), toPixels);
        var (least, most) = (Vector2.Min(a, b), Vector2.Max(a, b));
        var soft = Softness * root.DrawnFactor;
        return new(MathF.Round(least.X), MathF.Round(least.Y), MathF.Round(most.X), MathF.Round(most.Y), soft.X, soft.Y);
    }
}
