/*
 * Runs the sign-in through a whole client, from keys and clicks to the lobby or a message. Each
 * test makes its own Evening, which holds the client and the house that answers it, and then reads
 * the screen through TestHost. Status and Fields look the texts up at each call, so they show the
 * screen of the moment. Tests about remembering run several evenings one after another on one
 * TemporaryFolder, which carries the saved settings from one to the next.
 */
using Salon.Engine;
using Salon.GameServer;

namespace Salon.Client.Tests.Session;

public class SignInTests
{
    static string Status => TestHost.Text("status");

    static (string, string) Fields => (TestHost.Text("username"), TestHost.Text("password"));

    [Fact]
    public void A_player_can_sign_in_with_the_keyboard_alone()
    {
        using var evening = new Evening(balance: 1234.5);
        evening.Type(" Ann ");
        evening.Press(Key.Tab);
        evening.Type(Evening.Password);
        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");

        Assert.Equal((" Ann ", "1234.5"), (TestHost.Text("PlayerName"), TestHost.Text("Balance")));
        // The screen keeps the name as it was typed, while the house hears it trimmed and in lower
        // case.
        Assert.Contains("\"ann\"", evening.House.Heard[0]);
    }

    [Fact]
    public void A_new_name_gets_an_account()
    {
        using var evening = new Evening();
        evening.SignIn("Zoe", "  a b ");
        Assert.Equal("10000", TestHost.Text("Balance"));
        evening.Click("Exit");
        evening.UntilScene("Loading");
        // The name now comes in lower case and the password with the same spaces, so this asks for
        // the account made above.
        evening.SignIn("zoe", "  a b ");
    }

    /// <summary>
    /// The bare codes 33 and 5 must lead to the same words as AskAdministrator.
    /// </summary>
    [Theory]
    [InlineData(SignInCode.UnknownName, "Invalid user name")]
    [InlineData(SignInCode.WrongPassword, "Invalid password")]
    [InlineData(SignInCode.Banned, "User is banned, denied to login")]
    [InlineData(SignInCode.AlreadySignedIn, "User already logged")]
    [InlineData(SignInCode.OldVersion, "Please Use The Latest Version To Proceed")]
    [InlineData(SignInCode.AskAdministrator, "Please contact administrator")]
    [InlineData((SignInCode)33, "Please contact administrator")]
    [InlineData((SignInCode)5, "Please contact administrator")]
    public void A_refusal_says_why_and_lets_the_player_try_again(SignInCode code, string status)
    {
        using var evening = new Evening();
        evening.House.All.RefuseNextSignIn(code);
        Try(evening, "ann", Evening.Password);

        // A wrong password costs only the password; the other refusals here clear the name too.
        var name = code == SignInCode.WrongPassword ? "ann" : "";
        Assert.Equal((status, (name, "")), (Status, Fields));
        Assert.False(evening.Session.netServer.IsConnected);
        // Nothing is clicked before typing, so the focus must already be in the name if that was
        // cleared, and otherwise in the password.
        if (name == "")
        {
            evening.Type("ann");
            evening.Press(Key.Tab);
        }
        evening.Type(Evening.Password);
        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("ann", "  ")]
    [InlineData("  ", "secret")]
    public void Empty_fields_are_not_sent(string name, string password)
    {
        using var evening = new Evening();
        Try(evening, name, password);
        // Blanks alone count as empty: "ann" with two spaces is stopped before a connection is
        // made, and both fields keep what they held.
        Assert.Equal(("Username and Password should not be empty", (name, password)), (Status, Fields));
        Assert.False(evening.Session.netServer.IsConnected);
    }

    [Fact]
    public void The_player_is_told_if_there_is_no_house()
    {
        using var evening = new Evening();
        evening.House.IsClosed = true;
        Try(evening, "ann", Evening.Password);
        Assert.Equal("Can't connect to server! \n Please check your Internet connection \n and Restart your application", Status);

        evening.House.IsClosed = false;
        // Enter alone is enough, because the failed attempt left name and password in their
        // fields.
        evening.Press(Key.Enter);
        evening.UntilScene("MainMenu");
    }

    [Fact]
    public void The_player_is_remembered_until_he_switches_it_off()
    {
        using var folder = new TemporaryFolder();
        using (var evening = new Evening(folder: folder.Path))
        {
            Assert.False(evening.Session.rememberMeToggle.Interactable);
            (evening.Session.userName.Text, evening.Session.password.Text) = ("Ann", Evening.Password);
            evening.Click("password");
            // Tab leads from the password to the toggle, Space switches it on, and Enter signs in
            // from there.
            evening.Press(Key.Tab);
            evening.Press(Key.Space);
            evening.Press(Key.Enter);
            evening.UntilScene("MainMenu");
        }
        Assert.DoesNotContain(Evening.Password, folder.Read("preferences.json"));
        using (var evening = new Evening(folder: folder.Path))
        {
            Assert.Equal(("Ann", Evening.Password), (evening.Session.userName.Text, evening.Session.password.Text));
            Assert.True(evening.Session.rememberMeToggle.On);
            // The toggle starts switched on here, so this click switches it off, and the sign-in
            // that follows must forget the stored account.
            evening.Click("rememberme");
            evening.Press(Key.Enter);
            evening.UntilScene("MainMenu");
        }
        using (new Evening(folder: folder.Path))
            Assert.Equal(("", ""), Fields);
    }

    [Fact]
    public void If_the_key_for_passwords_cannot_be_saved_the_player_signs_in_without_being_remembered()
    {
        using var folder = new TemporaryFolder();
        // A directory takes the name that the key file needs, so saving the key fails until it is
        // removed.
        var barrier = Directory.CreateDirectory(Path.Combine(folder.Path, "key"));
        SignInRemembered(folder.Path);
        Assert.Contains(Log.Recent, line => line.Text.StartsWith("Passwords can't be remembered: ", StringComparison.Ordinal));
        using (new Evening(folder: folder.Path))
            Assert.Equal(("", ""), Fields);

        barrier.Delete();
        SignInRemembered(folder.Path);
        using (new Evening(folder: folder.Path))
            Assert.Equal(("ann", Evening.Password), Fields);

        static void SignInRemembered(string folder)
        {
            using var evening = new Evening(folder: folder);
            (evening.Session.userName.Text, evening.Session.password.Text) = ("ann", Evening.Password);
            evening.Click("rememberme");
            evening.Press(Key.Enter);
            evening.UntilScene("MainMenu");
        }
    }

    [Fact]
    public void Another_name_gets_no_remembered_password()
    {
        using var folder = new TemporaryFolder();
        folder.Write("preferences.json", """{ "userID": "Ann", "passWord": "open sesame", "remember": 1 }""");
        using var evening = new Evening(folder: folder.Path);
        Assert.True(evening.Session.rememberMeToggle.On);
        // The file was written with a readable password; merely starting the client must have
        // replaced it.
        Assert.DoesNotContain("sesame", folder.Read("preferences.json"));
        evening.Click("username");
        evening.Type("x");
        Assert.False(evening.Session.rememberMeToggle.On);
        Assert.Equal("", evening.Session.password.Text);
    }

    /// <summary>
    /// Submits by mouse and leaves 0.2 s for the answer to reach the screen.
    /// </summary>
    static void Try(Evening evening, string name, string password)
    {
        (evening.Session.userName.Text, evening.Session.password.Text) = (name, password);
        evening.Click("Submit");
        evening.Seconds(0.2);
    }
}
