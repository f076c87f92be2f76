using SkiaSharp;

namespace Salon.Client.Art;

/// A flat wheel of fortune in layers. From below: frame (static), discs and hub (rotating), light and pointer (static).
public static class FlatWheelPainter
{
    const float BeadWidth = 0.022f, StudRadius = 0.022f, StudPlace = 0.935f;
    const int Studs = 20;

    static readonly Gradient lacquer = new((0, Palette.Hex(0x3B393F)), (0.5f, Palette.Hex(0x151418)), (1, Palette.Hex(0x060607)));

    static readonly Gradient shine = new(
        (0, Palette.White(0.16f)), (0.42f, Palette.White(0.02f)), (0.6f, Palette.Black(0.03f)), (1, Palette.Black(0.3f)));

    static readonly Gradient stud = new((0, Palette.Gold50), (0.6f, Palette.Gold500), (1, Palette.Gold900));

    /// The lacquer rim, with the shadow under the whole wheel.
    public static Painting PaintFrame(float radius, float density) => Paint(radius, Light.Room(9), density, canvas =>
    {
        using var rim = Shapes.Circle(0, 0, radius);
        canvas.DrawShadow(rim, 9, 0.6f);
        canvas.Fill(rim, Ink.Lit(0, 0, radius, lacquer));
        canvas.GoldLine(rim, radius * BeadWidth, 1);
    });

    public static Painting PaintDisc(float radius, SectorRing ring, float density) => Paint(radius, default, density, canvas =>
    {
        for (var i = 0; i < ring.Count; i++)
            DrawSector(canvas, radius, ring, i);
        for (var i = 0; i < ring.Count; i++)
        {
            using (canvas.At(0, 0, (i + 0.5f) * ring.Sweep))
                DrawDivider(canvas, radius, ring);
        }
        canvas.StrokeCircle(0, 0, ring.Outer * radius, Palette.Gold500, radius * 0.02f);
        if (ring.Outer == SectorRing.Rim)
            DrawStuds(canvas, radius);
    });

    static void DrawSector(SKCanvas canvas, float radius, SectorRing ring, int index)
    {
        var color = Palette.Hex(index % 2 == 1 ? 0xA01A2Eu : 0x1D1B21);
        using var sector = ring.Sector(index, radius);
        var depth = new Gradient((ring.Inner / ring.Outer, color.Darkened(0.45f)), (0.72f, color.Darkened(0.78f)), (1, color));
        canvas.Fill(sector, Ink.Round(0, 0, ring.Outer * radius, depth));

        using var place = canvas.At(0, 0, index * ring.Sweep);
        canvas.FillDiamond(0, -(ring.Inner + (ring.Outer - ring.Inner) * 0.1f) * radius, radius * 0.02f, Palette.Gold500);
        canvas.Translate(0, -ring.SignRadius * radius);
        ring.DrawSign(canvas, index, ring.SignHeight * radius);
    }

    static void DrawDivider(SKCanvas canvas, float radius, SectorRing ring)
    {
        canvas.StrokeLine(0, -ring.Inner * radius, 0, -ring.Outer * radius, Palette.Black(0.45f), radius * 0.026f);
        canvas.StrokeLine(0, -ring.Inner * radius, 0, -ring.Outer * radius, Palette.Gold300, radius * 0.013f);
    }

    static void DrawStuds(SKCanvas canvas, float radius)
    {
        for (var i = 0; i < Studs; i++)
        {
            using var place = canvas.At(0, 0, i * 360f / Studs);
            canvas.FillCircle(0, -StudPlace * radius, StudRadius * radius * 1.3f, Palette.Black(0.7f));
            canvas.FillCircle(0, -StudPlace * radius, StudRadius * radius, Ink.Round(0, -StudPlace * radius, StudRadius * radius, stud));
        }
    }

    public static Painting PaintHub(float radius, float density, float size = SectorRing.Hub) => Paint(radius, default, density, canvas =>
        FlatWheelHub.Draw(canvas, size * radius, radius * BeadWidth));

    /// The winning sector, drawn over the disc and rotating with it.
    public static Painting PaintLit(float radius, SectorRing ring, int index, float density) => Paint(radius, default, density, canvas =>
    {
        var red = index % 2 == 1;
        using (var sector = ring.Sector(index, radius))
        {
            var color = Palette.Hex(red ? 0xF0485Cu : 0xA06A24);
            var depth = new Gradient((ring.Inner / ring.Outer, color.Darkened(0.45f)), (0.72f, color.Darkened(0.78f)), (1, color));
            canvas.Fill(sector, Ink.Round(0, 0, ring.Outer * radius, depth));
        }
        using (canvas.At(0, 0, index * ring.Sweep))
        {
            canvas.Translate(0, -ring.SignRadius * radius);
            ring.DrawSign(canvas, index, ring.SignHeight * radius);
        }
        using var edge = ring.Sector(index, radius, 0.01f);
        canvas.Stroke(edge, ((Ink)Palette.Gold100.Faded(0.9f)).Blurred(radius * 0.03f), radius * 0.035f);
        canvas.Stroke(edge, Palette.Gold50, radius * 0.018f);
    });

    /// The lamp's light, which doesn't rotate with the wheel.
    public static Painting PaintLight(float radius, float density) => Paint(radius, default, density, canvas =>
    {
        var rim = SectorRing.Rim * radius;
        canvas.FillCircle(0, 0, rim, Ink.Lit(0, 0, radius, shine));
        using var disc = Shapes.Circle(0, 0, rim);
        using var below = Shapes.Circle(radius * 0.42f, radius * 0.62f, radius * 1.12f);
        using var crescent = disc.Op(below, SKPathOp.Difference);
        canvas.Fill(crescent, Palette.White(0.075f));
    });

    /// Its pivot is the wheel's centre.
    public static Painting PaintPointer(float radius, float density)
    {
        float half = radius * 0.085f, top = radius * 1.06f, tip = radius * 0.8f;
        return Easel.Paint(new SKSize(2 * half, top - tip), Light.Room(4), density, canvas =>
        {
            canvas.Translate(half, top);
            using var pennant = Shapes.Polygon(-half, -top, half, -top, half, -radius * 0.95f, 0, -tip, -half, -radius * 0.95f);
            canvas.DrawShadow(pennant, 4, 0.8f);
            canvas.Fill(pennant, Ink.Down(-top, -tip, Gradient.Foil));
            canvas.Stroke(pennant, Palette.Gold900, 0.8f);
            canvas.Gem(0, -radius * 0.965f, radius * 0.04f);
        }).HeldAt(half, top);
    }

    static Painting Paint(float radius, Edges margin, float density, Action<SKCanvas> draw) =>
        Easel.Paint(new SKSize(2 * radius, 2 * radius), margin + new Edges(2), density, canvas =>
        {
            canvas.Translate(radius, radius);
            draw(canvas);
        });
}
