using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// Lays the spots over the printed cloth, so that they tile it without a gap. The pivot of each is where its chips lie.
public sealed class ClothSpots(ClothPlan plan, RouletteCloth cloth)
{
    const float AcrossLine = 16;
    const float BesideLine = 34;
    const float InCell = 64;
    const float AlongLine = 20;

    /// Fills a layer that has the size of the stage. The spots of the numbers come first, as the results expect them.
    public void Build<TSpot>(Node layer) where TSpot : RouletteSpot, new()
    {
        foreach (var spot in cloth.Spots.OrderBy(spot => spot.Kind != BetType.STRAIGHT).ThenBy(spot => spot.Position))
            Build<TSpot>(layer, spot);
    }

    void Build<TSpot>(Node layer, ClothSpot spot) where TSpot : RouletteSpot, new()
    {
        var (box, seat) = PlaceOf(spot);
        var node = Node.WithRect(spot.Position.ToString(), layer);
        node.Rect!.Pivot = new((seat.X - box.X) / box.Width, 1 - (seat.Y - box.Y) / box.Height);
        node.Rect.At(box.X, box.Y, box.Width, box.Height);
        node.Add<Picture>(picture => picture.Color = Color.Clear);
        // Tab and the arrow keys lead from button to button, not over all spots.
        node.Add<Button>(button => button.Navigation.Automatic = false);
        node.Add<TSpot>(component =>
        {
            component.betType = spot.Kind;
            component.minBetLimit = spot.MinBet;
            component.maxBetLimit = spot.MaxBet;
        });
    }

    /// Box and seat of the chips, from the stage's upper left corner, y downwards.
    public (Area Box, Vector2 RailPlace) PlaceOf(ClothSpot spot) => spot.Kind switch
    {
        BetType.DOZEN => Boxed(BelowLine(plan.Dozen(spot.Position - 1)), plan.DozenChipSeat(spot.Position - 1)),
        BetType.OTHER => Boxed(plan.Outside(OutsideOrder(spot.Position)), plan.OutsideChipSeat(OutsideOrder(spot.Position))),
        BetType.COLUMN => InRow(plan.Row(3 - spot.Position)),
        BetType.STRAIGHT when spot.Position == 0 => Boxed(ZeroField, plan.ZeroChipSeat(0)),
        _ => Inside(spot),
    };

    static SkiaSharp.SKRect ZeroField =>
        new(ClothPlan.Left, ClothPlan.Top, ClothPlan.NumbersLeft - AcrossLine / 2, ClothPlan.DozensTop);

    /// The upper line belongs to the streets.
    static SkiaSharp.SKRect BelowLine(SkiaSharp.SKRect box) => new(box.Left, box.Top + AlongLine / 2, box.Right, box.Bottom);

    static (Area, Vector2) Boxed(SkiaSharp.SKRect box, SkiaSharp.SKPoint seat) =>
        (new(box.Left, box.Top, box.Width, box.Height), new(seat.X, seat.Y));

    static (Area, Vector2) InRow(SkiaSharp.SKRect box) => Boxed(box, new(box.MidX, box.Top + ClothPlan.ChipDrop));

    /// From left to right lie: low, even, red, black, odd, high.
    static int OutsideOrder(int position) => position switch
    {
        1 => 2,
        2 => 3,
        3 => 1,
        4 => 4,
        5 => 0,
        _ => 5,
    };

    (Area, Vector2) Inside(ClothSpot spot)
    {
        var cells = spot.Numbers.Where(number => number > 0).Select(plan.Cell).ToArray();
        var left = cells.Min(cell => cell.Left);
        var right = cells.Max(cell => cell.Right);
        var top = cells.Min(cell => cell.Top);
        var bottom = cells.Max(cell => cell.Bottom);
        var isBesideZero = spot.Numbers.Contains(0);
        var isAcross = isBesideZero || right - left > plan.ColumnWidth + 1;
        var rows = (int)MathF.Round((bottom - top) / ClothPlan.RowHeight);

        var x = isBesideZero ? left : (left + right) / 2;
        var width = isAcross ? AcrossLine : BesideLine;
        if (rows == 1)
        {
            var seat = top + ClothPlan.ChipDrop;
            return (new(x - width / 2, top + (ClothPlan.RowHeight - InCell) / 2, width, InCell), new(x, seat));
        }
        var line = rows == 2 ? (top + bottom) / 2 : bottom;
        return (new(x - width / 2, line - AlongLine / 2, width, AlongLine), new(x, line));
    }
}
