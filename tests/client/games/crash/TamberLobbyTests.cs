/*
 * Checks how the lobby and the Tamber page get along: opening, leaving, keys, clicks, top-ups and
 * a lost link. While the page is open, its bets and cashouts change the session's chips but not
 * the house's balance, and closing it brings the house's balance back. The tests act through keys,
 * clicks or Ask from TamberVisit, close the page, and then read the session and the lobby.
 */
using Salon.Client.Crash;
using Salon.Client.Skins;
using Salon.Client.Tests.Skins;
using Salon.Engine;
using Salon.Engine.Pages;
using static Salon.Client.Tests.Games.Crash.TamberVisit;

namespace Salon.Client.Tests.Games.Crash;

public class TamberLobbyTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Leaving_cashes_out_and_the_lobby_shows_the_houses_balance(bool taps)
    {
        using var evening = Open(100, 300);
        evening.Taps = taps;
        // Opening it again while it is open must not add a second page.
        TamberInAppController.Open();
        Assert.Single(Find.AllByType<PageView>());
        evening.ClickPage(1200, 660);
        evening.Seconds(3);
        Assert.Equal("flying", Ask(evening, "game.phase"));
        evening.ClickPage(1230, 30);
        evening.Frames(4);
        Assert.False(TamberInAppController.isOpen);
        // Neither the stake nor the payout of the flight remains; session and lobby both return to
        // what the house holds.
        Assert.Equal((100, "100"), (evening.Session.dRealChips, Find.ByType<Client.Session.LobbyScript>()!.realChips.Text));
    }

    [Theory]
    [InlineData(ModernUiBootstrap.Skin.Mirel, "Soon_Tamber")]
    [InlineData(ModernUiBootstrap.Skin.Modern, "Tile_Tamber")]
    public void Every_lobby_skin_can_open_it_repeatedly_and_shows_the_houses_balance(ModernUiBootstrap.Skin skin, string tile)
    {
        using var evening = Skinned.InLobby("Tamber", skin);
        Controller.World = new() { Paints = false };
        // The second visit shows that closing leaves nothing behind that would keep the page from
        // opening again.
        for (var visit = 0; visit < 2; visit++)
        {
            evening.Click(tile);
            evening.Seconds(0.2);
            evening.Press(Key.Enter);
            evening.Press(Key.Escape);
            evening.Seconds(0.3);
            Assert.False(TestHost.Sees("Gain"));
            evening.Seconds(1.2);
        }
        Assert.False(TamberInAppController.isOpen);
        // The skins differ in whether they write a separator.
        Assert.Contains(Find.AllByName("Value"), node => node.Get<Label>()!.Text is "10,000" or "10000");
    }

    [Fact]
    public void Its_winnings_are_not_carried_over_to_a_table()
    {
        using var evening = Open(100);
        // Raises the balance on the page to 1000 without a flight.
        Ask(evening, "'qel://cashout?win=900'");
        evening.Press(Key.Escape);
        Assert.Equal(100, evening.Session.dRealChips);
        evening.SitDown("ThreeReelSlots");
        evening.Seconds(1);
        Assert.Equal(100, Evening.Table.ShownBalance);
    }

    /// An operator's house may send a top-up without the new balance.
    [Theory]
    [InlineData("realchips", "150")]
    [InlineData("else", "1050")]
    public void A_top_up_that_comes_while_it_is_open_stays(string key, string counted)
    {
        using var evening = Open(100);
        // With the key renamed, the message has no balance, so the 50 can only be added to the
        // 1000 on the page. With the key intact, the house's 150 replaces the 1000.
        evening.House.Relay = frame => frame.Replace("realchips", key);
        Ask(evening, "'qel://cashout?win=900'");
        evening.House.TopUp(50);
        evening.Seconds(0.3);
        Assert.Equal(counted, Ask(evening, "game.balance"));
        Ask(evening, "'qel://bet?amount=30'");
        evening.Press(Key.Escape);
        // The bet of 30 was the page's own affair, so both cases end at the house's 100 + 50.
        Assert.Equal((150, "150"), (evening.Session.dRealChips, Find.ByType<Client.Session.LobbyScript>()!.realChips.Text));
    }

    [Fact]
    public void While_it_is_open_the_lobby_gets_no_keys_not_even_the_closing_Escape()
    {
        using var evening = Open(100);
        var seen = false;
        // Samples the keys in each frame as the lobby would find them.
        evening.BeforeFrame = () => seen |= Input.Held(Key.Escape) || Input.Held(Key.Tab);
        var selected = Selection.Current;
        evening.Press(Key.Tab);
        evening.Press(Key.Escape);
        evening.Step();
        Assert.Equal((false, false, selected), (TamberInAppController.isOpen, seen, Selection.Current));
        // After closing, the same key must get through, which also proves that the probe can
        // notice one.
        evening.Press(Key.Tab);
        Assert.True(seen);
    }

    [Fact]
    public void A_top_up_reaches_the_page_and_a_lost_connection_closes_it()
    {
        using var evening = Open(100);
        evening.House.TopUp(50);
        evening.Seconds(0.3);
        Assert.Equal("150", Ask(evening, "game.balance"));
        evening.House.CutLink();
        evening.UntilScene("Loading");
        Assert.False(TamberInAppController.isOpen);
        // A catcher left behind would keep the keys from the next scene.
        Assert.Null(Input.KeyCatcher);
    }

    [Theory]
    [InlineData("Tamber")]
    [InlineData("hexmoor")]
    public void A_tile_in_the_classic_lobby_opens_it_under_either_name_and_joins_no_room(string id)
    {
        using var evening = Evening.InLobby();
        Controller.World = new() { Paints = false };
        // Every tile gets the name, so it does not matter which of them the click on Play hits.
        foreach (var tile in Find.AllByType<Client.Session.JoinRoom>())
            tile.roomName = id;
        evening.Click("Play");
        evening.Seconds(1);
        Assert.Equal((true, null), (TamberInAppController.isOpen, evening.House.All.WhoIsOn().Single().Room));
    }

    [Fact]
    public void When_it_fills_the_screen_nothing_is_painted_twice_and_the_lobby_gets_no_clicks()
    {
        using var evening = Evening.InLobby();
        // Found before the page opens, because the click must land where the tile lies underneath.
        var tile = TestHost.PlaceOf("Play");
        evening.OpenTamber(paints: false);
        evening.Click(tile);
        evening.Seconds(1);
        Assert.Equal(("MainMenu", 1), (Evening.Scene, InterfaceDrawing.Draw().Count));
    }
}
