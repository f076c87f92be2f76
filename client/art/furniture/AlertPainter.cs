using SkiaSharp;

namespace Salon.Client.Art;

/// The box with the reason why something can't be done: a plate with a second line inside, and its icon.
public static class AlertPainter
{
    static readonly TextStyle exclamation = new(TextStyle.Display, 23);

    public static Painting Paint(SKSize size, float density)
    {
        var panel = new Panel(12, 12) { EdgeWidth = 1.8f, Edge = 1 };
        return panel.Paint(size, density, Light.Room(12, 16), canvas =>
        {
            using var inner = Shapes.CutInside(SKRect.Create(size), 12, 6);
            canvas.Stroke(inner, Palette.Gold500.Faded(0.35f), 0.9f);
        });
    }

    public static Painting Sign(float density) => Easel.Paint(new SKSize(44, 44), new Edges(1), density, canvas =>
    {
        canvas.GoldDiamond(22, 22, 22);
        canvas.FillDiamond(22, 22, 17, Palette.TextOnGold);
        canvas.Text("!", 22, 22, exclamation, Palette.Gold100);
    });
}
