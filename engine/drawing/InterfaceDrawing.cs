using Salon.Engine.Text;

namespace Salon.Engine;

/// Makes the list of what the screen shows. Meshes are kept from frame to frame, so that a steady frame only walks by.
public static class InterfaceDrawing
{
    static readonly DrawList list = new();

    static InterfaceDrawing() => Statics.OnReset(list.Clear);

    /// The current frame, back to front. Hosts call it after Game.Step; the list serves until the next call.
    public static DrawList Draw()
    {
        GraphicOrder.Refresh();
        // Letters that found no room in their atlas have cleared it: what was drawn from it before needs new ones.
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
            var mesh = graphic.Kept ??= new();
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
