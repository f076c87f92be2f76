/*
 * Checks the way from a lobby tile to a table: the request, the curtain and lock while it waits,
 * refusals, delays and lost connections. A tile asks the house for a room, and the answer changes
 * the scene or brings a notice. Tests tell the house beforehand to refuse the next join, or to
 * delay LR, which keeps a join waiting. StraightToTable asks for a room without a tile and starts
 * before the lobby exists.
 */
using Salon.Client.Mirel;
using Salon.Client.Skins;
using Salon.Engine;

namespace Salon.Client.Tests.Skins;

public class JoinTests
{
    /// <summary>
    /// Samples one tile and one page button for the whole lobby, and works only in the Mirel skin,
    /// where both names exist.
    /// </summary>
    static bool IsLocked =>
        !Find.ByName("Live_ERouletteTimer")!.Get<Button>()!.Interactable && !Find.ByName("Nav_ROULETTE")!.Get<Button>()!.Interactable;

    [Fact]
    public void Every_room_that_the_house_lists_opens_from_its_tile()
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
                // A refusal keeps the client in the lobby, so the loop can go on to the next tile
                // once 0.1 s has brought the answer.
                evening.House.All.RefuseNextJoin(1);
                tile.Press();
                asked.Add(evening.Session.currentRoomName);
                evening.Seconds(0.1);
            }
        }
        // Sorted lists are compared, so a room with two tiles or with none fails. Tamber is left
        // out on both sides because it opens inside the lobby.
        Assert.Equal(evening.Session.games.Intersect(Skinned.AllRooms.Split('`')).Where(id => id != "Tamber").Order(), asked.Order());
    }

    [Fact]
    public void A_small_tile_can_be_opened_with_the_keyboard()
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
    public void Small_tiles_of_unlisted_rooms_say_that_they_are_coming_soon()
    {
        using var evening = Skinned.InLobby(rooms: "NOROOM");
        evening.Click("Soon_RavoZedaviro");
        Assert.Equal(("Kivo JQK is coming soon to the salon.", ""), (Skinned.Toast, evening.Session.currentRoomName));
    }

    [Fact]
    public void A_slow_join_is_announced_then_given_up_but_a_late_answer_still_opens_the_table()
    {
        using var evening = Skinned.InLobby();
        // With the answer held back for 35 s, the curtain is still up at 9.5 s and gone by 10.5 s;
        // by 30.5 s the join is given up, though the lobby stays locked.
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
        evening.Seconds(3);
        Assert.StartsWith("Couldn't open", Skinned.Toast);
        // Behind the curtain Escape did nothing; now it opens a window, and the late answer must
        // still lead to the table.
        evening.Press(Key.Escape);
        Assert.NotNull(MirelModal.Top);
        evening.UntilScene("ERoulette", within: 3);
    }

    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Mirel, "Live_ERoulette", "Toast")]
    [InlineData(ModernUiBootstrap.Skin.Modern, "Tile_ERoulette", "Toast")]
    [InlineData(ModernUiBootstrap.Skin.Classic, "ERoulette", "Refusal")]
    public void A_stalled_window_does_not_prolong_the_wait(ModernUiBootstrap.Skin skin, string tile, string notice)
    {
        using var evening = Skinned.InLobby(skin: skin);
        evening.House.Delay("LR", 60);
        evening.Click(Skinned.Part(tile));
        // The limits must follow the time that passes and not the number of frames: 10.5 s here
        // and 20 s below make 30.5 s.
        evening.Stall(10.5);
        Assert.StartsWith("Still opening", TestHost.Text(notice));
        evening.Stall(20);
        Assert.StartsWith("Couldn't open", TestHost.Text(notice));
    }

    [Fact]
    public void A_refused_join_unlocks_the_lobby()
    {
        using var evening = Skinned.InLobby();
        evening.House.All.RefuseNextJoin(1);
        evening.Click("Live_ERoulette");
        evening.Seconds(0.5);
        Assert.Equal(("Couldn't open Kivo 36. Please try again.", false, false), (Skinned.Toast, TestHost.Sees("Curtain"), IsLocked));

        // Only one join was set to be refused, so the same tile now works.
        evening.Click("Live_ERoulette");
        evening.UntilScene("ERoulette");
    }

    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Mirel, "Live_ERoulette")]
    [InlineData(ModernUiBootstrap.Skin.Modern, "Tile_ERoulette")]
    [InlineData(ModernUiBootstrap.Skin.Classic, "ERoulette")]
    public void After_losing_the_connection_while_joining_the_player_can_sign_in_and_sit_down(ModernUiBootstrap.Skin skin, string tile)
    {
        using var evening = Skinned.InLobby(skin: skin);
        evening.House.Delay("LR", 5);
        evening.Click(Skinned.Part(tile));
        evening.Seconds(1);
        evening.House.CutLink();
        evening.UntilScene("Loading");
        evening.Seconds(1);
        evening.SignIn();
        // The answer to the first join was held back for 5 s; these 6 s let it fall due in the new
        // session, where it must do no harm.
        evening.Seconds(6);
        evening.Click(Skinned.Part(tile));
        evening.UntilScene("ERoulette");
        Skinned.AssertNoErrors();
    }

    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Mirel)]
    [InlineData(ModernUiBootstrap.Skin.Modern)]
    public void Opening_a_table_directly_leaves_no_curtain_and_no_music(ModernUiBootstrap.Skin skin)
    {
        using var evening = Skinned.AtSignIn(
            skin, scenes: () => StartUp.After(() => StraightToTable.Begin("ERoulette", allowsGuests: true)));
        evening.UntilScene("ERoulette");
        evening.Seconds(1);

        Assert.Null(Find.ByType<MirelLoginCurtain>());
        Assert.DoesNotContain(Find.AllByType<Engine.Audio.AudioSource>(), source => source is { Name: "QelMirelMusic", IsPlaying: true });
        Skinned.AssertNoErrors();
    }

    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Mirel)]
    [InlineData(ModernUiBootstrap.Skin.Modern)]
    public void The_lobby_says_so_if_the_house_refused_the_room_before_it_opened(ModernUiBootstrap.Skin skin)
    {
        using var evening = Skinned.AtSignIn(skin);
        // The refusal comes before the lobby exists, so the client has to keep it until there is a
        // place to show it.
        evening.House.All.RefuseNextJoin(1);
        StraightToTable.Begin("DiceColor", allowsGuests: true);
        evening.UntilScene("MainMenu");
        evening.Seconds(1);
        Assert.Equal("Couldn't open DiceColor. Please try again.", Skinned.Toast);
    }

    [Fact]
    public void A_Modern_tile_opens_its_table_in_the_very_frame_in_which_it_appears()
    {
        using var evening = Skinned.AtSignIn(ModernUiBootstrap.Skin.Modern);
        evening.SignIn();
        // The wait ends as soon as the tile is seen and the click follows at once, so a tile that
        // is deaf in its first frame would fail.
        evening.Until(() => TestHost.Sees("Tile_ERoulette"));
        evening.ClickAtOnce(TestHost.Shown("Tile_ERoulette"));
        evening.UntilScene("ERoulette");
    }
}
