using Salon.Client;
using Salon.Client.Art.Sounds;
using Salon.Client.Mirel;
using Salon.Client.Session;
using Salon.Engine;
using Salon.Net;
using Salon.Platform;

namespace Salon.App;

/// Plays: the player's settings, the server or a house, the window, the sign-in.
static class CasinoProgram
{
    public static int Run(string[] arguments)
    {
        if (StartOptions.Read(arguments) is not { } options)
        {
            Console.Error.WriteLine(StartOptions.Usage);
            return 1;
        }
        CultureBootstrap.Apply();
        OpenSettings();
        var server = OperatorServer.Find(out var trouble);
        if (trouble is not null)
        {
            Console.Error.WriteLine(trouble);
            return 1;
        }
        ChooseServer(server);
        MirelLiteTier.SystemMemory = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
        using var host = new DesktopHost("Salon") { Seen = () => SoundMakers.Prepare("ModernUI/Audio/mirel_click", "ModernUI/Audio/mirel_lobby") };
        SoundMakers.Register();
        Casino.Register();
        StartUp.After(() => Scenes.Loaded += (scene, _) =>
        {
            if (scene.Name == "MainMenu")
                Casino.Prepare();
        });
        if (options.Room is { } room)
            StartUp.After(() => StraightToTable.Begin(room, allowsGuests: server is null));
        host.Run();
        return 0;
    }

    static void ChooseServer(OperatorServer? server)
    {
        if (server is null)
        {
            (NetLog.Info, NetLog.Warn, NetLog.Error) = (Log.Info, Log.Warning, Log.Error);
            SessionScenes.Notices = "New here? Choose a name and a password, and the house opens your account.";
            OwnHouse.Open();
            return;
        }
        (ServerSettings.Host, ServerSettings.CertSha256) = (server.Host, server.Pin);
        ServerBootstrap.Boot(Log.Info, Log.Warning, Log.Error, TimeProvider.System);
    }

    static void OpenSettings()
    {
        var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        var folder = Path.Combine(data, "salon");
        Preferences.OpenFile(Path.Combine(folder, "preferences.json"));
        Secrets.UseKeyFile(Path.Combine(folder, "key"));
    }
}
