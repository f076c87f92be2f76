using SkiaSharp;

namespace Salon.Client.Art;

/// The fill or stroke of a shape: a colour or a gradient, sharp or blurred.
public readonly struct Ink
{
    /// The lamp is at the upper left, so light falls in this direction everywhere.
    internal const float LampX = 0.55f, LampY = 0.83f;

    SKColor Color { get; init; }
    Func<SKShader>? Shader { get; init; }
    float Blur { get; init; }

    public static implicit operator Ink(SKColor color) => new() { Color = color };

    public static Ink Down(float top, float bottom, Gradient gradient) => Between(new SKPoint(0, top), new SKPoint(0, bottom), gradient);

    public static Ink Across(float left, float right, Gradient gradient) => Between(new SKPoint(left, 0), new SKPoint(right, 0), gradient);

    public static Ink Lit(SKRect box, Gradient gradient) =>
        Lit(box.MidX, box.MidY, (LampX * box.Width + LampY * box.Height) / 2, gradient);

    public static Ink Lit(float x, float y, float radius, Gradient gradient) => Between(
        new SKPoint(x - LampX * radius, y - LampY * radius),
        new SKPoint(x + LampX * radius, y + LampY * radius), gradient);

    public static Ink Between(SKPoint from, SKPoint to, Gradient gradient) =>
        Of(() => SKShader.CreateLinearGradient(from, to, gradient.Colors, gradient.Stops, SKShaderTileMode.Clamp));

    public static Ink Round(float x, float y, float radius, Gradient gradient) =>
        Of(() => SKShader.CreateRadialGradient(new SKPoint(x, y), radius, gradient.Colors, gradient.Stops, SKShaderTileMode.Clamp));

    public static Ink Swept(float x, float y, Gradient gradient) =>
        Of(() => SKShader.CreateSweepGradient(new SKPoint(x, y), gradient.Colors, gradient.Stops));

    public static Ink Of(Func<SKShader> shader) => new() { Color = SKColors.White, Shader = shader };

    public Ink Blurred(float sigma) => this with { Blur = sigma };

    public Ink Faded(float opacity) => this with { Color = Color.Faded(opacity) };

    public SKPaint Paint(float strokeWidth = 0)
    {
        var paint = new SKPaint { Color = Color, IsAntialias = true };
        if (strokeWidth > 0)
        {
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = strokeWidth;
        }
        if (Shader != null)
        {
            using var shader = Shader();
            paint.Shader = shader;
        }
        if (Blur > 0)
        {
            using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Blur);
            paint.MaskFilter = filter;
        }
        return paint;
    }
}
