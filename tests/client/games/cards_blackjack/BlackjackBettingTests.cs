/*
 * Checks which stakes the blackjack table accepts, and how chips, spots and keys place, remove and
 * deal them. Each test opens its own evening with a chosen balance, places chips by click or
 * directly through `Table`, and reads the alert, the stake or the visible buttons. Many cases come
 * in pairs on either side of a limit, such as 200 and 199.99, so that a comparison off by one step
 * fails. Where cards are given, the first and third go to the dealer and the others to the player.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Tests.Cards;
using Salon.Tests.CardsBlackjack;
using static Salon.Tests.CardsBlackjack.BlackjackHabits;

namespace Salon.Client.Tests.Games.CardsBlackjack;

public class BlackjackBettingTests
{
    [Theory]
    [InlineData(100, 100, 10, "Not enough balance")]
    [InlineData(20_000, 10_000, 10, "Max bet limit reached")]
    [InlineData(20_000, 9950, 100, "With this chip it will reach max bet try with another chip")]
    public void A_chip_beyond_the_balance_or_the_limit_is_refused(double balance, double placed, int chip, string alert)
    {
        using var evening = Evening.At("Blackjack", balance);
        // Stakes the whole amount as if it were one chip. From 10,000 no chip fits at all, while
        // from 9950 a chip of 100 would pass the limit but a smaller one would not, hence the two
        // different alerts.
        Table.OnChipClicked(placed);
        evening.Place(3, chip);
        Assert.Equal(alert, Table.Alerts.Message);
        Assert.Equal(balance - placed, Table.ShownBalance);
    }

    [Fact]
    public void A_refusal_ends_when_the_player_does_what_he_may()
    {
        using var evening = Evening.At("Blackjack", 100);
        // The 500 is refused and the 10 accepted, which must clear the alert.
        evening.Place(3, 500, 10);
        Assert.Equal("", Table.Alerts.Message);
        evening.House.TopUp(50);
        evening.Seconds(0.2);
        evening.Play("10-Chip", "Refresh");
        // 100 - 10 + 50 = 140: the second chip of 10 isn't taken while the top-up waits for
        // Refresh.
        Assert.Equal((140, ""), (Table.ShownBalance, Table.Alerts.Message));
    }

    [Theory]
    [InlineData(0, "Min bet amount is: 10")]
    [InlineData(20, "Each Bet Region Min bet amt is: 10")]
    public void A_bet_below_the_minimum_is_not_dealt(double other, string alert)
    {
        using var evening = Evening.At("Blackjack");
        Table.OnChipClicked(5);
        // With 20 on spot 9 the total of 25 is above the minimum, but the 5 on the other spot is
        // not, so each spot has to be checked by itself.
        if (other > 0)
            Table.PlaceBet(Table.GetBetRegion(9)!, other);
        evening.Click("Deal");
        Assert.Equal(alert, Table.Alerts.Message);
        Assert.False(Table.IsGameInProgress);
    }

    [Theory]
    [InlineData(200, true)]
    [InlineData(199.99, false)]
    public void A_double_costs_the_stake_again(double balance, bool isTaken)
    {
        using var evening = Evening.At("Blackjack", balance);
        evening.Place(3, 100);
        evening.Deal("DT S5 C9 H6 CK");
        evening.Await("Double");
        // A dimmed button can still be clicked; the click then explains itself with an alert and
        // leaves the stake at 100.
        Assert.Equal(!isTaken, ButtonFace.Of(Table.BtnDouble).IsDimmed());
        evening.Play("Double");
        evening.Seconds(0.5);
        Assert.Equal((isTaken ? 200 : 100, isTaken ? "" : "Not Enough Balance"), (Table.totalBetPlaced, Table.Alerts.Message));
    }

    [Theory]
    [InlineData(150, true)]
    [InlineData(149.99, false)]
    public void Insurance_is_offered_only_if_the_balance_covers_it(double balance, bool isOffered)
    {
        using var evening = Evening.At("Blackjack", balance);
        evening.Place(3, 100);
        evening.Deal("DA S5 C8 H6");
        // Insurance costs half the stake, so 50 must be left after betting 100. Waiting for either
        // button lets the case without an offer go on as well.
        evening.Until(() => TestHost.Sees("Yes") || TestHost.Sees("Stand"), 20);
        Assert.Equal(isOffered, TestHost.Sees("Yes"));
    }

    [Theory]
    [InlineData(199.99, false)]
    [InlineData(200, true)]
    public void A_rebet_may_use_up_the_balance(double balance, bool isOffered)
    {
        using var evening = Evening.At("Blackjack", balance);
        evening.Place(3, 100);
        // The dealer's blackjack beats 19, so the stake is lost and 100 or 99.99 remains for a
        // rebet of 100.
        evening.Deal("DK S9 CA HK");
        evening.Until(() => !Table.IsGameInProgress, 20);
        Assert.Equal((isOffered, isOffered ? "" : "Insufficient Balance for Rebet"), (TestHost.Sees("Rebet"), Table.Alerts.Message));
        evening.Play(isOffered ? ["Rebet"] : []);
        Assert.Equal(isOffered ? 0 : 99.99, Table.ShownBalance);
    }

    [Fact]
    public void A_long_press_removes_the_last_chip_and_a_short_one_selects_the_spot()
    {
        using var evening = Evening.At("Blackjack", 1000);
        evening.Place(3, 100, 50);
        evening.Touch("Spot9", 0.2);
        // Holding spot 3 takes off its last chip, the 50, without selecting it: spot 9 stays
        // selected. The right click below then removes the 100, and with no stake left there is
        // nothing to deal or clear.
        evening.Touch("Spot3", 0.7);
        Assert.Equal(9, Table.BetRegionSelected!.BetPos);
        Assert.Equal("900.00", evening.Text("balanceLabel"));
        evening.Click("Spot3", MouseButton.Right);
        Assert.False(TestHost.Sees("Deal") || TestHost.Sees("Clear"));
    }

    [Theory]
    [InlineData("50-Chip")]
    [InlineData("Spot3")]
    public void Enter_presses_a_chip_or_spot_selected_by_keyboard_once_and_then_deals(string name)
    {
        using var evening = Evening.At("Blackjack", 1000);
        evening.Place(3, 10);
        Selection.Current = null;
        for (var presses = 0; Selection.Current?.Name != name; presses++)
        {
            // Ends the search with a failure if Tab never reaches the control, instead of looping
            // for ever.
            Assert.InRange(presses, 0, 40);
            evening.Press(Key.Tab);
        }
        evening.Press(Key.Enter);
        var staked = Table.totalBetPlaced;
        // The first Enter goes to the selected control: the chip adds 50 to the 10, the spot adds
        // nothing. Neither may deal yet; the second Enter does, without changing the stake.
        Assert.Equal((name == "Spot3" ? 10 : 60, false), (staked, Table.IsGameInProgress));
        evening.Press(Key.Enter);
        Assert.Equal((staked, true), (Table.totalBetPlaced, Table.IsGameInProgress));
    }

    [Fact]
    public void Enter_does_not_deal_behind_a_window()
    {
        using var evening = Evening.At("Blackjack");
        evening.Place(3, 10);
        evening.Click("Rules");
        evening.Seconds(0.5);
        Assert.Empty(Evening.BadTexts());
        // Enter must not reach the table while the rules are open. After Escape the Enter key of
        // the number pad deals, so that key is covered too.
        evening.Press(Key.Enter);
        Assert.False(Table.IsGameInProgress);
        evening.Press(Key.Escape);
        evening.Press(Key.PadEnter);
        Assert.True(Table.IsGameInProgress);
    }
}
