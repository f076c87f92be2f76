using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.CardsBlackjack;

/// One of the dealer's two arms: a white glove, a cuff and a sleeve that runs under the upper rail. The pivot is the wrist, and
/// the fingers point down; each state of the figure is just a position and an angle for it.
public static class DealerArmPainter
{
    const float SleeveLength = 430, HandLength = 128;

    const string Glove =
        "M-15-6C-15 6-19 13-26 22C-33 31-37 42-39 52C-41 60-46 66-47 72C-48 78-42 80-38 76C-32 70-29 62-25 53" +
        "C-25 70-24 92-22 110C-21 119-13 119-12.6 110L-11 70L-9.8 119C-9.4 128-1 128-.4 119L1.6 70L3 113" +
        "C3.4 122 11.4 122 12 113L13.4 66C16 76 20 88 23.5 97C26.5 104 33 101.5 31.5 94C29 80 27 66 26 54C25 34 16 14 15-6Z";
    const string Cuff = "M-23-32H23L22-3Q0 5-22-3Z";
    const string Sleeve = "M-48-430H48C46-260 38-120 28-24Q0-16-28-24C-38-120-46-260-48-430Z";

    static readonly Gradient kid = new((0, Palette.Hex(0xFFFDF6)), (0.55f, Palette.Hex(0xF3EAD6)), (1, Palette.Hex(0xD5C7A8)));
    static readonly Gradient satin = new(
        (0, Palette.Hex(0x111014)), (0.26f, Palette.Hex(0x44424C)), (0.42f, Palette.Hex(0x1C1B20)), (1, Palette.Hex(0x050506)));

    /// Side 1 has its thumb on the left and is for the right of the screen; -1 is mirrored, but lit from the same lamp.
    public static Painting Paint(int side, float density) =>
        Easel.PaintAround(new SKRect(-70, -SleeveLength, 84, HandLength + 28), density, canvas =>
        {
            using SKPath glove = Shape(Glove, side), cuff = Shape(Cuff, side), sleeve = Shape(Sleeve, side);
            canvas.DrawShadow(sleeve, 10);
            canvas.DrawShadow(cuff, 8);
            canvas.DrawShadow(glove, 5);
            DrawGlove(canvas, glove, side);
            canvas.DrawShadow(cuff, 1.5f, 0.35f);
            canvas.Fill(cuff, Ink.Across(-23, 23, kid));
            canvas.GoldDiamond(side * 13, -10, 7);
            canvas.Gem(side * 13, -10, 3.6f);
            DrawSleeve(canvas, sleeve);
        });

    static void DrawGlove(SKCanvas canvas, SKPath glove, int side)
    {
        canvas.Fill(glove, Ink.Across(-40, 40, kid));
        canvas.DrawInnerShadow(glove, -2.2f, -1.4f, 2, 0.3f);
        using var mirror = canvas.At(0, 0);
        canvas.Scale(side, 1);
        canvas.Stroke("M-25 53Q-24 42-20 33M-11 72V63M1.6 72V64M13.4 68L13 60", Palette.Gold900.Faded(0.4f), 0.9f);
        canvas.Stroke("M-6 17Q-9 33-10.5 51M.5 16L1 53M7 17Q10.5 32 12 49", Palette.Gold500, 1.4f);
    }

    static void DrawSleeve(SKCanvas canvas, SKPath sleeve)
    {
        canvas.DrawShadow(sleeve, 1.5f, 0.4f);
        canvas.Fill(sleeve, Ink.Across(-40, 40, satin));
        using var inside = canvas.Within(sleeve);
        var braid = Ink.Across(-60, 34, Gradient.Edge);
        canvas.Stroke("M-34-50L0-32L34-50", braid, 4);
        canvas.Stroke("M-36-59L0-40L36-59M-36-65L0-46L36-65", braid, 1.2f);
    }

    static SKPath Shape(string path, int side)
    {
        var shape = SKPath.ParseSvgPathData(path);
        shape.Transform(SKMatrix.CreateScale(side, 1));
        return shape;
    }
}
