/*
 * Checks the lobby in its three skins: layout at several window sizes, balance, pages, signing
 * out, sound, and the fallback to the classic lobby. Skinned.InLobby gives an evening that is
 * already signed in, with the rooms and skin asked for, while AtSignIn stops earlier, for tests
 * that interfere while the lobby is being built. The waits matter, because the lobby is built and
 * animated over time, and a value read too early is still on its way. Screen.Window is static, so
 * tests that change it also set it back.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Client.Mirel.Core;
using Salon.Client.Skins;
using Salon.Engine;
using Salon.Net;

namespace Salon.Client.Tests.Skins;

public class LobbyTests
{
    static string Category => Find.ByType<MirelLobbyView>()!.Category;

    /// <summary>
    /// The windows of 960 by 720 and 700 by 1000 show the pages as Tab_ buttons, the wider ones as
    /// Nav_ buttons.
    /// </summary>
    [Theory]
    [InlineData(960, 720, "Tab_DRAW")]
    [InlineData(1200, 720, "Nav_DRAW")]
    [InlineData(1920, 1080, "Nav_DRAW")]
    [InlineData(1680, 720, "Nav_DRAW")]
    [InlineData(700, 1000, "Tab_DRAW")]
    public void At_any_window_size_the_text_is_readable_and_the_category_stays(int width, int height, string draw)
    {
        using var evening = Skinned.InLobby(Skinned.AllRooms);
        var before = Screen.Window;
        Screen.Window = new(width, height);
        evening.Seconds(1.5);
        // The density of the art follows the scale, 1080 / 720 = 1.5; the other sizes, even 700 by
        // 1000, count as 1.
        Assert.Equal(MirelArt.DensityFor(height == 1080 ? 1.5f : 1), MirelArt.Density);
        Assert.Empty(Evening.BadTexts());
        evening.Click(draw);
        evening.Seconds(1);
        Assert.Empty(Evening.BadTexts());

        // Back at the first size the Nav_ buttons return, and DRAW must still be chosen even if a
        // Tab_ button chose it.
        Screen.Window = before;
        evening.Seconds(1);
        Assert.Equal(("DRAW", true), (Category, TestHost.Sees("Nav_DRAW")));
        Skinned.AssertNoErrors();
    }

    [Fact]
    public void A_long_page_has_a_scroll_bar_that_reaches_its_last_room()
    {
        using var evening = Skinned.InLobby(Skinned.AllRooms);
        evening.Click("Nav_DRAW");
        evening.Seconds(1);
        var bar = Skinned.Part("ScrollBar");
        // As y runs upwards, 20 is near the bottom of the bar, and a click there scrolls to the
        // end of the page.
        evening.Click(new Vector2(bar.Position.X, 20));
        evening.Seconds(0.5);
        evening.Click("Soon_KivoCricketTimer");
        evening.UntilScene("KivoCricketTimer");
    }

    [Fact]
    public void The_pattern_in_the_background_has_a_texel_for_each_pixel_at_every_window_size()
    {
        using var evening = Skinned.AtSignIn();
        evening.Seconds(1);
        Screen.Window = new(1920, 1080);
        evening.Seconds(0.5);
        var pattern = TestHost.Shown("Pattern").Get<Picture>()!;
        // At 1080 the canvas is scaled by 1080 / 720 = 1.5, so the picture needs 1.5 times the
        // texels for each unit to keep one for each pixel.
        var perUnit = (pattern.PixelsPerUnitMultiplier, pattern.Canvas!.Root.ScaleFactor);
        // The size is set back before the assert, which throws on failure and would leave the
        // large window behind.
        Screen.Window = new(1280, 720);
        Assert.Equal((1.5f, 1.5f), perUnit);
    }

    [Fact]
    public void The_balance_rolls_and_ends_at_the_houses_value()
    {
        using var evening = Skinned.InLobby();
        evening.House.TopUp(250.5);
        evening.Seconds(0.2);
        Assert.Equal("+250.50", TestHost.Text("Gain"));
        // The display is caught between 10,000 and 10,250, which proves that it rolls instead of
        // jumping.
        Assert.True(BalanceFormat.TryParse(TestHost.Text("Value"), out var under) && under is > 10_000 and < 10_250);
        // Two changes of the window size in the middle of the roll must not alter where it ends.
        Screen.Window = new(1320, 720);
        evening.Frames(3);
        Screen.Window = new(1280, 720);
        evening.Seconds(1);
        Assert.Equal("10,250.50", TestHost.Text("Value"));
    }

    [Theory]
    [InlineData(123_456.78, "123,456.78", true)]
    [InlineData(99_999_999.99, "99,999,999.99", true)]
    [InlineData(12.05, "12.05", false)]
    public void The_header_shows_name_and_full_balance_and_announces_only_gains(double balance, string written, bool isGain)
    {
        using var evening = Skinned.InLobby();
        var told = new NetObject();
        told.PutDouble("realchips", balance);
        // The amount has no sign: a fall from 10,000 to 12.05 is sent as 9,987.95, so the lobby
        // has to compare balances to tell it from a gain.
        told.PutDouble("refreshAmount", Math.Abs(balance - 10_000));
        evening.House.Say("refreshChips", told);
        evening.Seconds(0.2);
        Assert.Equal(isGain, TestHost.Sees("Gain"));
        evening.Seconds(1);
        Assert.Equal((written, "ann"), (TestHost.Text("Value"), TestHost.Shown("Player").Child("Name")!.Get<Label>()!.Text));
    }

    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Mirel, "Nav_OTHERS", "Soon_SicBo", "Soon_SingleChance")]
    [InlineData(ModernUiBootstrap.Skin.Modern, "Tab_OTHERS", "Tile_SicBo", "Tile_SingleChance")]
    public void The_last_page_reopens_after_a_table_but_not_after_a_new_sign_in(
        ModernUiBootstrap.Skin skin, string page, string tile, string tileElsewhere)
    {
        using var evening = Skinned.InLobby(skin: skin);
        evening.Click(page);
        evening.Seconds(1);
        evening.Click(tile);
        evening.UntilScene("SicBo");
        evening.Session.LeaveRoom();
        evening.UntilScene("MainMenu");
        evening.Seconds(1);
        Assert.Equal((true, false), (TestHost.Sees(tile), TestHost.Sees(tileElsewhere)));
        Assert.NotEmpty(Find.ByType<LobbyScript>()!.gameGrid.Children);

        evening.House.CutLink();
        evening.UntilScene("Loading");
        evening.Seconds(1);
        evening.SignIn();
        evening.Seconds(1);
        // After a new sign-in Mirel is back on its front page, without SicBo, while Modern shows
        // the tiles of both pages together.
        Assert.Equal(skin == ModernUiBootstrap.Skin.Modern, TestHost.Sees(tile));
        Assert.True(TestHost.Sees(skin == ModernUiBootstrap.Skin.Modern ? tileElsewhere : "Live_ERoulette"));
    }

    [Fact]
    public void The_balance_of_the_next_account_does_not_roll_from_the_previous_one()
    {
        using var evening = Skinned.InLobby();
        evening.House.TopUp(50_000);
        evening.Seconds(1);
        evening.House.CutLink();
        evening.UntilScene("Loading");
        evening.Seconds(1);
        evening.SignIn("bea");
        // The first value to appear is the one read: rolling down from the previous 60,000 would
        // start above the 10,000 of the new account.
        evening.Until(() => TestHost.Sees("Value"), 5, "the balance");
        Assert.True(BalanceFormat.TryParse(TestHost.Text("Value"), out var shown) && shown <= 10_000);
    }

    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Mirel)]
    [InlineData(ModernUiBootstrap.Skin.Modern)]
    public void A_frame_at_rest_allocates_nothing(ModernUiBootstrap.Skin skin)
    {
        using var evening = Skinned.InLobby(Skinned.AllRooms, skin);
        // Four seconds let the arrival finish, so that only a resting lobby is measured.
        evening.Seconds(4);
        var left = new long[120];
        for (var frame = 0; frame < left.Length; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            evening.Step();
            InterfaceDrawing.Draw();
            left[frame] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // The sorted count at index 120 * 3 / 4 = 90 must be zero, so at least 91 frames allocate
        // nothing, while up to 29 may allocate for work that comes now and then.
        Assert.Equal(0, left.Order().ElementAt(left.Length * 3 / 4));
    }

    [Fact]
    public void Signing_out_asks_first_and_does_not_count_as_a_lost_session()
    {
        using var evening = Skinned.InLobby();
        evening.Press(Key.Escape);
        // The second Escape closes the question that the first one opened.
        evening.Press(Key.Escape);
        evening.Seconds(0.5);
        Assert.Null(MirelModal.Top);

        evening.Press(Key.Escape);
        // Enter signs out only after Right has moved the choice to the other button.
        evening.Press(Key.Right);
        evening.Press(Key.Enter);
        evening.UntilScene("Loading");
        evening.Seconds(1);
        Assert.Equal(LoginState.Idle, Find.ByType<MirelLoginSkin>()!.State);
    }

    [Theory]
    [InlineData("cut", LoginState.SessionLost)]
    [InlineData("elsewhere", LoginState.AlreadyLoggedIn)]
    [InlineData("classic exit", LoginState.Idle)]
    public void The_sign_in_screen_says_how_the_session_ended(string end, LoginState told)
    {
        using var evening = Skinned.InLobby();
        if (end == "cut")
            evening.House.CutLink();
        else if (end == "elsewhere")
            evening.House.All.SignOut(Evening.Player, Net.LossReason.SignedInElsewhere);
        else
            Find.ByType<LobbyScript>()!.Exit();
        evening.UntilScene("Loading");
        evening.Seconds(1);
        Assert.Equal(told, Find.ByType<MirelLoginSkin>()!.State);
    }

    [Fact]
    public void Without_rooms_the_lobby_says_that_the_salon_is_being_prepared()
    {
        using var evening = Skinned.InLobby(rooms: "");
        // A skeleton stands in for the rooms at first; two seconds later there is a button that
        // leads back to the sign-in.
        Assert.True(TestHost.Sees("Skeleton"));
        evening.Seconds(2);
        evening.Click("SecondaryButton");
        evening.UntilScene("Loading");
    }

    [Fact]
    public void Rooms_that_arrive_late_get_their_pages()
    {
        using var evening = Skinned.InLobby(rooms: "");
        evening.Seconds(2);
        Assert.True(TestHost.Sees("Preparing"));
        ((List<CategoryInfo>)Find.ByType<LobbyScript>()!.Menu).AddRange(RoomCatalogue.All());
        // The list was extended directly, without a message from the house, so the lobby must
        // notice by itself that it has grown.
        evening.Seconds(0.5);
        Assert.Equal((false, true), (TestHost.Sees("Preparing"), TestHost.Sees("Nav_DRAW")));
        evening.Click("Live_ERoulette");
        evening.UntilScene("ERoulette");
    }

    [Theory]
    [InlineData(14, 0)]
    [InlineData(15.5, 1)]
    public void After_fifteen_seconds_without_a_lobby_the_classic_one_opens(double stall, int fallbacks)
    {
        using var evening = Skinned.AtSignIn();
        evening.SignIn();
        evening.Step();
        // The clock jumps in a single step: after 14 s the lobby is still built, while 15.5 s pass
        // the limit and the fallback is logged once.
        evening.Clock.Advance(TimeSpan.FromSeconds(stall));
        evening.Seconds(2);

        Assert.Equal(fallbacks, Log.Recent.Count(line => line.Text.Contains("lobby not built after 15 s")));
        Assert.Equal(fallbacks == 0, TestHost.Sees("QelMirelLobby"));
        evening.Click(Skinned.Part("Password"));
        Assert.True(TestHost.Sees("changepass"));
    }

    [Fact]
    public void In_the_classic_lobby_Tab_reaches_the_sound_tabs_only_while_they_are_open()
    {
        using var evening = Skinned.InLobby("ERoulette", ModernUiBootstrap.Skin.Classic);
        Assert.DoesNotContain("SoundOn", Round());
        evening.Click("SoundBg");
        evening.Seconds(1);
        Assert.Contains("SoundOff", Round());

        // Presses Tab eight times when called and collects the name that has the focus after each
        // press, or null where nothing has it.
        List<string?> Round() => [.. Enumerable.Range(0, 8).Select(_ => Next())];

        string? Next()
        {
            evening.Press(Key.Tab);
            return Selection.Current?.Name;
        }
    }

    [Fact]
    public void Only_one_piece_of_music_plays_and_the_sound_button_mutes_it()
    {
        using var evening = Skinned.InLobby();
        Assert.DoesNotContain(Find.AllByType<Engine.Audio.AudioSource>(), source => source is { Name: "QelMirelMusic", IsPlaying: true });
        evening.Click("Sound");
        // Two clicks end in silence, and the flag and the caption must agree about it.
        evening.Click("Sound");
        Assert.Equal((true, "SOUND OFF"), (LobbySfxManager.isMutedForAll, TestHost.Text("Sound")));
        Assert.DoesNotContain(Log.Recent, line => line.Text.Contains("outside the SOUND"));
    }

    [Fact]
    public void Escape_closes_only_the_crash_game()
    {
        using var evening = Skinned.InLobby(rooms: "Tamber");
        evening.Click("Soon_Tamber");
        evening.Seconds(0.5);
        Assert.True(Crash.TamberInAppController.isOpen);
        evening.Press(Key.Escape);
        evening.Seconds(0.5);
        // The press may only close the game; if the lobby acted on it too, the question about
        // signing out would be on top.
        Assert.Equal((false, null), (Crash.TamberInAppController.isOpen, MirelModal.Top));
    }

    [Fact]
    public void After_an_error_in_the_skin_the_classic_lobby_appears()
    {
        using var evening = Skinned.AtSignIn();
        evening.SignIn();
        var lobby = Find.ByType<LobbyScript>()!;
        var (home, field) = (lobby.changepass.Parent, lobby.newpassword);
        // The missing field makes the skin fail while it is being built; it is put back
        // afterwards, so that the classic lobby is whole again.
        lobby.newpassword = null!;
        evening.Seconds(2);
        lobby.newpassword = field;

        Assert.Single(Log.Recent, line => line.Text.EndsWith("the original lobby is back", StringComparison.Ordinal));
        // The failed skin must leave changepass under the parent that it had before.
        Assert.Equal((home, false), (lobby.changepass.Parent, TestHost.Sees("QelMirelLobby")));
        evening.Click("SoundBg");
        evening.Click("Exit");
        evening.UntilScene("Loading");
    }

    [Fact]
    public void The_tile_of_a_closed_room_shows_the_middle_of_its_poster_in_pale_colours()
    {
        using var host = new TestHost();
        var colours = new Color32[250 * 200];
        // The one red texel, in column 52 of row 74, must become the first pixel of the last row.
        colours[74 * 250 + 52] = new(255, 0, 0);
        Resources.Register("Test/poster", () => new Sprite(Texture.FromColors(250, 200, colours)));
        var cameo = MirelLobbyTiles.Cameo(new() { imgPath = "Test/poster" })!.Texture;

        Assert.Equal((144, 102), (cameo.Width, cameo.Height));
        // Paleness shows in the numbers: red 255 comes out as 103 and the empty channels as 65, at
        // full opacity.
        Assert.Equal([103, 65, 65, 255], cameo.Pixels[^(144 * 4)..][..4]);
    }
}
