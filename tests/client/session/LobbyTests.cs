/*
 * Checks the lobby against a house that the test controls: the menu, joining rooms that are slow,
 * refused or missing, lost sessions and the balance. Each test opens its own Evening, acts through
 * tiles, clicks or messages from the house, lets time pass, and reads the screen or the house's
 * records. "LR" is the answer to a join, so delaying it keeps a join pending.
 */
using Salon.Engine;
using Salon.GameServer;
using Salon.Net;

namespace Salon.Client.Tests.Session;

public class LobbyTests
{
    /// <summary>
    /// Looked up on each use, so that it finds the present lobby after a scene change too.
    /// </summary>
    static LobbyScript Lobby => Find.ByType<LobbyScript>()!;

    /// <summary>
    /// Flattens the menu into one text in its own order, so that a single comparison covers
    /// categories, rooms and their sequence.
    /// </summary>
    static string Menu => string.Join(" | ", Lobby.Menu.Select(category =>
        $"{category.stringID}: {string.Join(' ', category.rooms.Select(room => room.stringID))}"));

    /// <summary>
    /// Rooms are grouped by category in the order listed, and duplicates stay. Category names, a
    /// wrong case ("eroulette") and unknown rooms are dropped. "NOROOM" brings the built-in menu,
    /// while an empty list gives an empty one.
    /// </summary>
    [Theory]
    [InlineData("ERoulette`Bingo`ERouletteTimer", "ROULETTE: ERoulette ERouletteTimer | OTHERS: Bingo")]
    [InlineData("SicBo`SicBo", "OTHERS: SicBo SicBo")]
    [InlineData("OTHERS`eroulette`Nowhere", "")]
    [InlineData("NOROOM", BuiltIn)]
    [InlineData("", "")]
    public void The_lobby_shows_the_rooms_that_the_house_lists(string rooms, string menu)
    {
        using var evening = Evening.InLobby();
        evening.ListRooms(rooms);
        evening.Seconds(0.2);
        Assert.Equal(menu, Menu);
    }

    const string BuiltIn = "ROULETTE: ERouletteMiniTimer ERouletteTimer ERoulette RavoZedaviro RavoZedaviroTimer RouletteNeighboursTimer"
        + " | DRAW: Tamber SingleChance SingleChanceTimer KivoCricket"
        + " | OTHERS: WheelOfRiches DiceTwister DiceTwisterTimer SicBo CasinoWar Blackjack AndarBaharTimer";

    [Fact]
    public void After_a_table_the_lobby_reopens_the_last_category()
    {
        using var evening = Evening.InLobby(rooms: Rooms.Named("ERoulette", "SicBo", "Bingo"));
        Assert.Equal("ERoulette", Tiles);
        evening.Click("OTHERS");
        evening.Seconds(1);
        Assert.Equal("SicBo Bingo", Tiles);
        // Going away and back checks that the tiles of a category are neither lost nor added
        // twice.
        evening.Click("ROULETTE");
        evening.Seconds(1);
        evening.Click("OTHERS");
        evening.Seconds(1);
        Assert.Equal("SicBo Bingo", Tiles);

        // ERoulette belongs to ROULETTE, so the lobby must go by the category last opened, not by
        // the room just left.
        evening.SitDown("ERoulette");
        evening.Session.LeaveRoom();
        evening.UntilScene("MainMenu");
        Assert.Equal("SicBo Bingo", Tiles);
    }

    /// <summary>
    /// Inactive tiles may remain among the children, so only active ones are counted.
    /// </summary>
    static string Tiles => string.Join(' ', Lobby.gameGrid.Children.Where(tile => tile.Active).Select(tile => tile.Name));

    [Fact]
    public void Of_two_clicked_tiles_the_room_that_was_joined_opens()
    {
        using var evening = Evening.InLobby();
        evening.Seconds(1);
        // Holds the first answer back, so that the second click falls while that join is pending.
        evening.House.Delay("LR", 0.5);
        Tile("ERoulette").OnClick();
        Tile("ERouletteTimer").OnClick();
        evening.UntilScene("ERoulette");
        // Single also fails if the player is listed twice or not at all.
        Assert.Equal("ERoulette", evening.House.All.WhoIsOn().Single().Room);
    }

    [Fact]
    public void A_refused_player_may_try_another_room()
    {
        using var evening = Evening.InLobby();
        // Refuses one join only, so the second tile must succeed.
        evening.House.All.RefuseNextJoin(1);
        Tile("ERoulette").OnClick();
        evening.Seconds(1);
        Assert.Equal("MainMenu", Evening.Scene);
        Assert.Contains("can't be opened", TestHost.Text("Refusal"));
        Tile("ERouletteTimer").OnClick();
        evening.UntilScene("ERouletteTimer");
    }

