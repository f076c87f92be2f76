/*
 * Paints a face on the stock from CardStock: the index in two opposite corners, then a court
 * figure, the ace's ornament or rows of pips, depending on the rank. Positions are in card units,
 * so the width asked for doesn't change the layout.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// The face of a card. Ranks run from 1, the ace, to 13, the king.
public static class CardPainter
{
    const float Left = 35, Middle = 50, Right = 65, Top = 27, Center = 70, Bottom = 113;

    static readonly string[] names = ["A", "2", "3", "4", "5", "6", "7", "8", "9", "10", "J", "Q", "K"];

    /// <summary>
    /// A rank outside 1 to 13 throws.
    /// </summary>
    public static string Name(int rank) => names[rank - 1];

    public static Painting Paint(int rank, Suit suit, float width, float density) => CardStock.Paint(width, density, canvas =>
    {
        DrawIndex(canvas, rank, suit);
        // The same index drawn from the opposite corner, turned by half, so the card reads from
        // both ends.
        using (canvas.At(CardStock.Width, CardStock.Height, 180))
            DrawIndex(canvas, rank, suit);

        // Pips below the centre stand upside down; those on the centre line stay upright.
        if (rank > 10)
            Court.Draw(canvas, rank, suit);
        else if (rank == 1)
            DrawAce(canvas, suit);
        else
            foreach (var (x, y) in Pips(rank))
                canvas.SuitMark(suit, x, y, 8, turned: y > Center ? 180 : 0);
    });

    static void DrawAce(SKCanvas canvas, Suit suit)
    {
        for (var i = 0; i < 48; i++)
        {
            // Ticks every 7.5 degrees: each fourth is 8 long, the other even ones 5 and the odd
            // ones 3.
            using (canvas.At(Middle, Center, i * 7.5f))
                canvas.StrokeLine(0, -33, 0, i % 4 == 0 ? -41 : i % 2 == 0 ? -38 : -36, Palette.Gold500, 0.7f);
        }
        canvas.StrokeCircle(Middle, Center, 31.5f, Palette.Gold500, 0.6f);
        canvas.SuitMark(suit, Middle, Center, 22);
    }

    static void DrawIndex(SKCanvas canvas, int rank, Suit suit)
    {
        // The only two-digit rank is set smaller and tighter to fit the corner.
        var style = rank == 10 ? new TextStyle(TextStyle.Extra, 17.5f, -1.4f) : new TextStyle(TextStyle.Extra, 20.5f);
        canvas.Text(Name(rank), 13, 15, style, suit.Ink());
        canvas.SuitMark(suit, 13, 31, 5.6f);
    }

    /// <summary>
    /// Expects 2 to 10, and the last case stands for 10. Single pips lie midway between rows: 48.5
    /// between 27 and 70, 41.3 between 27 and 55.6.
    /// </summary>
    static (float X, float Y)[] Pips(int rank) => rank switch
    {
        2 => [(Middle, Top), (Middle, Bottom)],
        3 => [(Middle, Top), (Middle, Center), (Middle, Bottom)],
        4 => corners,
        5 => [.. corners, (Middle, Center)],
        6 => [.. corners, .. waist],
        7 => [.. corners, .. waist, (Middle, 48.5f)],
        8 => [.. corners, .. waist, (Middle, 48.5f), (Middle, 91.5f)],
        9 => [.. corners, .. quarters, (Middle, Center)],
        _ => [.. corners, .. quarters, (Middle, 41.3f), (Middle, 98.7f)],
    };

    static readonly (float, float)[]
        corners = [(Left, Top), (Right, Top), (Left, Bottom), (Right, Bottom)],
        waist = [(Left, Center), (Right, Center)],
        quarters = [(Left, 55.6f), (Right, 55.6f), (Left, 84.4f), (Right, 84.4f)];
}
