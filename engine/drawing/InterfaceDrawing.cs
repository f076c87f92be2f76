using Salon.Engine.Text;

namespace Salon.Engine;

/// Makes the draw list of the screen. Meshes are kept between frames, so that a frame without changes costs little.
public static class InterfaceDrawing
{
    static readonly DrawList list = new();

    static InterfaceDrawing() => Statics.OnReset(list.Clear);

    /// The current frame, back to front. Hosts call it after Game.Step; the list is valid until the next call.
    public static DrawList Draw()
    {
        GraphicOrder.Refresh();
        // A full atlas is cleared and filled again, so letters gathered before that have to be gathered again.
        for (var tries = 0; tries < 3; tries++)
        {
            var letters = GlyphAtlas.Version;
            Gather();
            if (letters == GlyphAtlas.Version)
                break;
        }
        return list;
    }

    static void Gather()
    {
        list.Clear();
        var screen = new Clip(0, 0, Screen.Width, Screen.Height, 0, 0);
        foreach (var (graphic, around) in GraphicOrder.Entries)
        {
            var mesh = graphic.CachedMesh ??= new();
            mesh.Update(graphic, around);
            if (!mesh.IsSeen(screen) || !mesh.IsSeen(around.Clip))
                continue;
            list.Add(new()
            {
                Vertices = mesh.Shown,
                QuadCount = mesh.QuadCount,
                Texture = graphic.Texture,
                Material = graphic.Material,
                Clip = around.Clip,
                Solids = graphic as SolidView,
            });
        }
    }
}
