/*
 * Lays out the card board and draws it. Card, Rank and Suit compute the boxes from one grid, the
 * Seat methods place a point in each box, and the drawing methods take their places from them.
 * Print draws the background, DrawGroups the fields for groups, and DrawCard a single card, so
 * that each card can be a picture of its own. Everything is in the same coordinates, so a change
 * to the grid moves boxes, seats and drawings together.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelCards;

/// A column for each suit and a row for each rank, so that odd and even cards alternate like a harlequin's checks.
public static class CourtBoard
{
    /// <summary>
    /// The grid's upper left corner and the size of a cell. Four columns end at 644 + 4 * 122 =
    /// 1132, just before the joker, ODD and EVEN at 1140; those have fixed numbers and don't follow
    /// the grid.
    /// </summary>
    const float Left = 644, Top = 172, Width = 122, Height = 114;

    public static readonly GroupField
        Odd = new("ODD", new SKRect(1140, 403, 1258, 485), CourtCards.Gold, Inlay.Night),
        Even = new("EVEN", new SKRect(1140, 493, 1258, 575), CourtCards.Ivory, Inlay.Night);

    /// <summary>
    /// Card 7 is in column 7 / 3 = 2 and row 7 % 3 = 1. Its cell starts at (888, 286), and the
    /// inset makes that (892, 290), leaving 8 units between neighbours. The joker would fall into a
    /// fifth column, so it has its own box.
    /// </summary>
    public static SKRect Card(int card) => card == CourtCards.Joker
        ? new SKRect(1140, Top + 4, 1258, 395)
        : SKRect.Create(Left + card / 3 * Width, Top + card % 3 * Height, Width, Height).Inset(4);

    /// <summary>
    /// Fills the space from 572 to the grid's left edge, in line with the rank's row of cards.
    /// </summary>
    public static SKRect Rank(int rank) => SKRect.Create(572, Top + rank * Height, Left - 572, Height);

    /// <summary>
    /// Directly below the third row, at 172 + 3 * 114 = 514.
    /// </summary>
    public static SKRect Suit(int suit) => SKRect.Create(Left + suit * Width, Top + 3 * Height, Width, 65);

    /// <summary>
    /// Near the lower left corner of a court card, but centred on the joker, in the middle of the
    /// dark band that DrawJoker paints.
    /// </summary>
    public static SKPoint Seat(int card) => card == CourtCards.Joker
        ? new(Card(card).MidX, Card(card).Bottom - 25)
        : new(Card(card).Left + 22, Card(card).Bottom - 22);

    public static SKPoint RankSeat(int rank) => new(Rank(rank).MidX, Rank(rank).Bottom - 28);

    /// <summary>
    /// Right of the middle, because DrawGroups puts the suit's mark 24 to the left.
    /// </summary>
    public static SKPoint SuitSeat(int suit) => new(Suit(suit).MidX + 26, Suit(suit).MidY);

    public static void Print(SKCanvas canvas)
    {
        DrawHarlequin(canvas);
        canvas.TableName("KIVO JQK", 915, 130);
    }

    /// Draws the fields for ranks, suits, odd and even.
    public static void DrawGroups(SKCanvas canvas)
    {
        for (var rank = 0; rank < 3; rank++)
        {
            DrawBox(canvas, Rank(rank), RankSeat(rank));
            canvas.GiltText(CourtCards.Rank(rank), Rank(rank).MidX, Rank(rank).Top + 36, new TextStyle(TextStyle.Extra, 36));
        }
        for (var suit = 0; suit < 4; suit++)
        {
            var box = Suit(suit);
            DrawBox(canvas, box, SuitSeat(suit));
            // An ivory disc under the mark, since the box itself is dark.
            canvas.FillCircle(box.MidX - 24, box.MidY, 21, Ink.Down(box.Top, box.Bottom, CourtCards.Ivory));
            canvas.SuitMark(CourtCards.Suits[suit], box.MidX - 24, box.MidY, 14);
        }
        Odd.Draw(canvas);
        Even.Draw(canvas);
    }

    public static void DrawCard(SKCanvas canvas, int card)
    {
        if (card == CourtCards.Joker)
        {
            DrawJoker(canvas);
            return;
        }
        var box = Card(card);
        using var shape = Shapes.Cut(box, 8);
        Inlay.Draw(canvas, shape, Ink.Down(box.Top, box.Bottom, CourtCards.Enamel(card)), () =>
        {
            canvas.Starburst(box.Right - 42, box.Top + 46, 110, 16, CourtCards.Rays(card));
            // The foot is 2 units below the card's edge, so that the robe reaches the edge without
            // a gap.
            canvas.Bust(card, box.Right - 42, box.Bottom + 2, 1.64f);
        });
        canvas.Index(card, box.Left + 20, box.Top + 19, 26, new SKPoint(0, 27));
    }

    static void DrawJoker(SKCanvas canvas)
    {
        var box = Card(CourtCards.Joker);
        using var shape = Shapes.Cut(box, 8);
        Inlay.Draw(canvas, shape, Ink.Down(box.Top, box.Bottom, CourtCards.Ivory), () =>
        {
            canvas.Starburst(box.MidX, box.Top + 96, 170, 16, CourtCards.Rays(CourtCards.Joker));
            canvas.Bust(CourtCards.Joker, box.MidX, box.Bottom - 42, 2.04f);
            // Painted after the bust, whose foot is at Bottom - 42: the band starts at Bottom - 50
            // and covers its lowest 8 units.
            canvas.Fill(new SKRect(box.Left, box.Bottom - 50, box.Right, box.Bottom), Palette.Hex(0x141317));
            canvas.StrokeLine(box.Left, box.Bottom - 50, box.Right, box.Bottom - 50, Palette.Gold300, 2);
        });
        canvas.Text("JOKER", box.MidX, box.Top + 20, new TextStyle(TextStyle.Extra, 21, 2), CourtCards.Color(CourtCards.Joker));
        Inlay.Seat(canvas, Seat(CourtCards.Joker), Palette.Gold300);
    }

    static void DrawBox(SKCanvas canvas, SKRect box, SKPoint seat)
    {
        // Rank and Suit return whole cells, so the inset that Card already contains is made here.
        using var shape = Shapes.Cut(box.Inset(4), 8);
        Inlay.Draw(canvas, shape, Ink.Down(box.Top, box.Bottom, Inlay.Enamel(0x2A282E, 0x0A0A0C)));
        Inlay.Seat(canvas, seat, Palette.Gold300);
    }

    static void DrawHarlequin(SKCanvas canvas)
    {
        // The steps are twice the 28 and 44 of a diamond, so that neighbours meet at their tips.
        // The rows lie at 88, 176 and so on to 616.
        for (var x = 0; x <= TablePlan.Width; x += 56)
        {
            for (var y = 88; y < 680; y += 88)
            {
                using var check = Shapes.Diamond(x, y, 28, 44);
                canvas.Fill(check, Palette.Black(0.16f));
                canvas.Stroke(check, FeltPrint.Ink.Faded(0.07f), 0.9f);
            }
        }
        // From here to the end of the method, coordinates count from the wheel's centre.
        using var wheel = canvas.At(CourtWheel.X, CourtWheel.Y);
        canvas.StrokeCircle(0, 0, CourtWheel.Radius + 9, FeltPrint.ThinInk, FeltPrint.ThinWidth);
        canvas.Round(4, suit =>
        {
            // The quarters are turned by 45, 135, 225 and 315 degrees. Turning the mark back by
            // the same angle keeps it upright: for suit 1, -45 - 90 = -135.
            canvas.SuitMark(CourtCards.Suits[suit], 0, -260, 13, FeltPrint.Ink.Faded(0.8f), -45 - 90 * suit);
            canvas.BothSides(() => canvas.Trace("M22-252Q48-248 72-238M24-259Q42-257 56-252", FeltPrint.ThinInk, 1.1f));
        }, 0.5f);
    }
}
