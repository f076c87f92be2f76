/*
 * Runs a short sweep of light over the emblem of a newly shown result. Add prepares an invisible
 * band, and OnLateFrame watches table.Shown on each frame, so nothing has to call it when a result
 * arrives. The field crossed holds the progress from 0 to 1, where 1 means at rest.
 */
using Salon.Client.Art;
using Salon.Client.Wheel;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.WheelZodiac;

/// A band of light that crosses the winning emblem once.
sealed class EmblemSheen : Component
{
    const float Seconds = 0.6f, Reach = 34, EmblemDrop = 67, Slant = 20;

    WheelTable table = null!;
    Picture band = null!;
    WheelResult? seen;
    float crossed = 1;

    public static void Add(Node parent, WheelTable table) => parent.AddPoint("EmblemSheen").Add<EmblemSheen>(sheen =>
    {
        sheen.table = table;
        sheen.band = sheen.Node.AddDrawing("Band", Drawings.Get("emblem sheen", new SKRect(-24, -58, 24, 58), canvas =>
            canvas.StrokeLine(0, -40, 0, 40, ((Ink)Palette.Gold50.Faded(0.8f)).Blurred(5), 14)));
        sheen.band.Node.TurnClockwise(Slant);
        sheen.band.DrawnAlpha = 0;
    });

    protected override void OnLateFrame()
    {
        // Results are compared by reference, so the same sign winning twice in a row still starts
        // a new sweep.
        if (table.Shown is { } result && !ReferenceEquals(result, seen))
        {
            seen = result;
            crossed = 0;
            var top = SkyBoard.Place(result.Number);
            Rect.At(top.X, top.Y + EmblemDrop, 0, 0);
        }
        if (crossed == 1)
            return;
        // Math.Min ends the sweep at exactly 1, which the test above relies on.
        crossed = Math.Min(1, crossed + Time.Delta / Seconds);
        band.Rect.AnchoredPosition = new(Reach * (2 * crossed - 1), 0);
        // The band is clearest halfway, at x = 0, and fades towards both ends. At the end the
        // rounded sine can fall just below zero, hence the Max.
        band.DrawnAlpha = Math.Max(0, MathF.Sin(crossed * MathF.PI));
    }
}
