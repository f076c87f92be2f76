/*
 * Follows a round of the untimed three-ring wheel from the spin to the booked result, including
 * autoplay, top-ups and answers that are late, repeated or unreadable. Most tests let the
 * simulated house draw and answer. Those about bad answers use SpinUnanswered to drop the house's
 * own "MR" message and then say one built by Answer, so that the table hears just the values under
 * test. Several cases are handed to the shared digit trials, with this room and a bet on a single
 * digit.
 */
using Salon.Client.Tests.Games.Digits;
using Salon.Client.WheelTriple;
using Salon.Engine;
using Salon.Net;
using static Salon.Client.Tests.Games.Digits.DigitTrials;
using static Salon.Client.WheelTriple.TripleWheelBets.BetType;

namespace Salon.Client.Tests.Games.WheelTriple;

public class TripleRoundTests
{
    const string Room = "TripleWheel";

    [Theory]
    [InlineData(5)]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void Every_ring_stops_on_its_digit(int frames) => EveryRingStopsOnItsDigit(Room, INNER, frames);

    [Fact]
    public void A_result_shows_on_the_board_among_the_last_five_and_in_the_history()
    {
        // The half in the balance shows that fractions survive the bet and the win.
        using var evening = Evening.At(Room, balance: 5.5 + 10);
        evening.PlaceOn(INNER, 10, 7);
        Assert.Equal(5.5, Table.ShownBalance);

        evening.TurnRingsTo("3-4-7-1");

        // One result lights three cells: the last digit, the last two and all three.
        Assert.Equal(["47", "347", "7"], Table.Numbers.Cells.Where(cell => cell.IsLit).Select(cell => cell.Number.Text));
        evening.Seconds(1.2);
        Assert.Equal(["347 47 7 2X"], evening.LastResults());
        // The stake of 10 pays 9 times, doubled by the 2X, which gives 180 on top of the remaining
        // 5.5.
        Assert.Equal(("347 2X YOU WON 180", 185.5), (evening.Drawn.Sign, evening.Drawn.Balance));
        Assert.True(TestHost.Sees("Coin"));
        evening.Seconds(3);
        Assert.False(TestHost.Sees("Coin"));
        // While the old bets wait for Rebet, a click at this point of the screen is answered with
        // the reminder.
        evening.Click(new System.Numerics.Vector2(103, 606));
        Assert.Equal("Please Click on Rebet button", Alert);
        Assert.Empty(Evening.BadTexts());
        var row = evening.FirstRow();
        Assert.Equal(("347 2X", "10", "180"), (row["NUMBER"], row["PLAY"], row["WON"]));
    }

    [Fact]
    public void Lost_bets_that_the_balance_does_not_cover_go_with_the_result_and_no_top_up_brings_them_back()
    {
        using var evening = Evening.At(Room, balance: 100);
        // Three chips of 20 leave 40, which does not cover the lost 60, so no Rebet is offered.
        evening.PlaceOn(COMBO, 20, 1, 2, 3);
        evening.TurnRingsTo("9-9-9-0");
        evening.Step();
        Assert.Equal(("Please Place the Bet!", false, 0, 40), (Alert, TestHost.Sees("Rebet"), Table.totalBet, Table.ShownBalance));

        evening.House.TopUp(500);
        evening.Seconds(0.5);
        evening.Click("Refresh");
        evening.Click("Hundred5");
        evening.PlaceOn(TRIPLEROW, 2, 3);

        // 40 + 500 minus the new row of 20 gives 520. Had the old bets returned with the money,
        // the total would be 80.
        Assert.Equal((520, 20, 2), (Table.ShownBalance, Table.totalBet, StakeOn(TRIPLE, 539)));
    }

    [Fact]
    public void Refused_bets_are_told_as_a_problem_and_none_shows_as_won()
    {
        using var evening = SpinRefused(Room, INNER, 0);

        Assert.DoesNotContain(Table.Numbers.Cells, cell => cell.HasWon);
    }

    [Fact]
    public void Autoplay_spins_exactly_its_count_and_waits_for_a_top_up_to_be_taken()
    {
        using var evening = Evening.At(Room);
        evening.PlaceOn(INNER, 2, 7);
        evening.Click("Toggle");
        evening.Click("Spin");
        // The first spin is counted off at once, so 9 of the 10 are left while it runs.
        Assert.Equal("9", evening.Text("AutospinValue"));
        // The top-up arrives in the pause between two spins. Ten seconds later still only one bet
        // has gone out, because the series stands until Refresh takes the money.
        evening.Until(() => Table.autowaittime, 15);
        evening.House.TopUp(50);
        evening.Until(() => Alert == "Accept Refresh Amount", 5);
        evening.Seconds(10);
        Assert.Equal(("", 1), (Alert, evening.SentBets().Count));
        evening.Click("Refresh");

        evening.Until(() => TestHost.Sees("Rebet"), 130);

        // The spin before the top-up counts among the ten. At the end the counter is back at 10
        // and the switch is off.
        Assert.Equal((10, "10", false), (evening.SentBets().Count, evening.Text("AutospinValue"), Table.m_Toggle!.On));
        Assert.Equal(evening.House.Balance, Table.ShownBalance);
    }

