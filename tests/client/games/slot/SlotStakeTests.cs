/*
 * Checks how the stake of the three-reel slot table follows its buttons, its step field and the
 * keys. Each test opens an evening with a given balance, uses Stake and Spin where it needs a
 * stake or a finished round, then acts as a player would and reads the table through Table. After
 * a round the stake stays selected but is no longer paid for, and the next Plus or Spin pays it
 * anew. The table's ShownBalance falls as soon as a stake is laid, while the house's balance falls
 * only with a spin.
 */
using Salon.Client.Slot;
using Salon.Engine;
using static Salon.Tests.Slot.SlotHabits;

namespace Salon.Client.Tests.Games.Slot;

public class SlotStakeTests
{
    /// <summary>
    /// Three different ranks and suits that pay nothing, so a stake of 10 from 100 leaves 90 after
    /// the round.
    /// </summary>
    const string Room = "ThreeReelSlots", Losing = "S2 DJ H9";

    static ThreeReelSlotManager Table => (ThreeReelSlotManager)Evening.Table;

    /// <summary>
    /// The round leaves 90 and an unpaid 10. Minus and Clear drop that 10 without returning
    /// anything, so the balance stays at 90. The first Plus only pays the standing stake (80, 10),
    /// the second adds a step (70, 20), and a Spin after that charges nothing more.
    /// </summary>
    [Theory]
    [InlineData("Spin", 80, 10)]
    [InlineData("Clear", 90, 0)]
    [InlineData("Minus", 90, 0)]
    [InlineData("Plus", 80, 10)]
    [InlineData("Plus Clear", 90, 0)]
    [InlineData("Plus Plus Spin", 70, 20)]
    public void After_a_round_the_stake_stays_selected_but_unpaid(string clicks, double balance, double stake)
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        Spin(evening, Losing);
        foreach (var button in clicks.Split(' '))
            evening.Click(button);
        Assert.Equal((balance, stake), (Table.ShownBalance, Table.totalBetAmt));
    }

    /// <summary>
    /// The 25 is added to the 10 already laid, giving 35 of 100. Had the Enter spun, the first 10
    /// would have been played and Plus would not lead to these sums.
    /// </summary>
    [Fact]
    public void A_step_typed_while_the_window_is_frozen_counts_and_its_Enter_does_not_spin()
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        evening.Click("Step");
        evening.TypeAndEnterAtOnce("25");
        evening.Click("Plus");
        Assert.Equal((35, 65), (Table.totalBetAmt, Table.ShownBalance));
    }

    /// <summary>
    /// 25 is more than the 10 laid, and 95 is more than the 90 left. The first Enter presses the
    /// selected button, which the refusal disables. The second must not fall through to a spin,
    /// which would take 10 from the house's 100.
    /// </summary>
    [Theory]
    [InlineData("Minus", "25")]
    [InlineData("Plus", "95")]
    public void After_a_refused_step_Enter_does_nothing(string button, string step)
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        evening.Click("Step");
        evening.Type(step);
        Selection.Offer(TestHost.Shown(button));
        evening.Press(Key.Enter);
        Assert.Equal((10, false), (Table.totalBetAmt, TestHost.Shown(button).Get<Button>()!.Interactable));
        evening.Press(Key.Enter);
        Assert.Equal((true, 100), (Table.MayBet, evening.House.Balance));
    }

    [Fact]
    public void The_last_chips_can_be_played_again()
    {
        using var evening = Evening.At(Room, 20);
        Stake(evening, "10");
        Spin(evening, Losing);
        Spin(evening, Losing);
        Assert.Equal((0, 0), (Table.ShownBalance, evening.House.Balance));
    }

    /// <summary>
    /// Both cases reach a balance of 0, but only after the lost round does a stake of 10 still
    /// stand. That is why Clear and Spin are expected to follow lost &gt; 0, while Plus needs
    /// nothing but chips.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(10)]
    public void New_chips_bring_back_Plus_but_Clear_and_Spin_wait_for_a_stake(double lost)
    {
        using var evening = Evening.At(Room, lost);
        if (lost > 0)
        {
            Stake(evening, $"{lost}");
            Spin(evening, Losing);
        }
        evening.Click("Plus");
        evening.House.TopUp(100);
        evening.Seconds(0.5);
        Assert.Equal(
            (true, lost > 0, lost > 0),
            (Table.plusButton.Interactable, Table.clearButton.Interactable, Table.spinButton.Interactable));
    }

    /// <summary>
    /// With 40 left the standing 60 can't be paid. If the refused Plus marked it as paid, Clear
    /// would hand back 60 and show 100 instead of 40.
    /// </summary>
    [Fact]
    public void A_refused_increase_does_not_make_the_unpaid_stake_count_as_paid()
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "60");
        Spin(evening, Losing);
        evening.Click("Plus");
        evening.Click("Spin");
        Assert.Equal("Having Low Balance,Please Change Bet Amount!!", Table.Alerts.Message);
        evening.Click("Clear");
        Assert.Equal((40, 40), (Table.ShownBalance, evening.House.Balance));
    }

    /// <summary>
    /// The balance lies beyond the range of a 32-bit integer. The first Plus pays the standing
    /// 10,000 again and raises no alert; the second would go past the maximum and takes nothing.
    /// </summary>
    [Fact]
    public void The_highest_stake_can_be_placed_round_after_round()
    {
        using var evening = Evening.At(Room, 3_000_000_000);
        Stake(evening, "10000");
        Spin(evening, Losing);
        evening.Click("Plus");
        Assert.Equal((10_000, false), (Table.totalBetAmt, Table.Alerts.IsUp));
        evening.Click("Plus");
        Assert.Equal(("Will reach more than Max Bet!", 2_999_980_000), (Table.Alerts.Message, Table.ShownBalance));
    }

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
    public void Whatever_is_typed_the_stake_stays_valid(string typed, double stake, string alert)
    {
        using var evening = Evening.At(Room, 250.75);
        Stake(evening, typed);
        Assert.Equal((stake, 250.75 - stake, alert), (Table.totalBetAmt, Table.ShownBalance, Table.Alerts.Message));
    }

    /// <summary>
    /// With no stake, Minus is refused. Plus then lays 1, the step the field holds before anything
    /// is typed, and empties the alert.
    /// </summary>
    [Fact]
    public void A_refused_step_is_forgotten_with_the_next_one_that_is_taken()
    {
        using var evening = Evening.At(Room, 100);
        evening.Click("Minus");
        Assert.Equal("Will reach less than Min Bet!", Table.Alerts.Message);
        evening.Click("Plus");
        Assert.Equal((1, ""), (Table.totalBetAmt, Table.Alerts.Message));
    }

    [Theory]
    [InlineData("20", 15, "Will reach less than Min Bet!")]
    [InlineData("15", 0, "Please Increase Bet!!")]
    [InlineData("5", 10, "")]
    public void Minus_returns_no_more_than_the_stake(string step, double stake, string alert)
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "15");
        Table.betInput.Text = step;
        evening.Click("Minus");
        Assert.Equal((stake, 100 - stake, alert), (Table.totalBetAmt, Table.ShownBalance, Table.Alerts.Message));
        Assert.Equal(stake > 0, Table.spinButton.Interactable);
    }

    /// <summary>
    /// The result must be 25 and not 125 or 251, which the initial 1 would give if it stayed in the
    /// field. The balance of 1000 could pay for those too, so no refusal hides the mistake.
    /// </summary>
    [Fact]
    public void A_typed_step_replaces_the_previous_one()
    {
        using var evening = Evening.At(Room, 1000);
        evening.Click("Step");
        evening.Type("25");
        evening.Click("Plus");
        Assert.Equal(25, Table.totalBetAmt);
    }

    [Fact]
    public void Enter_spins_and_C_clears_except_in_the_field_or_while_a_window_is_open()
    {
        using var evening = Evening.At(Room, 100);
        Stake(evening, "10");
        evening.Click("Rules");
        evening.Press(Key.Enter);
        evening.Press(Key.C);
        evening.Press(Key.Escape);
        evening.Click("Step");
        evening.Press(Key.C);
        evening.Press(Key.Enter);
        Assert.Equal((true, 10), (Table.MayBet, Table.totalBetAmt));
        evening.House.NextResult(Losing);
        // The result is queued only after the keys that must do nothing; this Enter is the first
        // that spins, and the C after it comes while no bet may be made.
        evening.Press(Key.Enter);
        evening.Press(Key.C);
        Assert.Equal((false, 10), (Table.MayBet, Table.totalBetAmt));
        evening.Seconds(3);
        evening.Press(Key.C);
        Assert.Equal((0, 90), (Table.totalBetAmt, Table.ShownBalance));
    }
}
