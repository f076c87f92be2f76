using System.Runtime.InteropServices;
using SkiaSharp;

namespace Salon.Engine.Text;

/// A letter's masks in the atlas: the texture coordinates of the first one, and its offset from the pen in pixels (y downwards).
readonly record struct GlyphMask(float Left, float Top, float Width, float Height, float U, float V, float U2, float V2);

/// Letters painted once for each size in pixels, all in one texture. Small letters have four masks side by side, one for each
/// quarter of a pixel at which they may be placed.
static class GlyphAtlas
{
    public const int Steps = 4;
    public const float LargeFrom = 48, Largest = 256;

    const int FirstSize = 1024, LastSize = 4096, FramesBetweenClears = 120;
    /// Skia makes light letters bolder and dark ones thinner; mid-grey works for both.
    static readonly SKPaint ink = new() { Color = new(128, 128, 128), IsAntialias = true };
    static readonly SKSurface table =
        SKSurface.Create(new SKImageInfo(2 * (int)Largest, 2 * (int)Largest, SKColorType.Alpha8, SKAlphaType.Premul));

    static readonly Dictionary<(FontFace, ushort, int), GlyphMask> masks = [];
    static readonly ushort[] glyphs = new ushort[1];
    static readonly SKPoint[] places = new SKPoint[1];
    static readonly float[] width = new float[1];
    static readonly SKRect[] box = new SKRect[1];
    static ShelfPacker shelves = new(FirstSize, FirstSize);
    static (FontFace? Face, float Pixels, SKFont? Font) lastFont;
    static int clearedAt = -FramesBetweenClears;

    public static Texture Texture { get; private set; } = NewTexture(FirstSize);

    /// Changes whenever all masks are discarded.
    public static int Version { get; private set; } = 1;

    /// Uses the painted size, which is rounded: a size just below the limit may be rounded up to it.
    public static bool IsLarge(float pixels) => Sixteenths(pixels) >= LargeFrom * 16;

    static int Sixteenths(float pixels) => (int)MathF.Round(pixels * 16);

    public static GlyphMask Mask(FontFace face, ushort glyph, float pixels)
    {
        var size = Sixteenths(pixels);
        return masks.TryGetValue((face, glyph, size), out var known) ? known : masks[(face, glyph, size)] = Paint(face, glyph, size / 16f);
    }

    static GlyphMask Paint(FontFace face, ushort glyph, float pixels)
    {
        var font = FontFor(face, pixels);
        glyphs[0] = glyph;
        font.GetGlyphWidths(glyphs, width, box, ink);
        var bounds = box[0];
        if (bounds.Width <= 0)
            return default;
        var steps = IsLarge(pixels) ? 1 : Steps;
        int left = (int)MathF.Floor(bounds.Left) - 1, top = (int)MathF.Floor(bounds.Top) - 1;
        int wide = (int)MathF.Ceiling(bounds.Right + 1 - 1f / steps) + 1 - left, high = (int)MathF.Ceiling(bounds.Bottom) + 1 - top;
        using var builder = new SKTextBlobBuilder();
        for (var step = 0; step < steps; step++)
        {
            places[0] = new(step * (wide + 1f / steps) - left, -top);
            builder.AddPositionedRun(glyphs, font, places);
        }
        using var letters = builder.Build();
        table.Canvas.DrawText(letters, 0, 0, ink);
        var (x, y) = Room(wide * steps, high);
        Take(x, y, wide * steps, high);
        float size = Texture.Width;
        return new(left, top, wide, high, x / size, y / size, (x + wide) / size, (y + high) / size);
    }

    static SKFont FontFor(FontFace face, float pixels)
    {
        if (lastFont.Face == face && lastFont.Pixels == pixels)
            return lastFont.Font!;
        lastFont.Font?.Dispose();
        lastFont = (face, pixels,
            new(face.Typeface, pixels) { Hinting = SKFontHinting.Slight, Subpixel = true, Edging = SKFontEdging.Antialias });
        return lastFont.Font!;
    }

    /// Copies a letter into the atlas and clears the drawing surface.
    static unsafe void Take(int x, int y, int wide, int high)
    {
        using var drawn = table.PeekPixels();
        var pixels = (byte*)drawn.GetPixels();
        var texels = MemoryMarshal.Cast<byte, uint>(Texture.Pixels.AsSpan());
        for (var row = 0; row < high; row++)
        {
            var from = new Span<byte>(pixels + row * drawn.RowBytes, wide);
            var to = texels.Slice((y + row) * Texture.Width + x, wide);
            for (var column = 0; column < wide; column++)
                to[column] = from[column] * 0x01010101u;
            from.Clear();
        }
        Texture.Touch(x, y, wide, high);
    }

    static (int X, int Y) Room(int wide, int high)
    {
        while (true)
        {
            if (shelves.Take(wide, high) is { } place)
                return place;
            MakeRoom();
        }
    }

    /// Clears the atlas, so that only letters still in use come back. It also grows, the first time and if it was cleared recently.
    static void MakeRoom()
    {
        var size = Texture.Width;
        if (size < LastSize && (size == FirstSize || Time.FrameCount - clearedAt is >= 0 and < FramesBetweenClears))
        {
            size *= 2;
            Texture.Destroy();
            Texture = NewTexture(size);
        }
        clearedAt = Time.FrameCount;
        shelves = new(size, size);
        masks.Clear();
        Version++;
    }

    static Texture NewTexture(int size) => new(size, size, new byte[size * size * 4], "letters");
}
