using System.Numerics;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// The last picture of a SolidView, drawn with 2 × 2 texels per pixel for smooth edges and numerals. Still solids are cached
/// in a separate picture.
sealed unsafe class SolidPicture(SolidShader shader) : IDisposable
{
    const int TexelsPerPixel = 2;
    const float Nearest = 0.05f, Farthest = 50;

    /// How far a ball's shadow extends on still solids, in radii of the ball.
    const float ShadowReach = 3.5f;

    static GpuMesh? ground;

    readonly SolidStage stage = new();
    RenderTarget? shown, still;
    (int Width, int Height) lastAsked;

    /// The first row is at the top.
    public int Texture => shown?.Texture ?? 0;

    /// Whether any solid has moved or changed since the picture was drawn.
    public bool IsOld(SolidView view)
    {
        stage.Look(view);
        return stage.Changed;
    }

    /// Returns whether the render targets and all textures are ready. Without a graphics card, creating a target takes long, so
    /// each is created in a frame of its own.
    public bool Upload(SolidView view, (int Width, int Height) size, TextureUploads uploads)
    {
        stage.Look(view);
        var all = uploads.Bring(view.Room) & (view.Light is null || uploads.Bring(view.Light.Texture)) & stage.Upload(uploads);
        if (shown is null && uploads.HasTime)
            shown = TargetFor(size);
        if (shown is not null && still is null && uploads.HasTime)
            still = new(shown.Width, shown.Height);
        return all && still is not null;
    }

    public void Update(SolidView view, (int Width, int Height) size)
    {
        var fits = FitTargets(size);
        if (fits && !stage.Changed)
            return;
        var toScreen = ToScreen(view);
        Begin(view);
        if (stage.StillChanged || !fits)
        {
            still!.Clear();
            DrawStill(view, toScreen, []);
        }
        shown!.CopyFrom(still!);
        shown.Use();
        // Drawn before the moving solids, which may be lower than the ground, like the pockets of a wheel.
        foreach (var ball in stage.Balls)
            DrawShadow(view, toScreen, ball);
        shader.UseLit(view, toScreen, stage.Balls);
        stage.Draw(shader, still: false);
        End();
        stage.Drawn();
    }

    /// While the size changes from frame to frame, for example when a window opens, the old picture is stretched.
    bool FitTargets((int Width, int Height) size)
    {
        var settled = size == lastAsked;
        lastAsked = size;
        if (!settled || (shown!.Width, shown.Height) == TexelsOf(size))
            return true;
        Dispose();
        shown = TargetFor(size);
        still = TargetFor(size);
        return false;
    }

    static RenderTarget TargetFor((int Width, int Height) size)
    {
        var (width, height) = TexelsOf(size);
        return new(width, height);
    }

    static (int Width, int Height) TexelsOf((int Width, int Height) size) =>
        (Math.Max(1, size.Width) * TexelsPerPixel, Math.Max(1, size.Height) * TexelsPerPixel);

    Matrix4x4 ToScreen(SolidView view)
    {
        var up = Math.Abs(Vector3.Dot(Vector3.Normalize(view.LooksAt - view.Eye), Vector3.UnitY)) > 0.999f ? -Vector3.UnitZ : Vector3.UnitY;
        var aspect = (float)shown!.Width / shown.Height;
        return Matrix4x4.CreateLookAt(view.Eye, view.LooksAt, up)
            * Matrix4x4.CreatePerspectiveFieldOfView(view.FieldOfView * Maths.DegreesToRadians, aspect, Nearest, Farthest)
            * Matrix4x4.CreateScale(1, -1, 1);
    }

    void Begin(SolidView view)
    {
        Gl.Disable(Gl.Blend);
        Gl.Enable(Gl.DepthTest);
        // Still solids are drawn again where a ball's shadow falls on them.
        Gl.DepthFunc(Gl.LessOrEqual);
        Bind(1, view.Room);
        Bind(2, view.Light?.Texture ?? Engine.Texture.White);
        Gl.ActiveTexture(Gl.Texture0);

        static void Bind(int unit, Texture texture)
        {
            Gl.ActiveTexture(Gl.Texture0 + unit);
            Gl.BindTexture(Gl.Texture2D, TextureUploads.IdOf(texture));
        }
    }

    static void End()
    {
        Gl.Disable(Gl.DepthTest);
        Gl.Enable(Gl.Blend);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
    }

    void DrawStill(SolidView view, in Matrix4x4 toScreen, ReadOnlySpan<Vector4> balls)
    {
        if (view.Ground.Catches)
        {
            shader.UseGround(view, toScreen, balls);
            Gl.DepthMask(0);
            (ground ??= GpuMesh.Of(GroundMesh())).Draw();
            Gl.DepthMask(1);
        }
        shader.UseLit(view, toScreen, balls);
        stage.Draw(shader, still: true);
    }

    /// Redraws the still solids around a ball, this time with its shadow.
    void DrawShadow(SolidView view, in Matrix4x4 toScreen, Vector4 ball)
    {
        var middle = Vector4.Transform(new Vector4(ball.X, ball.Y, ball.Z, 1), toScreen);
        if (middle.W <= Nearest)
            return;
        var reach = ShadowReach * ball.W / middle.W / MathF.Tan(view.FieldOfView * Maths.DegreesToRadians / 2) * shown!.Height / 2;
        var x = (middle.X / middle.W + 1) / 2 * shown.Width;
        var y = (middle.Y / middle.W + 1) / 2 * shown.Height;
        Gl.Enable(Gl.ScissorTest);
        Gl.Scissor((int)(x - reach), (int)(y - reach), (int)(2 * reach), (int)(2 * reach));
        DrawStill(view, toScreen, stage.Balls);
        Gl.Disable(Gl.ScissorTest);
    }

    static SolidMesh GroundMesh()
    {
        const float reach = 8;
        var shape = new SolidShape();
        shape.Add(new(-reach, 0, -reach), Vector3.UnitY, default);
        shape.Add(new(reach, 0, -reach), Vector3.UnitY, default);
        shape.Add(new(reach, 0, reach), Vector3.UnitY, default);
        shape.Add(new(-reach, 0, reach), Vector3.UnitY, default);
        shape.Quad(0, 1, 2, 3);
        return shape.ToMesh();
    }

    public void Dispose()
    {
        shown?.Dispose();
        still?.Dispose();
        shown = still = null;
    }
}
