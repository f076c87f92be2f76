using SkiaSharp;

namespace Salon.Client.Art;

/// A card too small for pips: one rank above one suit.
public static class SmallCardPainter
{
    public static Painting Paint(int rank, Suit suit, float width, float density) => CardStock.Paint(width, density, canvas =>
    {
        canvas.Text(CardPainter.Name(rank), 50, 42, new TextStyle(TextStyle.Extra, 66, -3), suit.Ink());
        canvas.SuitMark(suit, 50, 102, 25);
    });
}
