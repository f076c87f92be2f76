/*
 * Plays rounds of Casino War against a test house and checks messages, balances, the history row
 * and what the house hears. A test opens the table with Evening.At, places chips, deals cards
 * given as a string, waits for a button or message, and compares. The string holds the player's
 * card, the dealer's, and after a tie the two war cards in the same order. The steps must follow a
 * round: chips, Deal, War or Fold at a tie, then Rebet.
 */
using Salon.Client.CardsWar;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Tests.Cards;
using Salon.Tests.CardsWar;
using static Salon.Tests.CardsWar.WarHabits;

namespace Salon.Client.Tests.Games.CardsWar;

public class WarTests
{
    /// <summary>
    /// The row holds what was staked and what was paid, so the balance is 1000 - staked + paid. In
    /// the last case 100 to play, 100 for the war and 50 on the tie make 250; the lost war pays
    /// nothing and the tie bet 550, which gives 1300. A fold returns half of the play bet.
    /// </summary>
    [Theory]
    [InlineData(0, "HA SK", "", "You won amount of 200", "100 200", 1100)]
    [InlineData(50, "H2 S3", "", "Play Again", "150 0", 850)]
    [InlineData(0, "H7 S7", "Fold", "Choose War or Fold", "100 50", 950)]
    [InlineData(0, "H7 S7 DK C2", "War", "Choose War or Fold", "200 300", 1100)]
    [InlineData(0, "H7 S7 DK CK", "War", "Choose War or Fold", "200 400", 1200)]
    [InlineData(50, "H7 S7 D2 CK", "War", "You won on tie bet 550", "250 550", 1300)]
    public void After_a_round_the_table_has_the_balance_of_the_house(int tie, string cards, string choice, string alert, string row,
        double balance)
    {
        using var evening = Evening.At("CasinoWar", 1000);
        evening.Place("PlaySpot", 100);
        evening.Place("TieSpot", tie > 0 ? [tie] : []);
        // The house repeats its MR message, so the single history row and the balance below would
        // also reveal a result that is booked twice.
        evening.House.Repeat("MR");
        evening.Deal(cards);
        evening.Until(() => Table.Alerts.IsUp);
        Assert.Equal(alert, Table.Alerts.Message);
        evening.Play(choice == "" ? [] : [choice]);
        evening.Await("Rebet");
        Assert.Equal("Please Click on Rebet Button", Table.Alerts.Message);
        Assert.Equal($"{balance}.00", evening.Text("balanceLabel"));
        Assert.Equal(balance, evening.House.Balance);
        // The first four cells are skipped, which leaves the amounts staked and paid.
        Assert.Equal(row, string.Join(' ', Assert.Single(SetHistoryContent.Instance!.contentParent.Rows)[4..].Select(cell => cell.Text)));
        evening.Click("Rebet");
        // A rebet takes the play and tie bets again, but not the raise for a war: 1100 becomes
        // 1000, not 900.
        Assert.Equal(balance - 100 - tie, Table.ShownBalance);
    }

