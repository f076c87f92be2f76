/*
 * Runs timed Andar Bahar rounds against a simulated house and checks stakes, results and balances.
 * A round has a betting time, a deal that alternates between the two sides and a result, after
 * which betting opens again. Most tests bet, arrange the number of cards, wait for the win and
 * then compare the table's balance with the house's. Others arrive late, stall the client, lose
 * messages or top up the balance at awkward seconds, since the round goes on without waiting for
 * the player.
 */
using Salon.Client.CardsAndarBahar;
using Salon.Engine;
using Salon.Net;
using Salon.Tests.Cards;
using Salon.Tests.CardsAndarBahar;
using static Salon.Tests.CardsAndarBahar.AndarBaharHabits;

namespace Salon.Client.Tests.Games.CardsAndarBahar;

public class AndarBaharTests
{
    const string Room = "AndarBaharTimer";

    /// <summary>
    /// Searches the messages the house has received for the command in quotes, so a longer command
    /// that merely contains the word is not counted.
    /// </summary>
    static int Sent(Evening evening, string command) => evening.House.Heard.Count(line => line.Contains($"\"{command}\""));

    /// <summary>
    /// The stakes are 130 on Andhar and 20 on Bahar, which leaves 850. Bahar gets the first card,
    /// so an odd number of cards ends on its side and pays 20 * 1.9 = 38, making 888. An even
    /// number pays 130 * 2 = 260, making 1110. Only the second outcome exceeds the starting 1000
    /// and is congratulated.
    /// </summary>
    [Theory]
    [InlineData(1, 888, "(B)")]
    [InlineData(2, 1110, "(A)")]
    [InlineData(49, 888, "(B)")]
    public void Every_deal_fits_into_its_rows_and_its_round(int cards, double balance, string side)
    {
        using var evening = Evening.At(Room, 1000);
        evening.Bet("Andhar", 100, 20, 10);
        evening.Bet("Bahar", 10, 10);
        evening.Arrange(cards);
        // Read before the deal, because the history row must name the card the bets were made on.
        var house = Table.dealer.houseCard.Face;
        evening.Until(() => Table.dealer.ActiveCards.Count == cards, 80);
        Assert.Equal("850.00", evening.Text("balanceLabel"));
        evening.AwaitWin();
        Assert.Equal(balance, Table.ShownBalance);
        Assert.Equal(balance, evening.House.Balance);
        Assert.Equal(balance > 1000 ? "Congratulation!!\n You Won 260" : "", Table.Alerts.Message);
        Assert.Equal(Table.dealer.ActiveCards[^1], Assert.Single(Table.dealer.ActiveCards, card => card.IsLit));
        Assert.All(Table.dealer.ActiveCards, card => Assert.InRange(card.Rect.AnchoredPosition.X, 290, 1154));
        Assert.Equal($"{house} {side}", Assert.Single(Table.history.Rows)[2].Text);
        Assert.Equal(side[1..2], Table.ui.Results[0].AndarOrBaharTag.Text);
        var shown = Time.Now;
        evening.Seconds(1);
        var drawn = evening.Drawn;
        Assert.Equal((side[1..2], balance - 850), (drawn.Result, drawn.Win));
        evening.Await("Rebet");
        Assert.InRange(Time.Now - shown, 3, 6);
        // Five chips must reach the house as one PLAY, and the time is asked for once.
        Assert.Equal((1, 1), (Sent(evening, "PLAY"), Sent(evening, "GET_TIME")));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(33)]
    [InlineData(37)]
    [InlineData(39.4)]
    [InlineData(40.3)]
    [InlineData(42)]
    [InlineData(44.2)]
    public void A_player_who_sits_down_at_any_second_bets_on_the_card_shown_and_misses_no_result(double second)
    {
        using var evening = Evening.At(Room, 1000, second, stay: 0.1);
        evening.Until(() => Table.canBet, 40);
        evening.Bet("Andhar", 100);
        evening.Arrange(2);
        var house = Table.dealer.houseCard.Face;
        evening.AwaitWin();
        Assert.Equal($"{house} (A)", Assert.Single(Table.history.Rows)[2].Text);
        Assert.Equal((1100.0, 1100.0), (Table.ShownBalance, evening.House.Balance));
        evening.Seconds(0.5);
        // From second 36 on it is too late for the current round. Its result enters the strip
        // before that of the round bet on, so two are expected.
        Assert.Equal(second < 36 ? 1 : 2, evening.Drawn.Strip.Count);
    }

