using SkiaSharp;

namespace Salon.Client.Art;

/// A chip seen from above, centred on the canvas's origin. Small chips omit details that would blur.
static class ChipFace
{
    public const int Spots = 8;
    public const float SpotWidth = 21;

    const float FineFrom = 22;

    static readonly Gradient gold = new(
        (0, Palette.Gold50), (0.25f, Palette.Gold300), (0.5f, Palette.Hex(0xB78D47)), (0.7f, Palette.Gold300), (1, Palette.Gold700));

    static readonly Gradient light = new(
        (0, Palette.White(0.34f)), (0.4f, Palette.White(0.04f)), (0.6f, Palette.Black(0.06f)), (1, Palette.Black(0.34f)));

    static readonly Gradient ring = new((0, Palette.Gold900), (0.55f, Palette.Gold500), (1, Palette.Gold50));

    static readonly Gradient inlayShade = new((0, Palette.Black(0.22f)), (0.35f, Palette.Black(0.02f)), (1, Palette.Black(0)));

    static readonly Gradient lip = new((0, Palette.White(0.75f)), (0.45f, Palette.White(0.05f)), (1, Palette.Black(0.3f)));

    public static float SpotMiddle(int spot) => 22.5f + spot * 360f / Spots;

    public static void Draw(SKCanvas canvas, ChipLook look, float radius)
    {
        var fine = radius > FineFrom;
        var ringRadius = radius * (fine ? 0.735f : 0.785f);
        var inlayRadius = ringRadius - MathF.Max(0.9f, radius * 0.035f);

        Ink body = look.IsGold ? Ink.Lit(0, 0, radius * 1.2f, gold) : look.Body;
        canvas.FillCircle(0, 0, radius, body);
        DrawSpots(canvas, look, radius, ringRadius, fine);
        canvas.FillCircle(0, 0, radius, Ink.Lit(0, 0, radius, light));

        canvas.FillCircle(0, 0, ringRadius, Ink.Lit(0, 0, radius * 0.72f, ring));
        canvas.FillCircle(0, 0, inlayRadius, look.Inlay);
        if (fine)
            DrawRays(canvas, look, inlayRadius, radius * 0.52f);
        canvas.FillCircle(0, 0, inlayRadius, Ink.Lit(0, 0, radius * 0.72f, inlayShade));
        canvas.StrokeCircle(0, 0, radius - MathF.Max(0.35f, radius * 0.015f), Ink.Lit(0, 0, radius, lip), MathF.Max(0.7f, radius * 0.03f));
        DrawValue(canvas, look, radius, fine);
    }

    static void DrawSpots(SKCanvas canvas, ChipLook look, float radius, float ringRadius, bool fine)
    {
        for (var i = 0; i < Spots; i++)
        {
            var middle = SpotMiddle(i);
            DrawWedge(canvas, look.Spot, middle - SpotWidth / 2, SpotWidth);
            if (!fine)
                continue;
            DrawWedge(canvas, look.Body, middle - 5.2f, 1.7f);
            DrawWedge(canvas, look.Body, middle + 3.5f, 1.7f);
        }

        void DrawWedge(SKCanvas canvas, SKColor color, float start, float sweep)
        {
            using var wedge = Shapes.Sector(0, 0, ringRadius, radius, start, sweep);
            canvas.Fill(wedge, color);
        }
    }

    static void DrawRays(SKCanvas canvas, ChipLook look, float outer, float inner)
    {
        var ink = Palette.Gold700.Faded(look.IsGold ? 0.34f : 0.17f);
        for (var i = 0; i < 32; i++)
        {
            using var ray = Shapes.Sector(0, 0, inner, outer, i * 11.25f - 2.6f, 5.2f);
            canvas.Fill(ray, ink);
        }
        canvas.StrokeCircle(0, 0, inner, Palette.Gold700.Faded(0.5f), 0.6f);
    }

    static void DrawValue(SKCanvas canvas, ChipLook look, float radius, bool fine)
    {
        var size = (look.Text.Length, fine) switch
        {
            (1, true) => radius * 0.86f,
            (2, true) => radius * 0.72f,
            (_, true) => radius * 0.6f,
            (1, false) => radius * 0.95f,
            (2, false) => radius * 0.82f,
            _ => MathF.Max(radius * 0.66f, 12),
        };
        // Four characters only fit inside the rim with narrow digits.
        var style = look.Text.Length > 3 && !fine ? PlaquePainter.StyleOf(look.Text) : new TextStyle(TextStyle.Extra, size, -size * 0.035f);
        canvas.Text(look.Text, 0, 0, style, look.Ink);
    }
}
