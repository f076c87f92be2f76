/*
 * Checks how chips get onto the cloth of the on-demand roulette and off it again: limits,
 * doubling, removal, long touches, the look of the stacks and the messages. Most tests open their
 * own evening with a balance chosen for the sum they check, pick a chip and press spots. The chip
 * comes first, because a press without one only brings a message. Stakes are compared with balance
 * and total together, so that a lost or invented chip shows.
 */
using Salon.Client.GameKit;
using Salon.Client.RouletteEuropean;
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class PlacingTests
{
    /// <summary>
    /// The table is looked up at each use, because every test opens a new scene.
    /// </summary>
    static ERGameLogic Table => Find.ByType<ERGameLogic>()!;

    [Fact]
    public void The_fraction_of_a_balance_is_never_staked()
    {
        using var evening = Evening.At("ERoulette", balance: 10.75);
        Table.AddChip10();
        Evening.PressSpot(OTHER, 1);
        Assert.Equal("0.75", Evening.LabelText("Balance"));
        // Only 0.75 is left of the 10.75. The press must not stake that rest, so the total stays
        // at 10.
        Evening.PressSpot(OTHER, 1);
        Assert.Equal("Insufficient Balance To Place Bet", Evening.AlertText);
        Assert.Equal(10, Table.totalBet);
    }

    [Fact]
    public void Without_a_chip_nothing_is_placed()
    {
        using var evening = Evening.At("ERoulette");
        Evening.PressSpot(STRAIGHT, 7);
        Assert.Equal("Please select a Chip before placing bets!", Evening.AlertText);
        Assert.False(TestHost.Sees("Spin"));
    }

    [Fact]
    public void A_spot_takes_no_more_than_its_maximum()
    {
        using var evening = Evening.At("ERoulette", balance: 1000);
        Evening.Spot(DOZEN, 1).maxBetLimit = 50;
        Table.AddChip100();
        // Only 50 of the 100 fit under the limit. The chip is cut down to them, which leaves 950,
        // and the next press is refused altogether.
        Evening.PressSpot(DOZEN, 1);
        Assert.Equal("Max Bet Limit Reached!", Evening.AlertText);
        Assert.Equal("950.00", Evening.LabelText("Balance"));
        Evening.PressSpot(DOZEN, 1);
        Assert.Equal("Maximum Bet Amount is :50", Evening.AlertText);
        Table.AddChip5();
        Evening.PressSpot(DOZEN, 2);
        // Dozen 1 is at its limit and dozen 2 is not. The total stays at 55, so doubling skips
        // both and does not make it 60.
        evening.Press(Key.D);
        Assert.Equal("SomeBets Will Reach MaxBet Limit, While Doing Double", Evening.AlertText);
        Assert.Equal("55", Evening.LabelText("Total"));
    }

    [Fact]
    public void A_number_takes_no_more_than_its_share()
    {
        // The balance is large enough for all 18000 pressed here, so no refusal can come from a
        // lack of chips.
        using var evening = Evening.At("ERoulette", balance: 100_000);
        Table.AddChip3k();
        for (var i = 0; i < 3; i++)
            Evening.PressSpot(SPLIT, 1);
        Evening.PressSpot(STRAIGHT, 4);
        Table.AddChip1k();
        Evening.PressSpot(STRAIGHT, 4);
        Table.AddChip500();
        // By now 9000 are on one split, 4000 on the straight 4 and 2000 on the other split. The
        // total is past 10000 already, so the limit cannot be one on the whole stake.
        for (var i = 0; i < 4; i++)
            Evening.PressSpot(SPLIT, 34 + 1);
        Assert.Equal("Straight play should be less than 10000", Refused());

        string Refused()
        {
            // The larger chip is needed to pass the limit; the alert is read right after its
            // press.
            Table.AddChip3k();
            Evening.PressSpot(SPLIT, 35);
            return Evening.AlertText;
        }
    }

    [Fact]
    public void Chips_are_stacked_anew_and_the_tooltip_tells_the_stake()
    {
        using var evening = Evening.At("ERoulette");
        Table.AddChip5();
        Evening.PressSpot(STRAIGHT, 7);
        Evening.PressSpot(STRAIGHT, 7);
        // Two chips of 5 are changed into one of 10. The 2 added later cannot be merged and lies
        // on top.
        Assert.Equal(["10"], Chips());
        Assert.Equal("10", Table.tooltip!.Text);
        Table.AddChip2();
        Evening.PressSpot(STRAIGHT, 7);
        Assert.Equal(["10", "2"], Chips());
        var stack = Table.allBetsInfo[0].chipsPlaced;
        Assert.Equal(Evening.Spot(STRAIGHT, 7).Node.Position.Y, stack[0].Position.Y, tolerance: 1e-3);
        // The lowest chip lies at the height of its spot, and the next one 0.01 above it.
        Assert.Equal(stack[0].Position.Y + 0.01, stack[1].Position.Y, tolerance: 1e-3);

        IEnumerable<string> Chips() =>
            Table.allBetsInfo[0].chipsPlaced.Select(chip => chip.Get<PlacedChip>()!.Face!.Name);
    }

    [Fact]
    public void Bets_are_doubled_removed_and_cleared_without_a_chip_lost()
    {
        using var evening = Evening.At("ERoulette", balance: 35);
        Table.AddChip10();
        Evening.PressSpot(OTHER, 1);
        Table.AddChip5();
        Evening.PressSpot(STRAIGHT, 7);
        // 15 are staked and 20 left. Doubling takes 15 more and leaves 5, so a second doubling,
        // which needs 30, must fail as a whole.
        evening.Press(Key.D);
        Assert.Equal(("5.00", "30"), (Evening.LabelText("Balance"), Evening.LabelText("Total")));
        evening.Press(Key.D);
        Assert.Equal("Insufficient Balance!", Evening.AlertText);

        // The doubled 20 go back to the balance: 5 + 20 = 25. Clearing returns the last 10.
        Evening.Spot(OTHER, 1).RCRemoveBet();
        Assert.Equal(("25.00", "10"), (Evening.LabelText("Balance"), Evening.LabelText("Total")));
        evening.Press(Key.C);
        Assert.Equal(("35.00", "0"), (Evening.LabelText("Balance"), Evening.LabelText("Total")));
        Assert.False(TestHost.Sees("Spin") || TestHost.Sees("Clear") || TestHost.Sees("Double"));
    }

    [Theory]
    [InlineData(0.4, 4)]
    [InlineData(0.6, 0)]
    public void A_long_touch_takes_the_bet_away(double seconds, double left)
    {
        using var evening = Evening.At("ERoulette");
        Table.AddChip2();
        Evening.PressSpot(STRAIGHT, 7);
        InputFeed.Touch(1, TouchPhase.Began, new(100, 100));
        evening.Seconds(seconds);
        // The spot is pressed while the finger is still down, so that the press can be judged by
        // how long the touch has lasted.
        Evening.PressSpot(STRAIGHT, 7);
        InputFeed.Touch(1, TouchPhase.Ended, new(100, 100));
        evening.Step();
        Assert.Equal((left, left > 0), (Table.totalBet, TestHost.Sees("Clear")));
    }

    [Fact]
    public void The_first_of_two_messages_says_when_the_box_closes()
    {
        using var evening = Evening.At("ERoulette");
        Table.ShowTweenLabel("one");
        evening.Seconds(1.5);
        Table.ShowTweenLabel("two");
        // This is 1.9 seconds after the first message and the next check 2.1. Had the second
        // message restarted the time, the box would still be open then.
        evening.Seconds(0.4);
        Assert.Equal("two", Evening.AlertText);
        evening.Seconds(0.2);
        Assert.False(TestHost.Sees("AlertBox"));

        // The box stays visible a little longer than that.
        var look = Find.ByType<AlertBox>()!.Node.Child("Look")!;
        Assert.True(look.Active);
        evening.Seconds(1.3);
        Assert.False(look.Active);
    }

    [Fact]
    public void The_spots_tile_the_cloth()
    {
        using var evening = Evening.At("ERoulette");
        var boxes = Find.AllByType<ERAllBets>().ConvertAll(spot =>
        {
            var corners = new System.Numerics.Vector3[4];
            spot.Rect.WorldCorners(corners);
            // Corners 0 and 2 lie opposite each other and give the position and the size of the
            // box.
            return new Area(corners[0].X, corners[0].Y, corners[2].X - corners[0].X, corners[2].Y - corners[0].Y);
        });
        Assert.Equal(157, boxes.Count);
        for (var i = 0; i < boxes.Count; i++)
        {
            // Each pair is compared once. Neighbours may share an edge, so an overlap counts only
            // if it is at least 0.01 wide and high.
            for (var k = 0; k < i; k++)
            {
                var shared = boxes[i].Overlap(boxes[k]);
                Assert.True(shared.Width < 0.01 || shared.Height < 0.01, $"{boxes[i]} lies over {boxes[k]}");
            }
        }
    }

    [Fact]
    public void Chips_and_keys_of_a_frozen_window_are_played_in_their_order()
    {
        using var evening = Evening.At("ERoulette");
        evening.House.NextResult(20);
        evening.Chip(10);
        // The input piles up while no frame runs. Order matters: the C must remove the first 10 on
        // 17 before the chips of 5 are laid.
        evening.WhileFrozen(() =>
        {
            evening.Bet(STRAIGHT, "17");
            evening.Press(Key.C);
            evening.Chip(5);
            evening.Bet(STRAIGHT, "17");
            evening.Bet(STRAIGHT, "20");
            evening.Bet(STRAIGHT, "20");
            evening.Press(Key.Enter);
        });
        evening.Seconds(20);
        // Staked are 5 on 17 and twice 5 on 20. The 20 pays 10 * 36 = 360, so 10345 remain.
        // Without the clearing 10 more would be lost.
        Assert.Equal(10_000 - 15 + 360, evening.House.Balance);
    }
}
