/*
 * Holds one program for solids and one for the shadows on the ground, and sends both their
 * uniforms. They share the vertex shader and the shadow formula in Shades, which needs the
 * constant "within" defined in front of it. UseLit or UseGround selects a program and passes the
 * scene through SetScene. SetMaterial and SetPlace then apply to the solids drawn next; they use
 * locations of the lit program, so they may only follow UseLit.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// Lights solids: one lamp, the light of the sky, reflections of the room, and the shadows that balls cast around them.
/// Colours are squared when read and square-rooted when written, which is close enough to a screen's gamma.
sealed class SolidShader
{
    /// <summary>
    /// Has to equal the array size and thus the largest ballCount in Shades. SetScene doesn't check
    /// it, so callers must not pass more balls.
    /// </summary>
    public const int MaxBalls = 4;

    /// <summary>
    /// Normals are turned by the same matrix as positions, which keeps them upright for rotation
    /// and even scaling. Their length is restored in the fragment shader.
    /// </summary>
    const string Vertex = """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec3 normal;
        layout(location = 2) in vec2 uv;
        uniform mat4 toScreen, toWorld;
        out vec3 here, facing;
        out vec2 at;
        void main() {
            here = (toWorld*vec4(position, 1)).xyz;
            facing = mat3(toWorld)*normal;
            at = uv;
            gl_Position = toScreen*vec4(here, 1);
        }
        """;

    /// <summary>
    /// A ball is its centre and, in w, its radius. For a ball of radius 1 straight along the normal
    /// at distance 2, sky is 1 - 1*1/4 = 0.75. For the lamp, "along" is how far the ball lies
    /// towards it and "miss" how far the ray passes from the centre, in radii; this only holds if
    /// lamp has length 1. A ball less than 0.2 radii towards the lamp doesn't dim it. Points within
    /// 1.01 radii count as the ball itself and get "within". Several balls multiply.
    /// </summary>
    const string Shades = """
        uniform vec3 lamp;
        uniform vec4 balls[4];
        uniform int ballCount;

        // The light that a ball lets through: from the sky (x) and, with a soft edge, from the lamp (y).
        vec2 shade(vec3 here, vec3 N, vec4 ball) {
            vec3 d = ball.xyz - here;
            float dd = dot(d, d), far = inversesqrt(dd), r = ball.w;
            if (1.0/far < r*1.01) return within;
            float sky = 1.0 - clamp(dot(N, d)*far, 0.0, 1.0)*min(r*r/dd, 1.0);
            float along = dot(d, lamp), miss = sqrt(max(dd - along*along, 0.0))/r;
            float sun = mix(1.0, smoothstep(0.55, 1.35 + along/r*0.1, miss), step(r*0.2, along));
            return vec2(sky, sun);
        }

        vec2 shades(vec3 here, vec3 N) {
            vec2 left = vec2(1);
            for (int i = 0; i < ballCount; i++) left *= shade(here, N, balls[i]);
            return left;
        }

        """;

    /// A ball casts no shadow on itself, but a solid that is treated as a ball does cast one on the ground beneath it.
    const string Lit = "const vec2 within = vec2(1);" + Shades + """
        in vec3 here, facing;
        in vec2 at;
        uniform sampler2D paint, room, light;
        uniform vec3 eye, tint;
        uniform float metal, rough, varnish, lightScale;
        out vec4 result;

        // Reflection of the lit table below: warm and dim.
        const vec3 table = vec3(0.11, 0.055, 0.03);

        void main() {
            vec3 N = normalize(facing), V = normalize(eye - here), R = reflect(-V, N);
            vec3 color = texture(paint, at).rgb;
            color *= color*tint;
            vec2 seen = texture(light, here.xz*lightScale + 0.5).gr*shades(here, N);
            float sky = seen.x, sun = seen.y, toLamp = max(dot(N, lamp), 0.0);

            vec3 lit = vec3(1.0, 0.90, 0.78)*1.75*sun*toLamp + mix(vec3(0.10, 0.08, 0.08), vec3(0.34, 0.33, 0.36), N.y*0.5 + 0.5)*sky;
            vec3 head = mix(vec3(0.045), color, metal);
            vec3 shine = head + (max(vec3(1.0 - rough), head) - head)*pow(1.0 - max(dot(N, V), 0.0), 5.0);

            vec2 up = R.xz/(1.0 + max(R.y, -0.2))*0.5 + 0.5;
            vec3 mirror = textureLod(room, up, rough*8.0).rgb;
            mirror *= mirror*5.5;
            mirror = mix(table*sky, mirror, smoothstep(-0.35, 0.05, R.y));

            float a = rough*rough + 0.002, nh = max(dot(N, normalize(lamp + V)), 0.0), q = nh*nh*(a*a - 1.0) + 1.0;
            float spark = min(a*a/(q*q*4.0), 30.0)*sun*toLamp;

            vec3 c = color*lit*(1.0 - 0.8*metal) + shine*(mirror*mix(sky, 1.0, 0.25) + spark)*mix(varnish, 1.0, metal);
            c = c*(2.51*c + 0.03)/(c*(2.43*c + 0.59) + 0.14);
            result = vec4(sqrt(clamp(c, 0.0, 1.0)), 1.0);
        }
        """;

    /// <summary>
    /// The colour is black and alpha is the darkness. Without balls, alpha is 0.85 where "under" is
    /// 1 and 0 where it is 0. Ball shadows count 40% for the sky and 60% for the lamp: left =
    /// (0.75, 0) lets 0.3 through, so alpha is 0.7 outside the foot. A foot of 0 leaves only the
    /// balls' shadows. Here "within" is 0, so ground inside a ball is fully dark.
    /// </summary>
    const string Ground = "const vec2 within = vec2(0);" + Shades + """
        in vec3 here;
        uniform float foot;
        out vec4 result;
        void main() {
            float r = length(here.xz + lamp.xz*0.05*foot)/max(foot, 0.001);
            float under = foot > 0.0 ? smoothstep(1.11, 0.93, r) : 0.0;
            vec2 left = shades(here, vec3(0, 1, 0));
            result = vec4(0, 0, 0, 1.0 - (1.0 - under*under*0.85)*mix(left.x, left.y, 0.6));
        }
        """;

    readonly ShaderProgram lit = new(Vertex, Lit), ground = new(Vertex, Ground);
    readonly Uniforms litPlaces, groundPlaces;
    readonly int eye, tint, metal, rough, varnish, lightScale, foot;

    /// <summary>
    /// Locations of the uniforms that both programs have. Each program numbers its own, so they are
    /// looked up for each.
    /// </summary>
    readonly record struct Uniforms(int ToScreen, int ToWorld, int Lamp, int Balls, int BallCount)
    {
        public static Uniforms Of(ShaderProgram program) => new(
            program.Uniform("toScreen"), program.Uniform("toWorld"), program.Uniform("lamp"),
            program.Uniform("balls"), program.Uniform("ballCount"));
    }

    public SolidShader()
    {
        litPlaces = Uniforms.Of(lit);
        groundPlaces = Uniforms.Of(ground);
        (eye, tint, metal, rough) = (lit.Uniform("eye"), lit.Uniform("tint"), lit.Uniform("metal"), lit.Uniform("rough"));
        (varnish, lightScale, foot) = (lit.Uniform("varnish"), lit.Uniform("lightScale"), ground.Uniform("foot"));
        // SolidPicture binds the room to unit 1 and the light to unit 2 before drawing, so these
        // numbers have to agree with it.
        lit.Sampler("paint", 0);
        lit.Sampler("room", 1);
        lit.Sampler("light", 2);
    }

    public void UseLit(SolidView view, in Matrix4x4 toScreen, ReadOnlySpan<Vector4> balls)
    {
        lit.Use();
        SetScene(litPlaces, view, toScreen, balls);
        ShaderProgram.Set(eye, view.Eye);
        // Maps the light's square to the texture: with a HalfSize of 2 the scale is 0.25, so x =
        // -2 reads at 0 and x = 2 at 1. Without a light, a scale of 0 reads the middle of the
        // texture everywhere.
        ShaderProgram.Set(lightScale, view.Light is { } light ? 0.5f / light.HalfSize : 0);
    }

    public void SetMaterial(SolidMaterial material)
    {
        var straight = new Vector3(material.Tint.R, material.Tint.G, material.Tint.B);
        // The shader calculates with squared colours, so the tint is squared to match: 0.5 becomes
        // 0.25.
        ShaderProgram.Set(tint, straight * straight);
        ShaderProgram.Set(metal, material.Metal);
        ShaderProgram.Set(rough, material.Roughness);
        ShaderProgram.Set(varnish, material.Varnish);
    }

    public void SetPlace(in Matrix4x4 toWorld) => ShaderProgram.Set(litPlaces.ToWorld, toWorld);

    public void UseGround(SolidView view, in Matrix4x4 toScreen, ReadOnlySpan<Vector4> balls)
    {
        ground.Use();
        SetScene(groundPlaces, view, toScreen, balls);
        // The ground mesh lies at height 0 and is only moved up or down. Set here because SetPlace
        // writes to the lit program's location.
        ShaderProgram.Set(groundPlaces.ToWorld, Matrix4x4.CreateTranslation(0, view.Ground.Height, 0));
        ShaderProgram.Set(foot, view.Ground.FootRadius);
    }

    static void SetScene(in Uniforms places, SolidView view, in Matrix4x4 toScreen, ReadOnlySpan<Vector4> balls)
    {
        ShaderProgram.Set(places.ToScreen, toScreen);
        ShaderProgram.Set(places.Lamp, view.Lamp);
        ShaderProgram.Set(places.BallCount, balls.Length);
        // With no balls the old ones stay in the program, but a ballCount of 0 keeps the loop from
        // reading them.
        if (balls.Length > 0)
            ShaderProgram.Set(places.Balls, balls);
    }
}
