using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.Art;

/// A spot's area for the pointer, and the position of its chips.
public readonly record struct SpotPlace(SKRect Box, SKPoint Seat)
{
    /// Too narrow for a chip, so its stake is shown as a plaque.
    public bool IsNarrow { get; init; }
}

/// The layout of a roulette cloth: the pointed zero field on the left, numbers in columns of three, bets on groups
/// below. Other layouts override what differs.
public record ClothPlan(string Title)
{
    public const float Left = 557, NumbersLeft = 607, NumbersRight = 1207, Right = 1257;
    public const float Top = 208, RowHeight = 84, DozensTop = Top + 3 * RowHeight, OutsideTop = DozensTop + 60, Bottom = OutsideTop + 60;
    public const float MiddleX = 907, TitleY = 146;

    /// Chips are placed below the number, so that they don't hide it.
    public const float NumberDrop = 26, ChipDrop = 66;

    /// Width and height of the spots on the lines between numbers.
    protected const float AcrossLine = 16, AlongLine = 20;

    public int Columns { get; init; } = 12;

    public IReadOnlyList<string> Zeros { get; init; } = ["0"];

    public int Numbers => Columns * 3;

    public float ColumnWidth => (NumbersRight - NumbersLeft) / Columns;

    public SKRect Cell(int number) => SKRect.Create(
        NumbersLeft + (number - 1) / 3 * ColumnWidth, Top + (2 - (number - 1) % 3) * RowHeight, ColumnWidth, RowHeight);

    public virtual SKPoint ChipSeat(int number)
    {
        var cell = Cell(number);
        return new SKPoint(cell.MidX, cell.Top + ChipDrop);
    }

    public virtual SKPoint ZeroNumber(int index) => new(ZeroMiddle.X, ZeroMiddle.Y + ZeroOffset(index) - 20);

    /// Low enough that the pawn, which is .28 of the field higher, doesn't hide the number either.
    public SKPoint ZeroChipSeat(int index) => new(ZeroMiddle.X, ZeroMiddle.Y + ZeroOffset(index) + 0.28f * 3 * RowHeight / Zeros.Count);

    /// The bounding box of the pointed field.
    public static SKRect ZeroBounds => new(Left, Top, NumbersLeft, DozensTop);

    /// The 2:1 field at the end of a row, counted from above.
    public SKRect Row(int index) => SKRect.Create(NumbersRight, Top + index * RowHeight, Right - NumbersRight, RowHeight);

    public SKRect Dozen(int index) => SKRect.Create(NumbersLeft + index * 200, DozensTop, 200, 60);

    public SKPoint DozenChipSeat(int index) => new(Dozen(index).MidX + 56, Dozen(index).MidY);

    public virtual SKRect Outside(int index) => SKRect.Create(NumbersLeft + index * 100, OutsideTop, 100, 60);

    /// On Red and Black a chip is on the diamond itself, so that it can't be taken for a bet on the other one.
    public virtual SKPoint OutsideChipSeat(int index) => new(Outside(index).MidX + (index is 2 or 3 ? 0 : 29), Outside(index).MidY);

    /// Everything that is printed on the felt.
    public virtual void Draw(SKCanvas canvas)
    {
        ClothPrint.Draw(canvas, this);
        canvas.TableName(Title, MiddleX, TitleY);
        WheelSun.Draw(canvas);
    }

    /// The box that PaintLit fills.
    public virtual SKRect FieldOf(int number) => number == 0 ? ZeroBounds : Cell(number);

    public virtual Painting PaintLit(int number, float density) =>
        number == 0 ? LitNumberPainter.PaintZero(this, 0, density) : LitNumberPainter.Paint(this, number, density);

    /// The spots tile the cloth without a gap.
    public virtual SpotPlace PlaceOf(ClothSpot spot) => spot.Kind switch
    {
        BetType.DOZEN => new(Dozen(spot.Position - 1) with { Top = DozensTop + AlongLine / 2 }, DozenChipSeat(spot.Position - 1)),
        BetType.OTHER => new(Outside(OutsideIndex(spot.Position)), OutsideChipSeat(OutsideIndex(spot.Position))),
        BetType.COLUMN => new(Row(3 - spot.Position), new(Row(0).MidX, Row(3 - spot.Position).Top + ChipDrop)),
        BetType.STRAIGHT when spot.Position == 0 => new(ZeroBounds with { Right = NumbersLeft - AcrossLine / 2 }, ZeroChipSeat(0)),
        _ => Inside(spot),
    };

    /// From left to right: low, even, red, black, odd, high.
    protected virtual int OutsideIndex(int position) => position switch { 1 => 2, 2 => 3, 3 => 1, 4 => 4, 5 => 0, _ => 5 };

    /// How far a chip that touches no other row is below its row's upper line.
    protected virtual float SeatDrop => ChipDrop;

    SpotPlace Inside(ClothSpot spot)
    {
        var cells = spot.Numbers.Where(number => number > 0).Select(Cell).Aggregate(SKRect.Union);
        var isBesideZero = spot.Numbers.Contains(0);
        var x = isBesideZero ? cells.Left : cells.MidX;
        var half = (isBesideZero || cells.Width > ColumnWidth + 1 ? AcrossLine : ColumnWidth - AcrossLine) / 2;
        var rows = (int)MathF.Round(cells.Height / RowHeight);
        if (rows == 1)
        {
            var seat = spot.Kind == BetType.STRAIGHT ? ChipSeat(spot.Position) : new SKPoint(x, cells.Top + SeatDrop);
            return new(new(x - half, cells.Top + AlongLine / 2, x + half, cells.Bottom - AlongLine / 2), seat);
        }
        var line = rows == 2 ? cells.MidY : cells.Bottom;
        return new(new(x - half, line - AlongLine / 2, x + half, line + AlongLine / 2), new(x, line));
    }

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
