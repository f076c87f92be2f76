using SkiaSharp;

namespace Salon.Client.Art;

/// The small roundel before the name of a category in the lobby.
public static class CategoryEmblem
{
    public const float Size = 48;

    const float Radius = Size / 2 - 3;

    public static Painting Roulette(bool lit, float density) => Paint(lit, density, canvas =>
        PaintedWheel.Draw(canvas, Radius - 2, WheelPlan.European));

    public static Painting Draws(bool lit, float density) => Paint(lit, density, canvas =>
        canvas.GiltText("7", 0, 0, new TextStyle(TextStyle.Display, 26)));

    public static Painting Others(bool lit, float density) => Paint(lit, density, canvas =>
    {
        for (var suit = Suit.Spades; suit <= Suit.Diamonds; suit++)
        {
            var (sin, cos) = MathF.SinCos(((int)suit - 1) * MathF.PI / 2);
            canvas.SuitMark(suit, cos * 9, sin * 9, 5.5f, suit.IsRed() ? Palette.Hex(0xE0475A) : Palette.Gold100);
        }
    });

    static Painting Paint(bool lit, float density, Action<SKCanvas> sign) => Easel.Paint(new SKSize(Size, Size), density, canvas =>
    {
        canvas.Translate(Size / 2, Size / 2);
        if (lit)
            canvas.FillCircle(0, 0, Radius, ((Ink)Palette.Gold300.Faded(0.7f)).Blurred(1.2f));
        using var disc = Shapes.Circle(0, 0, Radius);
        canvas.Lacquer(disc, lit ? 1.5f : 1);
        sign(canvas);
        canvas.GoldLine(disc, 1.6f, 1);
    });
}
