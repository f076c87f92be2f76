using System.Runtime.InteropServices;
using Raylib_cs;

namespace Salon.Platform.Graphics;

/// OpenGL functions that Raylib doesn't offer. Its native library exports the addresses that it has loaded for itself.
static unsafe class Gl
{
    public const int Float = 0x1406, UnsignedByte = 0x1401;
    public const int ColorAndDepth = 0x4100, ColorOnly = 0x4000, Nearest = 0x2600;
    const int UnpackRowLength = 0x0CF2, Triangles = 4, UnsignedInt = 0x1405, Texture2D = 0x0DE1, Rgba = 0x1908, Rgba8 = 0x8058;
    const int LastLevel = 0x813D;

    static readonly nint library = NativeLibrary.Load("raylib", typeof(Raylib).Assembly, null);
    static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void> blitFramebuffer =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void>)Address("glBlitFramebuffer");
    static readonly delegate* unmanaged<int, int, void> pixelStore = (delegate* unmanaged<int, int, void>)Address("glPixelStorei");
    static readonly delegate* unmanaged<int, int, int, void*, void> drawElements =
        (delegate* unmanaged<int, int, int, void*, void>)Address("glDrawElements");
    static readonly delegate* unmanaged<int, uint*, void> genTextures = (delegate* unmanaged<int, uint*, void>)Address("glGenTextures");
    static readonly delegate* unmanaged<int, int, int, void> texParameter =
        (delegate* unmanaged<int, int, int, void>)Address("glTexParameteri");
    static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void> texImage =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void>)Address("glTexImage2D");

    /// Copies a whole frame buffer into another one of the same size and format.
    public static void Copy(uint from, uint to, int width, int height)
    {
        Rlgl.BindFramebuffer(0x8CA8, from);
        Rlgl.BindFramebuffer(0x8CA9, to);
        blitFramebuffer(0, 0, width, height, 0, 0, width, height, ColorAndDepth, Nearest);
    }

    /// Flips the picture, since textures have their first row at the top.
    public static void CopyToWindow(uint from, int width, int height)
    {
        Rlgl.BindFramebuffer(0x8CA8, from);
        Rlgl.BindFramebuffer(0x8CA9, 0);
        blitFramebuffer(0, 0, width, height, 0, height, width, 0, ColorOnly, Nearest);
    }

    /// The length of a row in the uploaded pixels, in texels; 0 if the rows are packed.
    public static void RowLength(int texels) => pixelStore(UnpackRowLength, texels);

    /// Creates a texture with this many mipmap levels below the picture itself, and makes it the current one. If a driver only
    /// learned of them later, it would keep the picture twice until the texture is first drawn.
    public static uint NewTexture(int smallerLevels)
    {
        uint id;
        genTextures(1, &id);
        Rlgl.EnableTexture(id);
        texParameter(Texture2D, LastLevel, smallerLevels);
        return id;
    }

    /// Uploads one mipmap level of the current texture.
    public static void SendLevel(int level, int width, int height, void* pixels) =>
        texImage(Texture2D, level, Rgba8, width, height, 0, Rgba, UnsignedByte, pixels);

    /// Draws the current vertex array, which must have 32-bit indices.
    public static void DrawTriangles(int indices) => drawElements(Triangles, indices, UnsignedInt, null);

    static nint Address(string name) => *(nint*)NativeLibrary.GetExport(library, "glad_" + name);
}