    [Fact]
    public void A_slow_join_is_announced_and_a_late_answer_still_opens_the_table()
    {
        using var evening = Evening.InLobby();
        // The answer is due at 35 seconds. The checks fall at 9.5 (no notice yet), 10.5 ("Still
        // opening") and 30.5 ("Sign out"), which leaves 4.5 seconds, inside the final limit of 6.
        evening.House.Delay("LR", 35);
        Tile("ERoulette").OnClick();
        evening.Seconds(9.5);
        Assert.False(TestHost.Sees("Refusal"));
        evening.Seconds(1);
        Assert.StartsWith("Still opening", TestHost.Text("Refusal"));
        evening.Seconds(20);
        Assert.Contains("Sign out", TestHost.Text("Refusal"));
        Assert.Empty(Evening.BadTexts());
        evening.UntilScene("ERoulette", within: 6);
    }

    [Fact]
    public void A_second_tile_clicked_while_the_first_is_slow_opens_its_own_table()
    {
        using var evening = Evening.InLobby();
        // The clicks come at 0 and 1 seconds, so both answers have had time to arrive by 6. Which
        // table wins is left open: the scene must match the room the session joined last, and no
        // error may be logged.
        evening.House.Delay("LR", 3);
        Tile("ERoulette").OnClick();
        evening.Seconds(1);
        Tile("RavoZedaviroTimer").OnClick();
        evening.Seconds(5);
        Assert.Equal(evening.Session.netServer.LastJoinedRoom?.Name, Evening.Scene);
        Assert.DoesNotContain(Log.Recent, line => line.Level == LogLevel.Error);
    }

    /// <summary>
    /// Calls for a room in the lobby's grid; any other name fails with a null reference.
    /// </summary>
    static JoinRoom Tile(string room) => Lobby.gameGrid.Child(room)!.GetInChildren<JoinRoom>()!;

    /// <summary>
    /// The house accepts the join, but no scene can open, so the client has to leave again: the
    /// player stays signed in with no room.
    /// </summary>
    [Fact]
    public void A_room_without_a_scene_is_left_again()
    {
        using var evening = Evening.InLobby(rooms: Rooms.Named("Nowhere"));
        evening.Session.JoinGameRoom("Nowhere");
        evening.Seconds(0.5);
        Assert.Equal(("MainMenu", null), (Evening.Scene, evening.House.All.WhoIsOn().Single().Room));
    }

    [Fact]
    public void A_lost_connection_leads_back_to_the_sign_in()
    {
        using var evening = Evening.InLobby();
        // Keeps the join unanswered when the link is cut, so the loss hits a pending request.
        evening.House.Delay("LR", 5);
        Tile("ERoulette").OnClick();
        evening.House.CutLink();
        evening.UntilScene("Loading");
        // Going back to the sign-in must not leave the old session object beside the new one.
        Assert.Single(Find.AllByTag("NetworkManager"));
        Assert.Equal("Your session ended because the connection\nwas lost. Please sign in again.", TestHost.Text("farewell"));
        evening.SignIn();
        evening.Click("Exit");
        evening.UntilScene("Loading");
        // Leaving by the button has no farewell, so the text of the earlier loss must not come
        // back.
        Assert.Equal("", TestHost.Text("farewell"));
    }

    [Fact]
    public void A_player_who_signs_in_elsewhere_is_informed_here()
    {
        using var evening = Evening.InLobby();
        evening.House.All.SignOut(Evening.Player, LossReason.SignedInElsewhere);
        evening.UntilScene("Loading");
        Assert.Equal("This account is already signed in\non another device.", TestHost.Text("farewell"));
        // Enter dismisses the farewell.
        evening.Press(Key.Enter);
        evening.Seconds(0.2);
        Assert.Equal("", TestHost.Text("farewell"));
    }

    /// <summary>
    /// Only the drawn text is shortened; Text keeps all 50 characters, so code that reads the name
    /// still gets the whole.
    /// </summary>
    [Fact]
    public void A_long_name_is_cut_off_before_the_title()
    {
        var name = new string('w', 50);
        using var evening = new Evening();
        evening.SignIn(name);
        evening.Seconds(0.1);

        Assert.Empty(Evening.BadTexts());
        Assert.EndsWith("…", Lobby.playerName.Drawn);
        Assert.Equal(name, Lobby.playerName.Text);
    }

    /// <summary>
    /// The first message holds just an amount, which the client adds itself: 10000 + 25. The second
    /// holds neither amount nor balance, and the session returns to the sign-in.
    /// </summary>
    [Fact]
    public void A_top_up_without_a_balance_counts_and_an_empty_one_ends_the_session()
    {
        using var evening = Evening.InLobby();
        var told = new NetObject();
        told.PutDouble("refreshAmount", 25);
        evening.House.Say("refreshChips", told);
        evening.Seconds(0.2);
        Assert.Equal("10025", TestHost.Text("Balance"));
        evening.House.Say("refreshChips", new NetObject());
        evening.UntilScene("Loading");
    }

    [Fact]
    public void A_top_up_is_visible_at_once()
    {
        using var evening = Evening.InLobby(balance: 10);
        evening.House.TopUp(5.25);
        // Three frames are the whole allowance, so the new balance must not wait for a longer
        // effect.
        evening.Frames(3);
        Assert.Equal("15.25", TestHost.Text("Balance"));
    }

    internal static NetObject With(string key, string value)
    {
        var parameters = new NetObject();
        parameters.PutUtfString(key, value);
        return parameters;
    }
}
