using Salon.Client.Mirel;
using Salon.Client.Skins;
using Salon.Engine;

namespace Salon.Client.Tests.Skins;

public class JoinTests
{
    static bool IsLocked =>
        !Find.ByName("Live_ERouletteTimer")!.Get<Button>()!.Interactable && !Find.ByName("Nav_ROULETTE")!.Get<Button>()!.Interactable;

    [Fact]
    public void Every_room_of_the_catalogue_that_the_house_names_opens_from_its_tile()
    {
        using var evening = Skinned.InLobby();
        var lobby = Find.ByType<LobbyScript>()!;
        var asked = new List<string>();
        foreach (var category in lobby.Menu)
        {
            evening.Click("Nav_" + category.stringID);
            evening.Seconds(0.7);
            foreach (var tile in Find.ByType<MirelLobbyView>()!.JoinControls.Where(tile => tile.Name != "Soon_Tamber"))
            {
                evening.House.All.RefuseNextJoin(1);
                tile.Press();
                asked.Add(evening.Session.currentRoomName);
                evening.Seconds(0.1);
            }
        }
        Assert.Equal(evening.Session.games.Intersect(Skinned.AllRooms.Split('`')).Where(id => id != "Tamber").Order(), asked.Order());
    }

    [Fact]
    public void The_keys_reach_a_cameo_and_seat_the_player()
    {
        using var evening = Skinned.InLobby(rooms: "DorarWheel");
        evening.Press(Key.Tab);
        evening.Press(Key.Enter);
        evening.UntilScene("DorarWheel");

        evening.Session.LeaveRoom();
        evening.UntilScene("MainMenu");
        evening.Seconds(0.5);
        Assert.Equal("10,000", TestHost.Text("Value"));
        Skinned.AssertNoErrors();
    }

    [Fact]
    public void Where_the_house_named_none_a_cameo_is_coming_soon()
    {
        using var evening = Skinned.InLobby(rooms: "NOROOM");
        evening.Click("Soon_RavoZedaviro");
        Assert.Equal(("Kivo JQK is coming soon to the salon.", ""), (Skinned.Toast, evening.Session.currentRoomName));
    }

    [Fact]
    public void A_slow_join_is_told_then_given_up_and_a_late_answer_still_counts()
    {
        using var evening = Skinned.InLobby();
        evening.House.Delay("LR", 35);
        evening.Click("Live_ERoulette");
        evening.Seconds(9.5);
        evening.Press(Key.Escape);
        Assert.Equal(("KIVO 36", "", null), (TestHost.Shown("Curtain").GetInChildren<Label>()!.Text, Skinned.Toast, MirelModal.Top));
        evening.Seconds(1);
        Assert.Equal(("Still opening Kivo 36…", false, true), (Skinned.Toast, TestHost.Sees("Curtain"), IsLocked));

        evening.Seconds(20);
        Assert.Equal(("Couldn't open Kivo 36. Sign out and sign in again to retry.", false, true),
            (Skinned.Toast, TestHost.Sees("Joining"), IsLocked));
        evening.Press(Key.Escape);
        Assert.NotNull(MirelModal.Top);
        evening.UntilScene("ERoulette", within: 6);
    }

