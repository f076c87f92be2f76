/*
 * Draws the game's poster from the back to the front: rays, a dark disc, coloured leaves with
 * their bulbs, beaded rims, the hub and the crown. The crown comes from RichesWheel, so a change
 * there shows here too.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

/// The crown in front of a fan of the four colours, in an arch of bulbs.
public static class RichesPoster
{
    public static readonly Poster Poster = new("WHEEL OF RICHES", "", RichesPlan.Felt, Draw);

    static void Draw(SKCanvas canvas)
    {
        // A multiple of four, so the colours go round five times and no two neighbours match where
        // the circle closes. Each leaf spans 18 degrees.
        const int Leaves = 20;
        const float Rim = 54;
        canvas.Translate(0, 10);
        canvas.Sunburst(Leaves, 130, Palette.Hex(0xD9A8FF).Faded(0.4f));
        canvas.FillCircle(0, 0, Rim + 13, Palette.Hex(0x121115));
        canvas.Around(Leaves, index =>
        {
            using var leaf = Round.Wedge(0, Rim, 360f / Leaves);
            RichesPlan.Colors[index % 4].Enamel.Fill(canvas, leaf);
            canvas.Stroke(leaf, Palette.Gold300, 0.8f);
            // Sits at 60.5, midway between the leaves' rim at 54 and the disc's edge at 67.
            canvas.Bulb(new SKPoint(0, -Rim - 6.5f), 2.6f, lit: true);
        });
        canvas.Bead(Rim, 1.6f);
        canvas.Bead(Rim + 13, 1.8f);
        WheelGlass.Hub(canvas, 36);
        using (canvas.At(0, 38, 0, 0.98f))
            RichesWheel.DrawCrown(canvas);
    }
}
