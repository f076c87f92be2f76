/*
 * Signs in through the form in each skin and checks what is sent, where further keys land and what
 * the player is told. Most tests start with OnSlowLink, which leaves time to type between Enter
 * and the answer. They then wait for Attempt.IsOver, for House.Heard or for a scene, and type
 * again without a click to find out where the focus is. NetTransportFactory.Dial decides which
 * server a new link reaches, and the tests of failing links put the saved one back before they try
 * again.
 */
using Salon.Client.Skins;
using Salon.Engine;
using Salon.Net;
using Skin = Salon.Client.Skins.ModernUiBootstrap.Skin;

namespace Salon.Client.Tests.Skins;

/// What is true of every attempt to sign in, whatever the skin and however slow the link.
public class SignInAttemptTests
{
    [Theory]
    [ClassData(typeof(EverySkin))]
    public void What_is_sent_and_remembered_is_what_the_player_had_entered_when_he_pressed_Enter(Skin skin)
    {
        using var evening = OnSlowLink(skin);
        evening.TypeCredentials();
        evening.Click("rememberme");
        evening.Press(Key.Enter);
        // Long enough for Enter to take effect but shorter than the latency, so "x" and "y" are
        // typed while the attempt is under way.
        evening.Seconds(0.2);
        evening.Click("username");
        evening.Type("x");
        evening.Click("password");
        evening.Type("y");
        evening.UntilScene("MainMenu");
        evening.Seconds(2);

        // The raw string holds just the inner line, without indentation or line breaks. Neither
        // "x" nor "y" may be in what was sent.
        Assert.Contains("""
            "user":"ann","pass":"open sesame"
            """, evening.House.Heard[0]);
        Assert.Contains(TestHost.DrawnGraphics(), drawn => drawn.Text.Equals("ann", StringComparison.OrdinalIgnoreCase));
        // The stored password is not plain text, so it has to be opened before it can be compared.
        var remembered = (Preferences.GetString("userID"), Secrets.Open(Preferences.GetString("passWord")));
        Assert.Equal((Evening.Player, Evening.Password), remembered);
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void A_missing_password_is_asked_for_without_connecting_and_can_be_typed_at_once(Skin skin)
    {
        using var evening = OnSlowLink(skin);
        var links = 0;
        var dial = NetTransportFactory.Dial;
        // Counts each attempt to connect and passes it on to the previous dialler, so that the
        // sign-in at the end still works.
        NetTransportFactory.Dial = (host, port) =>
        {
            links++;
            return dial(host, port);
        };
        evening.Type(Evening.Player);
        evening.Press(Key.Enter);
        // The second Enter is pressed with the password still missing and must not connect either.
        evening.Press(Key.Enter);
        Assert.Equal(0, links);

        // Typed without a click, so the form must have moved the focus to the password by itself.
        evening.Type(Evening.Password);
        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");
        Assert.Equal(1, links);
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void A_refusal_keeps_what_the_player_has_retyped_and_his_place_in_it(Skin skin)
    {
        using var evening = OnSlowLink(skin);
        evening.TypeCredentials("a guess");
        evening.Press(Key.Enter);
        evening.Seconds(0.2);
        evening.Click("password");
        evening.Press(Key.A, Key.Control);
        evening.Type("open ");
        // IsConnected is also false before the link is up, so the wait needs the second condition:
        // the server has heard the request and the link is closed again.
        evening.Until(() => !evening.Session.netServer.IsConnected && evening.House.Heard.Count > 0);
        evening.Seconds(0.5);
        // Completes "open " after the refusal. A cleared field, a selected text or a moved caret
        // would each spoil the result.
        evening.Type("sesame");

        Assert.Equal(("ann", Evening.Password), (TestHost.Text("username"), TestHost.Text("password")));
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void After_a_wrong_password_a_player_who_is_correcting_his_name_can_go_on(Skin skin)
    {
        using var evening = OnSlowLink(skin);
        evening.TypeCredentials("a guess");
        evening.Press(Key.Enter);
        evening.Seconds(0.2);
        evening.Click("username");
        // With the caret before "ann", "jo" gives "joann". A caret moved to the end would give
        // "annjo", and a selected name just "jo".
        evening.Press(Key.Home);
        evening.Until(() => evening.Session.Attempt.IsOver);
        evening.Seconds(0.5);
        evening.Type("jo");
        Assert.Equal(("joann", ""), (TestHost.Text("username"), TestHost.Text("password")));
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void The_rest_of_a_password_that_was_sent_too_early_does_not_land_in_the_name(Skin skin)
    {
        using var evening = OnSlowLink(skin);
        // An unknown name empties the name field, which would normally be the one to go on with.
        // This player is still typing a password, though, so the focus must stay there.
        evening.House.All.RefuseNextSignIn(GameServer.SignInCode.UnknownName);
        evening.TypeCredentials("open");
        evening.Press(Key.Enter);
        evening.Type(" ses");
        evening.Until(() => evening.Session.Attempt.IsOver);
        // "a" comes at the very moment the attempt ends and "me" half a second later, so both must
        // find the same field. The " ses" from before the refusal is gone.
        evening.Type("a");
        evening.Seconds(0.5);
        evening.Type("me");
        Assert.Equal(("", "ame"), (TestHost.Text("username"), TestHost.Text("password")));
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void After_Remember_me_by_Space_a_refused_name_can_be_typed_again_at_once(Skin skin)
    {
        using var evening = OnSlowLink(skin);
        evening.House.All.RefuseNextSignIn(GameServer.SignInCode.UnknownName);
        evening.TypeCredentials();
        evening.Press(Key.Tab);
        // Tab has moved the focus from the password to the toggle, so the space switches it on
        // instead of being typed. As no text is being edited when the refusal comes, the focus may
        // go to the name.
        evening.Type(" ");
        Assert.True(evening.Session.rememberMeToggle.On);
        evening.Press(Key.Enter);
        evening.Until(() => evening.Session.Attempt.IsOver);
        evening.Seconds(0.5);
        evening.Type("bob");
        Assert.Equal(("bob", ""), (TestHost.Text("username"), TestHost.Text("password")));
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void A_password_that_is_corrected_while_the_wrong_one_is_being_checked_counts(Skin skin)
    {
        using var evening = OnSlowLink(skin);
        evening.TypeCredentials("a guess");
        evening.Press(Key.Enter);
        // Makes sure that the wrong password has reached the server before it is corrected. The
        // second Enter must then count, and the refusal of the first attempt must not stop it.
        evening.Until(() => evening.House.Heard.Count > 0);
        evening.Click("password");
        evening.Press(Key.A, Key.Control);
        evening.Type(Evening.Password);
        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void Pressing_Enter_again_and_again_delays_nothing(Skin skin)
    {
        using var evening = OnSlowLink(skin);
        evening.TypeCredentials();
        // Eight presses half a second apart take 4 seconds. If each began the attempt anew, none
        // could finish on this link, and the lobby would not be there when the loop ends.
        for (var i = 0; i < 8; i++)
        {
            evening.Press(Key.Enter);
            evening.Seconds(0.5);
        }
        Assert.Equal("MainMenu", Evening.Scene);
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void If_an_answer_does_not_come_the_player_is_told_within_30_seconds_and_Enter_tries_again(Skin skin)
    {
        const string message = "Sign-in is taking longer than expected. Tap SIGN IN to retry.";
        using var evening = Skinned.AtSignIn(skin);
        var house = NetTransportFactory.Dial;
        // The first case is a link on which no answer ever comes.
        NetTransportFactory.Dial = (_, _) => new SilentLink(links: true);
        evening.TypeCredentials();
        evening.Press(Key.Enter);
        evening.Seconds(30);
        Assert.Contains(TestHost.DrawnGraphics(), drawn => drawn.Text == message);

        NetTransportFactory.Dial = house;
        // In the second case the usual server is back, but the chips are held for 100 seconds, far
        // beyond the 30 in which the player must be told.
        evening.SignInAwaitingChips(seconds: 100);
        evening.Seconds(30);
        Assert.Contains(TestHost.DrawnGraphics(), drawn => drawn.Text == message);

        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void If_the_server_hangs_up_at_once_the_player_is_told_and_the_button_tries_again(Skin skin)
    {
        using var evening = Skinned.AtSignIn(skin);
        var house = NetTransportFactory.Dial;
        // The server greets and cuts the link at once, so the attempt fails without waiting for a
        // time limit.
        NetTransportFactory.Dial = (_, _) => new MemoryTransport(line =>
        {
            line.Deliver("""{"t":"hello","proto":1}""");
            line.Cut();
        }, Time.Clock);
        evening.TypeCredentials();
        evening.Press(Key.Enter);
        evening.Seconds(3);
        // Just the beginning is compared, so the test holds for any message that starts this way.
        Assert.Contains(TestHost.DrawnGraphics(), drawn => drawn.Text.StartsWith("Sign-in "));

        NetTransportFactory.Dial = house;
        evening.Click("Submit");
        evening.UntilScene("MainMenu");
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void A_click_beside_the_fields_leaves_the_player_typing_where_he_is(Skin skin)
    {
        using var evening = Skinned.AtSignIn(skin);
        evening.Seconds(2);
        evening.TypeCredentials("open sesame");
        // Puts the caret before the last letter. "x" and "y" land side by side there only if
        // neither click moves it, as a caret sent to the end would give "open sesamxey".
        evening.Press(Key.Left);
        ClickAtTheTopOf("userinfobg");
        evening.Type("x");
        // Not every skin has this button.
        if (TestHost.Sees("Eye"))
            evening.Click("Eye");
        evening.Type("y");
        Assert.Equal("open sesamxye", TestHost.Text("password"));

        // Removes "y" and "x" again, so that the right password is sent.
        evening.Press(Key.Backspace);
        evening.Press(Key.Backspace);
        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");
        evening.Seconds(2);
        evening.Click(Skinned.Part("Password"));
        evening.Seconds(0.5);
        evening.Type("ab");
        ClickAtTheTopOf("bg");
        evening.Type("c");
        Assert.Equal("abc", TestHost.Text("currentpassword"));

        // Clicks 100 units right of the window's centre and 12 from its top edge, where there is
        // no field. The point is worked out in the window's own coordinates and converted by way
        // of the world to the screen.
        void ClickAtTheTopOf(string window)
        {
            var area = TestHost.Shown(window).Rect!.Area;
            var node = TestHost.Shown(window);
            evening.Click(node.GetInParents<Canvas>()!.ToScreen(node.ToWorld(new(area.Center.X + 100, area.Top - 12, 0))));
        }
    }

    [Fact]
    public void Enter_at_a_table_that_has_lost_its_link_signs_the_same_player_in_again()
    {
        using var evening = OnSlowLink(Skin.Classic);
        evening.TypeCredentials();
        evening.Press(Key.Enter);
        evening.Seconds(0.2);
        evening.Click("username");
        // Changes the name in the form after it was sent, so signing in again from the form's text
        // would use the wrong player.
        evening.Type("x");
        evening.UntilScene("MainMenu");
        // The password changes during the session, so the one typed at the start no longer works,
        // and the new one must be used after the link is lost.
        evening.Session.sendChangePasswordRequest("ann", Evening.Password, "secret1", "secret1");
        evening.SitDown("ERoulette");
        evening.House.CutLink();
        evening.Until(() => !evening.Session.netServer.IsConnected);
        evening.Press(Key.Enter);
        // Heard[0] is the first message on the new link: "secret1" can't have been in the first
        // sign-in.
        evening.Until(() => evening.House.Heard.Count > 0);
        Assert.Contains("""
            "user":"ann","pass":"secret1"
            """, evening.House.Heard[0]);
    }

    /// <summary>
    /// The latency is set once the form is open, so it slows the attempt and not the start. The
    /// caller disposes the evening.
    /// </summary>
    static Evening OnSlowLink(Skin skin)
    {
        var evening = Skinned.AtSignIn(skin);
        evening.House.Latency = 1;
        return evening;
    }
}
