using System.Numerics;

namespace Salon.Engine;

/// Paints a draw list without a graphics card, for tests and for machines without a display. Exact rather than fast.
public sealed class SoftwarePresenter(int width, int height)
{
    const int BandHeight = 32;

    readonly Vector4[] pixels = new Vector4[width * height];

    public int Width => width;
    public int Height => height;

    public void Paint(DrawList list, Color background)
    {
        Array.Fill(pixels, new Vector4(background.R, background.G, background.B, 1) * background.A);
        var bands = (height + BandHeight - 1) / BandHeight;
        Parallel.For(0, bands, band =>
        {
            var rows = new Rows(pixels, width, band * BandHeight, Math.Min(height, (band + 1) * BandHeight));
            foreach (ref readonly var item in list.Items)
                Paint(item, rows);
        });
    }

    /// The straight colour of a pixel; the origin is the upper left.
    public Color this[int x, int y]
    {
        get
        {
            var color = pixels[y * width + x];
            return color.W <= 0 ? Color.Clear : (Color)new Vector4(color.AsVector3() / color.W, color.W);
        }
    }

    public void Save(string file)
    {
        var bytes = new byte[width * height * 4];
        for (var i = 0; i < pixels.Length; i++)
        {
            Color32 color = (Color)pixels[i];
            (bytes[i * 4], bytes[i * 4 + 1], bytes[i * 4 + 2], bytes[i * 4 + 3]) = (color.R, color.G, color.B, color.A);
        }
        PngFile.Save(file, width, height, bytes);
    }

    static void Paint(in DrawItem item, Rows rows)
    {
        // Solids need a graphics card.
        if (item.Solids is not null || item.Texture is { Alive: false })
            return;
        var brush = new Brush(item);
        for (var quad = 0; quad < item.QuadCount; quad++)
        {
            var corners = item.Vertices.AsSpan(quad * 4, 4);
            brush.Measure(corners);
            Triangle.Paint(corners[0], corners[1], corners[2], brush, rows);
            Triangle.Paint(corners[0], corners[2], corners[3], brush, rows);
        }
    }
}

/// A horizontal band of the picture, painted by one thread.
readonly record struct Rows(Vector4[] Pixels, int Width, int From, int To);
