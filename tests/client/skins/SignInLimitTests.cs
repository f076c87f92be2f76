/*
 * Checks the time limits of signing in, on simulated evenings that start at the sign-in card. A
 * test first decides how the server behaves: SilentLink stands in for the dialled connection, the
 * house delays its answer, or it is closed. It then signs in and moves time on with Seconds or
 * Stall, so a limit is tested by asserting on either side of it. State and Curtain, imported from
 * Skinned, look up the running scene at each read.
 */
using Salon.Client.Mirel.Core;
using Salon.Client.Skins;
using Salon.Engine;
using Salon.Net;
using static Salon.Client.Tests.Skins.Skinned;

namespace Salon.Client.Tests.Skins;

public class SignInLimitTests
{
    /// <summary>
    /// With links false the connection is never reported as up, so the wait stays in Connecting and
    /// ends after 20 s. With links true the connection succeeds but no answer follows, so Verifying
    /// ends after 15 s.
    /// </summary>
    [Theory]
    [InlineData(false, false, LoginState.Connecting, 20, "Connecting to the server is taking too long")]
    [InlineData(false, true, LoginState.Connecting, 20, "Connecting to the server is taking too long")]
    [InlineData(true, false, LoginState.Verifying, 15, "Sign-in is taking longer")]
    [InlineData(true, true, LoginState.Verifying, 15, "Sign-in is taking longer")]
    public void After_a_silent_server_is_given_up_Enter_tries_again(
        bool links, bool byMouse, LoginState waiting, double limit, string message)
    {
        using var evening = Skinned.AtSignIn();
        // Kept so that the second attempt can dial the answering house again.
        var house = NetTransportFactory.Dial;
        NetTransportFactory.Dial = (_, _) => new SilentLink(links);
        evening.TypeCredentials();
        if (byMouse)
            evening.Click("Submit");
        else
            evening.Press(Key.Enter);
        // For the 20 s limit this checks at 19.8 s that the wait still runs, and at 20.8 s that
        // the message has appeared.
        evening.Seconds(limit - 0.2);
        Assert.Equal(waiting, State);
        evening.Seconds(1);
        Assert.StartsWith(message, Skinned.Status);

        NetTransportFactory.Dial = house;
        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");
    }

    [Fact]
    public void A_connection_lost_while_verifying_fails_after_two_seconds()
    {
        using var evening = Skinned.AtSignIn();
        NetTransportFactory.Dial = (_, _) => new SilentLink(links: true);
        evening.TypeCredentials();
        evening.Press(Key.Enter);
        evening.Seconds(1);
        // The loss has its own limit, counted from here: still Verifying after 1.9 s, failed after
        // 2.2 s, long before the 15 s allowed to a silent server.
        evening.Session.netServer.Disconnect();
        evening.Seconds(1.9);
        Assert.Equal(LoginState.Verifying, State);
        evening.Seconds(0.3);
        Assert.Equal(LoginState.SignInFailed, State);
    }

    [Fact]
    public void If_the_lobby_never_opens_the_sign_in_card_returns()
    {
        using var evening = Skinned.AtSignIn();
        evening.TypeCredentials();
        // A delay of 60 s lies far beyond the limit, which the asserts place between 9.9 and 10.9
        // s.
        evening.SignInAwaitingChips(seconds: 60);
        evening.Seconds(9.9);
        Assert.Equal((LoginState.Entering, 1f), (State, Curtain));
        evening.Seconds(1);
        Assert.Equal((LoginState.Timeout, 0f), (State, Curtain));

        evening.Click("Submit");
        evening.UntilScene("MainMenu");
    }

    [Fact]
    public void A_stalled_window_does_not_prolong_a_time_limit()
    {
        using var evening = Skinned.AtSignIn();
        NetTransportFactory.Dial = (_, _) => new SilentLink(links: false);
        evening.TypeCredentials();
        evening.Press(Key.Enter);
        // The 21 s pass in a single stall and exceed the 20 s limit, so the timeout must show
        // without any further time.
        evening.Stall(21);
        Assert.Equal(LoginState.Timeout, State);
    }

    [Fact]
    public void An_answer_that_arrived_during_a_stall_is_not_late()
    {
        using var evening = Skinned.AtSignIn();
        evening.TypeCredentials();
        evening.SignInAwaitingChips(seconds: 5);
        evening.Seconds(1);
        // The chips are due after 5 s, inside the stall. Although 30 s is longer than the lobby
        // may take, the answer has to count before the limit does.
        evening.Stall(30);
        evening.UntilScene("MainMenu", within: 1);
        evening.Seconds(2);
        Assert.Equal((0f, "10,000"), (Curtain, TestHost.Text("Value")));
    }

    [Fact]
    public void A_second_failure_after_more_than_a_minute_does_not_mean_maintenance()
    {
        using var evening = Skinned.AtSignIn();
        evening.House.IsClosed = true;
        evening.TypeCredentials();
        evening.Press(Key.Enter);
        evening.Seconds(1);
        // The stall puts more than a minute between the failures, so the second is again a
        // NetworkError and not ServerUnavailable.
        evening.Stall(61);
        evening.Press(Key.Enter);
        evening.Seconds(1);
        Assert.Equal(LoginState.NetworkError, State);
    }

    [Fact]
    public void The_hint_at_the_switch_disappears_by_itself()
    {
        using var evening = Skinned.AtSignIn();
        evening.Seconds(2);
        evening.Click("rememberme");
        // The hint is still there 2.2 s after the click and gone after 3.2 s.
        evening.Seconds(2.2);
        Assert.Contains("enable Remember me", Skinned.Status);
        evening.Seconds(1);
        Assert.DoesNotContain("Remember me", Skinned.Status);
    }

    /// <summary>
    /// A stall of 14 s stays below the limit and the skin's card opens; 15.5 s exceeds it. The
    /// second value is both the expected number of log lines and the choice of screen.
    /// </summary>
    [Theory]
    [InlineData(14, 0)]
    [InlineData(15.5, 1)]
    public void After_fifteen_seconds_without_a_sign_in_screen_the_classic_one_opens(double stall, int fallbacks)
    {
        using var evening = Skinned.InLobby();
        Find.ByType<LobbyScript>()!.Exit();
        evening.UntilScene("Loading");
        evening.Step();
        evening.Stall(stall);
        evening.Seconds(2);

        Assert.Equal(fallbacks, Log.Recent.Count(line => line.Text.Contains("login not built after 15 s")));
        Assert.Equal((0f, fallbacks == 0, fallbacks == 1), (Curtain, TestHost.Sees("MirelTitle"), evening.Session.errorLabel.Enabled));
        evening.TypeCredentials();
        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");
    }
}
