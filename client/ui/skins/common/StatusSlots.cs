using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

static class StatusSlots
{
    const int LongestText = 160;

    /// A status line without markup, for text from a server or a player.
    public static MirelStatusSlot Plain(NodeRect parent, Vector2 size)
    {
        var slot = MirelStatusSlot.Create(parent, size);
        foreach (var label in slot.Node.GetAllInChildren<Label>(hidden: true))
            label.Rich = false;
        return slot;
    }

    public static string Cut(string text) => text.Length > LongestText ? text[..LongestText] + "…" : text;
}
