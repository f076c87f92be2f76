/*
 * Binds the graphics driver's entry points to typed function pointers, so that callers can write
 * Gl.Clear(...) without marshalling. Each pointer is looked up once, by a static initializer that
 * passes the C name to Find, which asks SystemWindow; the constants are compiled into their users
 * and look up nothing. Both hosts therefore make a window before their Presenter, whose
 * constructor already calls through these fields. As usual in OpenGL, calls act on the context
 * current on the calling thread, and what they bind or enable stays so until changed. The aliases
 * are named after their parameters, with enums and unsigned ids passed as int.
 */
using unsafe Floats = delegate* unmanaged<int, int, float*, void>;
using unsafe Ids = delegate* unmanaged<int, int*, void>;
using unsafe Ints1 = delegate* unmanaged<int, void>;
using unsafe Ints2 = delegate* unmanaged<int, int, void>;
using unsafe Ints3 = delegate* unmanaged<int, int, int, void>;
using unsafe Ints4 = delegate* unmanaged<int, int, int, int, void>;
using unsafe Ints5 = delegate* unmanaged<int, int, int, int, int, void>;
using unsafe Ints10 = delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void>;
using unsafe Pixels = delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void>;

namespace Salon.Platform.Graphics;

/// The functions and constants of OpenGL 3.3 that the game uses, under their own names.
static unsafe class Gl
{
    public const int Blend = 0x0BE2, DepthTest = 0x0B71, ScissorTest = 0x0C11;
    /// <summary>
    /// With One and OneMinusSrcAlpha the result is source + target * (1 - alpha), which suits
    /// premultiplied colours: half-transparent white, stored as 0.5, over 0.2 gives 0.5 + 0.2 * 0.5
    /// = 0.6.
    /// </summary>
    public const int One = 1, OneMinusSrcAlpha = 0x0303, LessOrEqual = 0x0203;
    public const int ColorBufferBit = 0x4000, DepthBufferBit = 0x0100;
    public static readonly Ints1 Enable = (Ints1)Find("glEnable"), Disable = (Ints1)Find("glDisable");
    /// <summary>
    /// DepthMask takes 0 or 1. While it is 0, Clear leaves the depth buffer alone too.
    /// </summary>
    public static readonly Ints1 DepthFunc = (Ints1)Find("glDepthFunc"), DepthMask = (Ints1)Find("glDepthMask");
    public static readonly Ints2 BlendFunc = (Ints2)Find("glBlendFunc");
    /// <summary>
    /// Both take x, y, width and height in pixels, with y counted upwards from the bottom of the
    /// target.
    /// </summary>
    public static readonly Ints4 Viewport = (Ints4)Find("glViewport"), Scissor = (Ints4)Find("glScissor");
    /// <summary>
    /// The scissor test limits clearing as well, so Presenter clears before it enables the test and
    /// disables it after drawing.
    /// </summary>
    public static readonly Ints1 Clear = (Ints1)Find("glClear");
    public static readonly delegate* unmanaged<float, float, float, float, void> ClearColor =
        (delegate* unmanaged<float, float, float, float, void>)Find("glClearColor");

    public const int Texture0 = 0x84C0, Texture2D = 0x0DE1;
    public const int Rgba = 0x1908, Rgba8 = 0x8058, DepthComponent = 0x1902, DepthComponent24 = 0x81A6;
    public const int WrapS = 0x2802, WrapT = 0x2803, Repeat = 0x2901, ClampToEdge = 0x812F;
    public const int MagFilter = 0x2800, MinFilter = 0x2801, Nearest = 0x2600, Linear = 0x2601, LinearMipmapLinear = 0x2703;
    /// <summary>
    /// MaxLevel is the index of the last level, not a count: three levels need 2. UnpackRowLength
    /// counts pixels, and 0 means rows as wide as the upload; it applies to every later upload, so
    /// it has to be set back after use.
    /// </summary>
    public const int MaxLevel = 0x813D, LodBias = 0x8501, UnpackRowLength = 0x0CF2;
    public static readonly Ids GenTextures = (Ids)Find("glGenTextures"), DeleteTextures = (Ids)Find("glDeleteTextures");
    /// <summary>
    /// ActiveTexture expects Texture0 + unit, whereas a sampler uniform is given the bare unit
    /// number.
    /// </summary>
    public static readonly Ints1 ActiveTexture = (Ints1)Find("glActiveTexture"), GenerateMipmap = (Ints1)Find("glGenerateMipmap");
    public static readonly Ints2 BindTexture = (Ints2)Find("glBindTexture"), PixelStorei = (Ints2)Find("glPixelStorei");
    public static readonly Pixels TexImage2D = (Pixels)Find("glTexImage2D"), TexSubImage2D = (Pixels)Find("glTexSubImage2D");
    public static readonly Ints3 TexParameteri = (Ints3)Find("glTexParameteri");
    public static readonly delegate* unmanaged<int, int, float, void> TexParameterf =
        (delegate* unmanaged<int, int, float, void>)Find("glTexParameterf");