    /// <summary>
    /// The clicks in "before" set up the table, and "last" is the one to be refused. With 250, a
    /// second chip of 100 would make a play bet of 200, and a war would need as much again. At the
    /// upper limit, 3000 doubled plus 3000 plus 1000 makes 10,000 and is still taken, while 12,000
    /// is refused.
    /// </summary>
    [Theory]
    [InlineData(1000, "", "PlaySpot", "Select a chip first!")]
    [InlineData(1000, "10-Chip", "TieSpot", "Place bet first before tie Bet")]
    [InlineData(400, "500-Chip", "PlaySpot", "You dont have Enough Balance")]
    [InlineData(250, "100-Chip PlaySpot", "PlaySpot", "You need to Have twice the Play Amount incase you get cards to go for war!")]
    [InlineData(5000, "1000-Chip PlaySpot TieSpot 10-Chip", "TieSpot", "Max Tie Bet Value is 1000")]
    [InlineData(50_000, "3000-Chip PlaySpot Double", "Double", "You will reached max bet value on next Double")]
    [InlineData(50_000, "3000-Chip PlaySpot Double PlaySpot", "PlaySpot", "You will reach max bet value")]
    [InlineData(50_000, "3000-Chip PlaySpot Double PlaySpot 1000-Chip PlaySpot", "TieSpot", "You have reached max bet value")]
    public void A_refused_chip_leaves_the_balance_unchanged(double balance, string before, string last, string alert)
    {
        using var evening = Evening.At("CasinoWar", balance);
        evening.Play(before.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        // Read after the preparing clicks, so that only the refused click can make a difference.
        var held = Table.playerModel.dbalance;
        // Only matters in the row for Double: the button is already dimmed, yet a click on it must
        // still explain the refusal.
        Assert.True(last != "Double" || ButtonFace.Of(Table.view.doubleButton).IsDimmed());
        evening.Click(last);
        Assert.Equal(alert, Table.Alerts.Message);
        Assert.Equal(held, Table.playerModel.dbalance);
    }

    [Fact]
    public void A_refusal_replaces_the_last_message_and_ends_with_the_next_chip()
    {
        using var evening = Evening.At("CasinoWar", 1000);
        evening.Click("PlaySpot");
        // No chip is selected yet either, so this also shows that a missing play bet is reported
        // ahead of a missing chip.
        evening.Click("TieSpot");
        Assert.Equal("Place bet first before tie Bet", Table.Alerts.Message);
        evening.Place("PlaySpot", 10);
        Assert.Equal("", Table.Alerts.Message);
    }

    /// <summary>
    /// In the last case the king brings back 200, but 600 was staked with the tie bet, so the
    /// player has lost 400. The won war returns 300 for 200.
    /// </summary>
    [Theory]
    [InlineData(0, "H7 S7", "Fold", false)]
    [InlineData(50, "H7 S7", "Fold", false)]
    [InlineData(0, "H7 S7 DK C2", "War", true)]
    [InlineData(500, "HK SQ", "", false)]
    public void Only_a_player_who_gets_back_more_than_he_staked_is_congratulated(int tie, string cards, string choice, bool hasWon)
    {
        using var evening = Evening.At("CasinoWar", 2000);
        evening.Place("PlaySpot", 100);
        evening.Place("TieSpot", tie > 0 ? [tie] : []);
        evening.Deal(cards);
        evening.Play(choice == "" ? [] : [choice]);
        var isCongratulated = false;
        // The message has to be watched all the time, because the request to press Rebet has
        // replaced it once the round is over.
        evening.Until(() =>
        {
            isCongratulated |= Table.Alerts.Message.StartsWith("You won amount of", StringComparison.Ordinal);
            return TestHost.Sees("Rebet");
        }, 20);
        Assert.Equal(hasWon, isCongratulated);
    }

    /// <summary>
    /// What is left must cover the play bet once more, and just enough will do: 200 less 100 leaves
    /// the 100 for a war. The tie bet needs no such reserve, so 490 is plenty beside a play bet of
    /// 10. Double goes by the bet and not by the selected chip, so 10 becomes 20 and 980 are left.
    /// </summary>
    [Theory]
    [InlineData(200, "100-Chip PlaySpot", 100)]
    [InlineData(1000, "10-Chip PlaySpot 500-Chip TieSpot", 490)]
    [InlineData(1000, "10-Chip PlaySpot 1000-Chip Double", 980)]
    public void A_chip_is_accepted_if_the_balance_still_covers_a_war(double balance, string clicks, double left)
    {
        using var evening = Evening.At("CasinoWar", balance);
        evening.Play(clicks.Split(' '));
        evening.Seconds(1);
        Assert.Equal((left, balance - left), (evening.Drawn.Balance, evening.Drawn.Stake));
    }

    [Theory]
    [InlineData(1000, "H7 S7 D2 CK", "War", "DEALER WINS", "PRESS REBET")]
    [InlineData(1000, "H7 S7", "Fold", "RETURNED", "PRESS REBET")]
    public void After_a_round_the_sign_also_says_what_to_do(double balance, string cards, string move, string outcome, string wish)
    {
        using var evening = Evening.At("CasinoWar", balance);
        evening.Place("PlaySpot", 10);
        evening.Deal(cards);
        evening.Await(move);
        evening.Seconds(0.5);
        Assert.Equal("WAR OR FOLD", evening.Drawn.Sign);
        evening.Play(move);
        evening.Await("Rebet");
        evening.Seconds(5);
        Assert.StartsWith(outcome, evening.Drawn.Sign);
        Assert.EndsWith(wish, evening.Drawn.Sign);
    }

    [Fact]
    public void Every_top_up_counts_once_and_reveals_no_win()
    {
        using var evening = Evening.At("CasinoWar", 1000);
        evening.House.TopUp(100);
        evening.Place("PlaySpot", 100);
        // Holds the result back, so that both messages below arrive between the deal and its
        // answer.
        evening.House.Delay("MR", 1);
        evening.Deal("HA SK");
        evening.Seconds(0.2);
        // After the stake, this leads to the same balance as the first top-up.
        var told = new NetObject();
        told.PutDouble("realchips", 1100);
        told.PutDouble("refreshAmount", 100);
        evening.House.Say("refreshChips", told);
        // The same message again. A table that added the 100 twice would end at 1400 instead of
        // 1300.
        evening.House.Say("refreshChips", told);
        evening.Seconds(1.5);
        // The result has arrived by now, but the 200 won must stay hidden until the round has been
        // shown: 1000 after the stake, plus 100.
        Assert.Equal(1100, Evening.Table.ShownBalance);
        evening.Await("Rebet");
        Assert.Equal(1300, Evening.Table.ShownBalance);
    }

    [Fact]
    public void A_refused_chip_neither_removes_the_play_bet_nor_adds_an_empty_tie_bet()
    {
        using var evening = Evening.At("CasinoWar", 400);
        evening.Place("PlaySpot", 100, 500);
        evening.Place("TieSpot", 3000);
        evening.Deal("HA SK");
        // The closing quote belongs to the pattern: it matches only if nothing follows the play
        // bet of 100.
        Assert.Contains(evening.House.Heard, line => line.Contains("0,0`100\""));
    }

    /// <summary>
    /// The bets cost 150 each time, and 100 must then remain for a war. From 400, 250 are left and
    /// the rebet leaves just 100. From 390 it would leave 90. From 270 only 120 are left, less than
    /// the rebet itself.
    /// </summary>
    [Theory]
    [InlineData(400, "", 100)]
    [InlineData(390, "You need to Have twice the Play Amount incase you get cards to go for war!", 240)]
    [InlineData(270, "You dont have balance to rebet previous total chips, Please Update chips!", 120)]
    public void A_rebet_must_also_leave_enough_for_a_war(double balance, string alert, double left)
    {
        using var evening = Evening.At("CasinoWar", balance);
        evening.Place("PlaySpot", 100);
        evening.Place("TieSpot", 50);
        evening.Deal("H2 SK");
        evening.Await("Rebet");
        evening.Seconds(2);
        // Puts up a message first, so that the empty alert in the first case proves that the rebet
        // removes it.
        evening.Click("BetRaycaster");
        Assert.Equal("Please Click on Rebet Button!", Table.Alerts.Message);
        evening.Click("Rebet");
        Assert.Equal(alert, Table.Alerts.Message);
        Assert.Equal(left, Table.ShownBalance);
    }

    [Fact]
    public void Keys_press_their_buttons_except_behind_a_window_and_a_lost_war_is_not_a_win()
    {
        using var evening = Evening.At("CasinoWar", 1000);
        evening.Place("PlaySpot", 10);
        evening.Press(Key.C);
        evening.Place("PlaySpot", 50);
        evening.Place("TieSpot", 50);
        evening.Press(Key.D);
        evening.Click("Rules");
        evening.Press(Key.D);
        evening.Press(Key.Escape);
        // C has returned the 10, D has doubled the play bet alone to 100, and the second D was
        // ignored behind the rules: 1000 - 100 - 50.
        Assert.Equal(850, Table.ShownBalance);
        evening.House.NextResult("H7 S7 D2 CK");
        evening.Press(Key.Enter);
        evening.Await("War");
        evening.Press(Key.Enter);
        evening.Await("Rebet");
        // The war costs another 100 and the tie bet pays 550, so 850 becomes 1300. Although the
        // balance rises, the label must name the dealer as the winner.
        Assert.Equal(("DEALER WINS", 1300.0), (Table.view.winLabel.Caption, Table.ShownBalance));
    }

    /// Our house ends a round with the second tie; others let the player choose again.
    [Theory]
    [InlineData("War", "300")]
    [InlineData("Fold", "200")]
    public void After_a_second_tie_a_rebet_costs_what_it_sends(string choice, string staked)
    {
        using var evening = Evening.At("CasinoWar", 1000);
        evening.Place("PlaySpot", 100);
        evening.Deal("H7 S7 D2 C2");
        evening.Await("War");
        // Makes the second tie look unfinished to the table, which then offers War and Fold again.
        evening.House.Relay = frame => frame.Replace("\"gameOver\":[\"s\",\"1\"]", "\"gameOver\":[\"s\",\"0\"]");
        evening.Play("War");
        evening.Await(choice);
        evening.House.Relay = frame => frame;
        // Our house has already ended this round, so its refusal of the extra choice is kept from
        // the table, and the message made below ends the round instead.
        evening.House.Drop("INVALID_BET");
        evening.Click(choice);
        var end = new NetObject();
        foreach (var (key, value) in (ReadOnlySpan<(string, string)>)
            [("playerCards", "HA"), ("dealerCards", "SK"), ("handid", "7"), ("gameOver", "1"), ("tiewin", "0.0"), ("winamount", "0")])
            end.PutUtfString(key, value);
        evening.House.Say("MR", end);
        evening.Await("Rebet");
        // The play bet and two wars make 300; folding at the second tie leaves it at 200.
        Assert.Equal(staked, Assert.Single(SetHistoryContent.Instance!.contentParent.Rows)[4].Text);
        var before = Table.ShownBalance;
        evening.Click("Rebet");
        evening.Seconds(1);
        Assert.Equal((before - 100, 100), (Table.ShownBalance, evening.Drawn.Stake));
    }

    [Fact]
    public void The_chips_of_a_refused_deal_can_be_cleared()
    {
        using var evening = Evening.At("CasinoWar", 1000);
        evening.Place("PlaySpot", 100);
        evening.House.RefuseNextBet();
        evening.Play("Deal", "Clear");
        Assert.Equal("1000.00", evening.Text("balanceLabel"));
    }

    [Fact]
    public void A_missing_answer_leads_to_the_sign_in()
    {
        using var evening = Evening.At("CasinoWar");
        evening.Place("PlaySpot", 100);
        // The table waits for a result that does not come, and has to give up within the time
        // allowed below.
        evening.House.Drop("MR");
        evening.Click("Deal");
        evening.UntilScene("Loading", within: 32);
    }

    [Fact]
    public void Leaving_while_a_tie_is_dealt_shows_no_loss()
    {
        using var evening = Evening.At("CasinoWar", 1000);
        evening.Place("PlaySpot", 100);
        evening.Deal("H7 S7");
        evening.Seconds(0.5);
        // Longer than the wait below, so that the return to the lobby is still pending when the
        // message is read.
        evening.House.Delay("chips", 6);
        evening.Click("Leave");
        evening.Seconds(4);
        Assert.Equal(("Returning to the lobby ...", false), (Table.Alerts.Message, TestHost.Sees("Rebet")));
    }

    [Fact]
    public void Leaving_at_a_tie_folds()
    {
        using var evening = Evening.At("CasinoWar", 1000);
        evening.Place("PlaySpot", 100);
        evening.Deal("H7 S7");
        evening.Await("War");
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        // Half of the play bet of 100 comes back, just as after a click on Fold.
        Assert.Equal(950, evening.Session.dRealChips);
    }
}
