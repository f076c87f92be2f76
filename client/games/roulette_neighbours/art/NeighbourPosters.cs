/*
 * Makes the posters of the two timed neighbour tables. Both run the same drawing, which borrows
 * the flat wheel's parts and differs only in the number at the top.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.RouletteNeighbours;

static class NeighbourPosters
{
    /// <summary>
    /// Must stay above the posters, since static fields are initialised in order and MiniTimer
    /// reads it.
    /// </summary>
    public static readonly SKColor Plum = Palette.Hex(0x4E1A4C);

    public static readonly Poster
        Timer = new("NEIGHBOURS", "TIMER", Felts.Ruby, canvas => Draw(canvas, 17)),
        MiniTimer = new("NEIGHBOURS", "MINI TIMER", Plum, canvas => Draw(canvas, 0));

    /// An arc of the ivory wheel with five lit neighbours, and the ball on the middle one.
    static void Draw(SKCanvas canvas, int number)
    {
        const float rim = FlatRoulettePainter.Rim, cone = FlatRoulettePainter.Cone;
        var wheel = WheelPlan.European;
        canvas.Translate(0, 92);
        canvas.Sunburst(37, 190, Palette.Hex(0xFF9A8A).Faded(0.5f));
        // The sunburst above is in poster units and reaches 190, beyond the wheel, whose 226
        // shrinks to about 140. Everything below is in wheel units.
        canvas.Scale(0.62f);
        FlatRoulettePainter.DrawBowl(canvas);
        canvas.Around(wheel.Pockets.Count, step =>
        {
            // The remainder wraps past the last pocket: with 37 pockets, index 35 and step 2 give
            // 0.
            var index = (wheel.IndexOf(number) + step) % wheel.Pockets.Count;
            // With 37 pockets this lights steps 0, 1, 2, 35 and 36, which is the number and two
            // neighbours on each side.
            var isLit = step < 3 || step > wheel.Pockets.Count - 3;
            var enamel = isLit ? Enamel.Gold : RacetrackPainter.EnamelOf(wheel.Pockets[index].Color);
            using var field = Round.Wedge(cone, rim, wheel.DegreesPerPocket);
            enamel.Fill(canvas, field);
            FlatRoulettePainter.DrawPocket(canvas, index, enamel.Letters);
            canvas.Stroke(field, isLit ? Palette.Gold900 : Palette.Gold300, 1.4f);
        });
        FlatRoulettePainter.DrawCone(canvas);
        foreach (var radius in (ReadOnlySpan<float>)[rim, FlatRoulettePainter.Sill, cone])
            canvas.Bead(radius, 3.2f);
        // Puts the ball at its resting radius, about 122, between Cone and Sill in the top pocket.
        canvas.Translate(0, -0.78f * FlatRoulettePainter.BallRing);
        FlatRoulettePainter.DrawBall(canvas);
    }
}
