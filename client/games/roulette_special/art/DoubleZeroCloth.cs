using Salon.Client.Art;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.RouletteSpecial;

/// The cloth with two zeros. There is a diamond between the two halves of its name, and the facets of a larger one are
/// printed around the wheel.
sealed record DoubleZeroCloth : ClothPlan
{
    const float Between = 21;

    public static readonly SKColor Petrol = Palette.Hex(0x0C5560), Indigo = Palette.Hex(0x30287A), Fir = Palette.Hex(0x1C5234);

    public static readonly WheelPlan Wheel = WheelPlan.Numbers(WheelOrder.American) with { Wood = Woods.Ebony };

    static readonly TextStyle name = new(TextStyle.Display, 34, 7);

    /// The bets with a zero, indexed by their position minus one. The five beside the 2 are close together.
    static readonly SpotPlace[] zeroSpots =
    [
        new(new(Left, 324, 597, 344), new(573, 334)), OnLine(386.5f, 450, 426), Narrow(355), Narrow(313), OnLine(Top, 281.5f, 268),
        Narrow(376), Narrow(334), Narrow(292), OnLine(450, 470, 460),
    ];

    readonly string before, after;

    /// diamondX: the position of the diamond in the name.
    public DoubleZeroCloth(string before, string after, float diamondX) : base($"{before} {after}")
    {
        this.before = before;
        this.after = after;
        Diamond = new SKPoint(diamondX, 128);
        Zeros = ["0", "00"];
    }

    public SKPoint Diamond { get; }

    /// The figures leave room for the stakes on the line.
    public override SKPoint ZeroNumber(int index) => index == 0 ? new(576, 384) : new(582, 248);

    public override SKRect FieldOf(int number) => number switch
    {
        0 => ZeroBounds with { Top = ZeroBounds.MidY },
        RouletteLayout.DoubleZero => ZeroBounds with { Bottom = ZeroBounds.MidY },
        _ => Cell(number),
    };

    public override Painting PaintLit(int number, float density) =>
        number == RouletteLayout.DoubleZero ? LitNumberPainter.PaintZero(this, 1, density) : base.PaintLit(number, density);

    public override SpotPlace PlaceOf(ClothSpot spot) => (spot.Kind, spot.Position) switch
    {
        (BetType.ZERO, _) => zeroSpots[spot.Position - 1],
        (BetType.STRAIGHT, 0) => new(new(Left, 344, 597, DozensTop), ZeroChipSeat(0)),
        (BetType.STRAIGHT, RouletteLayout.DoubleZero) => new(new(Left, Top, 597, 324), ZeroChipSeat(1)),
        _ => base.PlaceOf(spot),
    };

    public override void Draw(SKCanvas canvas)
    {
        using (canvas.At(311, 350))
            DiamondPainter.DrawFacets(canvas);
        ClothPrint.Draw(canvas, this);
        using var place = canvas.At(Diamond.X, Diamond.Y + 16);
        canvas.Sunburst(24, 60, Palette.Hex(0xCFF4FF).Faded(0.5f));
        canvas.Text(before, -64, 0, name, FeltPrint.Ink, Align.Right);
        canvas.Text(after, 66, 0, name, FeltPrint.Ink, Align.Left);
    }

    /// Marks the spot of a bet with a zero.
    public static Painting PaintStud(float density) => Round.Paint(9, density, canvas =>
    {
        canvas.FillDiamond(0, 0, 8.5f, Palette.Black(0.7f));
        canvas.GoldDiamond(0, 0, 7);
        canvas.FillDiamond(0, 0, 3.6f, Enamel.Emerald.Bright);
    });

    static SpotPlace OnLine(float top, float bottom, float seat) =>
        new(new(597, top, NumbersLeft + AcrossLine / 2, bottom), new(NumbersLeft, seat));

    static SpotPlace Narrow(float y) => OnLine(y - Between / 2, y + Between / 2, y) with { IsNarrow = true };
}
