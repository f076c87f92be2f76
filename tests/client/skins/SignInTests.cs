using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Client.Skins;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Tests.Skins;

public class SignInTests
{
    static LoginState State => Find.ByType<MirelLoginSkin>()!.State;
    static float Curtain => Find.ByType<MirelLoginCurtain>()?.Opacity ?? 0;

    [Fact]
    public void The_fields_take_keys_during_the_intro_and_the_curtain_is_carried_into_the_lobby()
    {
        using var evening = Skinned.AtSignIn();
        Assert.True(Find.ByType<MirelBadge>()!.IntroRunning);
        evening.TypeCredentials();
        SignInAwaitingChips(evening, seconds: 1);
        evening.Seconds(0.9);
        Assert.Equal((LoginState.Entering, "WELCOME", 1f), (State, TestHost.Text("Submit"), Curtain));

        evening.UntilScene("MainMenu");
        Assert.Equal(1, Curtain);
        evening.Seconds(1);
        Assert.Null(Find.ByType<MirelLoginCurtain>());
        Assert.Equal("10,000", TestHost.Text("Value"));
        Skinned.AssertNoErrors();
    }

    [Theory]
    [InlineData(2, "Username not recognised.", "", "username")]
    [InlineData(3, "Incorrect password.", "ann", "password")]
    [InlineData(4, "This account has been blocked. Contact your administrator.", "", null)]
    [InlineData(6, "This account is already signed in on another device.", "ann", null)]
    [InlineData(28, "A newer version is required. Please update the app.", "", null)]
    [InlineData(32, "Your account needs attention. Contact your administrator.", "", null)]
    public void A_refusal_is_told_until_the_player_writes_again(short code, string message, string name, string? marked)
    {
        using var evening = Skinned.AtSignIn();
        evening.House.All.RefuseNextSignIn((GameServer.SignInCode)code);
        evening.TypeCredentials();
        evening.Click("Submit");
        evening.Seconds(1);

        Assert.Equal((message, name), (Skinned.Status, TestHost.Text("username")));
        Assert.Equal(marked, Find.AllByType<MirelField>().Find(field => field.HasError && field.Input.Editing)?.Name);
        evening.Type("x");
        Assert.Equal(LoginState.Idle, State);
    }

    [Fact]
    public void Enter_too_early_leads_to_the_empty_field()
    {
        using var evening = Skinned.AtSignIn();
        evening.Type(Evening.Player);
        evening.Press(Key.Enter);
        evening.Seconds(0.5);
        Assert.Equal(LoginState.EmptyFields, State);

        evening.Type(Evening.Password);
        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");
    }

    [Fact]
    public void No_house_twice_within_a_minute_is_maintenance()
    {
        using var evening = Skinned.AtSignIn();
        evening.House.IsClosed = true;
        evening.TypeCredentials();
        evening.Press(Key.Enter);
        evening.Seconds(1);
        Assert.Equal(("Can't reach the server.", "TRY AGAIN"), (Skinned.Status, TestHost.Text("Submit")));

        evening.Click("Submit");
        evening.Seconds(1);
        Assert.Equal(LoginState.ServerUnavailable, State);
    }

    [Theory]
    [InlineData(false, LoginState.Connecting, 20, "Connecting to the server is taking too long")]
    [InlineData(true, LoginState.Verifying, 15, "Sign-in is taking longer")]
    public void A_silent_server_is_given_up_and_Enter_tries_again(bool links, LoginState waiting, double limit, string message)
    {
        using var evening = Skinned.AtSignIn();
        var house = NetTransportFactory.Dial;
        NetTransportFactory.Dial = (_, _) => new SilentLink(links);
        evening.TypeCredentials();
        evening.Press(Key.Enter);
        evening.Seconds(limit - 0.2);
        Assert.Equal(waiting, State);
        evening.Seconds(1);
        Assert.StartsWith(message, Skinned.Status);

        NetTransportFactory.Dial = house;
        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");
    }

    [Fact]
    public void A_link_that_drops_while_verifying_fails_after_two_seconds()
    {
        using var evening = Skinned.AtSignIn();
        NetTransportFactory.Dial = (_, _) => new SilentLink(links: true);
        evening.TypeCredentials();
        evening.Press(Key.Enter);
        evening.Seconds(1);
        evening.Session.netServer.Disconnect();
        evening.Seconds(1.9);
        Assert.Equal(LoginState.Verifying, State);
        evening.Seconds(0.3);
        Assert.Equal(LoginState.SignInFailed, State);
    }

