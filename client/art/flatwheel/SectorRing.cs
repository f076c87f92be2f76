using SkiaSharp;

namespace Salon.Client.Art;

/// One ring of a flat wheel, divided into equal sectors. The first one is at the top. Radii are fractions of the wheel's.
public sealed record SectorRing(float Inner, float Outer, int Count, Action<SKCanvas, int, float> DrawSign)
{
    public const float Rim = 0.875f, Hub = 0.4f;

    public static readonly SectorRing Digits = OfDigits(Hub, Rim);

    /// Draws a sector's sign around the origin, upright, with the given height.
    public static SectorRing OfDigits(float inner, float outer) => new(inner, outer, 10, (canvas, digit, height) =>
        canvas.Text(digit.ToString(), 0, 0, new TextStyle(TextStyle.Display, height), Palette.Gold100));

    public float Sweep => 360f / Count;

    internal float SignHeight => (Outer - Inner) * 0.57f;

    internal float SignRadius => Inner + (Outer - Inner) * 0.56f;

    internal SKPath Sector(int index, float radius, float inset = 0) =>
        Shapes.Sector(0, 0, (Inner + inset) * radius, (Outer - inset) * radius, (index - 0.5f) * Sweep - 90, Sweep);
}
