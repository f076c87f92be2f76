using SkiaSharp;

namespace Salon.Client.Art;

/// The countdown ring in layers. White ones are tinted in the phase's colour. Ticks is revealed clockwise from the top.
public static class ClockPainter
{
    const float Radius = 57, TicksOuter = Radius - 4, TicksInner = Radius - 13, Face = Radius - 16;
    const int Ticks = 60;

    static readonly Gradient face = new(Palette.Hex(0x1A191D), Palette.Hex(0x09090B));

    /// The bottom layer: lacquer, unlit ticks and the face for the number.
    public static Painting Body(float density) => Layer(density, canvas =>
    {
        Bezel.Draw(canvas, Radius);
        canvas.FillCircle(0, 0, TicksOuter, Palette.Hex(0x050506));
        DrawTicks(canvas, Palette.Hex(0x17161A));
        using var disc = Shapes.Circle(0, 0, Face);
        canvas.Fill(disc, Ink.Round(0, -10, Radius, face));
        canvas.GoldLine(disc, 1.2f);
    });

    /// The lit ticks, each with its glow.
    public static Painting Lit(float density) => Layer(density, canvas =>
    {
        DrawTicks(canvas, ((Ink)Palette.White(0.9f)).Blurred(2.5f));
        DrawTicks(canvas, SKColors.White);
    });

    /// A shimmer on face and unlit ticks.
    public static Painting Shimmer(float density) => Layer(density, canvas =>
    {
        DrawTicks(canvas, Palette.White(0.24f));
        canvas.FillCircle(0, 0, Face, Ink.Round(0, -10, Radius, new Gradient(Palette.White(0.22f), Palette.White(0))));
    });

    /// The glow around it, drawn before the body.
    public static Painting Halo(float density) => Layer(density, canvas =>
        canvas.FillCircle(0, 0, Radius, ((Ink)Palette.White(0.55f)).Blurred(14)));

    static Painting Layer(float density, Action<SKCanvas> draw) =>
        Easel.Paint(new SKSize(2 * Radius, 2 * Radius), new Edges(36), density, canvas =>
        {
            canvas.Translate(Radius, Radius);
            draw(canvas);
        });

    static void DrawTicks(SKCanvas canvas, Ink ink)
    {
        const float HalfWidth = MathF.Tau / Ticks * 0.34f;
        for (var i = 0; i < Ticks; i++)
        {
            using (canvas.At(0, 0, (i + 0.5f) * 360 / Ticks))
            {
                canvas.FillPolygon(ink,
                    -HalfWidth * TicksOuter, -TicksOuter, HalfWidth * TicksOuter, -TicksOuter,
                    HalfWidth * TicksInner, -TicksInner, -HalfWidth * TicksInner, -TicksInner);
            }
        }
    }
}
