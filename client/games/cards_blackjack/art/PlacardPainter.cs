/*
 * Paints a placard with two captioned numbers, one above and one below a divider. Everything is
 * placed around the middle of the box, so negative heights belong to the upper half.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.CardsBlackjack;

/// A frame the size of a card, with two numbers and their captions.
public static class PlacardPainter
{
    static readonly SKRect box = Figures.Box(0, 0, 96, 130);

    public static Painting Paint((string Word, int Number) upper, (string Word, int Number) lower, float density) =>
        Figures.PaintInPlace(box, new Edges(2), density, canvas =>
        {
            canvas.FillCut(box, 8, Palette.Black(0.2f));
            canvas.StrokeCut(box, 8, Spots.Gold.Faded(0.65f), 1.2f);
            // The line leaves a gap from -8 to 8 for the diamond.
            canvas.Stroke("M-32 0H-8M8 0H32", Spots.Gold.Faded(0.65f), FeltPrint.ThinWidth);
            canvas.FillDiamond(0, 0, 3.5f, Spots.Gold);
            DrawLine(canvas, upper, -44);
            DrawLine(canvas, lower, 19);
        });

    /// <summary>
    /// y is the caption's height, and the number follows 22 lower: -44 and -22 above, 19 and 41
    /// below.
    /// </summary>
    static void DrawLine(SKCanvas canvas, (string Word, int Number) line, float y)
    {
        canvas.Text(line.Word, 0, y, new TextStyle(TextStyle.Strong, 12, 0.5f), Spots.Gold);
        // N0 groups thousands in the current culture's way, so 10000 becomes 10,000 in English.
        canvas.Text($"{line.Number:N0}", 0, y + 22, new TextStyle(TextStyle.Display, 22), FeltPrint.Ink.Faded(0.9f));
    }
}
