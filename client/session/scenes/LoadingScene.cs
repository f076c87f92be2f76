/*
 * Builds the sign-in scene in code. Build creates the session component first, because the later
 * steps store their fields, labels and buttons in it and wire clicks to its methods. The card
 * holds the name, password and status texts; around it come the exit, the small print and the
 * update notice, which has a scrim of its own. Positions on the canvas are centres measured from
 * an anchor, y upwards, while parts inside a window are placed from its upper left.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Session;

/// The sign-in. Other classes find its parts by their names.
static class LoadingScene
{
    /// <summary>
    /// Side is the margin left and right, so fields and the button are 428 - 2 × 44 = 340 wide.
    /// </summary>
    const float CardWidth = 428, CardHeight = 456, Side = 44;

    static readonly System.Numerics.Vector2
        middle = new(0.5f, 0.5f), lowerLeft = default, lowerRight = new(1, 0), upperRight = new(1, 1), foot = new(0.5f, 0);

    public static void Build()
    {
        var session = new Node("NetworkManager") { Tag = "NetworkManager" }.Add<NetworkManager>();
        var canvas = Hall.Open(Felts.Emerald, new(640, 344));
        AddName(canvas);
        AddCard(canvas, session);
        AddExit(canvas, session);
        AddSmallPrint(canvas);
        AddUpdateNotice(canvas, session);
    }

    static void AddName(Node canvas)
    {
        var name = canvas.AddGoldText("Name", new TextStyle(TextStyle.Display, 44, 18), "SALON");
        name.Rect.Place(middle, 9, 300, 400, 60);
    }

    static void AddCard(Node canvas, NetworkManager session)
    {
        var card = canvas.AddWindow("userinfobg", CardWidth, CardHeight, "Title", "SIGN IN");
        card.Rect!.AnchoredPosition = new(0, 8);
        var keystone = card.AddPainted("avatar", Painted.Get("keystone", KeystonePainter.Paint));
        // Half of its 64 units stand above the card's edge, and 428 / 2 - 32 = 182 centres it.
        keystone.Rect.At(CardWidth / 2 - 32, -32, 64, 64);

        session.userName = AddField(card, "username", "NAME", 94, TextKind.Standard);
        session.password = AddField(card, "password", "PASSWORD", 172, TextKind.Password);
        session.rememberMeToggle = SalonToggle.Add<RememberSwitch>(card, "rememberme", "Remember me");
        // The column is packed by hand: the password field ends at 172 + 20 + 44 = 236, this
        // toggle spans 254 to 282, the button 300 to 354, and the status starts at 358. Moving one
        // part means moving those below it.
        session.rememberMeToggle.Rect.At(Side, 254, 200, 28);

        var submit = SalonButton.Add(card, "Submit", "Sign in", style: ButtonStyle.Gold);
        submit.Node.Tag = "Ticket";
        submit.Rect.At(Side, 300, CardWidth - 2 * Side, 54);
        submit.Clicked.Wire(session.LoginUser);

        session.errorLabel = AddStatus(card, "status");
        session.errorLabel.Node.Add<StatusInk>();
        // Lies exactly over the error label, so the two can't be read at the same time.
        // SignInFocus gets this label together with the session.
        var signOutNotice = AddStatus(card, "farewell", NetworkManager.TakeSignOutNotice());
        signOutNotice.Color = Palette.Warn.ToColor();
        card.Add<SignInFocus>(focus => (focus.Session, focus.SignOutNotice) = (session, signOutNotice));
        card.Add<SignInLimit>(limit => limit.Session = session);
    }

    /// <summary>
    /// Reaches 12 units past the fields on both sides, 364 wide, and ends at 430 in a card 456
    /// high.
    /// </summary>
    static Label AddStatus(Node card, string name, string text = "")
    {
        var status = card.AddWords(name, Words.Value, Words.QuietInk, text);
        status.Rect.At(Side - 12, 358, CardWidth - 2 * Side + 24, 72);
        status.LineSpacing = 1.1f;
        return status;
    }

    /// <summary>
    /// `y` is the top of the caption, and the field begins 20 below it. The name's caption at 94
    /// puts its field at 114 to 158.
    /// </summary>
    static TextField AddField(Node card, string name, string caption, float y, TextKind kind)
    {
        card.AddWords(name + "Caption", Words.Caption, Words.CaptionInk, caption, Anchor.MiddleLeft).Rect.At(Side + 2, y, 200, 16);
        var field = SalonField.Add(card, name, "", kind);
        field.KeepsKeyboard = true;
        field.Rect.At(Side, y + 20, CardWidth - 2 * Side, 44);
        return field;
    }

    static void AddExit(Node canvas, NetworkManager session)
    {
        var corner = Node.WithRect("logout", canvas);
        // The offsets are negative because the anchor is the upper right corner. The centre lies
        // 50 from the right edge and the width is 68, so 16 units stay free there, and 38 - 22 =
        // 16 at the top.
        corner.Rect!.Place(upperRight, -50, -38, 68, 44);
        var exit = SalonButton.Add(corner, "exit", "Exit", "close", ButtonStyle.Stacked);
        exit.Rect.Stretch();
        exit.Clicked.Wire(session.quitApp);
    }

    static void AddSmallPrint(Node canvas)
    {
        var age = Node.WithRect("age18+", canvas);
        // The centre at 148 with a width of 260 leaves 18 units to the left edge. The version, at
        // -118 and 200 wide, leaves the same 18 on the right.
        age.Rect!.Place(lowerLeft, 148, 40, 260, 40);
        age.AddGoldText("18+", new TextStyle(TextStyle.Display, 24), "18+", Anchor.MiddleLeft).Rect.At(0, 0, 60, 40);
        age.AddWords("red_Label", Words.Caption, Words.CaptionInk, "FOR ADULTS ONLY", Anchor.MiddleLeft).Rect.At(60, 2, 200, 18);
        age.AddWords("white_Label", Words.Small, Words.QuietInk, "Play for fun", Anchor.MiddleLeft).Rect.At(60, 20, 200, 18);

        var version = typeof(LoadingScene).Assembly.GetName().Version?.ToString(2);
        canvas.AddWords("Version_Text", Words.Small, Words.QuietInk, $"Version {version}", Anchor.MiddleRight)
            .Rect.Place(lowerRight, -118, 32, 200, 20);

        var notices = Node.WithRect("textbg", canvas);
        // Spans 74 to 118 from the foot, which clears the age notice that ends at 60.
        notices.Rect!.Place(foot, 0, 96, 720, 44);
        notices.AddWords("Text", Words.Text, Words.ButtonInk, SessionScenes.ShownNotices).Rect.Stretch();
    }

    static void AddUpdateNotice(Node canvas, NetworkManager session)
    {
        var scrim = Hall.AddScrim(canvas, "UpdateScrim");
        scrim.Active = false;
        var notice = canvas.AddWindow("updating", 440, 240, "Label", "UPDATE");
        // From here on the scrim follows the window, so code that switches the window needn't know
        // of it.
        notice.Add<ShowsAlso>(dialog => dialog.Other = scrim);
        // SocketSession.StartNotice looks a node up by this tag in order to hide it.
        notice.Tag = "Disable";
        var text = notice.AddWords("updatelabel", Words.Text, Words.ValueInk, "A new version is available.");
        text.Rect.At(40, 86, 360, 60);
        var take = SalonButton.Add(notice, "ok", "OK", style: ButtonStyle.Gold);
        take.Rect.At(130, 160, 180, 48);
        take.Clicked.Wire(session.takeUpdates);
        var quit = SalonButton.Add(notice, "quitapp", "Quit");
        // The same place as OK, so one of the two has to be inactive. Quit starts hidden, and
        // whoever shows it must hide OK.
        quit.Rect.At(130, 160, 180, 48);
        quit.Clicked.Wire(session.quitApp);
        quit.Node.Active = false;
        (session.updateslabel, session.buttonok, session.quitapp) = (text.Node, take.Node, quit.Node);
    }
}

/// Shows and hides another object together with its own.
sealed class ShowsAlso : Component
{
    public Node Other = null!;

    /// <summary>
    /// Other is used as soon as the component is enabled, so it is assigned in the callback of Add.
    /// </summary>
    protected override void OnEnable() => Other.Active = true;

    protected override void OnDisable() => Other.Active = false;
}

/// A toggle that only Space changes, as Enter always signs in.
sealed class RememberSwitch : Toggle
{
    public override void OnSubmit()
    {
        // Any other submit ends here, and the toggle keeps its state.
        if (Input.WentDown(Key.Space))
            base.OnSubmit();
    }
}
