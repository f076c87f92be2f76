/*
 * Tests the change of password from the keyboard to the message shown, with answers that come in
 * time, late or after the dialog was closed. Opened and AfterAGuessOnASlowLink bring a player to
 * the dialog, and Submit fills in the fields and presses Enter. The tests set House.Delay or
 * House.Latency before submitting, so that the answer falls before or after the step they check.
 * Submit itself lets 0.7 seconds pass, which counts towards the times in its callers.
 */
using Salon.Client.Mirel;
using Salon.Client.Skins;
using Salon.Engine;

namespace Salon.Client.Tests.Skins;

public class PasswordTests
{
    /// <summary>
    /// The caller disposes the evening. The half second lets the dialog open and take the focus, as
    /// Submit types without clicking a field.
    /// </summary>
    static Evening Opened()
    {
        var evening = Skinned.InLobby();
        evening.Click(Skinned.Part("Password"));
        evening.Seconds(0.5);
        return evening;
    }

    /// <summary>
    /// Types from the focused field onwards, with Tab between texts but not after the last. With
    /// one text the other fields stay as they are, and Enter is pressed in the first.
    /// </summary>
    static void Submit(Evening evening, params string[] texts)
    {
        foreach (var (i, text) in texts.Index())
        {
            if (i > 0)
                evening.Press(Key.Tab);
            evening.Type(text);
        }
        evening.Press(Key.Enter);
        evening.Seconds(0.7);
    }

    /// <summary>
    /// " short " has seven characters but is too short, so spaces around it don't count towards the
    /// length. "secret " and "secret" still don't match, so they do count in the comparison. The
    /// length is judged before the match, as " short " and "short" differ too.
    /// </summary>
    [Theory]
    [InlineData("open sesame", "secret", "secret", "Password updated.", null)]
    [InlineData("a guess", "secret", "secret", "The current password is incorrect.", "currentpassword")]
    [InlineData("open sesame", " short ", "short", "The new password needs at least 6 characters.", "newpassword")]
    [InlineData("open sesame", "secret ", "secret", "The new passwords don't match.", "confirmnewpassword")]
    [InlineData("open sesame", "secret", "Secret", "The new passwords don't match.", "confirmnewpassword")]
    public void The_answer_is_shown_and_the_wrong_field_gets_the_focus(
        string current, string wanted, string repeated, string message, string? marked)
    {
        using var evening = Opened();
        Submit(evening, current, wanted, repeated);

        Assert.Equal((message, "UPDATE"), (Skinned.Status, TestHost.Text("updateButton")));
        // A field counts when it both shows the error and is being edited. After a success there
        // is none, hence the null.
        Assert.Equal(marked, Find.AllByType<MirelField>().Find(field => field.HasError && field.Input.Editing)?.Name);
        Skinned.AssertNoErrors();
    }

    [Fact]
    public void After_ten_seconds_without_an_answer_a_failure_is_shown_until_the_answer_arrives()
    {
        using var evening = Opened();
        evening.House.Delay("CHANGE_PWD_RES", 12);
        Submit(evening, Evening.Password, "secret", "secret");
        // With the 0.7 seconds in Submit this makes 9.7, just short of the limit. The next steps
        // reach 10.7, past the limit, and 12.7, past the delayed answer.
        evening.Seconds(9);
        Assert.Equal("UPDATING", TestHost.Text("updateButton"));
        evening.Seconds(1);
        Assert.Equal("Password not updated. Please try again.", Skinned.Status);
        evening.Seconds(2);
        Assert.Equal("Password updated.", Skinned.Status);
    }

    [Theory]
    [InlineData(60, "Password not updated. Please try again.")]
    [InlineData(5, "Password updated.")]
    public void After_a_stall_the_time_is_up_unless_the_answer_has_arrived(double delay, string message)
    {
        using var evening = Opened();
        evening.House.Delay("CHANGE_PWD_RES", delay);
        Submit(evening, Evening.Password, "secret", "secret");
        // The time limit runs out during the stall, and with a delay of 5 so does the wait for the
        // answer. An answer that is already there must win over the limit.
        evening.Stall(10);
        evening.Seconds(0.5);
        Assert.Equal(message, Skinned.Status);
    }

    [Fact]
    public void A_reopened_dialog_does_not_wait_for_the_previous_answer()
    {
        using var evening = Opened();
        evening.House.Delay("CHANGE_PWD_RES", 8);
        Submit(evening, "a guess", "secret", "secret");
        evening.Click("cancelButton");
        evening.Click(Skinned.Part("Password"));
        evening.Seconds(0.5);
        // Under 2 of the 8 seconds have passed, so the first answer is still due. The new password
        // is left empty, and the dialog must say so without waiting for the server.
        Submit(evening, Evening.Password);
        Assert.Equal("The new password needs at least 6 characters.", Skinned.Status);
    }

    [Fact]
    public void Escape_leaves_first_the_field_and_then_the_dialog()
    {
        using var evening = Opened();
        evening.Type("half");
        evening.Press(Key.Escape);
        evening.Seconds(0.5);
        Assert.True(TestHost.Sees("changepass"));
        evening.Press(Key.Escape);
        evening.Seconds(0.5);
        Assert.Null(MirelModal.Top);

        evening.Click(Skinned.Part("Password"));
        evening.Seconds(0.5);
        // A reopened dialog must have forgotten "half" and be fully faded in, not left at the
        // alpha where closing ended.
        Assert.Equal(("", 1f), (TestHost.Text("currentpassword"), TestHost.Shown("bg").Get<FadeGroup>()!.Alpha));
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void A_late_refusal_does_not_take_the_keyboard_from_a_player_who_is_typing(ModernUiBootstrap.Skin skin)
    {
        using var evening = AfterAGuessOnASlowLink(skin);
        evening.Click("newpassword");
        evening.Press(Key.A, Key.Control);
        evening.Type("bet");
        // The word is typed in two halves with time between them. If the refusal moved the focus
        // meanwhile, "ter" would land in currentpassword.
        evening.Seconds(1);
        evening.Type("ter");
        Assert.Equal(("a guess", "better"), (TestHost.Text("currentpassword"), TestHost.Text("newpassword")));
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void What_is_typed_on_after_Enter_does_not_land_in_another_field(ModernUiBootstrap.Skin skin)
    {
        using var evening = AfterAGuessOnASlowLink(skin);
        evening.Type("1");
        evening.Seconds(2);
        evening.Type("23");
        // Neither "secret" nor the early "1" is left in the last field, and nothing was added to
        // the guess, although the guess is what was refused.
        Assert.Equal(("a guess", "23"), (TestHost.Text("currentpassword"), TestHost.Text("confirmnewpassword")));
    }

    /// <summary>
    /// The link is slowed after the lobby is reached, so signing in isn't. Submit waits less than
    /// the latency, so the answer is still due on return. The caller disposes the evening.
    /// </summary>
    static Evening AfterAGuessOnASlowLink(ModernUiBootstrap.Skin skin)
    {
        var evening = Skinned.InLobby(skin: skin);
        evening.House.Latency = 1;
        evening.Click(Skinned.Part("Password"));
        evening.Seconds(0.5);
        Submit(evening, "a guess", "secret", "secret");
        return evening;
    }
}
