/*
 * Checks how bets are placed, doubled, removed, undone and limited on the sic bo table. Tests set
 * a balance, act through clicks and keys, and compare the alert with the total on the table, since
 * a refusal must both say why and leave the stakes as they were. Trials that hold for other boards
 * too are called from the shared class with this room and one of its bets.
 */
using Salon.Engine;
using Salon.Rules;
using Salon.Tests.Dice;
using static Salon.Client.Tests.Games.DiceProbe;
using static Salon.Client.Tests.Games.RegionTrials;
using static Salon.Rules.SicBoBet;
using static Salon.Tests.Dice.RegionEvening;

namespace Salon.Client.Tests.Games.DiceSicBo;

public class SicBoBettingTests
{
    const string Room = "SicBo";

    /// <summary>
    /// The limit for this total is 15, so a second chip of 10 is refused as well as a single one of
    /// 1000. A chip of 0 stands for having taken none.
    /// </summary>
    [Theory]
    [InlineData(3, 5, 1, "Insufficient Balance To Place Bet!")]
    [InlineData(5000, 10, 2, "The maximum allowed bet for SUM is 15.")]
    [InlineData(5000, 1000, 1, "The maximum allowed bet for SUM is 15.")]
    [InlineData(5000, 0, 1, "Please select a chip before placing bets!")]
    public void A_chip_that_does_not_fit_is_refused(double balance, int chip, int times, string alert)
    {
        using var evening = Evening.At(Room, balance);
        if (chip > 0)
            evening.TakeChip(chip);
        for (var i = 0; i < times; i++)
            evening.Click(Region(Total, 0).Node);
        // Only the last click is refused, so the chips before it stay: two clicks with 10 leave
        // 10, a single click leaves 0.
        Assert.Equal((alert, chip * (times - 1)), (Alert, Table.totalBetPlaced));
    }

    /// <summary>
    /// The stakes fail in turn on the spot limit (600 to 1200), on the limit of a total (10 to 20)
    /// and on the balance (40 left for 50 more). The last row spends the balance to exactly 0,
    /// which is allowed.
    /// </summary>
    [Theory]
    [InlineData(5000, SmallOrBig, new[] { 500, 100 }, "Spot play will exceed max limit on next double.")]
    [InlineData(5000, Total, new[] { 10 }, "Some bets will reach max limit, while doubling.")]
    [InlineData(90, SmallOrBig, new[] { 50 }, "Insufficient Balance!")]
    [InlineData(1000, SmallOrBig, new[] { 500 }, "")]
    public void Doubling_is_all_or_nothing(double balance, SicBoBet bet, int[] chips, string alert)
    {
        using var evening = Evening.At(Room, balance);
        evening.Place(bet, 0, chips);
        evening.Press(Key.D);
        Assert.Equal((alert, chips.Sum() * (alert == "" ? 2 : 1)), (Alert, Table.totalBetPlaced));
    }

    [Fact]
    public void A_refusal_ends_when_the_bets_change()
    {
        using var evening = Evening.At(Room, 10);
        evening.Place(SmallOrBig, 0, 10, 10);
        Assert.Equal("Insufficient Balance To Place Bet!", Alert);
        // Clearing must also take the alert away, not only give back the 10 that had been
        // accepted.
        evening.Press(Key.C);
        Assert.Equal((10, ""), (Table.ShownBalance, Alert));
    }

    [Fact]
    public void In_partial_modes_a_chip_is_cut_to_what_fits_and_taken_off_one_by_one()
    {
        using var evening = Evening.At(Room);
        // Without these switches a chip that does not fit is refused whole. With them the second
        // 10 is cut to the 5 left below the limit of 15, and one right click takes the 10 off and
        // leaves 5.
        Table.PlaceBetPartially = Table.RemoveBetPartially = true;
        evening.Place(Total, 0, 10, 10);
        Assert.Equal([10.0, 5], Region(Total, 0).FindChips(Table.totalBetPlaced));
        evening.Click(Region(Total, 0).Node, MouseButton.Right);
        Assert.Equal(5, Table.totalBetPlaced);
    }

