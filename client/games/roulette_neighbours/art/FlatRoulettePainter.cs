/*
 * Draws the parts of a flat roulette wheel. All drawing has the wheel's centre as its origin, with
 * up as negative y, and a pocket is drawn upright at the top, so callers turn the canvas to reach
 * the others. The Draw methods work on any canvas, which lets a poster reuse them; the Paint
 * methods wrap such drawing into paintings of a given density. The radii are shared, so changing
 * one moves every part that meets it.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.RouletteNeighbours;

/// The roulette seen from straight above that slides in with the result.
static class FlatRoulettePainter
{
    /// The ball's ring is scaled by 1.3 while the ball runs and by .78 when it rests.
    public const float Radius = 226, BallRing = 156, Rim = 175, Sill = 137, Cone = 106, Medal = 72;

    public static readonly SKPoint Centre = new(311, 362);

    public static readonly EnamelRing Ring =
        new(Cone, Rim, Wheel.Pockets.Count, index => RacetrackPainter.EnamelOf(Wheel.Pockets[index].Color), DrawPocket) { Rays = 0 };

    /// <summary>
    /// Stops are fractions of the radius 213. The first, 0.85, lies at about 181, just outside Rim
    /// at 175, so the shading falls on the track and not under the ring.
    /// </summary>
    static readonly Gradient track = new(
        (0.85f, Palette.Hex(0x8F7A50)), (0.89f, Palette.Hex(0xE9DAB4)), (0.96f, Palette.Hex(0xF6EBCE)), (1, Palette.Hex(0xB09A6A)));

    static readonly Gradient ball = new((0, SKColors.White), (0.55f, Palette.Hex(0xF1EADA)), (1, Palette.Hex(0x8E8470)));

    /// The box of a lit field, with room for its glow.
    public static readonly SKRect LitField = new(-18, -Rim - 2, 18, -Cone + 2);

    /// <summary>
    /// Must not become a static field at this place: Ring's initialiser above reads it, and the
    /// field would still be null then.
    /// </summary>
    static WheelPlan Wheel => WheelPlan.European;

    public static Painting PaintBowl(float density) => Round.Paint(Radius, density, DrawBowl, 30);

    public static void DrawBowl(SKCanvas canvas)
    {
        canvas.WheelBody(Radius);
        using var edge = Shapes.Circle(0, 0, 213);
        canvas.Fill(edge, Ink.Round(0, 0, 213, track));
        // The marks swell and shrink eight times round the wheel. At i = 0 the term is 9 and the
        // mark ends at 201.8; at i = 9 it is 0 and the mark ends at 182.
        canvas.Around(144, i => canvas.StrokeLine(0, -Rim, 0, -182 - 2.2f * Math.Abs(i % 18 - 9), Palette.Hex(0x5A0A18), 1.6f));
        canvas.DrawInnerShadow(edge, 4, 6, 5, 0.6f);
        canvas.Bead(213, 2.6f);
        for (var i = 0; i < 8; i++)
        {
            // The offset of 22.5 degrees puts each gem over a shortest mark: i = 9 of 144 is also
            // 22.5 degrees.
            var place = Round.Point(199, 22.5f + 45 * i);
            canvas.FillDiamond(place.X, place.Y, 7, Palette.Gold900);
            canvas.Gem(place.X, place.Y, 5.6f);
        }
    }

    /// The winning field, at the top of the wheel.
    public static Painting PaintLit(int index, float density) => LitNumberPainter.Paint(LitField, density, canvas =>
    {
        using var field = Round.Wedge(Cone, Rim, Ring.Sweep);
        var enamel = Wheel.Pockets[index].Color switch
        {
            PocketColor.Red => Enamel.Flame,
            PocketColor.Black => Enamel.Jet with { Bright = Palette.Hex(0x55505C) },
            _ => Enamel.Emerald with { Bright = Palette.Hex(0x1FA85E) },
        };
        // The glow is drawn before the enamel, which covers its inner half and leaves only the
        // light outside the field.
        canvas.Stroke(field, ((Ink)Palette.Hex(0xFFC860)).Blurred(4), 6);
        enamel.Fill(canvas, field);
        DrawPocket(canvas, index, SKColors.White);
        // The wide dark line goes under the narrow bright one and shows 1.1 on either side of it.
        canvas.Stroke(field, Palette.Gold900, 4.4f);
        canvas.Stroke(field, Palette.Gold50, 2.2f);
    });

    /// The cone, which turns with the ring.
    public static Painting PaintCone(float density) => Round.Paint(Cone, density, DrawCone);

    public static void DrawCone(SKCanvas canvas)
    {
        canvas.FillCircle(0, 0, Cone, Ink.Round(0, 0, Cone, new Gradient(Enamel.Ruby.Deep, Palette.Hex(0x16060A))));
        // Blades of 98 and 72 alternate. The count must be even, or two of the same length would
        // meet where the circle closes.
        canvas.Around(16, i => canvas.Blade(14, i % 2 == 0 ? Cone - 8 : Cone - 34, 9, i * 22.5f));
        canvas.Stud(default, 22);
    }

    /// Dims the pockets around the winning number.
    public static Painting PaintVeil(float density) => Round.Paint(Rim, density, canvas =>
        canvas.FillCircle(0, 0, Rim - 2, Ink.Round(0, 0, Rim, new Gradient((0.76f, Palette.Black(0.4f)), (0.82f, Palette.Black(0.06f))))));

    /// The wreath that turns around the medal.
    public static Painting PaintWreath(float density) => Round.Paint(Cone, density, canvas =>
    {
        canvas.FillCircle(0, 0, Cone - 2, Ink.Round(0, 0, Cone, new Gradient((0.6f, Palette.Hex(0xB9822E)), (1, Palette.Hex(0x1C0A08)))));
        // The blades start 2 inside the medal's radius, so no gap shows between them when the
        // medal lies on top.
        canvas.Around(48, i => canvas.Blade(Medal - 2, i % 2 == 0 ? Cone - 4 : Cone - 16, 5.4f, i * 7.5f));
    });

    public static Painting PaintMedal(PocketColor color, float density) => Round.Paint(Medal, density, canvas =>
    {
        var enamel = RacetrackPainter.EnamelOf(color);
        // The bright spot sits up and to the left. The gradient's radius is 90 and the farthest
        // edge is about 92.6 away, so the deep tone is reached just before it.
        canvas.FillCircle(0, 0, Medal, Ink.Round(-10, -18, Medal * 1.25f, new Gradient(enamel.Bright, enamel.Deep)));
        canvas.Sunburst(30, Medal, Palette.White(0.07f));
        canvas.Bead(Medal, 5);
        canvas.StrokeCircle(0, 0, Medal - 8, Palette.Gold300.Faded(0.7f), 0.9f);
    }, 10);

    public static Painting PaintBall(float density) => Round.Paint(9, density, DrawBall, 10);

    public static void DrawBall(SKCanvas canvas)
    {
        // The blurred shadow is 1.5 wider than the ball, so a dark edge remains around it.
        canvas.FillCircle(0, 0, 10.5f, ((Ink)Palette.Black(0.8f)).Blurred(2));
        // The highlight is 5 from the centre, and 5 + 9 = 14, so the gradient ends exactly at the
        // opposite edge.
        canvas.FillCircle(0, 0, 9, Ink.Round(-3, -4, 14, ball));
    }

    /// <summary>
    /// Expects the field to be filled already: it only shades the part between Cone and Sill and
    /// writes the label between Sill and Rim.
    /// </summary>
    public static void DrawPocket(SKCanvas canvas, int index, SKColor ink)
    {
        using var pocket = Round.Wedge(Cone, Sill, Wheel.DegreesPerPocket);
        canvas.Fill(pocket, Palette.Black(0.3f));
        canvas.Text(Wheel.Pockets[index].Label, 0, -155.5f, new TextStyle("Oswald-SemiBold", 21), ink);
    }
}
