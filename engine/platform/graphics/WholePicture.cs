using System.Numerics;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// A frame that consists of a single picture exactly as large as the window is copied instead of drawn. Without a graphics
/// card, that takes half the time.
sealed unsafe class WholePicture
{
    readonly int frameBuffer = Gl.New(Gl.GenFramebuffers);

    public static bool IsAll(DrawList list, Vector2 window)
    {
        if (list.Items is not [{ QuadCount: 1, Texture: { Alive: true } texture } item] || item.Clip != Clip.None
            || item.Material.Shader != Shader.Plain || new Vector2(texture.Width, texture.Height) != window)
            return false;
        foreach (ref readonly var corner in item.Vertices.AsSpan(0, 4))
            if (corner is not { Color: uint.MaxValue, U: 0 or 1, V: 0 or 1 }
                || new Vector2(corner.U, corner.V) * window != new Vector2(corner.X, corner.Y))
                return false;
        return true;
    }

    public void CopyToWindow(Texture texture)
    {
        var (width, height) = (texture.Width, texture.Height);
        Gl.BindFramebuffer(Gl.ReadFramebuffer, frameBuffer);
        Attach(TextureUploads.IdOf(texture));
        // Flipped, since textures have their first row at the top.
        Gl.BlitFramebuffer(0, 0, width, height, 0, height, width, 0, Gl.ColorBufferBit, Gl.Nearest);
        // A texture that stays attached would never be freed.
        Attach(0);
        Gl.BindFramebuffer(Gl.ReadFramebuffer, 0);
    }

    static void Attach(int texture) =>
        Gl.FramebufferTexture2D(Gl.ReadFramebuffer, Gl.ColorAttachment0, Gl.Texture2D, texture, 0);
}
