namespace Salon.Client.Session;

public sealed partial class NetworkManager
{
    /// The last value announced by the lobby's sound switch. The tables use it.
    public static bool isMuted;

    public static bool CheckForAudioValue() => isMuted;

    public void CacheTheAudioTriggerdValue(bool isMutedForAll) => isMuted = isMutedForAll;
}
