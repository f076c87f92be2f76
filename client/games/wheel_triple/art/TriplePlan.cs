using Salon.Client.Art;
using Salon.Client.Digits;
using SkiaSharp;

namespace Salon.Client.WheelTriple;

/// The triple table is a triptych: the wheel in the centre, and a board on either side.
static class TriplePlan
{
    public const float UpperCaption = 83, KeysTop = 95, KeysHeight = 38, LowerCaption = 147, PicksTop = 562, PicksHeight = 30;

    public static readonly NumberGrid
        Doubles = new(46, 164, 38, 36, RowSpotsLeft: true),
        Triples = new(854, 164, 38, 36, RowSpotsLeft: false);

    public static readonly SKPoint Wheel = new(640, 303);

    public static readonly SKRect Results = SKRect.Create(446, 510, 388, 96);

    /// Everything on the felt, with its shadow.
    public static readonly SKRect Boards = new(4, 72, 1276, 616);

    public static readonly int[] Picks = [5, 10, 15, 20, 25, 50, 75];

    public static SKRect Digit(int digit) => Doubles.InColumn(digit, KeysTop, KeysHeight);

    public static SKRect Tab(int hundred) => Triples.InColumn(hundred, KeysTop, KeysHeight);

    public static SKRect TabMark(int hundred) => Shapes.Around(Tab(hundred).MidX, Tab(hundred).Bottom - 7, 3.5f);

    public static SKRect Pick(NumberGrid grid, int index) => grid.InColumn(index + (grid.RowSpotsLeft ? 3 : 0), PicksTop, PicksHeight);

    /// Lines: triple, double, single, multiplier. The newest result is on the left.
    public static SKRect Result(int age, int line) =>
        SKRect.Create(Results.Left + 88 + age * 58.5f, Results.Top + 7 + line * 21, 55, 19);
}