    /// <summary>
    /// Binding to Framebuffer sets both the read and the draw target; the other two set one each,
    /// as a blit between targets needs.
    /// </summary>
    public const int Framebuffer = 0x8D40, ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9;
    public const int ColorAttachment0 = 0x8CE0, DepthAttachment = 0x8D00;
    public static readonly Ids GenFramebuffers = (Ids)Find("glGenFramebuffers"), DeleteFramebuffers = (Ids)Find("glDeleteFramebuffers");
    public static readonly Ints2 BindFramebuffer = (Ints2)Find("glBindFramebuffer");
    public static readonly Ints5 FramebufferTexture2D = (Ints5)Find("glFramebufferTexture2D");
    /// <summary>
    /// The first eight numbers are two opposite corners of the source and two of the target, not
    /// positions with sizes.
    /// </summary>
    public static readonly Ints10 BlitFramebuffer = (Ints10)Find("glBlitFramebuffer");
    /// <summary>
    /// Waits until the card has finished drawing, and writes the row at y = 0 first.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, int, int, void*, void> ReadPixels =
        (delegate* unmanaged<int, int, int, int, int, int, void*, void>)Find("glReadPixels");

    public const int ArrayBuffer = 0x8892, ElementArrayBuffer = 0x8893, StaticDraw = 0x88E4, DynamicDraw = 0x88E8;
    public const int UnsignedByte = 0x1401, UnsignedShort = 0x1403, UnsignedInt = 0x1405, Float = 0x1406, Triangles = 4;
    public static readonly Ids GenBuffers = (Ids)Find("glGenBuffers"), DeleteBuffers = (Ids)Find("glDeleteBuffers");
    public static readonly Ids GenVertexArrays = (Ids)Find("glGenVertexArrays"), DeleteVertexArrays = (Ids)Find("glDeleteVertexArrays");
    public static readonly Ints1 BindVertexArray = (Ints1)Find("glBindVertexArray");
    public static readonly Ints2 BindBuffer = (Ints2)Find("glBindBuffer");
    /// <summary>
    /// Sizes and offsets in buffers are pointer-sized in C, hence nint. BufferData replaces the
    /// whole storage, while BufferSubData writes within what exists.
    /// </summary>
    public static readonly delegate* unmanaged<int, nint, void*, int, void> BufferData =
        (delegate* unmanaged<int, nint, void*, int, void>)Find("glBufferData");
    public static readonly delegate* unmanaged<int, nint, nint, void*, void> BufferSubData =
        (delegate* unmanaged<int, nint, nint, void*, void>)Find("glBufferSubData");
    public static readonly Ints1 EnableVertexAttribArray = (Ints1)Find("glEnableVertexAttribArray");
    /// <summary>
    /// The last argument is a byte offset into the buffer bound to ArrayBuffer at the time of the
    /// call, not an address.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, int, nint, void> VertexAttribPointer =
        (delegate* unmanaged<int, int, int, int, int, nint, void>)Find("glVertexAttribPointer");
    /// <summary>
    /// The last argument is a byte offset into the bound index buffer: with UnsignedShort, index 60
    /// starts at 120.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, nint, void> DrawElements =
        (delegate* unmanaged<int, int, int, nint, void>)Find("glDrawElements");

    public const int VertexShader = 0x8B31, FragmentShader = 0x8B30, LinkStatus = 0x8B82;
    public static readonly delegate* unmanaged<int, int> CreateShader = (delegate* unmanaged<int, int>)Find("glCreateShader");
    public static readonly delegate* unmanaged<int, int, byte**, int*, void> ShaderSource =
        (delegate* unmanaged<int, int, byte**, int*, void>)Find("glShaderSource");
    public static readonly Ints1 CompileShader = (Ints1)Find("glCompileShader"), DeleteShader = (Ints1)Find("glDeleteShader");
    public static readonly delegate* unmanaged<int> CreateProgram = (delegate* unmanaged<int>)Find("glCreateProgram");
    public static readonly Ints2 AttachShader = (Ints2)Find("glAttachShader");
    public static readonly Ints1 LinkProgram = (Ints1)Find("glLinkProgram"), UseProgram = (Ints1)Find("glUseProgram");
    public static readonly delegate* unmanaged<int, int, int*, void> GetProgramiv =
        (delegate* unmanaged<int, int, int*, void>)Find("glGetProgramiv");
    /// <summary>
    /// Takes a zero-terminated name and returns -1 if the linked program doesn't use it; setting a
    /// uniform at -1 does nothing.
    /// </summary>
    public static readonly delegate* unmanaged<int, byte*, int> GetUniformLocation =
        (delegate* unmanaged<int, byte*, int>)Find("glGetUniformLocation");
    public static readonly Ints2 Uniform1i = (Ints2)Find("glUniform1i");
    /// <summary>
    /// The second argument counts vectors, not floats: one Vector4 is passed as 1.
    /// </summary>
    public static readonly Floats Uniform1fv = (Floats)Find("glUniform1fv"), Uniform2fv = (Floats)Find("glUniform2fv");
    public static readonly Floats Uniform3fv = (Floats)Find("glUniform3fv"), Uniform4fv = (Floats)Find("glUniform4fv");
    public static readonly delegate* unmanaged<int, int, int, float*, void> UniformMatrix4fv =
        (delegate* unmanaged<int, int, int, float*, void>)Find("glUniformMatrix4fv");

    /// Creates one texture, buffer or the like.
    public static int New(Ids generate)
    {
        // A local lies on the stack, so its address can be passed without pinning.
        int id;
        generate(1, &id);
        return id;
    }

    /// <summary>
    /// Leaves the new buffer bound to the target. An ElementArrayBuffer is recorded in the vertex
    /// array bound at that moment, so bind that array first. If content is null, the bytes are only
    /// reserved.
    /// </summary>
    public static int NewBuffer(int target, void* content, int bytes, int usage)
    {
        var id = New(GenBuffers);
        BindBuffer(target, id);
        BufferData(target, bytes, content, usage);
        return id;
    }

    static nint Find(string name) => SystemWindow.Function(name);
}
