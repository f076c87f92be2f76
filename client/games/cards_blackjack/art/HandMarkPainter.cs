/*
 * Paints the marks that tell how a hand stands. The ribbon is as long as its word and coloured by
 * the result, while the arrow has a fixed shape. Both draw their glow and shadow first, so that
 * these stay behind the mark.
 */
using Salon.Client.Art;
using Salon.Rules.CardsBlackjack;
using SkiaSharp;

namespace Salon.Client.CardsBlackjack;

/// The marks of a hand: a ribbon for its result, and an arrow while it is being played.
public static class HandMarkPainter
{
    public static Painting PaintRibbon(BJResult mark, float density)
    {
        // Other results print their enum name, so renaming one changes the ribbon. UNKNOWN has no
        // blank case here.
        var word = mark switch { BJResult.LOOSE => "LOSE", BJResult.BURST => "BUST", _ => mark.ToString() };
        var style = new TextStyle(TextStyle.DisplayBlack, 16, 1.5f);
        var length = style.Width(word) + 42;
        var isWon = mark is BJResult.BLACKJACK or BJResult.WIN;
        return Easel.Paint(new SKSize(length, 28), Light.Room(3, 7), density, canvas =>
        {
            // The right end is notched by 10, so the word sits 2 left of the middle. A word 60
            // wide gives a length of 102, with 19 free before it and 13 between it and the notch.
            using var ribbon = Shapes.Polygon(0, 0, length, 0, length - 10, 14, length, 28, 0, 28);
            if (isWon)
                canvas.Glow(ribbon, Palette.Gold300.Faded(0.6f), 7);
            canvas.DrawShadow(ribbon, 3);
            var color = mark switch { BJResult.BURST => Figures.Red, BJResult.PUSH => Felts.Sapphire, _ => Palette.Hex(0x2E2D34) };
            canvas.Fill(ribbon, Ink.Down(0, 28, isWon ? Gradient.Gilt : new Gradient(color, color.Darkened(0.6f))));
            canvas.GoldLine(ribbon, 1.3f, 1);
            canvas.Text(word, length / 2 - 2, 14, style, isWon ? Palette.TextOnGold : SKColors.White);
        });
    }

    public static Painting PaintArrow(float density) => Figures.PaintInPlace(Figures.Box(0, 0, 36, 22), Light.Room(3, 6), density, canvas =>
    {
        using var arrow = Shapes.Polygon(-18, -11, 0, -4, 18, -11, 0, 11);
        canvas.Glow(arrow, Palette.Gold100, 6);
        canvas.DrawShadow(arrow, 3);
        canvas.Fill(arrow, Palette.Gold50);
        // A darker right half over the finished arrow gives it a fold down the middle.
        canvas.FillPolygon(Palette.Gold500, 0, -4, 18, -11, 0, 11);
    });
}
