using Salon.Client.Art;
using SkiaSharp;
using static Salon.Rules.RouletteNeighbours.NeighbourBets;

namespace Salon.Client.RouletteNeighbours;

/// The numbers in the wheel's order, as a track above the cloth: 17 cells in the upper lane, 16 in the lower, two in each bend.
/// Its spots are the keys of the neighbour bets.
static class RacetrackPlan
{
    public const float Left = 607, Right = 1207, Middle = 145, Outer = 50, Inner = 15;

    const int Above = 17, Below = 16;

    public static readonly SKRect Bounds = new(Left - Outer, Middle - Outer, Right + Outer, Middle + Outer);

    /// Where the two lines between the call bets meet the upper and the lower lane.
    static readonly (float Top, float Bottom)[] borders = [(Upper(8), Lower(9)), (Upper(11), Lower(4))];

    public static SKPath Track(float radius)
    {
        using var path = new SKPathBuilder();
        path.ArcTo(Shapes.Around(Right, Middle, radius), -90, 180, true);
        path.ArcTo(Shapes.Around(Left, Middle, radius), 90, 180, false);
        path.Close();
        return path.Detach();
    }

    public static SKPath Field(int spot) => spot switch
    {
        Voisins => Call((Left - Outer, Left - Outer), borders[0]),
        Orphelins => Call(borders[0], borders[1]),
        Tiers => Call(borders[1], (Right + Outer, Right + Outer)),
        _ => Cell(WheelPlan.European.IndexOf(spot)),
    };

    /// Returns the centre of a number's cell.
    public static SKPoint Place(int number)
    {
        var box = BoxOf(number);
        return new SKPoint(box.MidX, IsPlain(number) ? box.MidY : Middle + MathF.CopySign(20, box.MidY - Middle));
    }

    public static SKRect BoxOf(int spot)
    {
        using var field = Field(spot);
        return field.TightBounds;
    }

    /// Returns whether the field fills its box, which call bets and the cells in the bends don't.
    public static bool IsPlain(int spot) => spot < Tiers && BoxOf(spot).Height < Outer - Inner + 1;

    static SKPath Cell(int index) => index switch
    {
        < Above => Shapes.Cut(new SKRect(Upper(index), Middle - Outer, Upper(index + 1), Middle - Inner), 0),
        < Above + 2 => Shapes.Sector(Right, Middle, Inner, Outer, (index - Above - 1) * 90, 90),
        < Above + 2 + Below =>
            Shapes.Cut(new SKRect(Lower(index - Above - 1), Middle + Inner, Lower(index - Above - 2), Middle + Outer), 0),
        _ => Shapes.Sector(Left, Middle, Inner, Outer, (index - Above - Below - 1) * 90, 90),
    };

    static SKPath Call((float Top, float Bottom) left, (float Top, float Bottom) right)
    {
        using var part = Shapes.Polygon(
            left.Top, Middle - Inner, right.Top, Middle - Inner, right.Bottom, Middle + Inner, left.Bottom, Middle + Inner);
        using var infield = Track(Inner);
        return infield.Op(part, SKPathOp.Intersect);
    }

    static float Upper(int cells) => Left + cells * (Right - Left) / Above;

    static float Lower(int cells) => Right - cells * (Right - Left) / Below;
}
