/*
 * Lays out the bets around the dish: faces to the left, ranges and parities to the right, and
 * totals in a ring about the eye. All yields the spots that TwisterPrint paints and TwisterScene
 * turns into regions, so picture and click area agree. Positions also index payouts and colours,
 * so their order matters.
 */
using Salon.Client.Art;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.DiceTwister;

/// Cell: the tile, or the round part of a total's drop.
sealed record TwisterSpot(TwisterBet Bet, int Position, string Name, string Detail, SKRect Cell, SKPoint Seat)
{
    public SKPoint Pay => new(Cell.MidX, Bet == TwisterBet.Total ? Cell.MidY + 12 : Cell.Top + 68);
}

static class TwisterPlan
{
    public const float EyeX = 708, EyeY = 348, DishRadius = 128;

    public static readonly SKRect Results = new(16, 96, 156, 586);

    public static IEnumerable<TwisterSpot> All()
    {
        // Faces fill two columns, row by row: face 4 has i = 3, so it is at 172 + 134 = 306 in row
        // 1.
        for (var i = 0; i < 6; i++)
            yield return Tile(TwisterBet.Face, i + 1, "", "", 172 + i % 2 * 134, i / 2);
        foreach (var (row, (name, detail)) in new[] { ("HIGH", "13 – 18"), ("MID", "9 – 12"), ("LOW", "3 – 8") }.Index())
            yield return Tile(TwisterBet.Range, row, name, detail, 1000, row);
        foreach (var (row, (name, detail)) in new[] { ("EVEN", "ALL THREE"), ("ODD", "ALL THREE"), ("MIX", "ODD & EVEN") }.Index())
            yield return Tile(TwisterBet.Parity, row, name, detail, 1134, row);
        for (var i = 0; i < TwisterRules.Payouts.Totals.Length; i++)
        {
            // Sixteen steps of 22.5 degrees close the circle: the last total is at 438.75, which
            // is 78.75, one step before the first.
            var degrees = 101.25f + i * 22.5f;
            var head = Orbit(228, 212, degrees);
            // The seat is on a smaller ellipse and 5 degrees further on, which slants the drop.
            yield return new(TwisterBet.Total, i, $"{i + TwisterRules.LowestTotal}", "", Shapes.Around(head.X, head.Y, 38),
                Orbit(166, 151, degrees + 5));
        }
    }

    static SKPoint Orbit(float across, float down, float degrees) =>
        new(Figures.Polar(EyeX, 0, across, degrees).X, Figures.Polar(0, EyeY, down, degrees).Y);

    static TwisterSpot Tile(TwisterBet bet, int position, string name, string detail, float left, int row)
    {
        // Rows are 142 apart and tiles 134 high, which leaves a gap of 8.
        var cell = SKRect.Create(left, 166 + row * 142, 126, 134);
        return new(bet, position, name, detail, cell, new SKPoint(cell.MidX, cell.Bottom - 29));
    }
}
