using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Tests.Session;

public class PasswordTests
{
    static string Answer => TestHost.Text("passupdatetext");

    [Theory]
    [InlineData("", "", "", "Enter Current Password", "currentpassword")]
    [InlineData("old", "12345", "", "Enter New Password Minimum 6 Characters", "newpassword")]
    [InlineData("old", " 12345  ", "123456", "Enter New Password Minimum 6 Characters", "newpassword")]
    [InlineData("old", "123456", " ", "Enter Confirm Password", "confirmnewpassword")]
    [InlineData("old", "123456", "1234567", "New Password and Confirm Password Need to be Same", "confirmnewpassword")]
    [InlineData("wrong", "123456", "123456", "Invalid Old Password", "currentpassword")]
    public void What_is_wrong_is_said_and_nothing_changes(string old, string chosen, string repeated, string answer, string field)
    {
        using var evening = Evening.InLobby();
        Change(evening, old, chosen, repeated);
        Assert.Equal((answer, old), (Answer, TestHost.Text("currentpassword")));
        evening.Type("other");
        Assert.Equal("other", TestHost.Text(field));
        SignInAgain(evening, Evening.Password);
    }

    [Fact]
    public void The_new_password_counts_from_now_on()
    {
        using var evening = Evening.InLobby();
        Change(evening, $" {Evening.Password} ", "new one", " new one");
        Assert.Contains("""
            "CHANGE_PWD","p":{"UN":["s","ann"],"UP":["s","open sesame"],"NP1":["s","new one"],"NP2":["s","new one"]}
            """, evening.House.Heard.Last(frame => frame.Contains("CHANGE_PWD")));
        Assert.Equal(("<color=#11F02EFF>Successfully New Password Updated</color>", ""), (Answer, TestHost.Text("currentpassword")));
        evening.Press(Key.Escape);
        Assert.False(TestHost.Sees("changepass"));
        SignInAgain(evening, "new one");
    }

    [Fact]
    public void Pressed_twice_it_changes_once()
    {
        using var evening = Evening.InLobby();
        Change(evening, Evening.Password, "new one", "new one", submit: false);
        evening.Click("updateButton");
        evening.Click("updateButton");
        evening.Frames(5);
        Assert.Contains("Successfully", Answer);
    }

    [Fact]
    public void A_missing_answer_is_told()
    {
        using var evening = Evening.InLobby();
        evening.House.Delay("CHANGE_PWD_RES", 12);
        Change(evening, Evening.Password, "new one", "new one");
        evening.Seconds(10.5);
        Assert.Equal("Password not updated. Please try again.", Answer);
    }

    [Fact]
    public void Of_two_changes_under_way_the_one_that_was_granted_is_remembered()
    {
        using var evening = Evening.InLobby();
        Preferences.Set("userID", evening.Session.userID);
        evening.House.Delay("CHANGE_PWD_RES", 3);
        Change(evening, Evening.Password, "new one", "new one");
        evening.Click("cancelButton");
        Change(evening, Evening.Password, "another", "another");
        evening.Seconds(4);
        Assert.Equal(2, evening.House.Heard.Count(frame => frame.Contains("CHANGE_PWD")));
        Assert.Equal("new one", Secrets.Open(Preferences.GetString("passWord")));
    }

    [Fact]
    public void An_unreadable_answer_leaves_the_next_one_its_own_password()
    {
        using var evening = Evening.InLobby();
        Preferences.Set("userID", evening.Session.userID);
        evening.House.Relay = frame => frame.Replace("""["b",false]""", """["s","x"]""");
        Change(evening, "wrong", "first one", "first one");
        evening.House.Relay = frame => frame;
        evening.Click("cancelButton");
        Change(evening, Evening.Password, "new one", "new one");
        Assert.Equal("new one", Secrets.Open(Preferences.GetString("passWord")));
    }

    [Fact]
    public void Who_is_remembered_comes_back_with_the_new_one()
    {
        using var folder = new TemporaryFolder();
        folder.Write("preferences.json", $$"""{ "userID": "Ann", "passWord": "{{Evening.Password}}", "remember": 1 }""");
        using (var evening = new Evening(folder: folder.Path))
        {
            evening.Press(Key.Enter);
            evening.UntilScene("MainMenu");
            Change(evening, Evening.Password, "new one", "new one");
        }
        using (var evening = new Evening(folder: folder.Path))
            Assert.Equal("new one", evening.Session.password.Text);
    }

    [Theory]
    [InlineData(501, "Required to fill all Fields")]
    [InlineData(40, "Repeat Password Mismatched")]
    [InlineData(7, "Password not updated. Please try again.")]
    public void Every_refusal_of_the_house_has_words(int code, string answer)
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
        evening.Frames(3);
    }

    static void SignInAgain(Evening evening, string password)
    {
        evening.Session.reLoadLoginScreen();
        evening.UntilScene("Loading");
        evening.SignIn(password: password);
    }
}
