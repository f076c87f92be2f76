/*
 * Checks what becomes of names and passwords that the sign-in screen filled in, from saved
 * preferences or after a guest's visit. xUnit makes a new instance for each case, so each gets its
 * own folder, removed in Dispose. Remember writes an account for ann into preferences.json, and an
 * evening started afterwards on that folder fills it in. Fields shows what the two boxes hold at
 * that moment.
 */
using Salon.Client.Skins;
using Salon.Client.Tests.Session;
using Salon.Engine;
using Skin = Salon.Client.Skins.ModernUiBootstrap.Skin;

namespace Salon.Client.Tests.Skins;

/// Names and passwords that the sign-in fills in.
public sealed class FilledInTests : IDisposable
{
    readonly TemporaryFolder folder = new();

    static (string, string) Fields => (TestHost.Text("username"), TestHost.Text("password"));

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void A_wrong_password_costs_only_the_password(Skin skin)
    {
        Remember("an old one");
        using (var evening = Skinned.AtSignIn(skin, folder.Path))
        {
            evening.House.Latency = 1;
            evening.Seconds(2);
            evening.Click("username");
            evening.Press(Key.Enter);
            // The refusal is still on its way: this letter is typed during the attempt and must
            // vanish, while the next one lands in the emptied password.
            evening.Type("x");
            evening.Until(() => evening.Session.Attempt.IsOver);
            evening.Type("o");
            Assert.Equal(("ann", "o"), Fields);

            evening.Press(Key.Backspace);
            evening.Press(Key.Enter);
            evening.Seconds(0.5);
            evening.Type(Evening.Password);
            Assert.Equal(("ann", Evening.Password), Fields);
            evening.Press(Key.Enter);
            evening.UntilScene("MainMenu");
        }
        // A fresh start shows that the accepted password has replaced the old one in the folder.
        using var next = Skinned.AtSignIn(skin, folder.Path);
        Assert.Equal(("ann", Evening.Password), Fields);
    }

    public static TheoryData<Skin, Key, string, string> Edits
    {
        get
        {
            // Adding to the filled-in password or deleting from it does not make it the player's
            // own, so it goes; selecting all and typing does, even though the text equals the
            // remembered one.
            var edits = new TheoryData<Skin, Key, string, string>();
            foreach (var skin in new EverySkin())
            {
                edits.Add(skin, Key.End, "his own", "");
                edits.Add(skin, Key.Backspace, "", "");
                edits.Add(skin, Key.A, Evening.Password, Evening.Password);
            }
            return edits;
        }
    }

    [Theory]
    [MemberData(nameof(Edits))]
    public void Another_name_keeps_only_a_password_that_the_player_has_typed_himself(Skin skin, Key key, string typed, string left)
    {
        Remember(Evening.Password);
        using var evening = Skinned.AtSignIn(skin, folder.Path);
        evening.Seconds(2);
        evening.Click("password");
        evening.Press(key, key == Key.A ? [Key.Control] : []);
        evening.Type(typed);
        evening.Click("username");
        evening.Press(Key.A, Key.Control);
        evening.Type("bob");
        Assert.Equal(("bob", left), Fields);
    }

    [Theory]
    [ClassData(typeof(EverySkin))]
    public void A_guest_can_come_back_and_leaves_another_players_account_remembered(Skin skin)
    {
        using (var evening = Skinned.AtSignIn(skin, folder.Path))
        {
            StraightToTable.Begin("ERoulette", allowsGuests: true);
            evening.UntilScene("ERoulette");
            var guest = evening.Session.userID;
            // The account is put into the file while the guest is playing, so the guest's later
            // sign-in has something that it must not overwrite.
            Remember(Evening.Password, folder.Read("preferences.json"));
            evening.House.All.CutLink(guest);
            evening.UntilScene("Loading", within: 20);
            evening.Seconds(2);
            // Enter alone signs the guest in again, so his name and password must have been filled
            // in.
            evening.Press(Key.Enter);
            evening.UntilScene("MainMenu");
            Assert.Equal(guest, evening.Session.userID);

            Find.ByType<LobbyScript>()!.Exit();
            evening.UntilScene("Loading");
            evening.Seconds(2);
            Assert.Equal(guest, TestHost.Text("username"));
            evening.Click("username");
            evening.Type("x");
            Assert.Equal("", TestHost.Text("password"));
        }
        using var next = Skinned.AtSignIn(skin, folder.Path);
        Assert.Equal(("ann", Evening.Password), Fields);
    }

    [Fact]
    public void After_another_player_the_guest_is_no_longer_filled_in()
    {
        using var evening = new Evening();
        StraightToTable.Begin("ERoulette", allowsGuests: true);
        evening.UntilScene("ERoulette");
        evening.Session.reLoadLoginScreen();
        evening.UntilScene("Loading");
        evening.Step();
        evening.SignIn();
        evening.Session.reLoadLoginScreen();
        evening.UntilScene("Loading");
        evening.Step();
        Assert.Equal(("", ""), Fields);
    }

    /// <summary>
    /// The account goes in after each opening brace and ends in a comma, so settings needs exactly
    /// one such brace and at least one entry: the default ends up with userID, passWord and
    /// remember ahead of cat.
    /// </summary>
    void Remember(string password, string settings = """{ "cat": "" }""") => folder.Write(
        "preferences.json", settings.Replace("{", $$"""{ "userID": "ann", "passWord": "{{password}}", "remember": 1,"""));

    public void Dispose() => folder.Dispose();
}
