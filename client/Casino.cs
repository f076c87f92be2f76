using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.RouletteEuropean;
using Salon.Engine;

namespace Salon.Client;

/// All that the casino consists of. The program and the tests' evenings open with it.
public static class Casino
{
    public static void Register()
    {
        LobbyPictures.Register();
        StartUp.Clear();
        StartUp.Before(ResumeSync.Install);
        StartUp.Before(LobbySfxManager.Restore);
        StartUp.Before(Sharpness.Install);
        SessionScenes.Register();
        EuropeanRoulettes.Register();
    }
}
