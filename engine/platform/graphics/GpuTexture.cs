using System.Collections.Concurrent;
using Raylib_cs;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// A texture on the graphics card. It may be disposed on any thread, or just forgotten: its memory is freed in a later frame.
sealed unsafe class GpuTexture : IDisposable
{
    const int WrapAcross = 0x2802, WrapDown = 0x2803, WhenLarger = 0x2800, WhenSmaller = 0x2801;
    const int Repeat = 0x2901, ClampToEdge = 0x812F, Nearest = 0x2600, Linear = 0x2601, LinearInMipmaps = 0x2703;

    /// In hundredths of a level, towards the larger mipmaps: without a bias, pictures look softer than necessary.
    const int MipmapBias = 0x4000, Sharper = -75;

    static readonly ConcurrentQueue<uint> unused = new();

    int disposed;

    public GpuTexture(Texture texture)
    {
        // Workers make the smaller levels, because without a graphics card the driver takes far longer to do it.
        byte[][] levels = texture.Mipmaps ? [texture.Pixels, .. texture.Smaller] : [texture.Pixels];
        Id = Gl.NewTexture(levels.Length - 1);
        var wrap = texture.Wrapping == Wrapping.Repeat ? Repeat : ClampToEdge;
        var filter = texture.Filter == Filter.Point ? Nearest : Linear;
        Rlgl.TextureParameters(Id, WrapAcross, wrap);
        Rlgl.TextureParameters(Id, WrapDown, wrap);
        Rlgl.TextureParameters(Id, WhenLarger, filter);
        Rlgl.TextureParameters(Id, WhenSmaller, texture.Mipmaps ? LinearInMipmaps : filter);
        if (texture.Mipmaps)
            Rlgl.TextureParameters(Id, MipmapBias, Sharper);

        Rlgl.EnableTexture(Id);
        for (var level = 0; level < levels.Length; level++)
            fixed (byte* pixels = levels[level])
                Gl.SendLevel(level, Math.Max(1, texture.Width >> level), Math.Max(1, texture.Height >> level), pixels);
        Rlgl.DisableTexture();
        texture.Uploaded();
    }

    public uint Id { get; }

    /// Uploads the parts that have changed.
    public void Update(Texture texture)
    {
        if (texture.Changed.Count == 0)
            return;
        Gl.RowLength(texture.Width);
        fixed (byte* pixels = texture.Pixels)
            foreach (var (x, y, width, height) in texture.Changed)
                Rlgl.UpdateTexture(Id, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, pixels + (y * texture.Width + x) * 4);
        Gl.RowLength(0);
        texture.ChangesTaken();
        if (texture.Mipmaps)
            MakeMipmaps(texture);
    }

    void MakeMipmaps(Texture texture)
    {
        int count;
        Rlgl.GenTextureMipmaps(Id, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, &count);
    }

    public static void FreeUnused()
    {
        while (unused.TryDequeue(out var id))
            Rlgl.UnloadTexture(id);
    }

    public void Dispose()
    {
        if (Interlocked.Exchange(ref disposed, 1) == 0)
            unused.Enqueue(Id);
        GC.SuppressFinalize(this);
    }

    ~GpuTexture() => Dispose();
}
