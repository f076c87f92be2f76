using System.Collections.Concurrent;
using Raylib_cs;

namespace Salon.Platform.Graphics;

/// A texture with a depth buffer for drawing solids.
sealed class RenderTarget : IDisposable
{
    static readonly ConcurrentQueue<RenderTexture2D> unused = new();

    readonly RenderTexture2D texture;

    public RenderTarget(int width, int height)
    {
        texture = Raylib.LoadRenderTexture(width, height);
        Raylib.SetTextureFilter(texture.Texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(texture.Texture, TextureWrap.Clamp);
    }

    public int Width => texture.Texture.Width;
    public int Height => texture.Texture.Height;
    public uint Texture => texture.Texture.Id;

    public void Clear()
    {
        Use();
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    public void Use()
    {
        Rlgl.EnableFramebuffer(texture.Id);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    public void CopyFrom(RenderTarget other) => Gl.Copy(other.texture.Id, texture.Id, Width, Height);

    public static void FreeUnused()
    {
        while (unused.TryDequeue(out var texture))
            Raylib.UnloadRenderTexture(texture);
    }

    public void Dispose() => unused.Enqueue(texture);
}
