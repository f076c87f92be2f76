using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.RouletteNeighbours;
using SkiaSharp;

namespace Salon.Client.RouletteNeighbours;

/// The track above the cloth: its fields are the neighbour spots, and its numbers light up together with those on the cloth.
static class Racetrack
{
    /// Returns the cells of the numbers, starting with 0.
    public static List<TrackCell> Add<TSpot>(LitNumbers lights, Node cloth) where TSpot : NeighbourSpot, new()
    {
        var track = Node.WithRect("Racetrack", lights.Node);
        track.Rect!.Stretch();
        Place(track.AddPainted("Name", Painted.Get("neighbours name", NeighbourKinds.Print.PaintName)), NeighboursCloth.NameBox);
        Place(track.AddPainted("Track", Painted.Get("racetrack", RacetrackPainter.Paint)), RacetrackPlan.Bounds);

        var spots = ClothSpots.AddContainer(cloth, BetType.NEIGHBOUR);
        for (var key = 0; key < NeighbourBets.Count; key++)
            AddSpot<TSpot>(spots, key);

        var lit = NeighbourRules.Cloth.Numbers.Select(number => lights.AddLight(
            track, number, Painted.Get($"racetrack lit {number}", density => RacetrackPainter.PaintLit(number, density)),
            RacetrackPlan.BoxOf(number))).ToList();
        return [.. lit.Select((light, number) => TrackCell.Add(track, number, light))];
    }

    static void AddSpot<TSpot>(Node container, int key) where TSpot : NeighbourSpot, new()
    {
        var box = RacetrackPlan.BoxOf(key);
        var bet = new ClothSpot(BetType.NEIGHBOUR, key, NeighbourBets.Of(key), MinBet: 0, MaxBet: 0, Returns: 0);
        // The stake is shown in the infield, where it hides no number.
        var spot = ClothSpots.Add<TSpot>(container, bet, new SpotPlace(box, new(box.MidX, RacetrackPlan.Middle + 4)));
        if (!RacetrackPlan.IsPlain(key))
            spot.Node.Get<Picture>()!.Sprite = Painted.Get($"racetrack mask {key}", density => RacetrackPainter.PaintMask(key, density));
    }

    static void Place(Picture picture, SKRect box) => picture.Rect.At(box.Left, box.Top, box.Width, box.Height);
}
