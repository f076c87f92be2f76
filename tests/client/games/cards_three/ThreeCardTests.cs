/*
 * Seats the player, ann, at three-card tables with simulated neighbours and checks seats, turns,
 * signs and cards. Neighbours act by sending the house short commands through `Say`, while ann
 * uses the buttons, and the house passes the turn between them. The tests therefore wait until
 * `currentTurnUser` names the right player before they let him act. Long waits let a hand end and
 * the next be dealt.
 */
using Salon.Client.Cards;
using Salon.Client.CardsThree;
using Salon.Engine;
using Salon.Tests.Cards;
using Salon.Tests.CardsThree;

namespace Salon.Client.Tests.Games.CardsThree;

public sealed class ThreeCardTests : IDisposable
{
    readonly Evening evening = Evening.At("ZuzuZeriz", 1000);

    /// <summary>
    /// The visible buttons in this fixed order, whatever their order on the table; empty while it
    /// is another player's turn.
    /// </summary>
    static string Buttons => string.Join(' ', ((string[])["Pack", "Blind", "SideShow", "Show", "Call"]).Where(TestHost.Sees));

    public void Dispose() => evening.Dispose();

    [Fact]
    public void The_list_leads_to_the_seat_assigned_by_the_house_which_is_at_the_red_shell()
    {
        _ = new Neighbour(evening, "Bob");
        var table = Neighbour.SitBeside(evening);
        Assert.Equal(0, table.tableref.SelfPosition);
        Assert.Equal(["ann 640", "bob 318"], Find.AllByType<SeatDeck>().Select(deck => $"{deck.PlayerName} {deck.Node.Place.X}"));
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        // Having left the table, she must find the list again, not her former seat.
        evening.SitDown("ZuzuZeriz");
        Assert.NotNull(Find.ByType<ZuzuZerizLobby>());
    }

    [Fact]
    public void Two_players_take_turns_hand_after_hand_and_no_chips_are_won_or_lost()
    {
        var bob = new Neighbour(evening, "bob");
        var table = Neighbour.SitBeside(evening);
        evening.Seconds(10);
        Assert.Equal(("bob", ""), (table.currentTurnUser, Buttons));
        Assert.Equal("CT CT CT CT CT CT", string.Join(' ', Find.AllByType<CardFlight>().Select(card => card.Face)));
        var places = Find.AllByType<CardFlight>().ConvertAll(card => card.Node.Place);
        bob.Say("CL");
        evening.Await("Call");
        // With two players there is no SideShow.
        Assert.Equal("Pack Blind Show Call", Buttons);
        evening.Click("Show");
        evening.Seconds(12);
        // The second hand must lay its cards exactly where the first did; a drift from deal to
        // deal would show here.
        Assert.Equal(places, Find.AllByType<CardFlight>().ConvertAll(card => card.Node.Place));
        bob.Say("BL");
        evening.Play("Pack");
        evening.Seconds(12);
        Assert.Equal("YOUR MOVE", evening.Drawn.Sign);
        Assert.Single(evening.House.Heard, line => line.Contains("\"BL\""));
        Assert.Equal((1000.0, 1000.0), (table.ShownBalance, evening.House.Balance));
    }

    [Fact]
    public void The_sign_says_when_the_house_is_slow()
    {
        var bob = new Neighbour(evening, "bob");
        // Set before the click, so that the answer to it is the one held back. The same holds for
        // VAC below.
        evening.House.Delay("TL", 3);
        evening.Click("BtnTop");
        AssertWaits();
        evening.Play("Join0");
        evening.Until(() => Find.ByType<ZuzuZerizGameLogic>()?.currentTurnUser == "bob", 20);
        bob.Say("CL");
        evening.Await("Call");
        evening.House.Delay("VAC", 3);
        evening.Click("Call");
        AssertWaits();

        void AssertWaits()
        {
            // The sign is due two seconds after the click: not yet at 1.9, there at 2.2, and gone
            // when the answer comes after 3.
            evening.Seconds(1.9);
            Assert.NotEqual("WAITING FOR THE HOUSE", evening.Drawn.Sign);
            evening.Seconds(0.3);
            Assert.Equal("WAITING FOR THE HOUSE", evening.Drawn.Sign);
            evening.Until(() => evening.Drawn.Sign != "WAITING FOR THE HOUSE", 1);
        }
    }

    [Fact]
    public void A_player_whose_time_is_up_packs_and_one_who_has_left_gets_no_more_cards()
    {
        var table = Neighbour.SitBeside(evening);
        Neighbour bob = new(evening, "bob"), eve = new(evening, "eve");
        evening.Until(() => table.currentTurnUser == "bob");
        // Eve packs out of turn, which must not count: her turn still comes once bob's time has
        // run out.
        eve.Say("PK");
        evening.Until(() => table.currentTurnUser == "eve", 21);
        bob.Leave();
        eve.Say("PK");
        evening.Seconds(12);
        Assert.Equal(["eve", "ann"], Find.AllByType<SeatDeck>().Select(deck => deck.PlayerName));
        // Three cards each for eve and ann in the next hand, none for bob.
        Assert.Equal(6, Find.AllByType<CardFlight>().Count);
    }

    [Fact]
    public void The_buttons_appear_after_the_deal_and_a_player_left_alone_has_an_empty_table()
    {
        var bob = new Neighbour(evening, "bob");
        var table = Neighbour.SitBeside(evening);
        Assert.Equal("WAITING FOR A DEAL", evening.Drawn.Sign);
        evening.Until(() => table.currentTurnUser == "bob");
        bob.Say("CL");
        evening.Await("Call");
        // All six cards are already out when the buttons appear.
        Assert.Equal(6, Find.AllByType<CardFlight>().Count);
        // Enter must make a move for ann, as the turn goes back to bob within a second.
        evening.Press(Key.Enter);
        evening.Until(() => table.currentTurnUser == "bob", 1);
        bob.Leave();
        evening.Seconds(1);
        // A stake was on the table when bob left, so the amount has to be reset, not just the
        // cards removed.
        Assert.Equal(("WAITING FOR PLAYERS", 0.0), (evening.Drawn.Sign, table.betText.Amount));
        Assert.Equal("ann", Assert.Single(Find.AllByType<SeatDeck>()).PlayerName);
        Assert.Empty(Find.AllByType<CardFlight>());
    }

    [Fact]
    public void The_sixth_player_gets_another_table()
    {
        // Five neighbours sit down first, which makes ann the sixth.
        foreach (var name in (string[])["bob", "eve", "joe", "kim", "max"])
            _ = new Neighbour(evening, name);
        Assert.Equal("TABLE1", Neighbour.SitBeside(evening).tableref.getTableId());
    }

    [Fact]
    public void A_lost_connection_leads_to_the_sign_in()
    {
        Neighbour.SitBeside(evening);
        evening.House.CutLink();
        evening.UntilScene("Loading");
    }
}
