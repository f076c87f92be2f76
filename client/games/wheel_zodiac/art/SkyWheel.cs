/*
 * Paints the wheel's disc, the light over a sector and the pointer. DrawDisc works from back to
 * front and repeats DrawSector, DrawMoon and DrawName around the circle; each draws at the top, at
 * negative y. The sectors span the radii from Sky to Rim, with the moons inside Sky and the names
 * outside Rim.
 */
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.WheelZodiac;

/// An astrolabe: names on the rim, the signs on the night sky, the moon's phases around the hub. The origin is its centre.
static class SkyWheel
{
    public const float X = 322, Y = 356, Radius = 228, Hub = 56;
    const float Rim = 201, Sky = 92;

    static readonly TextStyle name = new(TextStyle.Bold, 12);

    public static void DrawDisc(SKCanvas canvas)
    {
        canvas.Round(12, sign => DrawSector(canvas, sign));
        WheelTrim.Dividers(canvas, 12, Sky, Rim);
        // Fills the middle up to the sectors' inner edge, so it must come before the moons, which
        // lie at radius 75.
        canvas.FillCircle(0, 0, Sky, Palette.Hex(0x060A1E));
        canvas.Round(12, i => DrawMoon(canvas, i));
        canvas.Round(120, i => canvas.StrokeLine(0, -Rim, 0, -Rim + (i % 5 == 0 ? 8 : 5), Palette.Gold300.Faded(0.8f), 0.9f));
        WheelTrim.Bead(canvas, Sky, 2.4f);
        WheelTrim.Bead(canvas, Rim, 2.4f);
        canvas.Round(12, _ => new Relief(canvas).Star(0, -214, 6.5f), 0.5f);
        canvas.Round(12, sign => DrawName(canvas, Emblems.Name(sign)));
    }

    public static void DrawLit(SKCanvas canvas)
    {
        using var sector = WheelTrim.Sector(12, Sky, Rim);
        WheelTrim.Spotlight(canvas, sector, Rim);
    }

    /// A winged star that ends above the names.
    public static void DrawPointer(SKCanvas canvas)
    {
        var pen = new Relief(canvas);
        // The same distance as SkyLook.PointerHinge, 243. The star's point reaches 22 further in,
        // to radius 221, while the names' line is at 214.
        using var place = canvas.At(0, -Radius - 15);
        canvas.FillCircle(0, 0, 15, ((Ink)Inlay.Glow.Faded(0.7f)).Blurred(7));
        pen.Pair(Tones.Gold, "M4-5L46-3L34 2H4Z");
        pen.Pair(Tones.Deep, "M4 2H28L20 7H4Z");
        pen.Whole(Tones.Bright, "M0-19L5-9L14-12L10-3L15 3L8 6L0 22Z");
        canvas.Gem(0, -1, 5.5f);
    }

    static void DrawSector(SKCanvas canvas, int sign)
    {
        using var sector = WheelTrim.Sector(12, Sky, Rim);
        canvas.Fill(sector, Ink.Down(-Rim, -Sky + 10, SkyBoard.Enamel(sign)));
        for (var i = 0; i < 26; i++)
        {
            // A sector is 30 degrees wide; ±14 keeps the stars' centres off the dividers.
            var star = Curves.Polar(Sky + Noise.At(i, sign, 1) * (Rim - Sky), Noise.At(i, sign, 2) * 28 - 14);
            canvas.FillCircle(star.X, star.Y, 0.35f + Noise.At(i, sign, 3) * 0.6f, Palette.White(0.75f));
        }
        canvas.Sparkle(0, -106, 6, Palette.Gold50);
        canvas.Emblem(sign, 0, -158, 66);
    }

    static void DrawMoon(SKCanvas canvas, int phase)
    {
        using var place = canvas.At(0, -75);
        // Falls from 1 at phase 0, a full disc, through 0 at phase 3, the right half, to -1 at
        // phase 6, where nothing is lit. Its sign picks the side to which the inner arc bulges,
        // and phases 7 to 11 mirror 5 to 1. The added 0.01 keeps that arc's radius above zero at
        // the half moons.
        var edge = MathF.Cos(phase * MathF.Tau / 12);
        canvas.FillCircle(0, 0, 9, Palette.Hex(0x1C2650));
        canvas.Scale(phase > 6 ? -1 : 1, 1);
        canvas.Fill($"M0-9A9 9 0 0 1 0 9A{MathF.Abs(edge) * 9 + 0.01f} 9 0 0 {(edge > 0 ? 1 : 0)} 0-9Z", Ink.Down(-9, 9, Tones.Bright));
        canvas.StrokeCircle(0, 0, 9, Palette.Gold500, 0.7f);
    }

    static void DrawName(SKCanvas canvas, string text)
    {
        const float Line = 214, Tracking = 0.2f;
        var along = -(name.Width(text) + Tracking * (text.Length - 1)) / 2;
        using var word = canvas.NoteWord(text, 0, -Line);
        for (var i = 0; i < text.Length; i++)
        {
            // The letter's middle, as a length along the arc from the top. A length of 10.7 at
            // radius 214 is 0.05 radians, a turn of about 2.9 degrees.
            var middle = along + name.Width(text[..(i + 1)]) + Tracking * i - name.Width(text[i..(i + 1)]) / 2;
            using (canvas.At(0, 0, middle / Line * 180 / MathF.PI))
                canvas.Text(text[i..(i + 1)], 0, -Line, name, Palette.Gold100);
        }
    }
}