    [Fact]
    public void Undo_and_redo_walk_through_whole_actions()
    {
        using var evening = Evening.At(Room, 1000);
        evening.Place(OneDie, 1, 5);
        evening.Place(OneDie, 2, 10);
        evening.Click("Btn_DoubleBet");
        evening.Click("Btn_ClearBet");
        var totals = new List<double>();
        // The totals ran 5, 15, 30, 0. Three undos go back to 30, 15 and 5, so doubling and
        // clearing each count as one step, and the redo returns to 15.
        foreach (var button in (string[])["Btn_Undo", "Btn_Undo", "Btn_Undo", "Btn_Redo"])
        {
            evening.Click(button);
            totals.Add(Table.totalBetPlaced);
        }
        Assert.Equal([30, 15, 5, 15], totals);
        // A new bet after an undo drops the steps that could be redone. The stake is then 15 + 2,
        // hence 983.
        evening.Place(OneDie, 3, 2);
        Assert.Equal((false, 983), (TestHost.Sees("Btn_Redo"), Table.ShownBalance));
    }

    /// <summary>
    /// Clear or double with no bets down must add nothing to undo and must keep the step that can
    /// be redone: the bet of 5 still comes back.
    /// </summary>
    [Theory]
    [InlineData(Key.C)]
    [InlineData(Key.D)]
    public void On_an_empty_table_clear_and_double_are_no_step(Key key)
    {
        using var evening = Evening.At(Room, 1000);
        evening.Place(OneDie, 1, 5);
        evening.Click("Btn_Undo");
        evening.Press(key);
        Assert.False(TestHost.Sees("Btn_Undo"));
        evening.Click("Btn_Redo");
        Assert.Equal(5, Table.totalBetPlaced);
    }

    [Fact]
    public void Stakes_total_and_balance_agree_after_any_order_of_actions() => AgreesAfterAnyActions(Room);

    [Fact]
    public void Enter_plays_after_a_chip() => EnterPlaysAfterAChip(Room, OneDie);

    /// <summary>
    /// With 5 on one and 10 on six, 1-3-4 brings 10, less than the 15 staked, so the sign says
    /// returned and not won. 1-3-6 brings 10 + 20 = 30.
    /// </summary>
    [Fact]
    public void The_sign_tells_what_a_round_has_brought_and_then_also_what_to_press() => TellsWhatToPress(
        Room, "REBET", evening =>
        {
            evening.Place(OneDie, 1, 5);
            evening.Place(OneDie, 6, 5, 5);
        },
        ("2-3-4", "TRY AGAIN"), ("1-3-4", "RETURNED 10"), ("1-3-6", "YOU WON 30"));

    [Fact]
    public void No_stack_hides_odds() => StacksHideNoOdds(Room);

    [Fact]
    public void Limits_come_from_the_house_but_those_of_the_totals_are_built_in()
    {
        using var evening = Evening.At(Room);
        // The house allows 10 on a single spot, yet the totals below still take up to 150.
        evening.House.Say("BETDETAILS", Message("minbet", 20.0, "maxbet", 200.0, "minsinglebet", 10.0, "maxsinglebet", 10.0));
        evening.Frames(3);
        (Action Try, string Alert)[] tries =
        [
            (() => evening.Place(OneDie, 1, 5), "The minimum allowed bet for ONE_DICE is 10."),
            (() => evening.Place(OneDie, 1, 10, 10), "The maximum allowed bet for ONE_DICE is 10."),
            (() => evening.Press(Key.Enter), "The Minimum allowed bet is 20. Place more bets."),
            (() => evening.Place(Total, 6, 100, 50, 2), "The maximum allowed bet for SUM is 150."),
            (() => evening.Place(Total, 7, 50), "The maximum allowed bet is 200."),
        ];
        // The attempts build on each other: 0 stays after the first, 10 after the second and
        // third, 160 after the fourth. The last would make 210, above the table's 200, so their
        // order must be kept.
        foreach (var (attempt, alert) in tries)
        {
            attempt();
            Assert.Equal(alert, Alert);
            evening.Seconds(1.6);
        }
        Assert.Equal(160, Table.totalBetPlaced);
    }
}
