/*
 * Follows a password change from entry to answer: which entries are refused, what is sent as
 * CHANGE_PWD, what happens when the answer is late or unreadable, and which password is
 * remembered. Change opens the panel, fills its three fields and normally submits them. The
 * outcome is read from the panel's text, the frames the house heard or the stored preferences, or
 * tried out by signing in again.
 */
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Tests.Session;

public class PasswordTests
{
    static string Answer => TestHost.Text("passupdatetext");

    /// <summary>
    /// The length check ignores blanks at the ends: " 12345  " has eight characters but counts as
    /// five. A repeated password of one blank counts as empty. "old" is not the right password
    /// either, yet those rows complain about the new or repeated one, so these are checked first.
    /// </summary>
    [Theory]
    [InlineData("", "", "", "Enter Current Password", "currentpassword")]
    [InlineData("old", "12345", "", "Enter New Password Minimum 6 Characters", "newpassword")]
    [InlineData("old", " 12345  ", "123456", "Enter New Password Minimum 6 Characters", "newpassword")]
    [InlineData("old", "123456", " ", "Enter Confirm Password", "confirmnewpassword")]
    [InlineData("old", "123456", "1234567", "New Password and Confirm Password Need to be Same", "confirmnewpassword")]
    [InlineData("wrong", "123456", "123456", "Invalid Old Password", "currentpassword")]
    public void A_wrong_entry_is_explained_and_changes_nothing(string old, string chosen, string repeated, string answer, string field)
    {
        using var evening = Evening.InLobby();
        Change(evening, old, chosen, repeated);
        Assert.Equal((answer, old), (Answer, TestHost.Text("currentpassword")));
        // Typing goes to the focused field, so this shows that the cursor was put where the
        // correction is needed and that the old entry there is replaced.
        evening.Type("other");
        Assert.Equal("other", TestHost.Text(field));
        // The former password must still work after a refused change.
        SignInAgain(evening, Evening.Password);
    }

    [Fact]
    public void From_then_on_only_the_new_password_works()
    {
        using var evening = Evening.InLobby();
        Change(evening, Evening.Password, "new one", "new one");
        // Pins the names and order of the fields as sent; each value travels with its type, "s"
        // for a string.
        Assert.Contains("""
            "CHANGE_PWD","p":{"UN":["s","ann"],"UP":["s","open sesame"],"NP1":["s","new one"],"NP2":["s","new one"]}
            """, evening.House.Heard.Last(frame => frame.Contains("CHANGE_PWD")));
        Assert.Equal(("<color=#11F02EFF>Successfully New Password Updated</color>", ""), (Answer, TestHost.Text("currentpassword")));
        evening.Press(Key.Escape);
        Assert.False(TestHost.Sees("changepass"));
        SignInAgain(evening, "new one");
    }

    /// <summary>
    /// Blanks are ignored for the length only, not when comparing or sending: "newpass1 " and
    /// "newpass1" are unequal, and the later sign-in needs the blank.
    /// </summary>
    [Fact]
    public void Blanks_at_its_ends_belong_to_a_password()
    {
        using var evening = new Evening();
        evening.SignIn("zoe", " pass word ");
        Change(evening, " pass word ", "newpass1 ", "newpass1");
        Assert.Equal("New Password and Confirm Password Need to be Same", Answer);
        evening.Press(Key.Escape);
        Change(evening, " pass word ", "newpass1 ", "newpass1 ");
        Assert.Contains("Successfully", Answer);
        evening.Session.reLoadLoginScreen();
        evening.UntilScene("Loading");
        evening.SignIn("zoe", "newpass1 ");
    }

    /// <summary>
    /// A second request would carry a password that is outdated by then, and its refusal could
    /// replace the success text.
    /// </summary>
    [Fact]
    public void Pressing_the_button_twice_changes_the_password_once()
    {
        using var evening = Evening.InLobby();
        Change(evening, Evening.Password, "new one", "new one", submit: false);
        evening.Click("updateButton");
        evening.Click("updateButton");
        evening.Frames(5);
        Assert.Contains("Successfully", Answer);
    }

    [Fact]
    public void The_player_is_told_if_there_is_no_answer()
    {
        using var evening = Evening.InLobby();
        // The answer is due at 12 seconds, so the text seen at about 10.5 comes from the client's
        // own time limit.
        evening.House.Delay("CHANGE_PWD_RES", 12);
        Change(evening, Evening.Password, "new one", "new one");
        evening.Seconds(10.5);
        Assert.Equal("Password not updated. Please try again.", Answer);
    }

