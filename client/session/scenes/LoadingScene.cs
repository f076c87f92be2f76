using Salon.Engine;

namespace Salon.Client.Session;

/// The sign-in.
static class LoadingScene
{
    public static void Build()
    {
        var canvas = Node.WithRect("Canvas");
        canvas.Add<CanvasScaler>();
        canvas.Add<Canvas>();
        var session = new Node("NetworkManager") { Tag = "NetworkManager" }.Add<NetworkManager>();
        Node.WithRect("updating", canvas).Tag = "Disable";
        session.userName = Node.WithRect("UserName", canvas).Add<TextField>();
        session.password = Node.WithRect("Password", canvas).Add<TextField>();
        session.rememberMeToggle = Node.WithRect("Remember", canvas).Add<Toggle>();
        session.errorLabel = Node.WithRect("Status", canvas).Add<Label>();
        var submit = Node.WithRect("Submit", canvas);
        submit.Tag = "Ticket";
        submit.Add<Button>().Clicked.Wire(session.LoginUser);
    }
}
