/*
 * Selects the shader for a run of quads and sends it the values it needs. Use picks one of two
 * programs that share a vertex shader: a short one, or a full one with clip edges and a band of
 * shine. The program and the keep value last set are remembered, so that runs alike in both send
 * less. Uniforms go to the program that OpenGL has selected, so Forget has to come before Use
 * whenever that may have changed. The view is sent only on a switch, so a new view needs Forget
 * too.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// What a run of quads is drawn with. Quads that differ in it can't be drawn together.
readonly record struct RunState(int Texture, Material Material, int MaterialVersion, Clip Clip)
{
    /// Most graphics need neither clip nor shine, and the shader without them is a quarter cheaper.
    public bool IsSimple => Clip == Clip.None && Material.Shader != Shader.TextShine;
}

/// Vertex colours are straight, textures premultiplied. Additive light needs no other blend mode: its alpha is set to 0.
sealed class QuadShaders
{
    /// <summary>
    /// The colour is multiplied by its alpha here to match the premultiplied textures: (1, 0, 0,
    /// 0.5) becomes (0.5, 0, 0, 0.5). The position is also passed on unscaled, so that the full
    /// shader can compare it with clip edges in the same units.
    /// </summary>
    const string Vertex = """
        layout(location = 0) in vec2 position;
        layout(location = 1) in vec4 color;
        layout(location = 2) in vec2 uv;
        layout(location = 3) in vec2 uv2;
        uniform vec4 view;
        out vec4 tint;
        out vec2 at, at2, place;
        void main() {
            tint = vec4(color.rgb*color.a, color.a);
            at = uv;
            at2 = uv2;
            place = position;
            gl_Position = vec4(position*view.xy + view.zw, 0, 1);
        }
        """;

    const string Simple = """
        in vec4 tint;
        in vec2 at;
        uniform sampler2D picture;
        uniform float keep;
        out vec4 result;
        void main() {
            result = texture(picture, at)*tint;
            result.a *= keep;
        }
        """;

    /// <summary>
    /// Each clip edge is a ramp: 1 unit inside the edge with a sharpness of 0.25 gives 0.25, and 4
    /// units or more give 1. A band with a half width of 0 switches the shine off, leaving lit at
    /// 1.
    /// </summary>
    const string Full = """
        in vec4 tint;
        in vec2 at, at2, place;
        uniform sampler2D picture;
        uniform float keep;
        uniform vec4 clip;
        uniform vec2 sharpness;
        uniform vec4 band;      // middle, half width, height of no slant, slant
        uniform float gain;
        out vec4 result;
        void main() {
            result = texture(picture, at)*tint;
            vec2 inside = clamp(min(place - clip.xy, clip.zw - place)*sharpness, 0.0, 1.0);
            float away = abs(at2.x - band.x + (at2.y - band.z)*band.w);
            float lit = band.y > 0.0 ? smoothstep(band.y, 0.0, away) : 1.0;
            result *= inside.x*inside.y*lit*gain;
            result.a *= keep;
        }
        """;

    readonly ShaderProgram simple = new(Vertex, Simple), full = new(Vertex, Full);
    readonly int simpleView, simpleKeep, fullView, fullKeep, clip, sharpness, band, gain;
    /// <summary>
    /// Null equals neither true nor false, so the next Use selects a program and sends everything.
    /// </summary>
    bool? simpleInUse;
    float keepInUse;

    public QuadShaders()
    {
        (simpleView, simpleKeep) = (simple.Uniform("view"), simple.Uniform("keep"));
        (fullView, fullKeep) = (full.Uniform("view"), full.Uniform("keep"));
        (clip, sharpness, band, gain) = (full.Uniform("clip"), full.Uniform("sharpness"), full.Uniform("band"), full.Uniform("gain"));
    }

    /// Call it when another shader may have been selected.
    public void Forget() => simpleInUse = null;

    public void Use(in RunState state, Vector4 view)
    {
        // Only Plain keeps its alpha; every other shader value, TextShine included, is drawn as
        // additive light.
        var keep = state.Material.Shader == Shader.Plain ? 1f : 0f;
        var changes = simpleInUse != state.IsSimple;
        if (changes)
        {
            (state.IsSimple ? simple : full).Use();
            ShaderProgram.Set(state.IsSimple ? simpleView : fullView, view);
            simpleInUse = state.IsSimple;
        }
        // Each program stores its own keep, so after a switch it is sent even if the number is the
        // same.
        if (changes || keep != keepInUse)
            ShaderProgram.Set(state.IsSimple ? simpleKeep : fullKeep, keepInUse = keep);
        if (!state.IsSimple)
            SetFull(state.Clip, state.Material);
    }

    void SetFull(in Clip edges, Material material)
    {
        // Stands in for 1/0 when an edge has no softness: the ramp is then only 1/10000 of a unit
        // wide.
        const float hard = 1e4f;
        ShaderProgram.Set(clip, new Vector4(edges.Left, edges.Top, edges.Right, edges.Bottom));
        ShaderProgram.Set(sharpness, new Vector2(edges.SoftX > 0 ? 1 / edges.SoftX : hard, edges.SoftY > 0 ? 1 / edges.SoftY : hard));
        var shines = material.Shader == Shader.TextShine;
        // Zero sets the half width to 0 and thereby lit to 1. The last run's band has to be
        // overwritten, since the program would still hold it.
        ShaderProgram.Set(
            band, shines ? new Vector4(material["_Pos"], material["_Width"], material["_Y0"], material["_Slant"]) : Vector4.Zero);
        ShaderProgram.Set(gain, shines ? material["_Gain"] : 1);
    }
}
