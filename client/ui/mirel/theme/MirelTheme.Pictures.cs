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

    /// None for no icon, or where its picture is missing.
    public static Sprite? Icon(MirelIcon icon)
    {
        if (MirelAssets.IconPath(icon) is not { } path)
            return null;
        return icons[(int)icon] ??= Resources.Load<Sprite>(path);
    }

    /// A missing picture isn't looked for again.
    public static Sprite? TableArt(string? roomId)
    {
        if (string.IsNullOrEmpty(roomId))
            return null;
        if (!tableArt.TryGetValue(roomId, out var art))
            tableArt[roomId] = art = Resources.Load<Sprite>(MirelAssets.TablePath(roomId));
        return art;
    }
}
