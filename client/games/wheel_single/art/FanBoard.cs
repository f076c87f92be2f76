/*
 * Draws the fan-shaped board and holds the geometry that FanLook and FanShade reuse, so drawing,
 * click pads and shading share one pivot at (X, Y). Angle turns a number into degrees from
 * upright, and Seat and DrawField build on it. Print puts down the table name and the fine
 * ornament, while Draw paints the feathers, then the clasp over their feet, then the two group
 * fields.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

/// Orvanta's board: the ten numbers are the feathers of an open fan.
static class FanBoard
{
    public const float X = 400, Y = 496, Inner = 92, Outer = 304, Sweep = 18;
    const float Eye = 244, ChipPlace = 172;

    public static readonly GroupField
        Odd = new("ODD", SKRect.Create(224, 520, 170, 56), Plume.Peacock.Enamel, Plume.Peacock.Letters),
        Even = new("EVEN", SKRect.Create(406, 520, 170, 56), Plume.Ivory.Enamel, Plume.Ivory.Letters);

    /// <summary>
    /// Ten feathers of 18 degrees fill a half circle, and the 4.5 centres them: 0 lies at -81, 4 at
    /// -9, 5 at 9 and 9 at 81 degrees.
    /// </summary>
    public static float Angle(int number) => (number - 4.5f) * Sweep;

    public static SKPoint Seat(int number) => new SKPoint(X, Y) + Curves.Polar(ChipPlace, Angle(number));

    public static void Print(SKCanvas canvas)
    {
        canvas.TableName("ORVANTA", X, 134);
        using (canvas.At(X, Y))
        {
            for (var i = 1; i < 10; i++)
            {
                // Nine marks fall on the borders between feathers: i = 1 gives -72 degrees,
                // halfway between 0 at -81 and 1 at -63.
                using var between = canvas.At(0, 0, (i - 5) * Sweep);
                canvas.StrokeLine(0, -270, 0, -306, FeltPrint.Ink.Faded(0.8f), 1.2f);
                canvas.FillDiamond(0, -311, 4.5f, FeltPrint.Ink.Faded(0.9f));
            }
        }
        using var wheel = canvas.At(FanWheel.X, FanWheel.Y);
        canvas.Round(40, _ =>
            canvas.Trace("M-17.5-223A18 18 0 0 1 17.5-223M-11-223A11.5 11.5 0 0 1 11-223", FeltPrint.Ink.Faded(0.5f), 1), 0.5f);
    }

    public static void Draw(SKCanvas canvas)
    {
        for (var number = 0; number < 10; number++)
            DrawField(canvas, number);
        // The clasp has to follow the feathers, because it covers their inner ends.
        using (canvas.At(X, Y))
            DrawClasp(canvas);
        Odd.Draw(canvas);
        Even.Draw(canvas);
    }

    /// The visible part of a feather above the clasp, upright over the fan's pivot.
    public static SKPath Feather() => Plume.Shape(Inner + 10, Outer, Sweep);

    static void DrawField(SKCanvas canvas, int number)
    {
        using (canvas.At(X, Y, Angle(number)))
            Plume.Of(number).Draw(canvas, Inner, Outer, Sweep, Eye, 31);
        // The digit is drawn after the turned canvas is left, so that it stands upright on a
        // leaning feather; its place must therefore be worked out with the same angle.
        var eye = new SKPoint(X, Y) + Curves.Polar(Eye, Angle(number));
        canvas.Text(number.ToString(), eye.X, eye.Y, new TextStyle(TextStyle.Display, 46), Plume.Of(number).Letters);
        Inlay.Seat(canvas, Seat(number), Plume.Of(number).Letters);
    }

    /// <summary>
    /// The origin is the fan's pivot, so the caller must move the canvas there first. The poster
    /// draws the clasp this way at a smaller scale.
    /// </summary>
    public static void DrawClasp(SKCanvas canvas)
    {
        var pen = new Relief(canvas);
        // The guard reaches 102 while the feathers start at 92; the overlap of 10 leaves no gap,
        // and Feather starts at the same 102.
        using var guard = Shapes.Sector(0, 0, 0, Inner + 10, 180, 180);
        Inlay.Draw(canvas, guard, Ink.Down(-Inner, 0, Inlay.Enamel(0x26252B, 0x08080A)), edge: 3);
        for (var number = 0; number < 10; number++)
        {
            using (canvas.At(0, 0, Angle(number)))
                pen.Whole(number % 2 == 1 ? Tones.Deep : Tones.Bright, "M0-94L9-78L3-24H0Z");
        }
        pen.Whole(Tones.Gold, "M0-36A36 36 0 0 1 36 0H0Z");
        pen.Whole(Tones.Water, "M0-25A25 25 0 0 1 25 0H0Z");
        pen.Whole(Tones.Deep, "M0 4H236L230 12H0Z");
        pen.Whole(Tones.Bright, "M0-2H288L282 5H0Z");
    }
}
