using Salon.Client.Art;
using Salon.Rules;
using SkiaSharp;
using static Salon.Client.DiceTwister.TwisterPlan;

namespace Salon.Client.DiceTwister;

/// Paints a whirlwind with the dish as its eye, and the sixteen totals around it.
static class TwisterPrint
{
    public static readonly SKColor Floor = Palette.Hex(0x8E1426);

    /// The colours of high, mid and low.
    public static readonly SKColor[] RangeColors = [Floor, Figures.Night, Palette.Hex(0x16396E)];

    static readonly SKColor deep = Palette.Hex(0x05301E);

    public static void Draw(SKCanvas canvas)
    {
        DrawWhirl(canvas);
        canvas.Text("DICE", 302, 128, new TextStyle(TextStyle.Display, 40, 8), Palette.Gold50);
        canvas.Text("TWISTER", 1130, 128, new TextStyle(TextStyle.Display, 40, 8), Palette.Gold50);
        foreach (var spot in All())
        {
            using var shape = Shape(spot);
            canvas.Fill(shape, Ground(spot));
            canvas.Stroke(shape, Spots.Gold, FeltPrint.LineWidth);
            DrawSigns(canvas, spot);
        }
    }

    public static void DrawWhirl(SKCanvas canvas)
    {
        for (var i = 0; i < 16; i++)
        {
            using var arm = Arm(i * 22.5f, 11.25f);
            canvas.Fill(arm, Ink.Round(EyeX, EyeY, 620, new Gradient((0.3f, deep), (1, deep.Faded(0.3f)))));
            canvas.Stroke(arm, Ink.Round(EyeX, EyeY, 400, new Gradient((0.55f, Spots.Gold), (1, Spots.Gold.Faded(0)))), 1.2f);
        }
    }

    public static SKRect BoundsOf(TwisterSpot spot)
    {
        using var shape = Shape(spot);
        return shape.TightBounds;
    }

    /// Paints a lit spot, which fills the spot's bounds.
    public static Painting PaintLit(TwisterSpot spot, float density) =>
        Figures.PaintInPlace(BoundsOf(spot), new Edges(18), density, canvas =>
        {
            using var shape = Shape(spot);
            canvas.LitGround(shape);
            DrawSigns(canvas, spot);
        });

    public static Painting PaintDish(float density) => DishPainter.Paint(DishRadius, Floor, (_, _) => { }, density);

    /// Paints the twisted gold of the dish's rim as seen from above, so that it can be turned.
    public static Painting PaintRim(float density) => Figures.PaintInPlace(Shapes.Around(0, 0, DishRadius), default, density, canvas =>
    {
        for (var i = 0; i < 48; i++)
        {
            using (canvas.At(0, 0, i * 7.5f))
            using (canvas.At(0, DishPainter.Rim / 2 - DishRadius))
                canvas.Fill("M-13 8C-3 7-3-8 13-8C2-4 3 8-13 8Z", Palette.Gold300);
        }
    });

    /// Returns the colour of the total's range, a little lighter than on the board.
    public static SKColor TabletColor(int total) => RangeColors[TwisterRules.RangeOf(total)].Mixed(SKColors.White, 0.12f);

    /// Paints a row of the last results: three faces and their total.
    public static Painting PaintThrow(int[] dice, float density) => Easel.Paint(new SKSize(110, 32), density, canvas =>
    {
        for (var die = 0; die < dice.Length; die++)
            canvas.PrintedDie(dice[die], 12 + die * 25, 16, 23);
        var tablet = SKRect.Create(79, 2, 30, 28);
        canvas.FillCut(tablet, 5, TabletColor(dice.Sum()));
        canvas.StrokeCut(tablet, 5, Palette.White(0.16f), 1);
        canvas.Text($"{dice.Sum()}", tablet.MidX, tablet.MidY, new TextStyle(TextStyle.Bold, 16), SKColors.White);
    });

    /// Returns a tile with two opposite corners rounded, as if the wind had caught it.
    static SKPath Tile(SKRect cell, float sweep) => SKPath.ParseSvgPathData(
        $"M{cell.Left + sweep} {cell.Top}H{cell.Right}V{cell.Bottom - sweep}q0 {sweep} {-sweep} {sweep}" +
        $"H{cell.Left}V{cell.Top + sweep}q0 {-sweep} {sweep} {-sweep}Z");

    /// Returns the shape of a total: a drop whose narrow end holds the chips.
    static SKPath Drop(TwisterSpot spot)
    {
        const float Narrow = 21;
        var (head, wide) = (new SKPoint(spot.Cell.MidX, spot.Cell.MidY), spot.Cell.Width / 2);
        var way = spot.Seat - head;
        var (towards, half) =
            (float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)), float.RadiansToDegrees(MathF.Acos((wide - Narrow) / way.Length)));
        using var path = new SKPathBuilder();
        path.ArcTo(spot.Cell, towards + half, 360 - 2 * half, true);
        path.ArcTo(Shapes.Around(spot.Seat.X, spot.Seat.Y, Narrow), towards - half, 2 * half, false);
        path.Close();
        return path.Detach();
    }

    public static SKPath Shape(TwisterSpot spot) => spot.Bet == TwisterBet.Total ? Drop(spot) : Tile(spot.Cell, 30);

    /// Returns a spot's colour. A total has the colour of its range.
    static SKColor Ground(TwisterSpot spot) => spot.Bet switch
    {
        TwisterBet.Total => RangeColors[TwisterRules.RangeOf(spot.Position + TwisterRules.LowestTotal)],
        TwisterBet.Range => RangeColors[spot.Position],
        _ => deep,
    };

    static void DrawSigns(SKCanvas canvas, TwisterSpot spot)
    {
        var cell = spot.Cell;
        canvas.ChipSeat(spot.Seat);
        canvas.StrokeCircle(spot.Seat.X, spot.Seat.Y, 15, Spots.Gold.Faded(0.55f), FeltPrint.ThinWidth);
        if (spot.Bet != TwisterBet.Total)
            canvas.Twice(
                cell.MidX, () => canvas.Stroke($"M{cell.Left + 10} {spot.Seat.Y}h31m-22-6h22m-22 12h22", Spots.Gold.Faded(0.55f), 1));
        if (spot.Bet == TwisterBet.Face)
            canvas.PrintedDie(spot.Position, cell.MidX, cell.Top + 33, 44);
        else
            canvas.Text(spot.Name, cell.MidX, cell.Top + (spot.Bet == TwisterBet.Total ? 27 : 23), new TextStyle(TextStyle.Display, 28, 1),
                Palette.Gold50);
        canvas.Text(spot.Detail, cell.MidX, cell.Top + 47, new TextStyle(TextStyle.Display, spot.Bet == TwisterBet.Range ? 18 : 14, 0.5f),
            Palette.Gold50);
    }

    static SKPath Arm(float start, float sweep)
    {
        SKPoint At(int step, float degrees) => Figures.Polar(EyeX, EyeY, 100 * MathF.Exp(step * 0.036f), degrees + step * 2.6f);
        var steps = Enumerable.Range(0, 60);
        return Outline.Shape([.. steps.Select(step => At(step, start)), .. steps.Reverse().Select(step => At(step, start + sweep))]);
    }
}
