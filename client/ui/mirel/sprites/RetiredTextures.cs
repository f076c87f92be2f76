/*
 * Holds replaced textures and destroys those that no graphic shows. Sweep runs when MirelArt
 * requests art and, from the first Add on, whenever a scene has loaded. As a set, it holds an
 * atlas once however many sprites share it.
 */
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Replaced textures, kept until nothing shows them any more.
static class RetiredTextures
{
    static readonly HashSet<Texture> waiting = [];
    static bool watching;

    static RetiredTextures() => Statics.OnReset(() =>
    {
        foreach (var texture in waiting)
            texture.Destroy();
        waiting.Clear();
        watching = false;
    });

    public static void Add(Texture texture)
    {
        waiting.Add(texture);
        if (watching)
            return;
        watching = true;
        Scenes.Loaded += (_, _) => Sweep();
    }

    public static void Sweep()
    {
        if (waiting.Count == 0)
            return;
        // Hidden graphics count too, as they may appear again.
        var shown = Find.AllByType<Graphic>(hidden: true).Select(graphic => graphic.Texture).ToHashSet();
        waiting.RemoveWhere(texture =>
        {
            if (shown.Contains(texture))
                return false;
            texture.Destroy();
            return true;
        });
    }
}
