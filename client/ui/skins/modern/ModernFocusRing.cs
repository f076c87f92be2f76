using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

/// Shows where the keyboard is: the Modern controls don't do that themselves.
static class ModernFocusRing
{
    public static void Add(NodeRect canvas) => MirelFocusRing.Create(MirelLobbyUi.Layer("Focus", canvas));
}
