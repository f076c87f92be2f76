/*
 * Starts the game in a fixed order: arguments, settings, server, window, scenes. Whatever is wrong
 * with the first three is printed and ends the run with 1 before a window exists. With an
 * operator's server the client is booted for it; otherwise a house on this machine is used.
 */
using Salon.Client;
using Salon.Client.Art;
using Salon.Client.Art.Sounds;
using Salon.Client.Mirel;
using Salon.Client.Session;
using Salon.Client.Skins;
using Salon.Engine;
using Salon.Net;
using Salon.Platform;

namespace Salon.App;

/// Runs the game: the player's settings, the server or a house, the window, the sign-in.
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
        // The settings must be open before the server is looked up, since OperatorServer falls
        // back on the preferences. An unwritable folder is reported ahead of an unknown room.
        var unfit = OpenSettings() ?? UnknownRoom(options.Room);
        var server = OperatorServer.Find(out var halfSet);
        if ((unfit ?? halfSet) is { } trouble)
        {
            Console.Error.WriteLine(trouble);
            return 1;
        }
        ChooseServer(server);
        Client.Video.GlobalRulePlayer.CatalogueAddress = OperatorServer.Setting("SALON_VIDEOS", "videos");
        // Shifting by 20 bits turns bytes into mebibytes: 8,589,934,592 becomes 8192.
        MirelLiteTier.SystemMemory = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
        // The icons are painted on another thread while the host is constructed; the initializer
        // then waits for the result.
        var icons = Task.Run(ChipIcon.PaintAll);
        using var host = new DesktopHost("Salon")
        {
            Icons = icons.Result,
            Seen = () => SoundMakers.Prepare(
                "ModernUI/Audio/mirel_intro", "ModernUI/Audio/mirel_click", "ModernUI/Audio/mirel_lobby"),
        };
        SoundMakers.Register();
        Casino.Register();
        SkinChoice.Apply(options.Skin);
        StartUp.After(() => Scenes.Loaded += (scene, _) =>
        {
            if (scene.Name == "MainMenu")
                Casino.Prepare();
        });
        // Guests are allowed only when no operator's server is set.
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

    /// <summary>
    /// Returns null for a known room or none at all, otherwise a message that lists the rooms in
    /// order.
    /// </summary>
    static string? UnknownRoom(string? room)
    {
        var known = AllTables.Entries.Select(table => table.Room).Order().ToList();
        return room is null || known.Contains(room) ? null : $"There is no room \"{room}\". The rooms are: {string.Join(", ", known)}.";
    }

    /// Returns an error message if the settings can't be saved.
    static string? OpenSettings()
    {
        var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        var folder = Path.Combine(data, "salon");
        try
        {
            Directory.CreateDirectory(folder);
            // Really writing is the test. Without a buffer the byte goes out at once, so a failure
            // is caught below. The process id keeps two running games from sharing the file, which
            // is deleted on closing.
            using var trial = File.Create(Path.Combine(folder, $"trial-{Environment.ProcessId}"), 0, FileOptions.DeleteOnClose);
            trial.WriteByte(0);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return $"The game keeps its settings and accounts in {folder}, which can't be written to: {error.Message}";
        }
        Preferences.OpenFile(Path.Combine(folder, "preferences.json"));
        Secrets.UseKeyFile(Path.Combine(folder, "key"));
        return null;
    }
}
