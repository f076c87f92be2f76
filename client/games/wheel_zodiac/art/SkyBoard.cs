/*
 * Lays out and paints the betting board of twelve windows, and the night sky printed around it.
 * Place fixes where each sign's window goes; Seat and Draw derive their positions from it, as does
 * SkyLook for the pads. Print paints the backdrop, while Draw moves the origin to each window so
 * that DrawField can work in local coordinates. Enamel also colours the wheel's sectors, so a sign
 * looks the same in both places.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelZodiac;

/// Twelve windows onto the night sky: the even signs above in blue, the odd ones below in violet.
static class SkyBoard
{
    public static readonly SKSize Field = new(108, 178);

    public static readonly Gradient Blue = Inlay.Enamel(0x070D2A, 0x15357A), Violet = Inlay.Enamel(0x140828, 0x4C2072);

    public static Gradient Enamel(int sign) => sign % 2 == 1 ? Violet : Blue;

    /// Returns the centre of the window's upper edge.
    public static SKPoint Place(int sign) => new(625 + 116 * (sign / 2), sign % 2 == 1 ? 358 : 170);

    /// <summary>
    /// Sign 7 is in column 3 of the lower row: Place gives (973, 358) and this (973, 513).
    /// </summary>
    public static SKPoint Seat(int sign) => Place(sign) + new SKPoint(0, 155);

    public static void Print(SKCanvas canvas)
    {
        canvas.TableName("DORAR WHEEL", 915, 130);
        for (var i = 0; i < 260; i++)
        {
            // Stars that would fall behind the title, centred at (915, 130), are skipped.
            var (x, y, size) = (80 + Noise.At(i, 0, 5) * 1200, 70 + Noise.At(i, 1, 5) * 540, Noise.At(i, 2, 5));
            if (x > 640 && x < 1190 && y > 100 && y < 156)
                continue;
            if (size > 0.86f)
                canvas.Sparkle(x, y, size * 6, FeltPrint.Ink.Faded(0.8f));
            else
                canvas.FillCircle(x, y, 0.5f + size, FeltPrint.Ink.Faded(0.55f));
        }
        using var wheel = canvas.At(SkyWheel.X, SkyWheel.Y);
        canvas.StrokeCircle(0, 0, SkyWheel.Radius + 9, FeltPrint.ThinInk, FeltPrint.ThinWidth);
        foreach (var degrees in (int[])[-45, 45])
        {
            using var turned = canvas.At(0, 0, degrees);
            using var orbit = Curves.Of("M-306 0A306 128 0 1 0 306 0A306 128 0 1 0-306 0");
            canvas.Stroke(orbit, FeltPrint.ThinInk, FeltPrint.ThinWidth);
            canvas.BothSides(() => canvas.FillCircle(-306, 0, 4.5f, FeltPrint.Ink));
        }
    }

    /// <summary>
    /// Spans 54 to each side of the origin, matching Field. The caller owns the path: DrawField
    /// disposes it and SkyLook shifts it in place, so a shared instance would break both.
    /// </summary>
    public static SKPath Window() => Curves.Whole("M0 0C22 6 54 20 54 56V168L44 178H0Z");

    public static void Draw(SKCanvas canvas)
    {
        for (var sign = 0; sign < 12; sign++)
        {
            using (canvas.At(Place(sign).X, Place(sign).Y))
                DrawField(canvas, sign);
        }
    }

    static void DrawField(SKCanvas canvas, int sign)
    {
        using var window = Window();
        Inlay.Draw(canvas, window, Ink.Down(0, Field.Height, Enamel(sign)), () =>
        {
            var glow = new Gradient(Enamel(sign).Colors[1].Mixed(SKColors.White, 0.16f), Enamel(sign).Colors[1].Faded(0));
            canvas.Starburst(0, 66, 90, 24, Ink.Round(0, 0, 74, glow));
            canvas.Fill(new SKRect(-54, 115, 54, 135), Palette.Black(0.55f));
            canvas.Rule(-60, 60, 115, 1);
            canvas.Rule(-60, 60, 135, 1);
            canvas.BothSides(() => canvas.Trace("M54 150H44V158H36V166H28V178", Palette.Gold500.Faded(0.6f), 1));
        });
        // Size 86 around 67 spans 24 to 110, clear of the name band that starts at 115.
        canvas.Emblem(sign, 0, 67, 86);
        canvas.Text(Emblems.Name(sign), 0, 125, new TextStyle(TextStyle.Bold, 12, 0.5f), Palette.Gold50);
        Inlay.Seat(canvas, new SKPoint(0, 156), Palette.Gold100);
    }
}
