using SkiaSharp;

namespace Salon.Client.Art;

/// A lacquer plate with a gold edge, used for buttons, tabs, tips, strips and alerts.
public sealed record Panel(float Cut, float Height)
{
    public float Gloss { get; init; } = 1;
    public float Edge { get; init; } = 0.8f;
    public float EdgeWidth { get; init; } = 1.5f;

    /// Gold light on the lacquer and around the plate.
    public float Wash { get; init; }
    public float Glow { get; init; }
    public bool Sunken { get; init; }

    public void Draw(SKCanvas canvas, SKRect box)
    {
        using var shape = Shapes.Cut(box, Cut);
        if (Glow > 0)
            canvas.Glow(shape, Palette.Gold300.Faded(Glow), 8);
        canvas.DrawShadow(shape, Height);
        canvas.Lacquer(shape, Gloss);
        if (Wash > 0)
            canvas.Fill(shape, Palette.Gold300.Faded(Wash));
        if (Sunken)
            canvas.DrawInnerShadow(shape, 1, 2, 3, 0.8f);
        using var edge = Shapes.CutInside(box, Cut, EdgeWidth / 2);
        canvas.GoldLine(edge, EdgeWidth, Edge);
    }

    /// A nine-slice that may be stretched both ways. Its lighting is right at about this size.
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
