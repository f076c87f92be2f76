/*
 * Draws a ball of any radius by scaling a layout made for 50. The multiplier picks the body's
 * colour and the sign on the face, and rolled shifts and flattens the face to suggest rolling.
 * Shade and gloss are laid over the face and do not move with it.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelSingle;

/// The ball in the target's hub. It rolls while the wheel turns, and stops with the multiplier on its face.
static class TargetBall
{
    /// rolled is in whole turns. At whole numbers the face is towards the player.
    public static void Draw(SKCanvas canvas, float radius, string multiplier, float rolled = 0)
    {
        using var place = canvas.At(0, 0, 0, radius / 50);
        using var ball = Shapes.Circle(0, 0, 50);
        // Other texts, the empty one included, get the dark body; for the empty one DrawFace also
        // draws a target sign instead of writing.
        var body = multiplier switch
        {
            "2X" => Inlay.Enamel(0x2FC07C, 0x063C22),
            "3X" => Inlay.Enamel(0xF0485C, 0x560A18),
            _ => Inlay.Enamel(0x55525C, 0x08080A),
        };
        canvas.DrawShadow(ball, 5, 0.8f);
        canvas.Fill(ball, Ink.Round(-16, -22, 78, body));
        // The clip keeps a face that has rolled towards the edge from spilling over the ball.
        using (canvas.Within(ball))
        {
            DrawFace(canvas, multiplier, rolled);
            canvas.Fill(ball, Ink.Round(-12, -16, 72, new Gradient((0.55f, Palette.Black(0)), (1, Palette.Black(0.55f)))));
            canvas.Fill("M-43-12C-40-30-28-42-11-45C-25-37-34-27-39-11Z", ((Ink)Palette.White(0.8f)).Blurred(1.5f));
        }
    }

    static void DrawFace(SKCanvas canvas, string multiplier, float rolled)
    {
        // At 0 the face is full and centred, at 0.125 it sits about 27 lower at 0.71 of its
        // height, and at 0.25 it has shrunk to a line. The absolute value avoids a mirrored face,
        // so at 0.5 it is full again and passes twice in a turn.
        var (sin, cos) = MathF.SinCos(rolled * MathF.Tau);
        using var place = canvas.At(0, 38 * sin);
        canvas.Scale(1, MathF.Abs(cos));
        canvas.FillCircle(0, 0, 32, Ink.Lit(0, 0, 32, TargetBoard.Ivory));
        canvas.StrokeCircle(0, 0, 33, Ink.Lit(0, 0, 33, Tones.Gold), 3);
        if (multiplier == "")
        {
            canvas.StrokeCircle(0, 0, 20, Inlay.Night, 2.2f);
            canvas.Round(4, _ => canvas.FillPolygon(Inlay.Night, 0, -11, 3.5f, -28, -3.5f, -28));
            canvas.Gem(0, 0, 8);
        }
        else
            canvas.Text(multiplier, 0, 0, new TextStyle(TextStyle.DisplayBlack, 35), Inlay.Night);
    }
}