    [Theory]
    [InlineData(40.3)]
    [InlineData(43)]
    public void Who_sits_down_between_two_rounds_can_leave(double second)
    {
        using var evening = Evening.At(Room, 1000, second, stay: 0.5);
        Assert.False(Table.canBet);
        evening.Click("Leave");
        evening.UntilScene("MainMenu", within: 1);
    }

    [Fact]
    public void No_message_contradicts_what_has_happened()
    {
        // 110 is just enough for the last two bets if C has returned the first 10. The message
        // about choosing a chip must go once a bet succeeds, and spending the last 10 is no reason
        // for an alert.
        using var evening = Evening.At(Room, 110);
        evening.Bet("Andhar", 10);
        evening.Press(Key.C);
        Assert.Equal("Please Select a Chip Before Placing Bet!", Table.Alerts.Message);
        evening.Bet("Andhar", 100);
        Assert.Equal("", Table.Alerts.Message);
        evening.Bet("Bahar", 10);
        Assert.Equal((0, ""), (Table.ShownBalance, Table.Alerts.Message));
    }

    [Fact]
    public void Rebet_blocks_the_spots_until_it_is_pressed_and_is_offered_for_one_round_only()
    {
        using var evening = Evening.At(Room, 1000);
        evening.Bet("Andhar", 100);
        evening.Arrange(1);
        evening.AwaitWin();
        evening.Await("Rebet");
        Assert.Equal("Please click on Rebet", Table.Alerts.Message);
        evening.Seconds(2);
        evening.Click("RaycastBlocker");
        Assert.Equal(("Please click on Rebet", "PRESS REBET"), (Table.Alerts.Message, evening.Drawn.Sign));
        evening.Click("Rebet");
        evening.Bet("Andhar", 10);
        // One card lets Bahar win, so the 100 is lost. Rebet stakes it again, and 10 more leaves
        // 900 - 110 = 790. C then returns the rebet along with the chip.
        Assert.Equal(790, Table.ShownBalance);
        evening.Press(Key.C);
        Assert.Equal((900.0, 0.0), (Table.ShownBalance, Table.BetAmt));

        evening.Bet("Bahar", 50);
        evening.Arrange(2);
        evening.AwaitWin();
        evening.Await("Rebet");
        // The second Rebet is offered but not pressed. One more round passes without a bet, after
        // which the offer and the blocker must be gone and the 850 untouched.
        evening.AwaitWin();
        evening.AwaitOpenBets();
        Assert.False(TestHost.Sees("Rebet") || TestHost.Sees("RaycastBlocker"));
        Assert.Equal((850.0, 850.0), (Table.ShownBalance, evening.House.Balance));
    }

    [Theory]
    [InlineData(10, "10 10", "Insufficient Balance To Place Bet", 10)]
    [InlineData(90, "100", "Insufficient Balance To Place Bet", 0)]
    [InlineData(3_000_000_000, "10000 10000 10000 10000 10000 10", "Max Bet Limit Reached!", 50_000)]
    public void A_bet_beyond_a_limit_is_refused_with_an_alert(double balance, string chips, string alert, double staked)
    {
        using var evening = Evening.At(Room, balance);
        evening.Bet("Bahar", [.. chips.Split(' ').Select(int.Parse)]);
        Assert.Equal(alert, Table.Alerts.Message);
        Assert.Equal(balance - staked, Table.ShownBalance);
    }

