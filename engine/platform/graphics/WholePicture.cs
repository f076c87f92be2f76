using System.Numerics;
using Raylib_cs;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// A frame that consists of a single picture exactly as large as the window is copied instead of drawn. Without a graphics
/// card, that takes half the time.
sealed class WholePicture
{
    uint frameBuffer;

    public static bool IsAll(DrawList list, Vector2 window)
    {
        if (list.Items is not [{ QuadCount: 1, Texture: { Alive: true } texture } item] || item.Clip != Clip.None
            || item.Material.Shader != Engine.Shader.Plain || new Vector2(texture.Width, texture.Height) != window)
            return false;
        foreach (ref readonly var corner in item.Vertices.AsSpan(0, 4))
            if (corner is not { Color: uint.MaxValue, U: 0 or 1, V: 0 or 1 }
                || new Vector2(corner.U, corner.V) * window != new Vector2(corner.X, corner.Y))
                return false;
        return true;
    }

    public void CopyToWindow(Texture texture)
    {
        if (frameBuffer == 0)
            frameBuffer = Rlgl.LoadFramebuffer();
        Attach(TextureUploads.IdOf(texture));
        Gl.CopyToWindow(frameBuffer, texture.Width, texture.Height);
        // A texture that stays attached would never be freed.
        Attach(0);
    }

    void Attach(uint texture) =>
        Rlgl.FramebufferAttach(frameBuffer, texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
}
