/*
 * Paints a pawn from round parts: Turn makes each one from radii at heights, and DrawHead sets a
 * shaded ball on top. Paint puts the origin at the pawn's foot and scales to 0.8, so heights count
 * upward from there and are negated for the canvas. The parts are drawn from the base up, because
 * each covers the upper rim of the one below.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// The gold pawn on the winning number.
public static class MarkerPainter
{
    /// The pivot is this far above the pawn's base.
    const float PivotRise = 25, Foot = 38;

    static readonly SKSize size = new(34, 46);

    /// <summary>
    /// Runs across a part from left to right; the light near 0.26 and the dark near 0.93 make a
    /// flat outline look round.
    /// </summary>
    static readonly Gradient side = new(
        (0, Palette.Gold700), (0.26f, Palette.Gold100), (0.45f, Palette.Gold300),
        (0.75f, Palette.Gold700), (0.93f, Palette.Gold900), (1, Palette.Gold500));

    static readonly Gradient ball = new((0, SKColors.White), (0.3f, Palette.Gold100), (0.7f, Palette.Gold500), (1, Palette.Gold900));

    public static Painting Paint(float density) => Easel.Paint(size, new Edges(4, 0, 10, 6), density, canvas =>
    {
        canvas.Translate(size.Width / 2, Foot);
        canvas.Scale(0.8f);
        using (var shadow = ((Ink)Palette.Black(0.6f)).Blurred(3).Paint())
            canvas.DrawOval(SKRect.Create(-10, -5, 32, 13), shadow);
        Turn(canvas, (13, 0), (13, 3));
        Turn(canvas, (10.5f, 4), (7, 9), (4.6f, 16), (4.2f, 24));
        Turn(canvas, (7, 24), (7, 26.5f));
        // The pivot is given in units of the painting's size, outside the 0.8 scale: 34 / 2 = 17
        // across and 38 - 25 = 13 down.
        DrawHead(canvas);
    }).HeldAt(size.Width / 2, Foot - PivotRise);

    /// A lathe-turned body, given as radii at heights.
    static void Turn(SKCanvas canvas, params ReadOnlySpan<(float Radius, float Height)> profile)
    {
        const float Squash = 0.42f;
        using var builder = new SKPathBuilder();
        // The profile must run from foot to top; an empty one throws here.
        var (foot, top) = (profile[0], profile[^1]);
        builder.MoveTo(-foot.Radius, -foot.Height);
        foreach (var (radius, height) in profile[1..])
            builder.LineTo(-radius, -height);
        // This is the far half of the top ellipse, from left to right; the near half of the foot's
        // ellipse closes the outline later. Passing false joins an arc to the contour, where true
        // would begin a new one.
        builder.ArcTo(Ellipse(top.Radius, top.Height), 180, 180, false);
        for (var i = profile.Length - 1; i >= 0; i--)
            builder.LineTo(profile[i].Radius, -profile[i].Height);
        builder.ArcTo(Ellipse(foot.Radius, foot.Height), 0, 180, false);
        builder.Close();

        using var body = builder.Detach();
        canvas.Fill(body, Ink.Across(-foot.Radius, foot.Radius, side));
        canvas.Stroke(body, Palette.Hex(0x3A2A10).Faded(0.8f), 0.8f);

        // A circle seen at a slant: a radius of 10 gives an ellipse 20 wide and 8.4 high.
        static SKRect Ellipse(float radius, float height) =>
            new(-radius, -height - radius * Squash, radius, -height + radius * Squash);
    }

    static void DrawHead(SKCanvas canvas)
    {
        // The light starts up and to the left of the ball's middle. Its end radius of 8.6 is a
        // little more than the ball's 8, so the gradient reaches past the rim.
        var light = Ink.Of(() => SKShader.CreateTwoPointConicalGradient(
            new SKPoint(-3, -36), 0, new SKPoint(0, -33), 8.6f, ball.Colors, ball.Stops, SKShaderTileMode.Clamp));
        canvas.FillCircle(0, -33, 8, light);
        canvas.StrokeCircle(0, -33, 8, Palette.Hex(0x3A2A10).Faded(0.8f), 0.8f);
    }
}
