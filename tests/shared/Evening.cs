using Salon.Client;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Client.Session;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Net;

namespace Salon.Tests;

/// A player's evening: the game, connected to a house of its own. Everything runs on the host's clock.
public sealed partial class Evening : TestHost
{
    public const string Player = "ann";
    public const string Password = "open sesame";

    readonly List<string> missing = [];

    static Evening() => Motifs.AreNoted = true;

    /// Starts at the sign-in, with empty fields. Signing in with a name that the house doesn't know opens an account.
    /// rooms: the rooms of the house, by default all. folder: where this machine keeps the player's settings.
    /// scenes: registers other scenes instead of the casino's own. refillsBelow: with fewer chips, the house tops the player up.
    public Evening(
        double balance = 10_000, IEnumerable<GameServer.Room>? rooms = null, string? folder = null, Action? scenes = null,
        int refillsBelow = 0)
    {
        if (folder is not null)
        {
            Preferences.OpenFile(Path.Combine(folder, "preferences.json"));
            Secrets.UseKeyFile(Path.Combine(folder, "key"));
        }
        Casino.Register();
        scenes?.Invoke();
        SilentSounds.Register();
        Log.Written += NoteMissing;
        (NetLog.Info, NetLog.Warn, NetLog.Error) = (Log.Info, Log.Warning, Log.Error);
        House = new EveningHouse(Clock, balance, rooms, refillsBelow);
        NetTransportFactory.Dial = (_, _) => House.Answer();
        Open("Loading");
        Step();
    }

    /// Starts in the lobby, with the player signed in.
    public static Evening InLobby(double balance = 10_000, IEnumerable<GameServer.Room>? rooms = null, Action? scenes = null)
    {
        var evening = new Evening(balance, rooms, scenes: scenes);
        evening.SignIn();
        return evening;
    }

    /// Starts at a table. second: the second of the room's round at which the player sits down. stay: how long he has been
    /// sitting there; during the first second the house doesn't send him anything yet.
    public static Evening At(string room, double balance = 10_000, double second = 0, double stay = 1.1, Action? scenes = null)
    {
        var evening = InLobby(balance, scenes: scenes);
        evening.Seconds(Math.Max(0, second - evening.House.Seconds));
        evening.SitDown(room);
        evening.Seconds(stay);
        return evening;
    }

    public EveningHouse House { get; }

    public NetworkManager Session => Find.ByTag("NetworkManager")!.Get<NetworkManager>()!;

    public static TableLogic Table => Find.ByType<TableLogic>()!;

    public static string AlertText => Sees("AlertBox") ? Table.Alerts.Message : "";

    /// What is on the screen now.
    public Drawn Drawn => new();

    public static string LabelText(string node) => Find.ByName(node)?.Get<Label>()?.Text ?? "(hidden)";

    public static string Scene => Scenes.Active.Name;

    public void SignIn(string name = Player, string password = Password)
    {
        (Session.userName.Text, Session.password.Text) = (name, password);
        Session.LoginUser();
        UntilScene("MainMenu");
    }

    public void SitDown(string room)
    {
        Session.JoinGameRoom(room);
        UntilScene(room);
    }

    /// Leaves the table and sits down there again in the third second of the next round.
    public void ComeBack()
    {
        var room = Scene;
        Table.LevelSelect();
        UntilScene("MainMenu");
        SitDownEarly(room);
    }

    /// Sits down in the third second of a round, if the room is timed. The house has welcomed the player by then.
    public void SitDownEarly(string room)
    {
        if (House.IntoRound(room) is not null)
            Until(() => House.IntoRound(room)!.Value.TotalSeconds is >= 3.1 and < 3.2, 100, "the third second");
        SitDown(room);
        Seconds(1.1);
    }

    /// Goes to the room from any screen, including the sign-in.
    public void ComeTo(string room)
    {
        for (var tries = 0; Scene != room; tries++)
        {
            if (tries == 10)
                throw new TimeoutException($"The way to {room} is barred");
            var before = Scenes.Active;
            Step();
            // A sign-in that has only just opened still has to clear its fields.
            if (Scenes.Active != before)
                Step();
            if (Scene == "Loading")
                SignIn();
            Session.JoinGameRoom(room);
            Seconds(1.5);
        }
    }

    /// Opens "History" or "Rules", with its button or from the menu, as soon as the table allows it.
    public void OpenWindow(string name, double within)
    {
        var isInMenu = !Sees(name) && Sees("Menu");
        var key = isInMenu ? name + "Tab" : name;
        Until(() => Find.ByName(key)?.Get<Button>() is { Interactable: true }, within, key);
        if (isInMenu)
        {
            Click("Menu");
            Seconds(1);
        }
        Click(key);
        Seconds(0.6);
    }

    /// Closes all windows, so that clicks reach the table.
    public void ShutWindows()
    {
        foreach (var button in Find.AllByType<TableWindow>().SelectMany(window => window.Node.GetAllInChildren<Button>()))
            if (button.Name.StartsWith("Close", StringComparison.OrdinalIgnoreCase))
                button.Press();
        if (Sees("BesideMenu") || Sees("BesideSound"))
            Press(Key.Escape);
        Seconds(0.3);
    }

    public void UntilScene(string name, double within = 5)
    {
        Until(() => Scene == name, within, $"the scene {name}");
        Step();
    }

    /// The machine sleeps for that many seconds. Its own clock stops meanwhile; the house's goes on.
    public void Sleep(double seconds)
    {
        Game.Pause(true);
        Clock.Advance(TimeSpan.FromSeconds(seconds));
        Game.Pause(false);
    }

    /// Returns the text of a label or field, found by its name in the table's logic or by its node's name.
    public new string Text(string name)
    {
        var logic = Find.ByTag("GameController")?.Components.FirstOrDefault(component => component.GetType().GetField(name) is not null);
        var shown = logic?.GetType().GetField(name)!.GetValue(logic) as Component;
        return shown?.Node.Get<Label>() is { } label ? label.Text : TestHost.Text(name);
    }

    /// A sound with a misspelt name would just be silent: `There is no AudioClip "Table/chp"`.
    void NoteMissing(LogLine line)
    {
        if (line.Text.StartsWith("There is no ", StringComparison.Ordinal) && line.Text.EndsWith('"'))
            missing.Add(line.Text);
    }

    public override void Dispose()
    {
        base.Dispose();
        Log.Written -= NoteMissing;
        StartUp.Clear();
        House.Dispose();
        if (missing.Count > 0)
            throw new InvalidOperationException(string.Join('\n', missing));
    }
}
