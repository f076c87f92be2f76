/*
 * Computes the premultiplied colour that a draw item gives to one pixel. Measure sets the number
 * of samples for a quad, so it must run before At, on the same copy of the struct. At then samples
 * the texture, tints it, fades it towards the clip's edges and applies the shader.
 */
using System.Numerics;

namespace Salon.Engine;

/// Colours a pixel like the graphics card's shaders: straight vertex colours multiplied by premultiplied texels.
struct Brush(in DrawItem item)
{
    readonly Texture texture = item.Texture ?? Texture.White;
    readonly Material material = item.Material;
    int samples = 1;

    public readonly Clip Clip { get; } = item.Clip;

    /// If a texture has smaller copies, they are used to average it when it is drawn smaller.
    public void Measure(ReadOnlySpan<ScreenVertex> corners)
    {
        if (!texture.Mipmaps)
            return;
        var (a, b, c) = (corners[0], corners[1], corners[2]);
        // Twice the triangle's area, in texels and then in pixels: 200 × 200 texels on 100 × 100
        // pixels give a ratio of 4, so 2 × 2 samples.
        var texels = Math.Abs((b.U - a.U) * (c.V - a.V) - (b.V - a.V) * (c.U - a.U)) * texture.Width * texture.Height;
        var pixels = Math.Abs((b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X));
        samples = pixels <= 0 ? 1 : Math.Clamp((int)MathF.Round(MathF.Sqrt(texels / pixels)), 1, 8);
    }

    public readonly Vector4 At(in Corner here, float x, float y)
    {
        var tint = here.Color;
        var color = Sample(here.Uvs.X, here.Uvs.Y) * new Vector4(tint.X * tint.W, tint.Y * tint.W, tint.Z * tint.W, tint.W);
        // Five pixels inside an edge with a softness of 10, half the colour remains.
        color *= Soft(x - Clip.Left, Clip.Right - x, Clip.SoftX) * Soft(y - Clip.Top, Clip.Bottom - y, Clip.SoftY);
        if (material.Shader == Shader.Plain)
            return color;
        if (material.Shader == Shader.TextShine)
            color *= Shine(here.Uvs.Z, here.Uvs.W);
        // Premultiplied blending with zero alpha keeps all that is beneath and adds the colour to
        // it.
        color.W = 0;
        return color;
    }

    static float Soft(float from, float to, float softness) => softness <= 0 ? 1 : Math.Clamp(Math.Min(from, to) / softness, 0, 1);

    readonly float Shine(float x, float y)
    {
        var width = material["_Width"];
        // A value that was never set reads as 0, so this also avoids dividing by a missing width.
        if (width <= 0)
            return material["_Gain"];
        var away = MathF.Abs(x - material["_Pos"] + (y - material["_Y0"]) * material["_Slant"]) / width;
        var band = Math.Clamp(1 - away, 0, 1);
        // Smooths the band's flanks: 0 and 1 stay, 0.25 becomes about 0.16.
        return band * band * (3 - 2 * band) * material["_Gain"];
    }

    readonly Vector4 Sample(float u, float v)
    {
        float x = u * texture.Width, y = v * texture.Height;
        if (texture.Filter == Filter.Point)
            return Texel((int)MathF.Floor(x), (int)MathF.Floor(y));
        if (samples == 1)
            return Between(x, y);
        var sum = Vector4.Zero;
        // The samples lie one texel apart around the point: two at -0.5 and 0.5, three at -1, 0
        // and 1.
        for (var i = 0; i < samples; i++)
            for (var j = 0; j < samples; j++)
                sum += Between(x + i - (samples - 1) / 2f, y + j - (samples - 1) / 2f);
        return sum / (samples * samples);
    }

    readonly Vector4 Between(float x, float y)
    {
        // Texel centres lie at halves, so 0.5 must give texel 0 alone, without a share of its
        // neighbour.
        x -= 0.5f;
        y -= 0.5f;
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        var upper = Vector4.Lerp(Texel(left, top), Texel(left + 1, top), x - left);
        var lower = Vector4.Lerp(Texel(left, top + 1), Texel(left + 1, top + 1), x - left);
        return Vector4.Lerp(upper, lower, y - top);
    }

    readonly Vector4 Texel(int x, int y)
    {
        x = Inside(x, texture.Width);
        y = Inside(y, texture.Height);
        var at = (y * texture.Width + x) * 4;
        var pixels = texture.Pixels;
        return new Vector4(pixels[at], pixels[at + 1], pixels[at + 2], pixels[at + 3]) / 255;
    }

    /// <summary>
    /// The remainder of a negative number is negative, hence the added size: -1 of 4 becomes 3.
    /// </summary>
    readonly int Inside(int at, int size) =>
        texture.Wrapping == Wrapping.Clamp ? Math.Clamp(at, 0, size - 1) : (at % size + size) % size;
}