    /// <summary>
    /// The lost round costs 100. The remaining 99 cannot repeat the bet, so no Rebet appears; the
    /// remaining 100 can, and goes down to 0.
    /// </summary>
    [Theory]
    [InlineData(199, "Insufficient Balance to Play on Rebet Amount ", 99)]
    [InlineData(200, "Please click on Rebet", 0)]
    public void A_rebet_may_use_up_the_balance(double balance, string alert, double left)
    {
        using var evening = Evening.At(Room, balance);
        evening.Bet("Andhar", 100);
        evening.Arrange(1);
        evening.AwaitWin();
        evening.Until(() => Table.canBet, 20);
        Assert.Equal((alert, left == 0), (Table.Alerts.Message, TestHost.Sees("Rebet")));
        evening.Play(left == 0 ? ["Rebet"] : []);
        Assert.Equal(left, Table.ShownBalance);
    }

    [Fact]
    public void A_top_up_neither_returns_a_stake_nor_reveals_a_win()
    {
        using var evening = Evening.At(Room, 1000);
        evening.Bet("Andhar", 100);
        evening.Arrange(20);
        List<double> shown = [];
        // The seconds fall in the betting time and around the deal. From 900 each top-up may add
        // just its 5; a jump of 100 would be the stake coming back, and one of 200 the win given
        // away. The win comes last: 920 + 200 = 1120.
        foreach (var second in (double[])[10, 38, 40.3, 44])
        {
            evening.Until(() => evening.House.Seconds > second, 60);
            evening.House.TopUp(5);
            evening.Seconds(0.2);
            shown.Add(Table.ShownBalance);
        }
        Assert.Equal([905, 910, 915, 920], shown);
        evening.AwaitWin();
        Assert.Equal(1120, Table.ShownBalance);
    }

    /// <summary>
    /// Both orders end at 1000 + 100 - 100 + 100 = 1100. The house stands at 1100 after the first
    /// top-up and again after the second, with the stake taken in between, so equal balances must
    /// not be treated as a repeated message.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Two_top_ups_that_lead_to_the_same_balance_both_count(bool isBetPlacedBetween)
    {
        using var evening = Evening.At(Room, 1000);
        if (isBetPlacedBetween)
            evening.House.TopUp(100);
        evening.Bet("Andhar", 100);
        if (!isBetPlacedBetween)
            evening.House.TopUp(100);
        evening.Until(() => evening.House.Seconds > 38, 60);
        evening.House.TopUp(100);
        evening.Seconds(0.5);
        Assert.Equal((1100.0, 1100.0), (Table.ShownBalance, evening.House.Balance));
    }

    /// <summary>
    /// A stall of 0 stands for a bet the house refuses, and 40 seconds for one that never leaves
    /// the client. Either way the stake is back while there is no result yet, and the alert has to
    /// outlast the next 1.4 seconds.
    /// </summary>
    [Theory]
    [InlineData(0, "The bet was not accepted")]
    [InlineData(40, "Play request did not reach the server in time,Play amount not deducted")]
    public void Refused_and_unsent_bets_are_returned_before_the_result(double stall, string alert)
    {
        using var evening = Evening.At(Room, 1000);
        evening.Bet("Andhar", 100);
        if (stall == 0)
            evening.House.RefuseNextBet();
        else
            evening.Stall(stall);
        evening.Until(() => Table.Alerts.Message == alert, 60, alert);
        Assert.Equal((1000.0, null), (Table.ShownBalance, Table.ui.WinAmountText.Result));
        evening.Seconds(1.4);
        Assert.Equal(alert, Table.Alerts.Message);
        evening.AwaitWin();
        Assert.Equal((1000.0, 1000.0), (Table.ShownBalance, evening.House.Balance));
        Assert.Null(Table.ui.PlayAmtText.Amount);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(42)]
    [InlineData(43)]
    [InlineData(60)]
    [InlineData(100)]
    public void No_result_is_lost_in_a_stall(double seconds)
    {
        using var evening = Evening.At(Room, 1000);
        evening.Bet("Andhar", 100);
        evening.Arrange(1);
        evening.AwaitWin();
        evening.Stall(seconds);
        evening.AwaitOpenBets();
        evening.Seconds(0.5);
        // Kept before leaving, to compare with the strip of a new visit. A result missed during
        // the stall would make the two differ.
        var strip = evening.Drawn.Strip;
        Table.LevelSelect();
        evening.UntilScene("MainMenu");
        evening.SitDown(Room);
        evening.Seconds(0.5);
        Assert.Equal(evening.Drawn.Strip, strip);
    }

