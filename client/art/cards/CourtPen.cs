using SkiaSharp;

namespace Salon.Client.Art;

public static class CourtColors
{
    public static readonly SKColor
        Ground = Palette.Hex(0xF3E6C6), Line = Palette.Hex(0x17161A), Red = Palette.Hex(0xB3182E),
        GoldLight = Palette.Hex(0xF3DDA4), Gold = Palette.Hex(0xD9B163),
        Skin = Palette.Hex(0xF7DDB9), SkinShade = Palette.Hex(0xDDB287), Lips = Palette.Hex(0xA5142A), Pearl = Palette.Hex(0xFFFDF6);
}

/// Draws flat planes with ink outlines; the left plane of a pair is the lighter one.
public readonly struct CourtPen(SKCanvas canvas, Suit suit)
{
    const float LineWidth = 0.55f;

    public SKCanvas Canvas => canvas;

    public SKColor Robe => suit.IsRed() ? CourtColors.Red : Palette.Hex(0x16396E);

    public SKColor RobeShade => suit.IsRed() ? Palette.Hex(0x7E0F20) : Palette.Hex(0x0E2549);

    public void Plane(SKColor color, params ReadOnlySpan<float> corners) => canvas.FillPolygon(color, corners);

    public void Outlined(SKColor color, params ReadOnlySpan<float> corners)
    {
        using var shape = Shapes.Polygon(corners);
        Outlined(color, shape);
    }

    public void Outlined(SKColor color, SKPath shape)
    {
        canvas.Fill(shape, color);
        using var line = ((Ink)CourtColors.Line).Paint(LineWidth);
        line.StrokeJoin = SKStrokeJoin.Round;
        canvas.DrawPath(shape, line);
    }

    /// Takes the right half. The left one mirrors it in its own colour.
    public void Pair(SKColor left, SKColor right, params ReadOnlySpan<float> half)
    {
        Outlined(left, Mirrored(half));
        Outlined(right, half);
    }

    /// One symmetric shape, given from the top down along its right side.
    public void Whole(SKColor color, params ReadOnlySpan<float> half)
    {
        var corners = new List<float>();
        corners.AddRange(half);
        for (var i = half.Length - 2; i >= 0; i -= 2)
            corners.AddRange([-half[i], half[i + 1]]);
        Outlined(color, corners.ToArray());
    }

    public void Ball(SKColor color, float x, float y, float radius)
    {
        using var ball = Shapes.Circle(x, y, radius);
        Outlined(color, ball);
    }

    public static float[] Mirrored(ReadOnlySpan<float> corners)
    {
        var mirrored = corners.ToArray();
        for (var i = 0; i < mirrored.Length; i += 2)
            mirrored[i] = -mirrored[i];
        return mirrored;
    }
}
