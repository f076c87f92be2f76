/*
 * Turns a texture name into a finished painting, or null for a name it doesn't know. Paint picks
 * size, density and painter; Square and Centred prepare the canvas so that painters can work in
 * badge units around the centre, while the text and effects atlases do without that and use their
 * own pixels. DrawFlat stacks the same layers into one still picture, from the track up to the
 * resting ball.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Mirel;

/// The badge's twelve textures by name.
static class BadgePictures
{
    const float MiniDensity = 512 / BadgeFrame.Side;

    /// density: screen pixels per canvas unit.
    public static Painting? Paint(string name, float density) => name switch
    {
        "badge_base" => Square(density, BadgeWheel.DrawBase),
        "badge_rotor" => Square(density, canvas => BadgeRotor.Draw(canvas)),
        "badge_rotor_blur" => BadgeBlur.Smear(Square(density * 0.75f, canvas => BadgeRotor.Draw(canvas, numerals: 0.3f))),
        "badge_rim" => Square(density, BadgeWheel.DrawRim),
        "badge_dial_ring" => Square(density, BadgeRotor.DrawDial),
        "badge_plaque" => Centred(1276, 250, BadgeFrame.Density, 0, BadgePlaque.Draw),
        "badge_castshadow" => Centred(1265, 1026, BadgeFrame.Density, 0.073975f * BadgeFrame.Radius, BadgeShadow.Draw),
        "badge_text" => Easel.Paint(new SKSize(1024, 512), 1, BadgeTextPainter.DrawAtlas),
        "badge_fx" => Easel.Paint(new SKSize(BadgeEffects.Width, BadgeEffects.Height), 1, BadgeEffects.Draw),
        "badge_flat" => Square(density, DrawFlat),
        "badge_mini_base" => Square(MiniDensity, BadgeWheel.DrawMiniBase),
        "badge_mini_rotor" => Square(MiniDensity, BadgeRotor.DrawMini),
        _ => null,
    };

    static Painting Square(float density, Action<SKCanvas> draw)
    {
        // Rounds the side up to whole pixels, then derives the density from it, so that the frame
        // still fills the texture exactly: 0.7512 asks for 676.08, which becomes 677 pixels at 677
        // / 900 = 0.7522.
        int side = (int)MathF.Ceiling(BadgeFrame.Side * density);
        return Centred(side, side, side / BadgeFrame.Side, 0, draw);
    }

    static Painting Centred(int width, int height, float density, float shift, Action<SKCanvas> draw) =>
        Easel.Paint(new SKSize(width, height), 1, canvas =>
        {
            canvas.Translate(width / 2f, height / 2f);
            canvas.Scale(density);
            // The shift follows the scale and is therefore in badge units: the cast shadow's 29.59
            // units move it 50.5 texels to the left.
            canvas.Translate(-shift, 0);
            draw(canvas);
        });

    static void DrawFlat(SKCanvas canvas)
    {
        using (canvas.At(6, 12))
            canvas.FillCircle(0, 0, 408, ((Ink)Palette.Black(0.5f)).Blurred(12));
        BadgeWheel.DrawBase(canvas);
        BadgeRotor.Draw(canvas);
        BadgeRotor.DrawDial(canvas);
        BadgeWheel.DrawRim(canvas);
        // BadgeShadow.Draw leaves its own scale on the canvas; this scope takes it back before the
        // plaque is drawn.
        using (canvas.At(0, 0))
            BadgeShadow.Draw(canvas);
        BadgePlaque.Draw(canvas);
        using (canvas.At(0, 0, 0, 1 / BadgeFrame.Density))
            BadgeTextPainter.DrawWords(canvas);
        DrawRestingBall(canvas);
    }

    static void DrawRestingBall(SKCanvas canvas)
    {
        var ball = Core.BadgeGeo.Ball;
        float x = (float)ball.Cx * BadgeFrame.Radius;
        float y = -(float)ball.Cy * BadgeFrame.Radius;
        canvas.FillCircle(x + 7, y + 13, 17, ((Ink)Palette.Black(0.4f)).Blurred(5));
        using (canvas.At(x, y, 0, (float)ball.Sx * BadgeFrame.Radius / ball.W))
            BadgeEffects.DrawBall(canvas);
    }
}
