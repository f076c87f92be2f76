using System.Collections.Concurrent;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// A texture on the graphics card. It may be disposed on any thread, or just forgotten: its memory is freed in a later frame.
sealed unsafe class GpuTexture : IDisposable
{
    /// In mipmap levels, towards the larger ones: without a bias, pictures look softer than necessary.
    const float Sharper = -0.75f;

    static readonly ConcurrentQueue<int> unused = new();

    int disposed;

    public GpuTexture(Texture texture)
    {
        // Workers make the smaller levels, because without a graphics card the driver takes far longer to do it.
        byte[][] levels = texture.Mipmaps ? [texture.Pixels, .. texture.Smaller] : [texture.Pixels];
        Id = Gl.New(Gl.GenTextures);
        Gl.BindTexture(Gl.Texture2D, Id);
        // If a driver only learned of the levels later, it would keep the picture twice until the texture is first drawn.
        Gl.TexParameteri(Gl.Texture2D, Gl.MaxLevel, levels.Length - 1);
        var wrap = texture.Wrapping == Wrapping.Repeat ? Gl.Repeat : Gl.ClampToEdge;
        var filter = texture.Filter == Filter.Point ? Gl.Nearest : Gl.Linear;
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, wrap);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, wrap);
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, filter);
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, texture.Mipmaps ? Gl.LinearMipmapLinear : filter);
        if (texture.Mipmaps)
            Gl.TexParameterf(Gl.Texture2D, Gl.LodBias, Sharper);

        for (var level = 0; level < levels.Length; level++)
        {
            var (width, height) = (Math.Max(1, texture.Width >> level), Math.Max(1, texture.Height >> level));
            fixed (byte* pixels = levels[level])
                Gl.TexImage2D(Gl.Texture2D, level, Gl.Rgba8, width, height, 0, Gl.Rgba, Gl.UnsignedByte, pixels);
        }
        texture.Uploaded();
    }

    public int Id { get; }

    /// Uploads the parts that have changed.
    public void Update(Texture texture)
    {
        if (texture.Changed.Count == 0)
            return;
        Gl.BindTexture(Gl.Texture2D, Id);
        Gl.PixelStorei(Gl.UnpackRowLength, texture.Width);
        fixed (byte* pixels = texture.Pixels)
            foreach (var (x, y, width, height) in texture.Changed)
                Gl.TexSubImage2D(
                    Gl.Texture2D, 0, x, y, width, height, Gl.Rgba, Gl.UnsignedByte, pixels + (y * texture.Width + x) * 4);
        Gl.PixelStorei(Gl.UnpackRowLength, 0);
        texture.ChangesTaken();
        if (texture.Mipmaps)
            Gl.GenerateMipmap(Gl.Texture2D);
    }

    public static void FreeUnused()
    {
        while (unused.TryDequeue(out var id))
            Gl.DeleteTextures(1, &id);
    }

    public void Dispose()
    {
        if (Interlocked.Exchange(ref disposed, 1) == 0)
            unused.Enqueue(Id);
        GC.SuppressFinalize(this);
    }

    ~GpuTexture() => Dispose();
}
