/*
 * Paints the round button as one finished picture, its word included. Paint moves the origin to
 * the centre and works from the back: halo, Bezel, gold disc, the tint of the state, and the word
 * last, so that the tint doesn't cover it. DrawDisc is the same for every state. What a state
 * changes lies in the halo, in DrawState and in the word.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// The main button of untimed tables: one gold disc that says Spin, Deal, Play or Stop.
public static class MainButtonPainter
{
    const float Radius = TablePlan.MainButtonRadius, Disc = Radius - 6;
    const int Rays = 60;

    static readonly TextStyle word = new(TextStyle.DisplayBlack, 23, 1);

    /// <summary>
    /// The step from white at 0.5 to black at 0.51 is nearly a hard line, which makes the disc look
    /// polished.
    /// </summary>
    static readonly Gradient sheen = new(
        (0, Palette.White(0.35f)), (0.5f, Palette.White(0.06f)), (0.51f, Palette.Black(0.02f)), (1, Palette.Black(0.3f)));

    static readonly Gradient rim = new((0, Palette.White(0.95f)), (0.5f, Palette.White(0.1f)), (1, Palette.Black(0.5f)));

    public static Painting Paint(string text, ButtonState state, float density) =>
        Easel.Paint(new SKSize(2 * Radius, 2 * Radius), Light.Room(5, 12), density, canvas =>
        {
            canvas.Translate(Radius, Radius);
            if (state != ButtonState.Disabled)
                canvas.FillCircle(0, 0, Radius, ((Ink)Palette.Gold300.Faded(state == ButtonState.Hovered ? 0.55f : 0.3f)).Blurred(10));
            Bezel.Draw(canvas, Radius);
            DrawDisc(canvas);
            DrawState(canvas, state);
            // DrawState has darkened the disc by now, so ink meant for gold would be lost on it; a
            // faint gold is used instead.
            if (state == ButtonState.Disabled)
                canvas.Text(text, 0, 0, Fitting(text), Palette.Gold100.Faded(0.45f));
            else
                canvas.TextOnGold(text, 0, state == ButtonState.Pressed ? 1 : 0, Fitting(text));
        });

    static void DrawDisc(SKCanvas canvas)
    {
        canvas.FillCircle(0, 0, Disc, Ink.Swept(0, 0, Gradient.Turned));
        canvas.FillCircle(0, 0, Disc, Ink.Down(-Disc, Disc, sheen));
        // Each ray is a thin triangle that points inward, from Disc - 3 to Disc - 11, and is
        // turned 360 / 60 = 6 degrees from the one before.
        for (var i = 0; i < Rays; i++)
        {
            using (canvas.At(0, 0, i * 360f / Rays))
                canvas.FillPolygon(Palette.Gold900.Faded(0.34f), Disc - 3, -0.94f, Disc - 3, 0.94f, Disc - 11, 0);
        }
        canvas.StrokeCircle(0, 0, Disc - 12.5f, Palette.Gold900.Faded(0.6f), 0.9f);
        // A light copy of the dark circle, slightly to the right and below, makes the line look
        // engraved.
        canvas.StrokeCircle(0.4f, 0.9f, Disc - 12.5f, Palette.LightOnGold.Faded(0.6f), 0.9f);
        canvas.StrokeCircle(0, 0, Disc - 0.6f, Ink.Lit(0, 0, Disc, rim), 1.2f);
    }

    static void DrawState(SKCanvas canvas, ButtonState state)
    {
        using var disc = Shapes.Circle(0, 0, Disc);
        if (state == ButtonState.Hovered)
            canvas.Fill(disc, Palette.White(0.12f));
        if (state == ButtonState.Disabled)
            canvas.Fill(disc, Palette.Black(0.72f));
        if (state != ButtonState.Pressed)
            return;
        canvas.Fill(disc, Palette.Black(0.12f));
        canvas.DrawInnerShadow(disc, 1.5f, 3, 4, 0.65f);
    }

    /// Longer words are shrunk to fit the engraved circle.
    static TextStyle Fitting(string text)
    {
        const float Room = 72;
        var width = word.Width(text);
        // A word 90 wide at size 23 gets 23 * 72 / 90 = 18.4. The division is reached only for
        // widths above 72, so an empty text can't divide by zero.
        return width <= Room ? word : word with { Size = word.Size * Room / width };
    }
}
