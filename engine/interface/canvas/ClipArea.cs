using System.Numerics;

namespace Salon.Engine;

/// Cuts everything below its node at its rectangle; the edges may be soft.
public sealed class ClipArea : Component
{
    /// Canvas units over which what is inside fades towards the edges.
    public Vector2 Softness { get; set; }
    /// Left, bottom, right, top: moves the edges inwards.
    public Vector4 Padding { get; set; }

    internal Clip InPixels(Canvas root)
    {
        var area = Rect.Area;
        var toPixels = Node.ToPlane() * root.ToPixels;
        var a = Vector2.Transform(new(area.Left + Padding.X, area.Bottom + Padding.Y), toPixels);
        var b = Vector2.Transform(new(area.Right - Padding.Z, area.Top - Padding.W), toPixels);
        var (least, most) = (Vector2.Min(a, b), Vector2.Max(a, b));
        var soft = Softness * root.DrawnFactor;
        return new(MathF.Round(least.X), MathF.Round(least.Y), MathF.Round(most.X), MathF.Round(most.Y), soft.X, soft.Y);
    }
}