    [Fact]
    public void A_deal_is_finished_when_the_computer_wakes_up()
    {
        using var evening = Evening.At(Room, 1000);
        evening.Bet("Andhar", 100);
        evening.Arrange(40);
        evening.Until(() => Table.dealer.ActiveCards.Count == 3, 60);
        evening.Sleep(1.5);
        evening.Seconds(1);
        // The rest of the deal must be caught up within a second of waking, not played card by
        // card. Forty is even, so Andhar wins and 900 + 200 = 1100.
        Assert.Equal(40, Table.dealer.ActiveCards.Count);
        Assert.Equal(1100, Table.ShownBalance);
    }

    [Fact]
    public void Tab_reaches_both_sides_and_the_clock_shows_four_when_betting_closes()
    {
        using var evening = Evening.At(Room);
        evening.Press(Key.Tab);
        evening.Press(Key.Tab);
        Assert.Equal("Bahar", Selection.Current?.Name);
        evening.Until(() => !Table.canBet, 40);
        evening.Seconds(0.3);
        Assert.Equal(4, evening.Drawn.Ring);
    }

    /// <summary>
    /// Five seconds into the round the clock shows about 35. The message says 20, which must be
    /// followed when it names this room and ignored when it names another.
    /// </summary>
    [Theory]
    [InlineData(Room, 20)]
    [InlineData("SicBoTimer", 35)]
    public void The_clock_follows_only_the_time_of_its_own_room(string room, int left)
    {
        using var evening = Evening.At(Room, second: 5, stay: 0.5);
        var time = new NetObject();
        time.PutUtfString("game_name", room);
        time.PutInt("timer", 20);
        evening.House.Say("TIME", time);
        evening.Seconds(0.3);
        // A ring without a number becomes -1, which falls outside the range and fails the test.
        Assert.InRange(evening.Drawn.Ring ?? -1, left - 1, left);
    }

    [Fact]
    public void A_missing_result_leads_to_the_sign_in()
    {
        using var evening = Evening.At(Room);
        evening.Bet("Andhar", 100);
        // With a stake placed, the table cannot go on without the result, so the player has to
        // sign in again.
        evening.House.Drop("MR");
        evening.UntilScene("Loading", within: 70);
    }

    [Fact]
    public void After_a_missing_result_a_player_without_bets_sees_the_right_house_card()
    {
        using var evening = Evening.At(Room, 1000);
        evening.House.Drop("MR");
        evening.Seconds(42);
        evening.AwaitOpenBets();
        evening.Bet("Andhar", 100);
        evening.Arrange(2);
        evening.AwaitWin();
        // The player has nothing at stake in the lost round and stays. A deal of exactly two cards
        // shows that the next round is not mixed up with the missing one.
        Assert.Equal(2, Table.dealer.ActiveCards.Count);
    }

    /// <summary>
    /// Bahar and Andar take turns, and when one list ends the rest of the other follows. Without a
    /// card for Bahar nothing is dealt, and a card that cannot be read is left out while the others
    /// keep their order.
    /// </summary>
    [Theory]
    [InlineData("S2|S3", "H2|H3|H4", "S2 H2 S3 H3 H4")]
    [InlineData("S2", "", "S2")]
    [InlineData("", "H2", "")]
    [InlineData("S2|??", "H2|H3", "S2 H2 H3")]
    public void Cards_are_dealt_alternately_starting_with_Bahar(string bahar, string andar, string dealt)
    {
        using var evening = Evening.At(Room);
        var told = new NetObject();
        told.PutUtfString("cardsForBahar", bahar);
        told.PutUtfString("cardsForAndar", andar);
        Table.dealer.DistributeCards(told);
        evening.Until(() => Table.dealer.IsDistributingDone);
        Assert.Equal(dealt, string.Join(' ', Table.dealer.ActiveCards.Select(card => card.Face)));
    }
}
