using Salon.Engine;

namespace Salon.Client.Skins;

/// What the lobby is busy with. Its parts check this before they let the player do something else.
sealed class LobbyState
{
    public bool joining, signingOut, sharpening;
    /// The join has taken so long that the player may sign out.
    public bool joinSlow;

    public bool MayLeave => !signingOut && (!joining || joinSlow);
}