    [Fact]
    public void Autoplay_that_is_switched_on_during_a_spin_begins_with_its_result() =>
        AutoplaySwitchedOnDuringASpinBeginsWithItsResult(Room, INNER);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Stop_leaves_the_table_ready_to_bet(bool duringSpin) => StopEndsAutoplayAfterTheResult(Room, INNER, duringSpin);

    [Fact]
    public void A_hand_that_is_told_again_ends_the_round_unbooked_and_the_true_answer_sets_the_balance()
    {
        using var evening = Evening.At(Room, balance: 100);
        evening.PlaceOn(INNER, 10, 7);
        evening.TurnRingsTo("0-0-0-0");
        var hand = evening.Text("HandIdLabel");
        evening.RebetWhenOffered();
        // The true answer is held back for three seconds, which leaves room for a false one that
        // carries the number of the hand already played.
        evening.House.Delay("MR", 3);
        evening.House.NextResult("0-0-7-0");
        evening.Click("Spin");

        evening.House.Say("MR", Answer(hand));
        evening.Seconds(0.5);

        // The repeated hand adds no history row, and 90 is the balance without the second stake.
        Assert.Equal((true, 1, 90), (TestHost.Sees("Rebet"), Table.history.Rows.Count, Table.ShownBalance));
        evening.Seconds(3);
        // The late answer still counts for the money: 90 minus the stake of 10 plus the win of 90.
        Assert.Equal(170, Table.ShownBalance);
    }

    /// <summary>
    /// The digits must be numbers from 0 to 9, so 10 and the text "3" both fail. The comment must
    /// be text, the win must read as a number, and the balance may be neither empty nor negative.
    /// </summary>
    [Theory]
    [InlineData("wheel2result", 10)]
    [InlineData("wheel1result", "3")]
    [InlineData("comment", 0)]
    [InlineData("winamount", "much")]
    [InlineData("realchips", "")]
    [InlineData("realchips", "-90")]
    public void A_result_that_cannot_be_read_leads_to_the_sign_in(string key, object value)
    {
        using var evening = SpinUnanswered();

        evening.House.Say("MR", Answer("77", (key, value)));
        evening.Seconds(0.5);

        Assert.Equal("Please Wait Network is not Responding", Alert);
        evening.UntilScene("Loading", within: 2);
    }

    /// <summary>
    /// These values are strange but readable, so the round ends normally. A win of 7.125 on a stake
    /// of 10 is told as RETURNED, and the large balance lies beyond the range of a 32-bit integer
    /// and keeps its half.
    /// </summary>
    [Theory]
    [InlineData("bonus", "7", "TRY AGAIN", 90)]
    [InlineData("winamount", "7.125", "RETURNED", 90)]
    [InlineData("realchips", "3000000000.5", "TRY AGAIN", 3_000_000_000.5)]
    public void Odd_values_do_not_hold_the_round_up(string key, string value, string told, double balance)
    {
        using var evening = SpinUnanswered();

        evening.House.Say("MR", Answer("77", (key, value)));
        evening.Until(() => TestHost.Sees("Rebet"));

        Assert.Equal((told, balance, "N"), (Table.lastWin!.Caption, Table.ShownBalance, Table.wheelPanel.Hub.Word));
    }

    [Fact]
    public void An_answer_that_never_comes_leads_to_the_sign_in()
    {
        using var evening = SpinUnanswered();
        // The table waits quietly for at least 29 seconds and must have given up by 33.
        evening.Seconds(29);
        Assert.Equal("", Alert);

        evening.UntilScene("Loading", within: 4);
    }

    /// <summary>
    /// The drop has to be set before the spin, or the house's own answer would end the round. The
    /// caller owns the evening and disposes of it.
    /// </summary>
    static Evening SpinUnanswered()
    {
        var evening = Evening.At(Room);
        evening.PlaceOn(INNER, 10, 7);
        evening.House.Drop("MR");
        evening.Click("Spin");
        return evening;
    }

    /// <summary>
    /// Builds a lost round by default: 1-2-3 misses the bet on 7, and 90 is what remains after the
    /// stake. Changes come after the defaults under the same key, and the tests count on the later
    /// value being used.
    /// </summary>
    static NetObject Answer(string hand, params (string, object)[] changes) => Told(
    [
        ("comment", "0"), ("wheel1result", 1), ("wheel2result", 2), ("wheel3result", 3),
        ("winamount", "0"), ("bonus", "0"), ("realchips", "90"), ("handid", hand), .. changes,
    ]);
}
