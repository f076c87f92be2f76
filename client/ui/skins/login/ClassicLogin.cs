using Salon.Engine;

namespace Salon.Client.Skins;

/// The parts of the classic sign-in that the skin works through.
sealed record ClassicLogin(NetworkManager Session, Canvas Canvas, Node Card, Button Submit)
{
    public Node Root => Canvas.Node;
    public TextField userInput => Session.userName;
    public TextField passInput => Session.password;
    public Toggle? Remember => Session.rememberMeToggle;
    public Label ErrorLabel => Session.errorLabel;
    public Node? Logout => Root.Child("logout");
    public Button? exitButton => Logout?.Child("exit")?.Get<Button>();
    public Node? Updating => Root.Child("updating");

    public bool IsLinked => Session.netServer is { IsConnected: true };

    /// The text of a label below the root, or "" if there is no such label.
    public string Text(string path) => Root.Child(path)?.Get<Label>()?.Text.Trim() ?? "";

    public static NetworkManager? FindManager(Scene scene)
    {
        var sessions = Find.AllByType<NetworkManager>(hidden: true)
            .FindAll(session => session is { userName: not null, password: not null, errorLabel: not null });
        return sessions.Find(session => session.userName.Node.Scene == scene) ?? sessions.FirstOrDefault();
    }

    /// Null if something is missing that the skin needs.
    public static ClassicLogin? Bind(NetworkManager? session)
    {
        if (session?.userName.Node.GetInParents<Canvas>()?.Root is not { } canvas)
            return null;
        var card = canvas.Node.Child("userinfobg") ?? session.userName.Node.Parent;
        var submit = card?.Child("Submit")?.Get<Button>() ?? Find.ByTag("Ticket")?.Get<Button>();
        return card is null || submit is null ? null : new(session, canvas, card, submit);
    }
}
