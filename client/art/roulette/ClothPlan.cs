using SkiaSharp;

namespace Salon.Client.Art;

/// Where the fields of a roulette cloth lie: the pointed zero field at the left, numbers in columns of three, bets on groups below.
public sealed record ClothPlan(string Title)
{
    public const float Left = 557, NumbersLeft = 607, NumbersRight = 1207, Right = 1257;
    public const float Top = 208, RowHeight = 84, DozensTop = Top + 3 * RowHeight, OutsideTop = DozensTop + 60, Bottom = OutsideTop + 60;
    public const float MiddleX = 907, TitleY = 146;

    /// Chips stand below the number, so that they hide none.
    public const float NumberDrop = 26, ChipDrop = 66;

    public int Columns { get; init; } = 12;

    public IReadOnlyList<string> Zeros { get; init; } = ["0"];

    public int Numbers => Columns * 3;

    public float ColumnWidth => (NumbersRight - NumbersLeft) / Columns;

    public SKRect Cell(int number) => SKRect.Create(
        NumbersLeft + (number - 1) / 3 * ColumnWidth, Top + (2 - (number - 1) % 3) * RowHeight, ColumnWidth, RowHeight);

    public SKPoint ChipSeat(int number)
    {
        var cell = Cell(number);
        return new SKPoint(cell.MidX, cell.Top + ChipDrop);
    }

    public SKPoint ZeroNumber(int index) => new(ZeroMiddle.X, ZeroMiddle.Y + ZeroOffset(index) - 20);

    /// So low that the pawn, which stands higher by .28 of the field, hides no number either.
    public SKPoint ZeroChipSeat(int index) => new(ZeroMiddle.X, ZeroMiddle.Y + ZeroOffset(index) + 0.28f * 3 * RowHeight / Zeros.Count);

    /// The box round the pointed field.
    public static SKRect ZeroBounds => new(Left, Top, NumbersLeft, DozensTop);

    /// The 2:1 field at the end of a row, counted from above.
    public SKRect Row(int index) => SKRect.Create(NumbersRight, Top + index * RowHeight, Right - NumbersRight, RowHeight);

    public SKRect Dozen(int index) => SKRect.Create(NumbersLeft + index * 200, DozensTop, 200, 60);

    public SKPoint DozenChipSeat(int index) => new(Dozen(index).MidX + 56, Dozen(index).MidY);

    public SKRect Outside(int index) => SKRect.Create(NumbersLeft + index * 100, OutsideTop, 100, 60);

    public SKPoint OutsideChipSeat(int index) => new(Outside(index).MidX + 29, Outside(index).MidY);

    internal static readonly SKPoint[] ZeroField =
        [new(607, 208), new(607, 460), new(575, 460), new(557, 424), new(557, 244), new(575, 208)];

    /// The whole cloth, clockwise.
    internal static readonly SKPoint[] Around =
    [
        new(575, Top), new(Right, Top), new(Right, DozensTop), new(NumbersRight, DozensTop), new(NumbersRight, Bottom),
        new(NumbersLeft, Bottom), new(NumbersLeft, DozensTop), new(575, DozensTop), new(Left, 424), new(Left, 244),
    ];

    internal SKPoint[] Zero(int index)
    {
        if (Zeros.Count == 1)
            return ZeroField;
        return index == 0
            ? [new(607, 334), new(607, 460), new(575, 460), new(557, 424), new(557, 334)]
            : [new(607, 208), new(607, 334), new(557, 334), new(557, 244), new(575, 208)];
    }

    static SKPoint ZeroMiddle => new(583, 334);

    float ZeroOffset(int index) => Zeros.Count == 1 ? 0 : index == 0 ? 63 : -63;
}
