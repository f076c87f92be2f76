using Salon.Engine;

namespace Salon.Client.Skins;

/// What the lobby is busy with. Its parts ask here before they let the player do something else.
sealed class LobbyState
{
    public bool joining, signingOut, sharpening;
    /// The join has taken so long that the player may leave.
    public bool joinSlow;

    public bool MayLeave => !signingOut && (!joining || joinSlow);
}
