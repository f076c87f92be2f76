using SkiaSharp;

namespace Salon.Client.Art;

/// Shadows cast by the lamp at the upper left.
public static class Light
{
    /// The shadow of an object of this height above its background, and the dark line where they touch.
    public static void DrawShadow(this SKCanvas canvas, SKPath shape, float height, float opacity = 0.55f)
    {
        using (canvas.At(0.6f * height, 0.9f * height))
            canvas.Fill(shape, ((Ink)Palette.Black(opacity)).Blurred(0.5f * height + 0.6f));
        using (canvas.At(0.4f, 0.8f))
            canvas.Fill(shape, ((Ink)Palette.Black(opacity * 0.6f)).Blurred(1));
    }

    public static void Glow(this SKCanvas canvas, SKPath shape, SKColor color, float blur) =>
        canvas.Fill(shape, ((Ink)color).Blurred(blur));

    /// The shadow that the rim of a sunken area casts into it.
    public static void DrawInnerShadow(this SKCanvas canvas, SKPath shape, float x, float y, float blur, float opacity)
    {
        using var builder = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        var around = shape.Bounds;
        around.Inflate(40, 40);
        builder.AddRect(around, SKPathDirection.Clockwise);
        builder.AddPath(shape, SKPathAddMode.Append);
        using var rim = builder.Detach();

        using (canvas.Within(shape))
        {
            canvas.Translate(x, y);
            canvas.Fill(rim, ((Ink)Palette.Black(opacity)).Blurred(blur));
        }
    }

    /// The margin needed for the shadow of an object of this height.
    public static Edges Room(float height, float glow = 0)
    {
        var blur = 2.6f * (0.5f * height + 0.6f);
        var around = Math.Max(2.6f * glow, 3);
        return new Edges(
            Math.Max(around, blur - 0.6f * height),
            Math.Max(around, blur - 0.9f * height),
            Math.Max(around, blur + 0.6f * height),
            Math.Max(around, blur + 0.9f * height));
    }
}