    [Fact]
    public void A_lobby_that_never_comes_gives_the_card_back()
    {
        using var evening = Skinned.AtSignIn();
        evening.TypeCredentials();
        SignInAwaitingChips(evening, seconds: 60);
        evening.Seconds(9.9);
        Assert.Equal((LoginState.Entering, 1f), (State, Curtain));
        evening.Seconds(1);
        Assert.Equal((LoginState.Timeout, 0f), (State, Curtain));

        evening.Click("Submit");
        evening.UntilScene("MainMenu");
    }

    [Fact]
    public void Enter_in_the_quit_dialog_is_no_sign_in()
    {
        using var evening = Skinned.AtSignIn();
        evening.TypeCredentials();
        evening.Press(Key.Escape);
        Assert.Null(MirelModal.Top);
        evening.Press(Key.Escape);
        evening.Press(Key.Enter);
        evening.Seconds(1);
        Assert.Equal((LoginState.Idle, null, "password"), (State, MirelModal.Top, Selection.Current?.Name));

        evening.Press(Key.Escape);
        evening.Press(Key.Escape);
        evening.Press(Key.Tab);
        evening.Press(Key.Enter);
        Assert.True(Game.QuitAsked);
    }

    [Fact]
    public void A_remembered_password_is_not_shown()
    {
        using var folder = new Session.TemporaryFolder();
        using (var first = Skinned.AtSignIn(folder: folder.Path))
        {
            first.Seconds(2);
            first.Click("rememberme");
            first.Seconds(1);
            Assert.Contains("enable Remember me", Skinned.Status);
            first.TypeCredentials();
            first.Click("rememberme");
            first.Press(Key.Enter);
            first.UntilScene("MainMenu");
        }
        using var evening = Skinned.AtSignIn(folder: folder.Path);
        evening.Seconds(2);
        evening.Click("password");
        evening.Press(Key.End);
        evening.Type("x");
        Assert.Equal((Evening.Password + "x", false), (TestHost.Text("password"), TestHost.Sees("Eye")));

        evening.Press(Key.A, Key.Control);
        evening.Type("new");
        evening.Click("Eye");
        Assert.Equal(TextKind.Standard, evening.Session.password.Kind);
    }

    [Fact]
    public void Without_its_button_the_classic_screen_stays()
    {
        using var evening = Skinned.AtSignIn(scenes: () => StartUp.After(() => Find.ByName("Submit")!.Destroy()));
        evening.Seconds(1);

        Assert.Single(Log.Recent, line => line.Text.EndsWith("the original login stays", StringComparison.Ordinal));
        Assert.Equal((0f, true), (Curtain, evening.Session.errorLabel.Enabled));
    }

    [Fact]
    public void After_an_error_in_building_one_can_still_sign_in()
    {
        using var evening = Skinned.AtSignIn(scenes: () => StartUp.After(() => Find.ByType<NetworkManager>()!.buttonok = ButtonWithoutRectangle()));
        evening.Seconds(1);
        Assert.Single(Log.Recent, line => line.Text.EndsWith("the original login is back", StringComparison.Ordinal));
        Assert.Equal((0f, true), (Curtain, evening.Session.errorLabel.Enabled));

        evening.TypeCredentials();
        evening.Click("Submit");
        evening.UntilScene("MainMenu");

        static Node ButtonWithoutRectangle() => new Node("ok") { Active = false }.Add<Button>().Node;
    }

    /// The house can be told to dawdle only once it knows the player.
    static void SignInAwaitingChips(Evening evening, double seconds)
    {
        evening.Session.LoginUser();
        evening.Session.netServer.AddEventListener(NetEvent.CONNECTION, _ => evening.House.Delay("chips", seconds));
    }

    /// A server that says nothing after the link is up, or not even that.
    sealed class SilentLink(bool links) : ITransport
    {
        bool told = !links;

        public void Open() { }
        public void Send(TransportMessage message) { }
        public void Close() { }

        public bool TryReceive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out TransportMessage? message)
        {
            (message, told) = (told ? null : new() { Kind = MessageKind.ConnectResult, Success = true }, true);
            return message is not null;
        }
    }
}
