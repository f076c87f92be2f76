/*
 * Paints track and knob as separate pictures, each for on and off, so the knob can move without
 * either being painted again. Both have fixed sizes: a centred knob of 20 leaves 2 units of the
 * track's 24 above and below.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// A switch in two parts: the track, and the knob that slides along it.
public static class TogglePainter
{
    public static readonly SKSize TrackSize = new(48, 24), KnobSize = new(20, 20);

    static readonly Gradient lit = new(Palette.Gold700.Faded(0.9f), Palette.Gold300.Faded(0.55f));

    static readonly Gradient iron = new(Palette.Hex(0x54504A), Palette.Hex(0x2C2A28));

    public static Painting Track(bool on, float density) => Easel.Paint(TrackSize, new Edges(2), density, canvas =>
    {
        using var shape = Shapes.Cut(SKRect.Create(TrackSize), 7);
        canvas.Recess(shape);
        // Off is the bare recess; the gold and the shadow over it are only for on.
        if (!on)
            return;
        canvas.Fill(shape, Ink.Across(0, TrackSize.Width, lit));
        // The gold has tinted what Recess drew, so the depth is shown once more on top of it.
        canvas.DrawInnerShadow(shape, 1, 1.6f, 1.8f, 0.7f);
    });

    public static Painting Knob(bool on, float density) => Easel.Paint(KnobSize, Light.Room(2), density, canvas =>
    {
        using var shape = Shapes.Cut(SKRect.Create(KnobSize), 6);
        canvas.DrawShadow(shape, 2);
        canvas.Fill(shape, Ink.Down(0, KnobSize.Height, on ? Gradient.Foil : iron));
        using var edge = Shapes.CutInside(SKRect.Create(KnobSize), 6, 0.5f);
        canvas.Stroke(edge, Ink.Down(0, KnobSize.Height, new Gradient(Palette.White(on ? 0.9f : 0.35f), Palette.Black(0.5f))), 1);
        canvas.GoldDiamond(KnobSize.Width / 2, KnobSize.Height / 2, 3.4f);
    });
}
