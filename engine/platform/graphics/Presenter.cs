using System.Numerics;
using Raylib_cs;
using Salon.Engine;
using Salon.Platform.Graphics;

namespace Salon.Platform;

/// Brings what the game shows onto the window.
sealed class Presenter
{
    // Uploads that take longer are spread over frames; until all is there, the last picture stays.
    const double UploadMilliseconds = 5;

    readonly FrameBatcher batcher = new();
    readonly SolidShader solids = new();
    readonly Func<Texture, uint> textureOf;
    long uploadsBegan;

    public Presenter() => textureOf = texture => OnCard(texture).Id;

    public int Draws => batcher.Draws;

    public static void Clear()
    {
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
    }

    /// Draws the list into the window's back buffer. False where textures are still on their way: then nothing was drawn.
    public bool Draw(DrawList list, bool waitForUploads = false)
    {
        FreeUnused();
        if (!Upload(list, waitForUploads))
            return false;

        var area = Engine.Screen.Area;
        var window = Engine.Screen.Window;
        batcher.Begin(window, new(area.Left, window.Y - area.Top));
        foreach (ref readonly var item in list.Items)
        {
            if (item.Texture is { Alive: false } || item.QuadCount == 0)
                continue;
            var texture = item.Solids is { } view ? DrawSolids(view, item) : OnCard(item.Texture ?? Texture.White).Id;
            batcher.Add(new(texture, item.Material, item.Material.Version, item.Clip), item.Vertices.AsSpan(0, item.QuadCount * 4));
        }

        Rlgl.Viewport(0, 0, (int)window.X, (int)window.Y);
        Clear();
        Rlgl.EnableScissorTest();
        Rlgl.Scissor((int)area.Left, (int)area.Bottom, (int)area.Width, (int)area.Height);
        batcher.End();
        Rlgl.DisableScissorTest();
        return true;
    }

    bool Upload(DrawList list, bool patient)
    {
        uploadsBegan = TimeProvider.System.GetTimestamp();
        foreach (ref readonly var item in list.Items)
        {
            if (item.Texture is not { Alive: true } texture)
                continue;
            if (texture.OnCard is CardTexture ready)
                ready.Update(texture);
            else if (patient || TimeProvider.System.GetElapsedTime(uploadsBegan).TotalMilliseconds < UploadMilliseconds)
                texture.OnCard = new CardTexture(texture);
            else
                return false;
        }
        return true;
    }

    uint DrawSolids(SolidView view, in DrawItem item)
    {
        var (first, last) = (item.Vertices[0], item.Vertices[2]);
        var picture = view.OnCard as SolidPicture;
        if (picture is null)
            view.OnCard = picture = new(solids, textureOf);
        return picture.Draw(view, (int)MathF.Round(Math.Abs(last.X - first.X)), (int)MathF.Round(Math.Abs(last.Y - first.Y)));
    }

    static CardTexture OnCard(Texture texture)
    {
        if (texture.OnCard is not CardTexture ready)
            texture.OnCard = ready = new(texture);
        return ready;
    }

    static void FreeUnused()
    {
        CardTexture.FreeUnused();
        CardMesh.FreeUnused();
        RenderTarget.FreeUnused();
    }
}
