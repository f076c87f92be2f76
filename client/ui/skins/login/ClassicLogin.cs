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

    /// What a label below the root says; nothing where there is none.
    public string Text(string path) => Root.Child(path)?.Get<Label>()?.Text.Trim() ?? "";

    public static NetworkManager? FindManager(Scene scene)
    {
        var sessions = Find.AllByType<NetworkManager>(hidden: true)
            .FindAll(session => session is { userName: not null, password: not null, errorLabel: not null });
        return sessions.Find(session => session.userName.Node.Scene == scene) ?? sessions.FirstOrDefault();
    }

    /// None where the skin can't do without what is missing.
    public static ClassicLogin? Bind(NetworkManager? session)
    {
        if (session?.userName.Node.GetInParents<Canvas>()?.Root is not { } canvas)
            return null;
        var card = canvas.Node.Child("userinfobg") ?? session.userName.Node.Parent;
        var submit = card?.Child("Submit")?.Get<Button>() ?? Find.ByTag("Ticket")?.Get<Button>();
        return card is null || submit is null ? null : new(session, canvas, card, submit);
    }
}
