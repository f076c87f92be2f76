/*
 * Plays the three-reel slot table against a simulated house and checks the course of a round: when
 * the reels stop, when a win is shown and what happens if the answer is late, refused, repeated or
 * missing. Further tests cover the stake between rounds, the keys and the payout board. The local
 * Spin queues the result, clicks the button and lets time pass, so the later steps of a test are
 * timed from that click. Turning condenses the state of the reels into one string to compare.
 */
using Salon.Client.Cards;
using Salon.Client.Slot;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.Cards;
using Salon.Rules.Slot;
using static Salon.Tests.Slot.SlotHabits;

namespace Salon.Client.Tests.Games.Slot;

public class SlotTests
{
    const string Room = "ThreeReelSlots", Losing = "S2 DJ H9";

    static ThreeReelSlotManager Table => (ThreeReelSlotManager)Evening.Table;

    static List<Reel> Reels => Find.AllByType<Reel>();

    /// <summary>
    /// One character for each reel in the order in which Find returns them: "-TT" means that the
    /// first has stopped and the other two still turn.
    /// </summary>
    static string Turning => string.Concat(Reels.Select(reel => reel.IsTurning ? 'T' : '-'));

    /// <summary>
    /// Takes the place of the Spin from SlotHabits in this class, so that a test can look into a
    /// running round. The result has to be queued before the click. The default of 4.2 seconds
    /// outlasts a round answered at once: the first test finds the spin button enabled again after
    /// 4.1.
    /// </summary>
    static void Spin(Evening evening, string result, double seconds = 4.2)
    {
        evening.House.NextResult(result);
        evening.Click("Spin");
        evening.Seconds(seconds);
    }

    /// <summary>
    /// Follows one round by the clock: every reel turns at 1.6 seconds, one has stopped at 2.1 and
    /// two at 2.6. The win of 5 reaches the balance only at 2.8, and the button is enabled again by
    /// 4.1.
    /// </summary>
    [Fact]
    public void The_reels_stop_one_after_another_and_only_then_the_win_counts()
    {
        using var evening = Evening.At(Room, 250.75);
        Assert.False(Table.spinButton.Interactable);
        Stake(evening, "5");
        Spin(evening, "S2 H9 D9", 1.6);
        Assert.Equal(("TTT", true), (Turning, Table.betInput.ReadOnly));
        // The row is complete while all the reels still turn, so the history knows the win before
        // the labels do. The second cell is left out of the comparison.
        Assert.Equal(["1", "S2 H9 D9", "5", "5"], Table.history.Rows.Single().Where((_, i) => i != 1).Select(cell => cell.Text));
        evening.Seconds(0.5);
        Assert.Equal("-TT", Turning);
        evening.Seconds(0.5);
        Assert.Equal(("--T", "245.75"), (Turning, evening.Text("balanceLabel")));
        evening.Seconds(0.2);
        Assert.Equal(("5", "250.75", false), (evening.Text("winLabel"), evening.Text("balanceLabel"), Table.spinButton.Interactable));
        evening.Seconds(1.3);
        // The pair lies on the second and third reel, and only their shadows are active.
        Assert.Equal([false, true, true], Reels.Select(reel => reel.ShadowForCard.Active));
        Assert.True(Table.spinButton.Interactable);
        Assert.Empty(Evening.BadTexts());
    }

