/*
 * Follows the player through the sign-in card: typing, refusals, status messages, dialogs, the
 * remembered password and the fallback to the classic screen. Each test starts an evening with
 * Skinned.AtSignIn, acts through keys, clicks or the session's own labels, lets time pass and
 * reads what is shown. Changes to the scene that the skin must find when it starts go in through
 * the scenes callback. Where signing in should work, reaching MainMenu is the proof.
 */
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Client.Skins;
using Salon.Engine;
using Salon.Net;
using static Salon.Client.Tests.Skins.Skinned;

namespace Salon.Client.Tests.Skins;

public class SignInTests
{
    [Fact]
    public void The_fields_accept_keys_during_the_intro_and_the_curtain_stays_until_the_lobby_opens()
    {
        using var evening = Skinned.AtSignIn();
        Assert.True(Find.ByType<MirelBadge>()!.IntroRunning);
        evening.TypeCredentials();
        evening.SignInAwaitingChips(seconds: 1);
        // The chips are held back for 1 s, so at 0.9 s the sign-in is accepted but the lobby
        // cannot open yet.
        evening.Seconds(0.9);
        Assert.Equal((LoginState.Entering, "WELCOME", 1f), (State, TestHost.Text("Submit"), Curtain));

        evening.UntilScene("MainMenu");
        // The curtain is still opaque when the scene has already changed, which hides the switch.
        // A second later the object itself must be gone, not just transparent.
        Assert.Equal(1, Curtain);
        evening.Seconds(1);
        Assert.Null(Find.ByType<MirelLoginCurtain>());
        Assert.Equal("10,000", TestHost.Text("Value"));
        Skinned.AssertNoErrors();
    }

    /// <summary>
    /// The name column is what remains in the username field: a wrong password or a second device
    /// keeps it, the other refusals empty it. The last column is the field marked as wrong, or null
    /// if none is.
    /// </summary>
    [Theory]
    [InlineData(2, "Username not recognised.", "", "username")]
    [InlineData(3, "Incorrect password.", "ann", "password")]
    [InlineData(4, "This account has been blocked. Contact your administrator.", "", null)]
    [InlineData(6, "This account is already signed in on another device.", "ann", null)]
    [InlineData(28, "A newer version is required. Please update the app.", "", null)]
    [InlineData(32, "Your account needs attention. Contact your administrator.", "", null)]
    public void A_refusal_is_shown_until_the_player_types_again(short code, string message, string name, string? marked)
    {
        using var evening = Skinned.AtSignIn();
        evening.House.All.RefuseNextSignIn((GameServer.SignInCode)code);
        evening.TypeCredentials();
        evening.Click("Submit");
        evening.Seconds(1);

        Assert.Equal((message, name), (Skinned.Status, TestHost.Text("username")));
        // A field counts only if it shows the error and also has the cursor. When no field does,
        // Find returns null and so does the whole expression, which matches the null rows.
        Assert.Equal(marked, Find.AllByType<MirelField>().Find(field => field.HasError && field.Input.Editing)?.Name);
        evening.Type("x");
        Assert.Equal(LoginState.Idle, State);
    }