    [Fact]
    public void A_refused_join_unlocks_the_lobby()
    {
        using var evening = Skinned.InLobby();
        evening.House.All.RefuseNextJoin(1);
        evening.Click("Live_ERoulette");
        evening.Seconds(0.5);
        Assert.Equal(("Couldn't open Kivo 36. Please try again.", false, false), (Skinned.Toast, TestHost.Sees("Curtain"), IsLocked));

        evening.Click("Live_ERoulette");
        evening.UntilScene("ERoulette");
    }

    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Mirel, "Live_ERoulette")]
    [InlineData(ModernUiBootstrap.Skin.Modern, "Tile_ERoulette")]
    [InlineData(ModernUiBootstrap.Skin.Classic, "ERoulette")]
    public void After_a_link_cut_while_joining_the_player_signs_in_and_sits_down(ModernUiBootstrap.Skin skin, string tile)
    {
        using var evening = Skinned.InLobby(skin: skin);
        evening.House.Delay("LR", 5);
        evening.Click(Skinned.Part(tile));
        evening.Seconds(1);
        evening.House.CutLink();
        evening.UntilScene("Loading");
        evening.Seconds(1);
        evening.SignIn();
        evening.Seconds(6);
        evening.Click(Skinned.Part(tile));
        evening.UntilScene("ERoulette");
        Skinned.AssertNoErrors();
    }

    [Fact]
    public void A_refused_Modern_tile_lives_again()
    {
        using var evening = Skinned.InLobby("DorarWheel", ModernUiBootstrap.Skin.Modern);
        Assert.True(TestHost.Sees("Section_MORE GAMES") && !TestHost.Sees("Section_LIVE NOW") && !TestHost.Sees("Soon"));
        evening.House.All.RefuseNextJoin(1);
        evening.Click("Tile_DorarWheel");
        evening.Seconds(0.5);
        Assert.StartsWith("Couldn't open Dorar Wheel", Skinned.Toast);

        evening.Click("Tile_DorarWheel");
        evening.UntilScene("DorarWheel");
        Skinned.AssertNoErrors();
    }

    [Fact]
    public void A_slow_Modern_join_is_told_and_a_late_answer_still_counts()
    {
        using var evening = Skinned.InLobby("DorarWheel`SicBo", ModernUiBootstrap.Skin.Modern);
        evening.House.Delay("LR", 35);
        evening.Click("Tile_DorarWheel");
        evening.Seconds(10.5);
        Assert.Equal("Still opening Dorar Wheel…", Skinned.Toast);
        evening.Seconds(20);
        Assert.Equal("Couldn't open Dorar Wheel. Sign out and sign in again to retry.", Skinned.Toast);
        evening.Click("Tile_SicBo");
        evening.UntilScene("DorarWheel", within: 6);
        Skinned.AssertNoErrors();
    }

    [Fact]
    public void In_the_Modern_corner_a_double_click_goes_back_one_screen_only()
    {
        using var evening = Skinned.InLobby(skin: ModernUiBootstrap.Skin.Modern);
        evening.SitDown("ERoulette");
        evening.Session.LeaveRoom();
        evening.UntilScene("MainMenu");
        evening.Seconds(0.1);
        evening.Click(Skinned.Part("Exit"));
        evening.Seconds(0.5);
        Assert.Equal("MainMenu", Evening.Scene);

        evening.Click(Skinned.Part("Exit"));
        evening.UntilScene("Loading");
        evening.Seconds(0.1);
        var quit = Skinned.Part("exit").Get<Button>()!;
        Assert.False(quit.CanInteract);
        evening.Seconds(0.6);
        Assert.True(quit.CanInteract);
    }

    [Fact]
    public void A_Modern_tab_shows_its_own_tiles_and_shut_ones_say_so()
    {
        using var evening = Skinned.InLobby("NOROOM", ModernUiBootstrap.Skin.Modern);
        evening.Click("Tab_OTHERS");
        evening.Seconds(0.1);
        Assert.False(TestHost.Sees("Section_LIVE NOW") || TestHost.Sees("Tile_SingleChance"));
        evening.Click("Tile_SicBo");
        Assert.Equal("Sic Bo is coming soon", Skinned.Toast);
    }

    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Mirel)]
    [InlineData(ModernUiBootstrap.Skin.Modern)]
    public void Straight_to_a_table_leaves_no_curtain_and_no_music(ModernUiBootstrap.Skin skin)
    {
        using var evening = Skinned.AtSignIn(
            skin, scenes: () => StartUp.After(() => StraightToTable.Begin("ERoulette", allowsGuests: true)));
        evening.UntilScene("ERoulette");
        evening.Seconds(1);

        Assert.Null(Find.ByType<MirelLoginCurtain>());
        Assert.DoesNotContain(Find.AllByType<Engine.Audio.AudioSource>(), source => source is { Name: "QelMirelMusic", IsPlaying: true });
        Skinned.AssertNoErrors();
    }
}
