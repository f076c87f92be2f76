using System.Numerics;
using Salon.Client.Art;
using Salon.Client.Dice;
using Salon.Client.Roulette;
using Salon.Client.RouletteNeighbours;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Tests;

public sealed partial class Drawn
{
    /// In degrees. The narrowest fields are those of a wheel with 39.
    const double HalfField = 4.6;

    static readonly Vector3 upright = new(1, 1, 0), lying = new(1, 0, 1);

    static readonly string[] suits = Enum.GetNames<Suit>();

    List<(Node? Hit, string Name)>? clickable;

    /// Everything that is painted or written where a click hits the spot.
    public string At(Node spot)
    {
        clickable ??=
        [
            .. from thing in all
               where thing.Graphic is not SolidView && !IsIn(thing, "Cover")
               let canvas = thing.Node.GetInParents<Canvas>()
               from motif in PaintedMotifs.On(thing)
               select (HitTest.At(canvas.ToScreen(motif.Place)), motif.Name),
        ];
        return Spell(clickable.Where(motif => Above(motif.Hit, node => node == spot) is not null).Select(motif => motif.Name));
    }

    /// What is painted under the wheel's pointer or the ball, from the outside in, or on the upper sides of the dice.
    public string Brought =>
        Find.ByType<RotateCoroutine>() is { } flat ? Under(flat.ballCircle.Child("ActualBall")!, flat.innerWheel)
        : Find.ByType<BallFlight>() is { } ball ? Towards(ball.Node, Find.ByType<WheelTurner>()!.Node, In("WheelView"), lying)
        : Find.ByType<WheelPointer>() is { } pointer ? Towards(pointer.Node, pointer.Wheel.BasePosition!, In<WheelSpin>(), upright)
        : Spell(Find.AllByType<DieRoll>().Select(die => PaintedMotifs.On(die.Node.Get<Solid>()!).MaxBy(side => side.Place.Y).Name));

    /// The same for any flat wheel.
    public string Under(Node pointer, Node wheel) =>
        Towards(pointer, wheel, all.Where(thing => Above(thing.Node, node => node == wheel) is not null), upright);

    static string Towards(Node pointer, Node middle, IEnumerable<DrawnGraphic> wheel, Vector3 plane)
    {
        var way = Vector3.Normalize(plane * (pointer.Position - middle.Position));
        return Spell(
            from thing in wheel
            from motif in PaintedMotifs.On(thing)
            let place = plane * (motif.Place - middle.Position)
            where Vector3.Dot(Vector3.Normalize(place), way) > Math.Cos(HalfField / 180 * Math.PI)
            orderby place.Length() descending
            select motif.Name);
    }

    public static string Read(Sprite? painting) =>
        painting is null ? "" : Spell(Motifs.In(painting.Texture.Pixels).Select(motif => motif.Name));

    /// A card with the same rank and suit all over is spelt as "HQ", everything else as it is.
    static string Spell(IEnumerable<string> motifs)
    {
        var names = motifs.ToList();
        return names.Distinct().OrderBy(suits.Contains).ToList() is [var rank, var suit] && suits.Contains(suit) && !suits.Contains(rank)
            ? $"{suit[0]}{(rank == "10" ? "T" : rank)}"
            : string.Join(' ', names);
    }
}
