using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.RouletteSpecial;

/// The twelve numbers are the hours of a clock, in its order: the odd ones are red, the even ones black.
sealed record TwelveCloth : ClothPlan
{
    public static readonly SKColor Felt = Palette.Hex(0x232652);

    public static readonly WheelPlan Wheel = new([.. Enumerable.Range(0, 12).Select(PocketAt)])
    {
        Wood = Woods.Lapis,
        Leaves = 24,
        Coarseness = 2,
        FigureScale = new(0.9f, 1.3f),
        Cone = DialCone.Draw,
    };

    public TwelveCloth() : base("ROULETTE 12")
    {
        Columns = 4;
        Zeros = [];
    }

    protected override float SeatDrop => RowHeight / 2;

    public static PocketColor ColorOf(int number) => number % 2 == 1 ? PocketColor.Red : PocketColor.Black;

    /// The pockets run clockwise from the top, where the twelve is.
    public static WheelPocket PocketAt(int hour)
    {
        var number = (hour + 11) % 12 + 1;
        return new(number, ColorOf(number));
    }

    /// A chip is placed on the small dial in a number's cell.
    public override SKPoint ChipSeat(int number) => new(Cell(number).Left + 105, Cell(number).MidY);

    public override SKRect Outside(int index) => SKRect.Create(NumbersLeft + index * 150, OutsideTop, 150, 60);

    public override SKPoint OutsideChipSeat(int index) =>
        new(index is 1 or 2 ? Outside(index).MidX : Outside(index).Right - 28, Outside(index).MidY);

    /// The order from left to right is odd, red, black, even.
    protected override int OutsideIndex(int position) => position % 4;

    public override void Draw(SKCanvas canvas) => TwelvePrint.Draw(canvas);

    public override Painting PaintLit(int number, float density) =>
        LitNumberPainter.Paint(Cell(number), density, canvas => TwelvePrint.DrawLit(canvas, number));
}
