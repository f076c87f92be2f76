using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Salon.Platform.Graphics;

/// A compiled shader with its uniforms by name.
sealed unsafe class ShaderProgram
{
    const string Version = "#version 330\n";

    readonly uint id;

    public ShaderProgram(string vertex, string fragment)
    {
        fixed (byte* v = Text(Version + vertex), f = Text(Version + fragment))
            id = Rlgl.LoadShaderCode((sbyte*)v, (sbyte*)f);
        if (id == 0 || id == Rlgl.GetShaderIdDefault())
            throw new InvalidOperationException("A shader does not compile on this graphics card");
    }

    public int Uniform(string name)
    {
        fixed (byte* text = Text(name))
            return Rlgl.GetLocationUniform(id, (sbyte*)text);
    }

    public void Use() => Rlgl.EnableShader(id);

    /// Binds a sampler to a texture slot permanently.
    public void Sampler(string name, int slot)
    {
        Use();
        Rlgl.SetUniform(Uniform(name), &slot, (int)ShaderUniformDataType.Int, 1);
        Rlgl.DisableShader();
    }

    public static void Set(int uniform, float value) => Rlgl.SetUniform(uniform, &value, (int)ShaderUniformDataType.Float, 1);
    public static void Set(int uniform, int value) => Rlgl.SetUniform(uniform, &value, (int)ShaderUniformDataType.Int, 1);
    public static void Set(int uniform, Vector2 value) => Rlgl.SetUniform(uniform, &value, (int)ShaderUniformDataType.Vec2, 1);
    public static void Set(int uniform, Vector3 value) => Rlgl.SetUniform(uniform, &value, (int)ShaderUniformDataType.Vec3, 1);
    public static void Set(int uniform, Vector4 value) => Rlgl.SetUniform(uniform, &value, (int)ShaderUniformDataType.Vec4, 1);

    public static void Set(int uniform, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* all = values)
            Rlgl.SetUniform(uniform, all, (int)ShaderUniformDataType.Vec4, values.Length);
    }

    /// Raylib uploads matrices column by column.
    public static void Set(int uniform, in Matrix4x4 value) => Rlgl.SetUniformMatrix(uniform, Matrix4x4.Transpose(value));

    static byte[] Text(string text) => Encoding.ASCII.GetBytes(text + "\0");
}
