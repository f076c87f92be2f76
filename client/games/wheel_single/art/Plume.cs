/*
 * Holds the colours of a feather and draws it at any size, for the board, the wheel and the
 * poster. Of picks one of three fixed plumes for a number, Shape makes the outline, and Draw fills
 * it with barbs, shaft and eye. Callers turn the canvas themselves and write the digit over the
 * eye afterwards.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

/// Orvanta's feather: peacock for odd numbers, ivory for even ones, and garnet for 0, which bets count as neither. It is
/// drawn upright above the origin.
sealed record Plume(Gradient Enamel, Gradient Eye, Gradient Rim, SKColor Barb, SKColor Letters)
{
    public static readonly Plume
        Peacock = new(Inlay.Enamel(0x0F7480, 0x06303E), Inlay.Enamel(0x0C5868, 0x06283A), Tones.Gold,
            Palette.Hex(0x5FD0C4).Faded(0.34f), Palette.Gold50),
        Ivory = new(Inlay.Enamel(0xFBF1D8, 0xD9C08C), Inlay.Enamel(0xFFFBEE, 0xF1DFB6), Tones.Deep,
            Palette.Gold700.Faded(0.42f), Palette.Hex(0x0A3540)),
        Garnet = new(Inlay.Enamel(0xA82440, 0x4A0A1A), Inlay.Enamel(0x861A34, 0x3A0814), Tones.Gold,
            Palette.Hex(0xF0A0A4).Faded(0.34f), Palette.Gold50);

    /// <summary>
    /// 0 is tested first, as it would otherwise pass for even and come out ivory.
    /// </summary>
    public static Plume Of(int number) => number == 0 ? Garnet : number % 2 == 1 ? Peacock : Ivory;

    public static SKPath Shape(float inner, float outer, float sweep)
    {
        // The height of the rounded end grows with the feather's width: for outer 304 and sweep 18
        // it is about 50, so the straight sides stop near 254 from the origin.
        var tip = outer * sweep * 0.0092f;
        var (foot, shoulder, pull) =
            (Curves.Polar(inner, sweep / 2), Curves.Polar(outer - tip, sweep / 2), Curves.Polar(outer - tip * 0.4f, sweep / 2));
        // The path traces just the right half, from the axis at the foot round to the axis at the
        // tip; Curves.Whole makes the full outline of it.
        return Curves.Whole(
            $"M0 {foot.Y}H{foot.X}L{shoulder.X} {shoulder.Y}C{pull.X} {pull.Y} {shoulder.X * 0.4f} {tip * 0.2f - outer} 0 {-outer}Z");
    }

    /// The eye is left plain for the number; barbs run up to it.
    public void Draw(SKCanvas canvas, float inner, float outer, float sweep, float eye, float eyeRadius)
    {
        using var shape = Shape(inner, outer, sweep);
        Inlay.Draw(canvas, shape, Ink.Down(-outer, -inner, Enamel), () =>
        {
            // A barb's ends lie 62 units further out than its middle, so the first ones start 40
            // below the foot to reach the lower part of the feather too.
            for (var y = inner - 40; y < outer; y += 8)
                canvas.Trace($"M-56 {-y - 62}Q-22 {-y - 14} 0 {-y}Q22 {-y - 14} 56 {-y - 62}", Barb, 0.9f);
            canvas.StrokeLine(0, -inner, 0, -eye, Palette.Gold500, 1.4f);
            canvas.Fill(new SKRect(0, -outer, 80, 0), Palette.Black(0.08f));
            // The eye comes last, so it covers the barbs, the shade on the right half and the end
            // of the shaft, which runs to the eye's centre.
            DrawEye(canvas, eye, eyeRadius);
        });
    }

    void DrawEye(SKCanvas canvas, float eye, float radius)
    {
        // The drop is laid out for a radius of 30 and scaled from there: 33 on the wheel enlarges
        // it by a tenth.
        using var place = canvas.At(0, -eye, 0, radius / 30);
        using var drop = Curves.Whole("M0-38C12-31 30-22 30 0C30 20 12 28 0 40Z");
        canvas.Fill(drop, Ink.Round(0, -6, 44, Eye));
        canvas.Trace(drop, Ink.Down(-38, 40, Rim), 2);
    }
}
