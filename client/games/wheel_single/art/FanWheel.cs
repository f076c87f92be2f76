/*
 * Paints the feather wheel in layers: DrawDisc the ten sectors of 36 degrees, DrawLit the light on
 * one of them, and DrawResult the winning number on the hub. They share the measures below, which
 * FanLook also hands to the wheel code.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

/// Orvanta's wheel: ten feathers on black lacquer. The origin is its centre.
static class FanWheel
{
    public const float X = 970, Y = 352, Radius = 218, Hub = 68;
    const float Rim = SectorRing.Rim * Radius, Eye = 138;

    public static void DrawDisc(SKCanvas canvas)
    {
        var pen = new Relief(canvas);
        canvas.FillCircle(0, 0, Rim, Palette.Hex(0x0B0A0D));
        canvas.Round(10, _ => pen.Whole(Tones.Deep, "M0-186L7-175L0-130Z"), 0.5f);
        canvas.Round(10, number =>
        {
            // The feathers start 8 units inside the hub's edge, so no gap shows around it.
            Plume.Of(number).Draw(canvas, Hub - 8, Rim - 3, 36, Eye, 33);
            WheelTrim.Digit(canvas, number, -Eye - 1, 50, Plume.Of(number).Letters);
        });
        WheelTrim.Bead(canvas, Rim);
    }

    public static void DrawLit(SKCanvas canvas)
    {
        // Covers a single upright sector and knows no number. It starts at Hub, leaving out the 8
        // units that reach inside.
        using var shape = Plume.Shape(Hub, Rim - 3, 36);
        WheelTrim.Spotlight(canvas, shape, Rim);
    }

    /// Replaces the seal when the wheel has stopped.
    public static void DrawResult(SKCanvas canvas, int number)
    {
        using var face = Shapes.Circle(0, 0, Hub - 12);
        canvas.Glow(face, Inlay.Glow, 9);
        Inlay.Draw(canvas, face, Ink.Down(-Hub, Hub, Plume.Of(number).Enamel), edge: 3);
        canvas.StrokeCircle(0, 0, Hub - 18, Plume.Of(number).Letters.Faded(0.4f), 0.9f);
        canvas.Text(number.ToString(), 0, 0, new TextStyle(TextStyle.DisplayBlack, 78), Plume.Of(number).Letters);
    }
}
