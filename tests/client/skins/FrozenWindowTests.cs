/*
 * Sends keys and clicks while the client is frozen, then lets it run and checks that the input
 * took effect whole and in order. TypeAndEnterAtOnce types its text and adds Enter; a tab
 * character in the text moves to the next field. Values that were sent are read from the frames
 * the house heard, not from the screen.
 */
using Salon.Engine;
using Skin = Salon.Client.Skins.ModernUiBootstrap.Skin;

namespace Salon.Client.Tests.Skins;

/// The player types and presses Enter while the window is frozen.
public class FrozenWindowTests
{
    [Theory]
    [InlineData(Skin.Mirel)]
    [InlineData(Skin.Modern)]
    [InlineData(Skin.Classic)]
    public void The_sign_in_loses_nothing(Skin skin)
    {
        using var evening = Skinned.AtSignIn(skin);
        evening.TypeAndEnterAtOnce("zoe\tsecret1");
        evening.UntilScene("MainMenu");
        Assert.Contains("""
            "user":"zoe","pass":"secret1"
            """, evening.House.Heard[0]);
    }

    [Theory]
    [InlineData(Skin.Mirel)]
    [InlineData(Skin.Modern)]
    [InlineData(Skin.Classic)]
    public void Clicks_Shift_Tab_and_pasted_letters_keep_their_order(Skin skin)
    {
        using var evening = Skinned.AtSignIn(skin);
        Clipboard.Text = "secre";
        // Pasting secre and typing t1 gives secret1 only in that order, and zoe reaches the name
        // only if Shift+Tab is handled between the two texts.
        evening.WhileFrozen(() =>
        {
            evening.Click("password");
            evening.Press(Key.V, Key.Control);
            evening.Type("t1");
            evening.Press(Key.Tab, Key.Shift);
            evening.Type("zoe");
            evening.Click("Submit");
        });
        evening.UntilScene("MainMenu");
        Assert.Contains("""
            "user":"zoe","pass":"secret1"
            """, evening.House.Heard[0]);
    }

    [Theory]
    [InlineData(Skin.Mirel)]
    [InlineData(Skin.Modern)]
    [InlineData(Skin.Classic)]
    public void Space_and_Enter_on_Remember_me_remember_the_player(Skin skin)
    {
        using var evening = Skinned.AtSignIn(skin);
        evening.TypeCredentials();
        // The tab goes on to the toggle, the space switches it on, and the Enter that follows
        // signs in.
        evening.TypeAndEnterAtOnce("\t ");
        evening.UntilScene("MainMenu");
        Assert.Equal(Evening.Player, Preferences.GetString("userID"));
    }

    [Fact]
    public void After_a_refusal_the_whole_name_returns()
    {
        using var evening = Skinned.AtSignIn();
        evening.TypeAndEnterAtOnce("ann\ta guess");
        evening.Seconds(1);
        // The password was wrong, so the name must come back uncut, although it arrived in one
        // burst with the password.
        Assert.Equal(("Incorrect password.", "ann"), (Skinned.Status, TestHost.Text("username")));
    }

    [Theory]
    [InlineData(Skin.Mirel)]
    [InlineData(Skin.Modern)]
    [InlineData(Skin.Classic)]
    public void The_password_change_loses_nothing(Skin skin)
    {
        using var evening = Skinned.InLobby(skin: skin);
        evening.Click(Skinned.Part("Password"));
        evening.Seconds(0.5);
        evening.TypeAndEnterAtOnce($"{Evening.Password}\tsecret1\tsecret1");
        evening.Seconds(0.5);
        // The old password and both copies of the new one must each have reached their own field.
        Assert.Contains("""
            "UP":["s","open sesame"],"NP1":["s","secret1"],"NP2":["s","secret1"]
            """, evening.House.Heard.Last(frame => frame.Contains("CHANGE_PWD")));
    }
}
