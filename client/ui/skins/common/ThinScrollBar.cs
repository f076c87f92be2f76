using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Skins;

static class ThinScrollBar
{
    /// The track is wide enough to hit with the pointer, but shows only a thin line.
    public const float Width = 16;

    public static ScrollBar Add(NodeRect track, Color colour)
    {
        track.Node.Add<HitArea>();
        var handle = MirelLobbyUi.Layer("Handle", track);
        MirelWidgets.Img("Line", handle, null, colour.WithAlpha(0.4f)).Rect.Stretch(6.5f, 0, 6.5f, 0);
        return track.Node.Add<ScrollBar>(bar => (bar.Transition, bar.Handle) = (Transition.None, handle));
    }
}
