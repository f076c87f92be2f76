/*
 * Owns a framebuffer with a colour and a depth texture of the same size, which can be cleared,
 * drawn to, or filled from another target. Use directs drawing here until another framebuffer is
 * bound. Dispose only queues the target, and FreeUnused later deletes its OpenGL objects, which
 * needs the thread with the context. There is no finalizer, so a target dropped without Dispose
 * keeps its memory on the card.
 */
using System.Collections.Concurrent;

namespace Salon.Platform.Graphics;

/// A texture with a depth buffer for drawing solids.
sealed unsafe class RenderTarget : IDisposable
{
    static readonly ConcurrentQueue<RenderTarget> unused = new();

    readonly int frameBuffer = Gl.New(Gl.GenFramebuffers), depth;

    public RenderTarget(int width, int height)
    {
        (Width, Height) = (width, height);
        // Attach works on the bound framebuffer, so this has to come first.
        Gl.BindFramebuffer(Gl.Framebuffer, frameBuffer);
        Texture = Attach(Gl.ColorAttachment0, Gl.Rgba8, Gl.Rgba, Gl.UnsignedByte);
        depth = Attach(Gl.DepthAttachment, Gl.DepthComponent24, Gl.DepthComponent, Gl.UnsignedInt);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
    }

    public int Width { get; }
    public int Height { get; }
    public int Texture { get; }

    int Attach(int part, int storedAs, int format, int type)
    {
        var texture = Gl.New(Gl.GenTextures);
        Gl.BindTexture(Gl.Texture2D, texture);
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, Gl.Linear);
        // The default filter expects mipmaps, and without them the texture would be incomplete.
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, Gl.Linear);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, Gl.ClampToEdge);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, Gl.ClampToEdge);
        // Null reserves memory without filling it, so the contents are undefined until Clear or
        // CopyFrom.
        Gl.TexImage2D(Gl.Texture2D, 0, storedAs, Width, Height, 0, format, type, null);
        Gl.FramebufferTexture2D(Gl.Framebuffer, part, Gl.Texture2D, texture, 0);
        return texture;
    }

    public void Clear()
    {
        Use();
        Gl.ClearColor(0, 0, 0, 0);
        // Clears only where the scissor and depth mask allow, so the scissor test has to be off
        // and depth writing on.
        Gl.Clear(Gl.ColorBufferBit | Gl.DepthBufferBit);
    }

    public void Use()
    {
        Gl.BindFramebuffer(Gl.Framebuffer, frameBuffer);
        Gl.Viewport(0, 0, Width, Height);
    }

    /// <summary>
    /// Depth is copied too, so that what is drawn next is hidden behind solids already in the
    /// picture. Both targets should be equally large, as only this one's size is used. Depth can
    /// only be copied with Nearest. Afterwards the other target is still bound for reading.
    /// </summary>
    public void CopyFrom(RenderTarget other)
    {
        Gl.BindFramebuffer(Gl.ReadFramebuffer, other.frameBuffer);
        Gl.BindFramebuffer(Gl.DrawFramebuffer, frameBuffer);
        Gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, Width, Height, Gl.ColorBufferBit | Gl.DepthBufferBit, Gl.Nearest);
    }

    public static void FreeUnused()
    {
        while (unused.TryDequeue(out var target))
        {
            var (frameBuffer, texture, depth) = (target.frameBuffer, target.Texture, target.depth);
            Gl.DeleteFramebuffers(1, &frameBuffer);
            Gl.DeleteTextures(1, &texture);
            Gl.DeleteTextures(1, &depth);
        }
    }

    /// <summary>
    /// Call it once per target, as each call queues the same names for deletion.
    /// </summary>
    public void Dispose() => unused.Enqueue(this);
}