    /// <summary>
    /// The answer takes 6 seconds, so at 5.9 the reels still run and the clicks on Clear and Spin
    /// must change nothing.
    /// </summary>
    [Fact]
    public void A_late_answer_keeps_the_reels_running_and_they_still_stop_in_turn_on_its_cards()
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        evening.House.Delay("MR", 6);
        Spin(evening, "HA HK HQ", 5.9);
        evening.Click("Clear");
        evening.Click("Spin");
        Assert.Equal(("TTT", 90), (Turning, Table.ShownBalance));
        // Each state has to be seen within 1.2 seconds of the one before; two reels stopping
        // together would skip a state and fail here.
        foreach (var next in (string[])["-TT", "--T", "---"])
            evening.Until(() => Turning == next, 1.2);
        Assert.Equal(
            PlayingCard.ParseAll("HA HK HQ").Select(card => CardSprites.Of(card, SlotCabinetPainter.CardWidth)),
            Reels.Select(reel => reel.Result.Sprite));
        // The 10 pays 1000 on top of the 90 that were left.
        Assert.Equal((1090, 1090), (Table.ShownBalance, evening.House.Balance));
    }

    [Theory]
    [InlineData("Spin", 80, 10)]
    [InlineData("Clear", 90, 0)]
    [InlineData("Minus", 90, 0)]
    [InlineData("Plus", 80, 10)]
    [InlineData("Plus Clear", 90, 0)]
    [InlineData("Plus Plus Spin", 70, 20)]
    public void After_a_round_the_stake_stands_unpaid(string clicks, double balance, double stake)
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        Spin(evening, Losing);
        // Clicks follow each other with no further waiting, so "Plus Plus Spin" is read right
        // after the last click, with 20 paid and taken from 90.
        foreach (var button in clicks.Split(' '))
            evening.Click(button);
        Assert.Equal((balance, stake), (Table.ShownBalance, Table.totalBetAmt));
    }

    [Fact]
    public void A_refused_step_does_not_make_the_standing_stake_count_as_paid()
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "60");
        Spin(evening, Losing);
        evening.Click("Plus");
        evening.Click("Spin");
        Assert.Equal("Having Low Balance,Please Change Bet Amount!!", Table.Alerts.Message);
        // Clear returns only what has been paid since the last round. That is nothing here, so 40
        // remains on both sides.
        evening.Click("Clear");
        Assert.Equal((40, 40), (Table.ShownBalance, evening.House.Balance));
    }

    [Fact]
    public void The_highest_stake_can_be_made_round_after_round()
    {
        using var evening = Evening.At(Room, 3_000_000_000);
        Stake(evening, "10000");
        Spin(evening, Losing);
        evening.Click("Plus");
        // Still 10,000 and not 20,000: this Plus renews the payment, and the limit isn't tested
        // until the next one.
        Assert.Equal((10_000, false), (Table.totalBetAmt, Table.Alerts.IsUp));
        evening.Click("Plus");
        Assert.Equal(("Will reach more than Max Bet!", 2_999_980_000), (Table.Alerts.Message, Table.ShownBalance));
    }

    /// <summary>
    /// 250 leaves the odd 0.75, while 251 is refused whole and not cut down to the balance. A plain
    /// 0 becomes 1 with an alert, but "0e0" lays nothing. "1.5" and "-7" count by their digits
    /// alone, as 15 and 7; text that gives no finite number lays nothing and raises no alert.
    /// </summary>
    [Theory]
    [InlineData("250", 250, "")]
    [InlineData("251", 0, "Insufficient Balance!")]
    [InlineData("0", 1, "In start zero is not allowed!!")]
    [InlineData("1.5", 15, "")]
    [InlineData("-7", 7, "")]
    [InlineData("abc", 0, "")]
    [InlineData("NaN", 0, "")]
    [InlineData("1e999", 0, "")]
    [InlineData("0e0", 0, "In start zero is not allowed!!")]
    public void Whatever_is_typed_leaves_a_valid_stake(string typed, double stake, string alert)
    {
        using var evening = Evening.At(Room, 250.75);
        Stake(evening, typed);
        Assert.Equal((stake, 250.75 - stake, alert), (Table.totalBetAmt, Table.ShownBalance, Table.Alerts.Message));
    }

    /// <summary>
    /// From 15, a step of 20 is refused and changes nothing. A step of 15 empties the stake, which
    /// disables Spin and asks for a bet, and 5 leaves 10.
    /// </summary>
    [Theory]
    [InlineData("20", 15, "Will reach less than Min Bet!")]
    [InlineData("15", 0, "Please Increase Bet!!")]
    [InlineData("5", 10, "")]
    public void Minus_gives_back_no_more_than_lies_there(string step, double stake, string alert)
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "15");
        Table.betInput.Text = step;
        evening.Click("Minus");
        Assert.Equal((stake, 100 - stake, alert), (Table.totalBetAmt, Table.ShownBalance, Table.Alerts.Message));
        Assert.Equal(stake > 0, Table.spinButton.Interactable);
    }

    [Fact]
    public void A_step_that_is_typed_replaces_the_one_before()
    {
        using var evening = Evening.At(Room, 1000);
        evening.Click("Step");
        evening.Type("25");
        evening.Click("Plus");
        Assert.Equal(25, Table.totalBetAmt);
    }

    [Fact]
    public void Enter_spins_and_C_clears_but_not_in_the_field_or_behind_a_window()
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        evening.Click("Rules");
        evening.Press(Key.Enter);
        evening.Press(Key.C);
        evening.Press(Key.Escape);
        // The click puts the cursor in the field, where C must not clear and Enter must not spin.
        // That Enter also ends the typing, since the next one does spin.
        evening.Click("Step");
        evening.Press(Key.C);
        evening.Press(Key.Enter);
        Assert.Equal(("---", 10), (Turning, Table.totalBetAmt));
        evening.House.NextResult(Losing);
        evening.Press(Key.Enter);
        evening.Press(Key.C);
        Assert.Equal(("TTT", 10), (Turning, Table.totalBetAmt));
        evening.Seconds(3);
        evening.Press(Key.C);
        Assert.Equal((0, 90), (Table.totalBetAmt, Table.ShownBalance));
    }

    /// <summary>
    /// The 10 comes back to the table's balance although the click had already started the spin.
    /// </summary>
    [Fact]
    public void A_refused_spin_gives_the_stake_back_and_writes_no_history()
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        evening.House.RefuseNextBet();
        Spin(evening, Losing);
        Assert.Equal((100, 0), (Table.ShownBalance, Table.history.Rows.Count));
    }

    /// <summary>
    /// The first win brings 1090 and the last spin costs 10, so 1080 is right. Paying the repeated
    /// message would add another 1000.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_win_that_is_told_again_is_not_paid_again(bool afterRefusal)
    {
        using var evening = Evening.At(Room, 100);
        NetObject win = null!;
        // Has to be registered before the first spin: it keeps the first response that arrives,
        // which is the one carrying the win, and ignores later ones.
        Table.netServer.AddEventListener(NetEvent.EXTENSION_RESPONSE, told => win ??= (NetObject)told.Params["params"]);
        Stake(evening, "10");
        Spin(evening, "HA HK HQ");
        if (afterRefusal)
        {
            evening.House.RefuseNextBet();
            Spin(evening, Losing);
        }
        // The delay opens a gap in which the old win arrives while the table is waiting for a new
        // answer.
        evening.House.Delay("MR", 1);
        Spin(evening, Losing, 0.2);
        evening.House.Say("MR", win);
        evening.Seconds(4);
        Assert.Equal((1080, 1080), (Table.ShownBalance, evening.House.Balance));
    }

    /// <summary>
    /// After 31 seconds without an answer the alert is up, and the table then gives way to the
    /// Loading scene.
    /// </summary>
    [Fact]
    public void An_answer_that_never_comes_ends_in_the_sign_in()
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        evening.House.Drop("MR");
        Spin(evening, Losing, 31);
        Assert.Equal("Please Wait Network is not Responding", Table.Alerts.Message);
        evening.UntilScene("Loading");
    }

    [Fact]
    public void The_board_shows_what_the_house_says_it_pays()
    {
        using var evening = Evening.At(Room);
        Assert.Equal("150", evening.Text("Trio-KtoJ-Same"));
        // Every hand gets a number of its own, 500 plus its place in SlotHands.All, so a label fed
        // from the wrong hand would show. Places 1 and 9 are checked, as 501 and 509.
        var other = new NetObject();
        foreach (var (index, hand) in SlotHands.All.Index())
            other.PutInt(hand.Key, 500 + index);
        evening.House.Say("PAYOUTDETAILS", other);
        evening.Seconds(0.1);
        Assert.Equal(("501", "509"), (evening.Text("Trio-KtoJ-Same"), evening.Text("Pair")));
    }
}
