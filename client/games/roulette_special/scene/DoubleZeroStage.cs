using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Rules;
using SkiaSharp;

namespace Salon.Client.RouletteSpecial;

/// The decorations of a cloth with two zeros: studs that mark the bets with a zero, and the diamond in its name.
static class DoubleZeroStage
{
    /// Returns the diamond.
    public static Picture Add(Node layer, RouletteKind kind)
    {
        foreach (var spot in kind.Cloth.Spots.Where(spot => spot.Kind == BetType.ZERO))
            AddAt(layer, "Stud", Painted.Get("zero stud", DoubleZeroCloth.PaintStud), kind.Print.PlaceOf(spot).Seat);
        return AddAt(layer, "Diamond", TurningDiamond.AtRest, ((DoubleZeroCloth)kind.Print).Diamond);
    }

    static Picture AddAt(Node layer, string name, Sprite sprite, SKPoint middle)
    {
        var picture = layer.AddPainted(name, sprite);
        picture.Rect.FitTo(sprite);
        var size = picture.Rect.SizeDelta;
        picture.Rect.At(middle.X - size.X / 2, middle.Y - size.Y / 2, size.X, size.Y);
        return picture;
    }
}
