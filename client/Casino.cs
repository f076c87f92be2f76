using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client;

/// All that the casino consists of. The program and the tests' evenings open with it.
public static class Casino
{
    public static void Register()
    {
        RegisterPictures();
        StartUp.Clear();
        StartUp.Before(ResumeSync.Install);
        StartUp.Before(LobbySfxManager.Restore);
        StartUp.Before(Sharpness.Install);
        StartUp.After(Roulette.TableHighlightSanitizer.Bootstrap);
        StartUp.Before(Skins.ModernUiBootstrap.Install);
        StartUp.After(Skins.ModernUiBootstrap.SkinFirstScene);
        SessionScenes.Register();
        foreach (var table in AllTables.Entries)
            Scenes.Register(table.Room, table.Build);
    }

    /// For the lobby: frees what the last table painted, and makes what takes long and many tables need, so that the first
    /// one opens as fast as the next.
    public static void Prepare()
    {
        WheelPlan[] usualWheels = [WheelPlan.European, RouletteSpecial.SpecialKinds.Timed.Wheel];
        Painted.LetGo();
        RouletteWheel.KeepOnly(usualWheels);
        Workers.Run(() =>
        {
            Array.ForEach(usualWheels, RouletteWheel.Prepare);
            return true;
        }, _ => { });
    }

    /// What scenes load by path; the gallery's pages do, too.
    public static void RegisterPictures()
    {
        LobbyPictures.RegisterEmblems();
        var paths = RoomCatalogue.Rooms.ToDictionary(room => room.stringID, room => room.imgPath);
        foreach (var table in AllTables.Entries)
            if (table.Poster is { } poster)
                LobbyPictures.RegisterPoster(paths[table.Room], poster);
        LobbyPictures.RegisterPoster(paths["Tamber"], Crash.TamberPoster.Poster);
        CardsBlackjack.NewCards.Register();
        MirelResources.Register();
    }
}
