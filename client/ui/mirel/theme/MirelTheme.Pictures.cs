/*
 * Loads icons and table pictures on first use and keeps them until the statics are reset. The
 * static constructor serves the whole of MirelTheme: its reset also drops the cached fonts and
 * lets CheckResources run again.
 */
using Salon.Client.Mirel.Core;
using Salon.Engine;

namespace Salon.Client.Mirel;

public static partial class MirelTheme
{
    static readonly Sprite?[] icons = new Sprite?[MirelAssets.IconFiles.Length];
    static readonly Dictionary<string, Sprite?> tableArt = new(StringComparer.Ordinal);

    static MirelTheme() => Statics.OnReset(() =>
    {
        Array.Clear(fonts);
        Array.Clear(icons);
        tableArt.Clear();
        resourcesChecked = false;
    });

    /// Null for no icon, or if its picture is missing.
    public static Sprite? Icon(MirelIcon icon)
    {
        if (MirelAssets.IconPath(icon) is not { } path)
            return null;
        // Null isn't remembered here: an icon whose picture didn't load is looked up again at the
        // next call.
        return icons[(int)icon] ??= Resources.Load<Sprite>(path);
    }

    /// A missing picture is only looked for once.
    public static Sprite? TableArt(string? roomId)
    {
        if (string.IsNullOrEmpty(roomId))
            return null;
        if (!tableArt.TryGetValue(roomId, out var art))
            tableArt[roomId] = art = Resources.Load<Sprite>(MirelAssets.TablePath(roomId));
        return art;
    }
}
