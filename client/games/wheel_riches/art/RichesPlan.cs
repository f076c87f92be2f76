using Salon.Client.Art;
using Salon.Rules.WheelRiches;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

/// The positions of things at the wheel of riches, and the colour of each number.
public static class RichesPlan
{
    public const int Bonus = RichesBoard.Bonus, FreeSpins = RichesBoard.FreeSpins;

    public const float Left = 606, NumbersLeft = 656, Right = 1256, Top = 184, RowHeight = 80, NumberDrop = 21, ChipDrop = 61;

    public static readonly SKColor Felt = Palette.Hex(0x47206E);

    public static readonly SKPoint Wheel = new(336, 352);

    public static readonly SKRect Marquee = SKRect.Create(606, 97, 650, 70);

    public static readonly (string Name, Enamel Enamel)[] Colors =
        [("RED", Enamel.Ruby), ("CYAN", Enamel.Turquoise), ("YELLOW", Enamel.Amber), ("PINK", Enamel.Rose)];

    /// Clockwise: the four colours in turn, and a special pocket after every twelve.
    public static readonly int[] Pockets =
    [
        0, 21, 6, 35, 12, 1, 26, 15, 32, 9, 18, 3, 24,
        Bonus, 13, 34, 7, 20, 29, 2, 23, 8, 17, 30, 11, 28,
        FreeSpins, 5, 22, 31, 16, 25, 10, 19, 36, 33, 14, 27, 4,
    ];

    public static Enamel EnamelOf(int pocket) => pocket switch
    {
        0 => Enamel.Emerald,
        Bonus => Enamel.Jet,
        FreeSpins => Enamel.Amethyst,
        _ => Colors[RichesBoard.ColorOf(pocket) - 1].Enamel,
    };

    public static SKRect Cell(int number) => number == 0
        ? SKRect.Create(Left, Top, NumbersLeft - Left, 3 * RowHeight)
        : SKRect.Create(NumbersLeft + (number - 1) / 3 * 50, Top + (2 - (number - 1) % 3) * RowHeight, 50, RowHeight);

    public static SKPoint ChipSeat(int number) =>
        new(Cell(number).MidX, number == 0 ? Cell(0).Bottom - 46 : Cell(number).Top + ChipDrop);

    /// The outside spots in the order of their positions: the four colours, then 1–18, even, odd and 19–36.
    public static readonly int[] Groups = [1, 2, 3, 4, 7, 5, 6, 8];

    public static SKRect Outside(int index) => SKRect.Create(NumbersLeft + index % 4 * 150, Top + 3 * RowHeight + index / 4 * 58, 150, 58);

    public static SKPoint OutsideChipSeat(int index) => new(Outside(index).Right - 26, Outside(index).MidY);

    /// Returns the centre of one of the four payouts below the board.
    public static SKPoint Payout(int index) => new(Outside(index).MidX, 572);
}