    /// <summary>
    /// Known texts of the session are translated, and an unlisted error number becomes the general
    /// failure message. A text the card does not know passes unchanged, with its tags shown as
    /// plain characters.
    /// </summary>
    [Theory]
    [InlineData("Please Wait Establishing A Connection..", "Connecting to the server…", "CONNECTING")]
    [InlineData("Connection Established..", "Connected", "CONNECTING")]
    [InlineData("Checking Entered Credentials..", "Verifying your credentials…", "VERIFYING")]
    [InlineData("Username and Password should not be empty", "Enter your username and password.", "SIGN IN")]
    [InlineData("Maintenance", "The lounge is temporarily unavailable. Please try again shortly.", "SIGN IN")]
    [InlineData("Network is not Responded Properly..", "Connection timed out. Please sign in again.", "SIGN IN")]
    [InlineData("Login failed (error 99). Please try again", "Sign-in failed. Please try again.", "SIGN IN")]
    [InlineData("<b>Something</b> new", "<b>Something</b> new", "SIGN IN")]
    public void The_card_shows_the_sessions_messages(string text, string message, string button)
    {
        using var evening = Skinned.AtSignIn();
        // Writing to the session's label takes the place of a server, because the card derives
        // both its message and its button text from it.
        evening.Session.errorLabel.Text = text;
        evening.Seconds(1.5);
        Assert.Equal((message, button), (Skinned.Status, TestHost.Text("Submit")));
    }

    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Mirel)]
    [InlineData(ModernUiBootstrap.Skin.Modern)]
    [InlineData(ModernUiBootstrap.Skin.Classic)]
    public void An_unreadable_balance_leads_back_to_the_sign_in_card_with_a_message(ModernUiBootstrap.Skin skin)
    {
        using var evening = Skinned.AtSignIn(skin);
        // Three balances that must be rejected: text instead of a number, a negative number and
        // one that is far too large.
        foreach (var balance in (string[])["""["s","10000"]""", """["d",-1]""", """["d",1e300]"""])
        {
            // Rewrites the balance on its way to the client. Frames without that exact text pass
            // unchanged, so the sign-in itself proceeds normally.
            evening.House.Relay = frame => frame.Replace("""["d",10000]""", balance);
            var before = Scenes.Active;
            evening.TypeCredentials();
            evening.Press(Key.Enter);
            // The evening starts in Loading and must end there too, so the name alone would not
            // show that anything had happened. A change of the active scene does.
            evening.Until(() => Scenes.Active != before, 5, "an end");
            evening.Seconds(1.5);
            Assert.Equal("Loading", Evening.Scene);
            Assert.Contains(TestHost.DrawnGraphics(), drawn => drawn.Text.StartsWith("Your session ended"));
        }
        // Passes frames on untouched again: after three broken sessions the same client must still
        // be able to sign in.
        evening.House.Relay = frame => frame;
        evening.TypeCredentials();
        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");
        Skinned.AssertNoErrors();
    }

    [Fact]
    public void The_card_shows_the_whole_reason_why_there_is_no_house()
    {
        const string why =
            "The accounts are damaged. Restore a copy or, to start afresh, move away ~/.local/share/salon/house/accounts.db.";
        using var evening = Skinned.AtSignIn();
        for (var attempt = 1; attempt <= 2; attempt++)
        {
            Find.ByName("textbg")!.GetInChildren<Label>()!.Text = why;
            // The number of trailing spaces differs per attempt, so the second pass is a real
            // change of the label's text and the card has to show the reason again.
            evening.Session.errorLabel.Text = "Can't connect to server!" + new string(' ', attempt);
            evening.Seconds(1.5);
            Assert.Equal(why, Skinned.Status);
        }
        foreach (var window in (System.Numerics.Vector2[])[new(1280, 720), new(640, 480)])
        {
            Screen.Window = window;
            evening.Seconds(0.5);
            var line = Find.ByName("Line1")!.Get<Label>()!;
            // The text needs no more height than its line has, so nothing of the long reason is
            // cut off, even at 640 by 480.
            Assert.InRange(line.PreferredHeight, 1, line.Rect.Height);
            const float frame = 16;
            var card = TestHost.Shown("userinfobg");
            // The line and the card have separate local coordinates, so the line's lower edge goes
            // through world space into those of the card. It must lie at least 21 units, the frame
            // of 16 plus 5, above the card's lower edge.
            var bottom = card.ToLocal(line.Node.ToWorld(new(0, line.Rect.Area.Bottom, 0))).Y;
            Assert.InRange(bottom - card.Rect!.Area.Bottom, frame + 5, 100);
        }
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void With_a_room_given_at_the_start_too_the_player_reads_why_there_is_no_house(ModernUiBootstrap.Skin skin)
    {
        const string why = "Another program uses port 9934.";
        // Sets up the failure before the test takes over: the reason is in its label, each
        // connection is cut, and a room is requested. The test itself enters nothing, yet the
        // reason must be drawn in every skin.
        using var evening = Skinned.AtSignIn(skin, scenes: () => StartUp.After(() =>
        {
            Find.ByName("textbg")!.GetInChildren<Label>()!.Text = why;
            NetTransportFactory.Dial = (_, _) => new MemoryTransport(line => line.Cut(), Time.Clock);
            StraightToTable.Begin("ERoulette", allowsGuests: true);
        }));
        evening.Seconds(3);
        Assert.Contains(TestHost.DrawnGraphics(), drawn => drawn.Text == why);
    }

    [Fact]
    public void Enter_with_an_empty_field_selects_that_field()
    {
        using var evening = Skinned.AtSignIn();
        evening.Type(Evening.Player);
        evening.Press(Key.Enter);
        evening.Seconds(0.5);
        Assert.Equal(LoginState.EmptyFields, State);

        // No Tab is pressed here. The password reaches its field only because the failed Enter
        // moved the cursor there, and the sign-in that follows proves it.
        evening.Type(Evening.Password);
        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");
    }

    [Fact]
    public void Two_failures_within_a_minute_are_reported_as_maintenance()
    {
        using var evening = Skinned.AtSignIn();
        evening.House.IsClosed = true;
        evening.TypeCredentials();
        evening.Press(Key.Enter);
        evening.Seconds(1);
        Assert.Equal(("Can't reach the server.", "TRY AGAIN"), (Skinned.Status, TestHost.Text("Submit")));

        // The second failure comes about a second after the first, well within the minute, and
        // therefore changes the state to ServerUnavailable.
        evening.Click("Submit");
        evening.Seconds(1);
        Assert.Equal(LoginState.ServerUnavailable, State);
    }

    [Fact]
    public void Enter_in_the_quit_dialog_does_not_sign_in()
    {
        using var evening = Skinned.AtSignIn();
        evening.TypeCredentials();
        // The first Escape opens no dialog; it takes a second one to ask about quitting.
        evening.Press(Key.Escape);
        Assert.Null(MirelModal.Top);
        evening.Press(Key.Escape);
        // Enter picks the dialog's preselected answer, which is to stay. The state remains Idle
        // and the cursor returns to the password field, so the key did not reach the card as well.
        evening.Press(Key.Enter);
        evening.Seconds(1);
        Assert.Equal((LoginState.Idle, null, "password"), (State, MirelModal.Top, Selection.Current?.Name));

        evening.Press(Key.Escape);
        evening.Press(Key.Escape);
        // Tab moves from the preselected answer to the one that quits.
        evening.Press(Key.Tab);
        evening.Press(Key.Enter);
        Assert.True(Game.QuitAsked);
    }

    [Fact]
    public void The_update_dialog_has_the_keyboard_focus_and_only_its_button_closes_it()
    {
        using var evening = Skinned.AtSignIn();
        evening.Seconds(2);
        evening.TypeCredentials();
        evening.Session.showupdates!.Active = true;
        evening.Seconds(0.5);
        Assert.Equal(("UPDATE NOW", false), (TestHost.Text("ok"), TestHost.Sees("quitapp")));

        // Neither a press beside the dialog nor typing may get through. The final comparison of
        // the password would reveal a stray x.
        TestHost.Shown("Scrim").Get<Button>()!.Press();
        evening.Type("x");
        // Escape puts the quit question on top of the update dialog, with Stay selected. The next
        // Escape closes that question alone and leaves the update dialog as the top one.
        evening.Press(Key.Escape);
        Assert.Equal("Stay", Selection.Current?.Name);
        evening.Press(Key.Escape);
        evening.Seconds(0.5);
        Assert.Equal("updating", MirelModal.Top?.Name);

        evening.Press(Key.Enter);
        evening.Seconds(0.5);
        Assert.Equal((null, LoginState.Idle, Evening.Password), (MirelModal.Top, State, TestHost.Text("password")));
        Assert.Equal("password", Selection.Current?.Name);
    }

    /// <summary>
    /// At 1280 the centre is 374, left of the window's middle at 640. At 960 it is 480, exactly the
    /// middle of the window.
    /// </summary>
    [Theory]
    [InlineData(1280, 374)]
    [InlineData(960, 480)]
    public void The_update_dialog_is_centred_on_the_stage_if_there_is_room(int width, float centre)
    {
        using var evening = Skinned.AtSignIn();
        Screen.Window = new(width, 720);
        evening.Session.showupdates!.Active = true;
        evening.Seconds(0.5);
        var dialog = TestHost.Shown("updating");
        var place = dialog.GetInParents<Canvas>()!.ToScreen(dialog.Position);
        // The window is shared by the whole process, so it is set back before the assert can fail,
        // but only after the position has been converted with the tested width.
        Screen.Window = new(1280, 720);

        Assert.Equal(centre, place.X, 0.1f);
    }

    [Fact]
    public void A_remembered_password_is_not_shown()
    {
        // Both evenings use this folder, which is how the password saved by the first reaches the
        // second.
        using var folder = new Session.TemporaryFolder();
        using (var first = Skinned.AtSignIn(folder: folder.Path))
        {
            first.Seconds(2);
            first.Click("rememberme");
            first.Seconds(1);
            Assert.Contains("enable Remember me", Skinned.Status);
            first.TypeCredentials();
            // The earlier click, with empty fields, only produced the hint. Now that both fields
            // are filled, the click switches remembering on.
            first.Click("rememberme");
            first.Press(Key.Enter);
            first.UntilScene("MainMenu");
        }
        using var evening = Skinned.AtSignIn(folder: folder.Path);
        evening.Seconds(2);
        evening.Click("password");
        evening.Press(Key.End);
        // The x is added behind the remembered password. Because the field still contains that
        // password, the eye that would reveal it stays hidden.
        evening.Type("x");
        Assert.Equal((Evening.Password + "x", false), (TestHost.Text("password"), TestHost.Sees("Eye")));

        Clipboard.Text = "new";
        // Pasting over the whole selection leaves nothing of the remembered password, so the eye
        // returns and may show the text.
        evening.Press(Key.A, Key.Control);
        evening.Press(Key.V, Key.Control);
        evening.Click("Eye");
        Assert.Equal(TextKind.Standard, evening.Session.password.Kind);
    }

    [Fact]
    public void Without_a_sign_in_button_the_classic_screen_stays()
    {
        // The button is removed before the skin looks for it, so the skin must give up and leave
        // the classic screen in use, recognisable by its enabled errorLabel.
        using var evening = Skinned.AtSignIn(scenes: () => StartUp.After(() => Find.ByName("Submit")!.Destroy()));
        evening.Seconds(1);

        Assert.Single(Log.Recent, line => line.Text.EndsWith("the original login stays", StringComparison.Ordinal));
        Assert.Equal((0f, true), (Curtain, evening.Session.errorLabel.Enabled));
    }

    [Fact]
    public void After_an_error_in_the_skin_the_player_can_still_sign_in()
    {
        // Here the button exists but lacks a rectangle, so the skin fails on it and has to restore
        // the classic screen, which must then work for a complete sign-in.
        using var evening = Skinned.AtSignIn(
            scenes: () => StartUp.After(() => Find.ByType<NetworkManager>()!.buttonok = ButtonWithoutRectangle()));
        evening.Seconds(1);
        Assert.Single(Log.Recent, line => line.Text.EndsWith("the original login is back", StringComparison.Ordinal));
        Assert.Equal((0f, true), (Curtain, evening.Session.errorLabel.Enabled));

        evening.TypeCredentials();
        evening.Click("Submit");
        evening.UntilScene("MainMenu");

        static Node ButtonWithoutRectangle() => new Node("ok") { Active = false }.Add<Button>().Node;
    }
}
