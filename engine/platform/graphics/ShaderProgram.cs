/*
 * Compiles and links a vertex and a fragment shader into an OpenGL program, then looks up its
 * uniforms and sets them. The constructor either leaves a linked program or throws. The Set
 * methods are static and write to whichever program is selected, so Use has to come first, and a
 * location is only valid for the program it was asked from.
 */
using System.Numerics;
using System.Text;

namespace Salon.Platform.Graphics;

/// A compiled shader with its uniforms by name.
sealed unsafe class ShaderProgram
{
    /// <summary>
    /// Put before each source by Attach, since GLSL wants the version ahead of all other code.
    /// </summary>
    const string Version = "#version 330\n";

    readonly int id = Gl.CreateProgram();

    public ShaderProgram(string vertex, string fragment)
    {
        Attach(Gl.VertexShader, vertex);
        Attach(Gl.FragmentShader, fragment);
        Gl.LinkProgram(id);
        int linked;
        Gl.GetProgramiv(id, Gl.LinkStatus, &linked);
        // Compile results aren't read separately: a shader that failed to compile makes linking
        // fail too.
        if (linked == 0)
            throw new InvalidOperationException("A shader does not compile on this graphics card");
    }

    void Attach(int kind, string source)
    {
        var shader = Gl.CreateShader(kind);
        fixed (byte* fixedText = Text(Version + source))
        {
            var text = fixedText;
            // Without lengths, OpenGL reads up to the zero byte that Text appends.
            Gl.ShaderSource(shader, 1, &text, null);
        }
        Gl.CompileShader(shader);
        Gl.AttachShader(id, shader);
        // Only marks the shader; it lives on while it is attached to the program.
        Gl.DeleteShader(shader);
    }

    public int Uniform(string name)
    {
        // The result is -1 for a name the linked program doesn't use, and OpenGL ignores values
        // set there.
        fixed (byte* text = Text(name))
            return Gl.GetUniformLocation(id, text);
    }

    public void Use() => Gl.UseProgram(id);

    /// Binds a sampler to a texture unit permanently.
    public void Sampler(string name, int unit)
    {
        // The unit is stored in the selected program, which stays selected afterwards.
        Use();
        Set(Uniform(name), unit);
    }

    public static void Set(int uniform, int value) => Gl.Uniform1i(uniform, value);
    public static void Set(int uniform, float value) => Gl.Uniform1fv(uniform, 1, &value);
    public static void Set(int uniform, Vector2 value) => Gl.Uniform2fv(uniform, 1, (float*)&value);
    public static void Set(int uniform, Vector3 value) => Gl.Uniform3fv(uniform, 1, (float*)&value);
    public static void Set(int uniform, Vector4 value) => Gl.Uniform4fv(uniform, 1, (float*)&value);

    public static void Set(int uniform, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* all = values)
            Gl.Uniform4fv(uniform, values.Length, (float*)all);
    }

    /// Shaders multiply a matrix by a vector, .NET a vector by a matrix. OpenGL reads columns where .NET writes rows, so it fits.
    public static void Set(int uniform, Matrix4x4 value) => Gl.UniformMatrix4fv(uniform, 1, 0, (float*)&value);

    static byte[] Text(string text) => Encoding.ASCII.GetBytes(text + "\0");
}
