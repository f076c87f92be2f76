/*
 * Lays out the sic bo table: the dish on the left and a board of 930 by 480 units on the right.
 * Spots yields each bet's cell with the position by which the board finds its region, and All
 * sorts them by height for painting and for the scene. Odds are kept as functions of the payouts,
 * so their words can be made anew when the house sends others.
 */
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.DiceSicBo;

sealed record SicBoSpot(SicBoBet Bet, int Position, SKRect Cell)
{
    /// <summary>
    /// Triples and single dice have their signs on the left, so their chips lie at the right;
    /// elsewhere the chips lie at the bottom, below the signs.
    /// </summary>
    public SKPoint Seat => Bet is SicBoBet.Triple or SicBoBet.OneDie ? new(Cell.Right - 24, Cell.MidY) : new(Cell.MidX, Cell.Bottom - 24);
}

/// Words on the board that show a payout.
sealed record SicBoOdds(SKRect Place, Func<SicBoPayouts, string> Words);

static class SicBoPlan
{
    public const float DishX = 164, DishY = 318, DishRadius = 142, ScoreY = 488;

    public static readonly SKRect Board = new(326, 103, 1256, 583);

    /// The black bands with the odds of the spots below them.
    public static readonly SicBoOdds[] Bands =
    [
        new(Cell(120, 0, 156, 22), pays => $"DOUBLE {ToOne(pays.Double)}"),
        new(Cell(276, 0, 134, 22), pays => $"TRIPLE {ToOne(pays.Triple)}"),
        new(Cell(520, 0, 134, 22), pays => $"TRIPLE {ToOne(pays.Triple)}"),
        new(Cell(654, 0, 156, 22), pays => $"DOUBLE {ToOne(pays.Double)}"),
        new(Cell(0, 262, 930, 22), pays => $"TWO FACES {ToOne(pays.Pair)}"),
        new(Cell(0, 400, 930, 22), pays =>
            $"ON ONE DIE {ToOne(pays.OneDie[0])}   ·   ON TWO DICE {ToOne(pays.OneDie[1])}   ·   ON THREE DICE {ToOne(pays.OneDie[2])}"),
    ];

    /// Returns all spots from top to bottom.
    public static IEnumerable<SicBoSpot> All() => Spots().OrderBy(spot => spot.Cell.Top);

    /// Returns the odds that are shown in the spot itself, above its chips; null if a band shows them.
    public static SicBoOdds? OddsIn(SicBoSpot spot)
    {
        // A total's position is also its index in Totals.
        return spot.Bet switch
        {
            SicBoBet.Total => Line(43, pays => pays.Totals[spot.Position]),
            SicBoBet.AnyTriple => Line(96, pays => pays.AnyTriple),
            SicBoBet.SmallOrBig => Line(96, pays => spot.Position == 0 ? pays.Small : pays.Big),
            _ => null,
        };

        SicBoOdds Line(float drop, Func<SicBoPayouts, double> pays) =>
            new(SKRect.Create(spot.Cell.Left, spot.Cell.Top + drop - 9, spot.Cell.Width, 18), all => ToOne(pays(all)));
    }

    static IEnumerable<SicBoSpot> Spots()
    {
        yield return new(SicBoBet.SmallOrBig, 0, Cell(0, 0, 120, 160));
        yield return new(SicBoBet.SmallOrBig, 1, Cell(810, 0, 120, 160));
        yield return new(SicBoBet.AnyTriple, 0, Cell(410, 0, 110, 160));
        // Faces 1 to 3 go left of "any triple" and 4 to 6 right of it. For i = 4, face 5, the
        // double starts at 654 + 52 = 706, and the triple lies at 520, 46 below the first.
        for (var i = 0; i < 6; i++)
        {
            yield return new(SicBoBet.Double, i + 1, Cell((i < 3 ? 120 : 654) + i % 3 * 52, 22, 52, 138));
            yield return new(SicBoBet.Triple, i + 1, Cell(i < 3 ? 276 : 520, 22 + i % 3 * 46, 134, 46));
            yield return new(SicBoBet.OneDie, i + 1, Cell(i * 155, 422, 155, 58));
        }
        // The 14 totals share the full width, about 66.4 units each. Position 0 is the lowest
        // total.
        for (var i = 0; i < 14; i++)
            yield return new(SicBoBet.Total, i, Cell(i * 930f / 14, 160, 930f / 14, 102));
        // The position is the index in Pairs, which the painter uses to find the two faces. At 62
        // units each, 15 cells fill the width of 930.
        for (var i = 0; i < SicBoRules.Pairs.Length; i++)
            yield return new(SicBoBet.Pair, i, Cell(i * 62, 284, 62, 116));
    }

    static string ToOne(double pays) => NumberText.Of(pays) + ":1";

    /// <summary>
    /// Takes x and y from the board's top left corner, so the layout moves with Board.
    /// </summary>
    static SKRect Cell(float x, float y, float width, float height) => SKRect.Create(Board.Left + x, Board.Top + y, width, height);
}
