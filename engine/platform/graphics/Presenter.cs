using System.Numerics;
using Salon.Engine;
using Salon.Platform.Graphics;

namespace Salon.Platform;

/// Draws the game into the window or into a picture.
sealed unsafe class Presenter
{
    readonly FrameBatcher batcher = new();
    readonly Lazy<SolidShader> solids = new(() => new());
    readonly TextureUploads uploads = new();
    readonly FrameMemory memory = new();
    readonly WholePicture whole = new();

    /// Textures and pictures have premultiplied colours.
    public Presenter()
    {
        Gl.Enable(Gl.Blend);
        Gl.BlendFunc(Gl.One, Gl.OneMinusSrcAlpha);
    }

    public static void Clear()
    {
        Gl.ClearColor(0, 0, 0, 1);
        Gl.Clear(Gl.ColorBufferBit);
    }

    /// Prepares what the first screen doesn't need, while the player looks at it.
    public void PrepareMore() => _ = solids.Value;

    /// Call it after the computer has slept: the graphics card may have lost the solids' pictures, which are drawn only once.
    public static void DrawSolidsAgain()
    {
        foreach (var view in Find.AllByType<SolidView>(hidden: true))
            view.ForgetPicture();
    }

    /// Uploads one of the textures that will be needed soon. Call it while nothing is moving.
    public void BringNext()
    {
        if (Texture.Prepared.TryDequeue(out var texture) && texture.Alive)
            TextureUploads.IdOf(texture);
    }

    /// Whether the list differs from the last picture.
    public bool IsNew(DrawList list)
    {
        var isNew = memory.IsNew(list);
        foreach (ref readonly var item in list.Items)
        {
            isNew |= item.Texture is { Alive: true } texture && (texture.OnGpu is null || texture.Changed.Count > 0);
            isNew |= item.Solids is { } view && PictureOf(view).IsOld(view);
        }
        return isNew;
    }

    /// Draws the list into the window's back buffer. Returns false while textures are still being painted or uploaded: then
    /// nothing is drawn, and the last picture stays.
    public bool Draw(DrawList list)
    {
        if (!Upload(list, patient: false))
        {
            memory.Forget();
            return false;
        }
        PrepareSolids(list);
        Gl.Viewport(0, 0, (int)Screen.Window.X, (int)Screen.Window.Y);
        if (WholePicture.IsAll(list, Screen.Window))
            whole.CopyToWindow(list.Items[0].Texture!);
        else
            Draw(list, toTexture: false);
        return true;
    }

    /// Draws the list into a picture: RGBA, top row first.
    public byte[] Picture(DrawList list)
    {
        Upload(list, patient: true);
        using var target = new RenderTarget((int)Screen.Window.X, (int)Screen.Window.Y);
        PrepareSolids(list);
        target.Use();
        Draw(list, toTexture: true);
        var picture = new byte[target.Width * target.Height * 4];
        fixed (byte* pixels = picture)
            Gl.ReadPixels(0, 0, target.Width, target.Height, Gl.Rgba, Gl.UnsignedByte, pixels);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        return picture;
    }

    void Draw(DrawList list, bool toTexture)
    {
        var area = Screen.Area;
        var top = Screen.Window.Y - area.Top;
        Clear();
        Gl.Enable(Gl.ScissorTest);
        Gl.Scissor((int)area.Left, (int)(toTexture ? top : area.Bottom), (int)area.Width, (int)area.Height);
        batcher.Begin(Screen.Window, new(area.Left, top), toTexture);
        foreach (ref readonly var item in list.Items)
        {
            if (item.Texture is { Alive: false } || item.QuadCount == 0)
                continue;
            var texture = item.Solids is { } view ? PictureOf(view).Texture : TextureUploads.IdOf(item.Texture ?? Texture.White);
            batcher.Add(new(texture, item.Material, item.Material.Version, item.Clip), item.Vertices.AsSpan(0, item.QuadCount * 4));
        }
        batcher.End();
        Gl.Disable(Gl.ScissorTest);
    }

    /// Uploads what the list needs. Returns whether all textures and the solids' render targets are ready.
    public bool Upload(DrawList list, bool patient)
    {
        uploads.Begin(patient);
        var all = true;
        foreach (ref readonly var item in list.Items)
        {
            if (item.Texture is { Alive: true } texture)
                all &= uploads.Bring(texture);
            if (item.Solids is { } view && item.QuadCount > 0)
                all &= PictureOf(view).Upload(view, SizeOf(item), uploads);
        }
        return all;
    }

    /// Solids are drawn first, into render targets of their own.
    public void PrepareSolids(DrawList list)
    {
        GpuMesh.FreeUnused();
        RenderTarget.FreeUnused();
        foreach (ref readonly var item in list.Items)
        {
            if (item.Solids is { } view && item.QuadCount > 0)
                PictureOf(view).Update(view, SizeOf(item));
        }
    }

    /// The size of the whole picture, in pixels, even if it has been clipped.
    static (int Width, int Height) SizeOf(in DrawItem item)
    {
        var (least, most) = (new Vector4(float.MaxValue), new Vector4(float.MinValue));
        foreach (ref readonly var vertex in item.Vertices.AsSpan(0, item.QuadCount * 4))
        {
            var corner = new Vector4(vertex.X, vertex.Y, vertex.U, vertex.V);
            (least, most) = (Vector4.Min(least, corner), Vector4.Max(most, corner));
        }
        var reach = most - least;
        return ((int)MathF.Round(reach.X / Math.Max(reach.Z, 1e-3f)), (int)MathF.Round(reach.Y / Math.Max(reach.W, 1e-3f)));
    }

    SolidPicture PictureOf(SolidView view)
    {
        if (view.OnGpu is not SolidPicture picture)
            view.OnGpu = picture = new(solids.Value);
        return picture;
    }
}
