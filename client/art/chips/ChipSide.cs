using SkiaSharp;

namespace Salon.Client.Art;

/// The visible edge of a chip below its face. The spots continue on it.
static class ChipSide
{
    static readonly Gradient light = new(
        (0, Palette.Black(0.35f)), (0.28f, Palette.White(0.12f)), (0.55f, Palette.Black(0.1f)), (1, Palette.Black(0.62f)));

    public static void Draw(SKCanvas canvas, ChipLook look, float radius, float squash, float height)
    {
        var foot = new SKRect(-radius, height - radius * squash, radius, height + radius * squash);
        using var side = Outline(foot, radius, height);
        canvas.Fill(side, look.Body);
        using (canvas.Within(side))
        {
            for (var spot = 0; spot < ChipFace.Spots; spot++)
                DrawSpot(canvas, look.Spot, radius, ChipFace.SpotMiddle(spot), foot.Bottom);
            canvas.Fill(side, Ink.Across(-radius, radius, light));
            using var line = ((Ink)Palette.Black(0.55f)).Paint(0.9f);
            canvas.DrawArc(foot, 0, 180, false, line);
        }
    }

    static void DrawSpot(SKCanvas canvas, SKColor color, float radius, float middle, float bottom)
    {
        var from = (middle - ChipFace.SpotWidth / 2) * MathF.PI / 180;
        var to = (middle + ChipFace.SpotWidth / 2) * MathF.PI / 180;
        if (MathF.Sin((from + to) / 2) <= 0)
            return;
        canvas.Fill(new SKRect(radius * MathF.Cos(to), -radius, radius * MathF.Cos(from), bottom), color);
    }

    static SKPath Outline(SKRect foot, float radius, float height)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(-radius, 0);
        path.LineTo(-radius, height);
        path.ArcTo(foot, 180, -180, false);
        path.LineTo(radius, 0);
        path.Close();
        return path.Detach();
    }
}
