/*
 * Draws one number of the racetrack and keeps it in step with two other nodes: the light of its
 * field and, if AddPlaque was called, the plaque with its stake. It polls both late in each frame,
 * so neither has to notify it.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.RouletteNeighbours;

/// A number on the racetrack. It turns dark on a lit field, and moves up to make room for a plaque.
public sealed class TrackCell : Component
{
    const float Size = 19, SizeAbovePlaque = 15, Lift = 8.5f, MoveSeconds = 0.12f;

    static readonly Color plain = Palette.Gold50.ToColor(), onGold = Enamel.Gold.Letters.ToColor();

    Label figure = null!;
    Picture lit = null!;
    TrackPlaque? plaque;
    float lifted;

    internal static TrackCell Add(Node track, int number, Picture lit)
    {
        // The box of 36 by 28 is centred on the cell, hence the offsets of 18 and 14.
        var place = RacetrackPlan.Place(number);
        var node = Node.WithRect($"Cell {number}", track);
        node.Rect!.At(place.X - 18, place.Y - 14, 36, 28);
        return node.Add<TrackCell>(cell =>
        {
            cell.lit = lit;
            cell.figure = node.AddWords("Figure", new TextStyle(TextStyle.DisplayBlack, Size), plain, $"{number}");
            cell.figure.Wraps = false;
            cell.figure.Rect.SizeDelta = new(36, 28);
        });
    }

    internal TrackPlaque AddPlaque() => plaque = TrackPlaque.Add(Node);

    protected override void OnLateFrame()
    {
        figure.Color = lit.DrawnAlpha > 0.5f ? onGold : plain;
        // A cell without a plaque counts as one whose plaque is hidden.
        var wanted = plaque?.Node.Active == true ? 1 : 0;
        if (lifted == wanted)
            return;
        // Runs between 0 and 1 and stops exactly on the target, which the comparison above relies
        // on. Halfway, the figure is 4.25 higher and its size is 17.
        lifted = Maths.MoveTowards(lifted, wanted, Time.Delta / MoveSeconds);
        figure.Rect.AnchoredPosition = new(0, Lift * lifted);
        figure.Size = MathF.Round(Maths.Lerp(Size, SizeAbovePlaque, lifted));
    }
}