    [Fact]
    public void Of_two_pending_changes_the_accepted_one_is_remembered()
    {
        using var evening = Evening.InLobby();
        // Makes the preferences name this player, whose stored password is checked at the end.
        Preferences.Set("userID", evening.Session.userID);
        evening.House.Delay("CHANGE_PWD_RES", 3);
        Change(evening, Evening.Password, "new one", "new one");
        // Closes the panel while the first request is pending, so that Change can open it again.
        evening.Click("cancelButton");
        Change(evening, Evening.Password, "another", "another");
        evening.Seconds(4);
        Assert.Equal(2, evening.House.Heard.Count(frame => frame.Contains("CHANGE_PWD")));
        // The first change makes the current password given in the second one wrong, so only "new
        // one" is accepted. The client must match each answer to its own request rather than store
        // what was typed last.
        Assert.Equal("new one", Secrets.Open(Preferences.GetString("passWord")));
    }

    [Fact]
    public void An_unreadable_answer_does_not_mix_up_the_next_ones_password()
    {
        using var evening = Evening.InLobby();
        Preferences.Set("userID", evening.Session.userID);
        // Turns the boolean in the refusal into a string, so the client cannot read it as sent. It
        // must still drop "first one", or the next success would store that.
        evening.House.Relay = frame => frame.Replace("""["b",false]""", """["s","x"]""");
        Change(evening, "wrong", "first one", "first one");
        evening.House.Relay = frame => frame;
        evening.Click("cancelButton");
        Change(evening, Evening.Password, "new one", "new one");
        Assert.Equal("new one", Secrets.Open(Preferences.GetString("passWord")));
    }

    /// <summary>
    /// The first Evening is disposed before the second reads the same folder, so only what was
    /// written to disk carries over. Ann must return with her new password even if the file was
    /// rewritten for Bob in between.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_remembered_player_returns_with_the_new_password(bool isAnotherRememberedMeanwhile)
    {
        using var folder = new TemporaryFolder();
        folder.Write("preferences.json", $$"""{ "userID": "Ann", "passWord": "{{Evening.Password}}", "remember": 1 }""");
        using (var evening = new Evening(folder: folder.Path))
        {
            evening.Press(Key.Enter);
            evening.UntilScene("MainMenu");
            if (isAnotherRememberedMeanwhile)
                folder.Write("preferences.json", """{ "userID": "Bob", "passWord": "his own", "remember": 1 }""");
            Change(evening, Evening.Password, "new one", "new one");
        }
        using (var evening = new Evening(folder: folder.Path))
            Assert.Equal(("Ann", "new one"), (evening.Session.userName.Text, evening.Session.password.Text));
    }

    /// <summary>
    /// Sends the refusal directly, so no real change is needed. Code 7 has no text of its own and
    /// gets the same one as a missing answer.
    /// </summary>
    [Theory]
    [InlineData(501, "Required to fill all Fields")]
    [InlineData(40, "Repeat Password Mismatched")]
    [InlineData(7, "Password not updated. Please try again.")]
    public void Every_refusal_by_the_house_has_an_explanation(int code, string answer)
    {
        using var evening = Evening.InLobby();
        evening.Click("Password");
        var parameters = new NetObject();
        parameters.PutBool("success", false);
        parameters.PutInt("status_code", code);
        evening.House.Say("CHANGE_PWD_RES", parameters);
        evening.Frames(3);
        Assert.Equal(answer, Answer);
    }

    /// <summary>
    /// Relies on the focus being in the current password field when the panel opens, and on Tab
    /// moving in the order old, new, repeated. Without submit the panel is left filled, for tests
    /// that press the button themselves.
    /// </summary>
    static void Change(Evening evening, string old, string chosen, string repeated, bool submit = true)
    {
        evening.Click("Password");
        foreach (var text in (string[])[old, chosen, repeated])
        {
            evening.Type(text);
            evening.Press(Key.Tab);
        }
        if (!submit)
            return;
        evening.Press(Key.Enter);
        // Enough for an answer that is not delayed to arrive and be shown.
        evening.Frames(3);
    }

    static void SignInAgain(Evening evening, string password)
    {
        evening.Session.reLoadLoginScreen();
        evening.UntilScene("Loading");
        evening.SignIn(password: password);
    }
}
