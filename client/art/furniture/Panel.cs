using SkiaSharp;

namespace Salon.Client.Art;

/// A plate of lacquer with a gold edge: buttons, keys, tabs, tips, strips and alerts are all made of it.
public sealed record Panel(float Cut, float Height)
{
    public float Gloss { get; init; } = 1;
    public float Edge { get; init; } = 0.8f;
    public float EdgeWidth { get; init; } = 1.5f;

    /// Gold light that lies over the lacquer, and round the plate.
    public float Wash { get; init; }
    public float Glow { get; init; }
    public bool Sunken { get; init; }

    public void Draw(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Cut(box, Cut);
        if (Glow > 0)
            canvas.Glow(shape, Palette.Gold300.Faded(Glow), 8);
        canvas.Shade(shape, Height);
        canvas.Lacquer(shape, Gloss);
        if (Wash > 0)
            canvas.Fill(shape, Palette.Gold300.Faded(Wash));
        if (Sunken)
            canvas.InnerShade(shape, 1, 2, 3, 0.8f);
        using var edge = Shapes.CutInside(box, Cut, EdgeWidth / 2);
        canvas.GoldLine(edge, EdgeWidth, Edge);
    }

    /// A nine-slice that may be stretched both ways; its light is right at this size and near it.
    public Painting Paint(SKSize size, float density, Edges? room = null, Action<SKCanvas>? details = null)
    {
        var corner = new Edges(Cut + 4);
        return Easel.PaintSliced(size, room ?? Light.Room(Height), corner, density, canvas =>
        {
            Draw(canvas, SKRect.Create(size));
            details?.Invoke(canvas);
        });
    }
}
