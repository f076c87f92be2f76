using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelRiches;

/// A fairground wheel for the salon: 39 long enamel fields with a peg between each two, in a rim of bulbs.
public static class RichesWheel
{
    public const float Radius = 244, Rim = 220, Gable = 178, Hub = 80, PointerTip = 214;

    public static readonly EnamelRing Ring =
        new(Hub, Rim, 39, index => RichesPlan.EnamelOf(RichesPlan.Pockets[index]), DrawField) { Rays = 0 };

    /// The winning field has no gable: it is lit down to the hub.
    static readonly EnamelRing lit = Ring with { DrawSign = DrawSign };

    static readonly TextStyle number = new("Oswald-SemiBold", 23), word = new(TextStyle.Extra, 14, 1.2f);

    /// burning is 0 if the even bulbs are lit, 1 if the odd ones are.
    public static Painting PaintFrame(float radius, int bulbs, int burning, float density) => Round.Paint(radius, density, canvas =>
    {
        canvas.WheelBody(radius);
        DrawBulbs(canvas, radius, bulbs, burning);
    }, 30);

    /// Only the frame's rim, to be drawn on top of the frame.
    public static Painting PaintBulbs(float radius, int bulbs, int burning, float density) => Round.Paint(radius, density, canvas =>
    {
        using var rim = Shapes.Circle(0, 0, radius - 1);
        using var inside = canvas.Within(rim);
        canvas.WheelBody(radius);
        DrawBulbs(canvas, radius, bulbs, burning);
    });

    /// Draws the disc with a peg between each two fields.
    public static void DrawDisc(SKCanvas canvas, EnamelRing ring)
    {
        ring.Draw(canvas);
        for (var i = 0; i < ring.Count; i++)
            canvas.Stud(Round.Point(ring.Outer - 5, (i + 0.5f) * ring.Sweep), 3.2f);
    }

    /// Draws the field of a pocket, at the top of the wheel.
    public static void DrawLit(SKCanvas canvas, int pocket) =>
        lit.DrawLit(canvas, Array.IndexOf(RichesPlan.Pockets, pocket), RichesPlan.EnamelOf(pocket));

    static void DrawBulbs(SKCanvas canvas, float radius, int bulbs, int burning)
    {
        for (var i = 0; i < bulbs; i++)
            canvas.Bulb(Round.Point(radius - 13, (i + 0.5f) * 360 / bulbs), 3.8f, i % 2 == burning);
    }

    /// The hub doesn't turn.
    public static Painting PaintHub(float density) => Round.Paint(Hub, density, canvas =>
    {
        WheelGlass.Hub(canvas, Hub);
        DrawCrown(canvas);
        canvas.GiltText("WHEEL OF", 0, -1, new TextStyle(TextStyle.Display, 15, 2.5f));
        canvas.GiltText("RICHES", 0, 24, new TextStyle(TextStyle.DisplayBlack, 29, 0.5f));
        canvas.Rule(-42, 42, 48);
        canvas.GoldDiamond(0, 48, 5);
    }, 20);

    /// Draws a crown with five points, tipped with the table's colours.
    public static void DrawCrown(SKCanvas canvas)
    {
        using (canvas.At(0, 22))
        {
            foreach (var step in (ReadOnlySpan<int>)[-2, 2, -1, 1, 0])
            {
                using var place = canvas.At(0, 0, step * 13);
                var tip = 83 - 3.5f * Math.Abs(step);
                canvas.Blade(46, tip, 7.5f, step * 13);
                canvas.GoldDiamond(0, -tip, 6.4f);
                canvas.FillDiamond(0, -tip, 4.4f,
                    (step == 0 ? Enamel.Pearl : RichesPlan.Colors[step < 0 ? step + 2 : step + 1].Enamel).Bright);
            }
            using var band = Round.Wedge(40, 47, 70);
            canvas.Fill(band, Ink.Across(-28, 34, Rails.Bead));
            canvas.Stroke(band, Palette.Gold900, 0.7f);
        }
    }

    /// As on the board, there is a dark gable below each number, so that the colours aren't too loud.
    static void DrawField(SKCanvas canvas, int index, SKColor ink)
    {
        DrawSign(canvas, index, ink);
        if (RichesPlan.Pockets[index] >= RichesPlan.Bonus)
            return;
        using var field = Round.Wedge(Hub, Rim, Ring.Sweep);
        using var inside = canvas.Within(field);
        using var gable = Shapes.Polygon(-16, 16 - Gable, 0, -Gable, 16, 16 - Gable, 16, 0, -16, 0);
        var deep = Ring.EnamelOf(index).Deep;
        canvas.Fill(gable, Ink.Down(-Gable, -Hub, new Gradient(deep.Darkened(0.62f), deep.Darkened(0.14f))));
        canvas.Stroke(gable, Palette.Gold300, 1.2f);
        canvas.FillDiamond(0, 22 - Gable, 3.4f, Palette.Gold300);
    }

    static void DrawSign(SKCanvas canvas, int index, SKColor ink)
    {
        var pocket = RichesPlan.Pockets[index];
        if (pocket < RichesPlan.Bonus)
        {
            canvas.Text(pocket.ToString(), 0, -196, number, ink);
            return;
        }
        canvas.Star(0, -204, 11, ink);
        using var place = canvas.At(0, -190, 90);
        if (pocket == RichesPlan.Bonus)
            canvas.Text("BONUS", 0, 0, word with { Size = 17, Tracking = 3 }, ink, Align.Left);
        else
            canvas.Text("FREE SPINS", 0, 0, word, ink, Align.Left);
    }
}
