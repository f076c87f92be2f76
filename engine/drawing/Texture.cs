using System.Collections.Concurrent;

namespace Salon.Engine;

public enum Filter { Point, Bilinear }
public enum Wrapping { Clamp, Repeat }

/// A picture's pixels: RGBA, premultiplied, top row first. The presenter uploads them to the graphics card when they are
/// first drawn, and later the parts that have changed.
public sealed class Texture
{
    const int MaxChanges = 64;

    readonly List<(int X, int Y, int Width, int Height)> changed = [];
    Lazy<byte[]> pixels;
    Lazy<byte[][]> smaller;
    bool isAsked;

    public Texture(int width, int height, byte[] pixels, string name = "") : this(width, height, new Lazy<byte[]>(pixels), name)
    {
        if (pixels.Length != width * height * 4)
            throw new ArgumentException($"{width} × {height} needs {width * height * 4} bytes, not {pixels.Length}");
    }

    /// Painted when its pixels are first read, on any thread.
    public Texture(int width, int height, Lazy<byte[]> pixels, string name = "")
    {
        (Width, Height, this.pixels, Name) = (width, height, pixels, name);
        smaller = SmallerWhenRead();
    }

    /// From straight colours, bottom row first.
    public static Texture FromColors(
        int width, int height, ReadOnlySpan<Color32> colors, string name = "",
        Filter filter = Filter.Bilinear, Wrapping wrapping = Wrapping.Clamp)
    {
        var pixels = new byte[width * height * 4];
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                var c = colors[(height - 1 - y) * width + x];
                var at = (y * width + x) * 4;
                pixels[at] = Multiplied(c.R, c.A);
                pixels[at + 1] = Multiplied(c.G, c.A);
                pixels[at + 2] = Multiplied(c.B, c.A);
                pixels[at + 3] = c.A;
            }
        return new(width, height, pixels, name) { Filter = filter, Wrapping = wrapping };

        static byte Multiplied(byte channel, byte alpha) => (byte)((channel * alpha + 127) / 255);
    }

    /// A single white texel, for graphics without a picture.
    public static Texture White { get; } = new(1, 1, [255, 255, 255, 255], "white");

    /// Textures to be uploaded before their first use.
    public static ConcurrentQueue<Texture> Prepared { get; } = new();

    public string Name { get; set; }
    public int Width { get; }
    public int Height { get; }
    public byte[] Pixels => pixels.Value;
    /// With Mipmaps: the picture at half its size, a quarter, and so on.
    public byte[][] Smaller => smaller.Value;
    public bool IsPainted => OnGpu is not null || pixels.IsValueCreated && (!Mipmaps || smaller.IsValueCreated);

    /// Has it painted by a worker, unless that has been done already.
    public void PaintLater()
    {
        if (IsPainted || isAsked)
            return;
        isAsked = true;
        Workers.Run(() => { Paint(); return true; }, static _ => { });
    }

    /// Paints it immediately, on any thread, and queues it for upload before anything shows it.
    public void Prepare()
    {
        Paint();
        Prepared.Enqueue(this);
    }

    void Paint()
    {
        if (OnGpu is null)
            _ = Mipmaps ? Smaller.Length : Pixels.Length;
    }

    /// Its pixels aren't needed in memory after they have been uploaded.
    public bool OnlyForGpu { get; init; }

    /// With it, uploaded pixels aren't kept either, but painted again if somebody reads them after all.
    public Func<byte[]>? PaintAgain { get; set; }

    /// The presenter has uploaded everything.
    public void Uploaded()
    {
        ChangesTaken();
        Forget(keepsPixels: !OnlyForGpu && PaintAgain is null);
    }

    void Forget(bool keepsPixels)
    {
        if (!keepsPixels)
            pixels = new(PaintAgain ?? (() => new byte[Width * Height * 4]));
        smaller = SmallerWhenRead();
    }

    Lazy<byte[][]> SmallerWhenRead() => new(() => SmallerCopies.Of(Pixels, Width, Height));

    public Filter Filter { get; init; } = Filter.Bilinear;
    public Wrapping Wrapping { get; init; } = Wrapping.Clamp;
    public bool Mipmaps { get; init; }
    public bool Alive { get; private set; } = true;

    /// Used by the presenter.
    public object? OnGpu { get; set; }

    /// Marks these pixels as changed.
    public void Touch(int x, int y, int width, int height)
    {
        if (changed.Count == MaxChanges)
        {
            var (left, top) = (changed.Min(part => part.X), changed.Min(part => part.Y));
            var (right, bottom) = (changed.Max(part => part.X + part.Width), changed.Max(part => part.Y + part.Height));
            changed.Clear();
            changed.Add((left, top, right - left, bottom - top));
        }
        changed.Add((x, y, width, height));
    }

    public IReadOnlyList<(int X, int Y, int Width, int Height)> Changed => changed;
    public void ChangesTaken() => changed.Clear();

    /// Frees it on the graphics card; drawing it afterwards shows nothing.
    public void Destroy()
    {
        if (!Alive)
            return;
        Alive = false;
        (OnGpu as IDisposable)?.Dispose();
        OnGpu = null;
        PaintAgain = null;
        Forget(keepsPixels: false);
    }
}
