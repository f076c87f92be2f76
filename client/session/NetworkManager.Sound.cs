namespace Salon.Client.Session;

public sealed partial class NetworkManager
{
    /// As the lobby's switch last announced it; the tables go by it.
    public static bool isMuted;

    public static bool CheckForAudioValue() => isMuted;

    public void CacheTheAudioTriggerdValue(bool isMutedForAll) => isMuted = isMutedForAll;
}
