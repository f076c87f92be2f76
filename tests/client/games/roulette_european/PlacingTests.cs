using Salon.Client.GameKit;
using Salon.Client.RouletteEuropean;
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class PlacingTests
{
    [Fact]
    public void The_fraction_of_a_balance_is_never_staked()
    {
        using var sitting = new Sitting<ERGameLogic>("ERoulette", balance: 10.75);
        sitting.Table.AddChip10();
        sitting.Bet(OTHER, 1);
        Assert.Equal("00.75", sitting.Text("Balance"));
        sitting.Bet(OTHER, 1);
        Assert.Equal("Insufficient Balance To Place Bet", sitting.Alert);
        Assert.Equal(10, sitting.Table.totalBet);
    }

    [Fact]
    public void Without_a_chip_nothing_is_placed()
    {
        using var sitting = new Sitting<ERGameLogic>("ERoulette");
        sitting.Bet(STRAIGHT, 7);
        Assert.Equal("Please select a Chip before placing bets!", sitting.Alert);
        Assert.False(sitting.Shows("Spin"));
    }

    [Fact]
    public void A_spot_takes_no_more_than_its_maximum()
    {
        using var sitting = new Sitting<ERGameLogic>("ERoulette", balance: 1000);
        sitting.Spot(DOZEN, 1).maxBetLimit = 50;
        sitting.Table.AddChip100();
        sitting.Bet(DOZEN, 1);
        Assert.Equal("Max Bet Limit Reached!", sitting.Alert);
        Assert.Equal("950.00", sitting.Text("Balance"));
        sitting.Bet(DOZEN, 1);
        Assert.Equal("Maximum Bet Amount is :50", sitting.Alert);
        sitting.Table.AddChip5();
        sitting.Bet(DOZEN, 2);
        sitting.Press(Key.D);
        Assert.Equal("SomeBets Will Reach MaxBet Limit, While Doing Double", sitting.Alert);
        Assert.Equal("55", sitting.Text("Total"));
    }

    [Fact]
    public void A_number_takes_no_more_than_its_share()
    {
        using var sitting = new Sitting<ERGameLogic>("ERoulette", balance: 100_000);
        sitting.Table.AddChip3k();
        for (var i = 0; i < 3; i++)
            sitting.Bet(SPLIT, 1);
        sitting.Bet(STRAIGHT, 4);
        sitting.Table.AddChip1k();
        sitting.Bet(STRAIGHT, 4);
        sitting.Table.AddChip500();
        for (var i = 0; i < 4; i++)
            sitting.Bet(SPLIT, 34 + 1);
        Assert.Equal("Straight play should be less than 10000", Refused());

        string Refused()
        {
            sitting.Table.AddChip3k();
            sitting.Bet(SPLIT, 35);
            return sitting.Alert;
        }
    }

    [Fact]
    public void Chips_are_stacked_anew_and_the_tooltip_tells_the_stake()
    {
        using var sitting = new Sitting<ERGameLogic>("ERoulette");
        sitting.Table.AddChip5();
        sitting.Bet(STRAIGHT, 7);
        sitting.Bet(STRAIGHT, 7);
        Assert.Equal(["10"], Chips());
        Assert.Equal("10", sitting.Text("Tooltip"));
        sitting.Table.AddChip2();
        sitting.Bet(STRAIGHT, 7);
        Assert.Equal(["10", "2"], Chips());
        var stack = sitting.Table.allBetsInfo[0].chipsPlaced;
        Assert.Equal(sitting.Spot(STRAIGHT, 7).Node.Position.Y, stack[0].Position.Y, tolerance: 1e-3);
        Assert.Equal(stack[0].Position.Y + 0.01, stack[1].Position.Y, tolerance: 1e-3);

        IEnumerable<string> Chips() =>
            sitting.Table.allBetsInfo[0].chipsPlaced.Select(chip => chip.Get<Picture>()!.Sprite!.Name);
    }

    [Fact]
    public void Bets_are_doubled_removed_and_cleared_without_a_chip_lost()
    {
        using var sitting = new Sitting<ERGameLogic>("ERoulette", balance: 35);
        sitting.Table.AddChip10();
        sitting.Bet(OTHER, 1);
        sitting.Table.AddChip5();
        sitting.Bet(STRAIGHT, 7);
        sitting.Press(Key.D);
        Assert.Equal(("05.00", "30"), (sitting.Text("Balance"), sitting.Text("Total")));
        sitting.Press(Key.D);
        Assert.Equal("Insufficient Balance!", sitting.Alert);

        sitting.Spot(OTHER, 1).RCRemoveBet();
        Assert.Equal(("25.00", "10"), (sitting.Text("Balance"), sitting.Text("Total")));
        sitting.Press(Key.C);
        Assert.Equal(("35.00", ""), (sitting.Text("Balance"), sitting.Text("Total")));
        Assert.False(sitting.Shows("Spin") || sitting.Shows("Clear") || sitting.Shows("Double"));
    }

    [Theory]
    [InlineData(0.4, 4)]
    [InlineData(0.6, 0)]
    public void A_long_touch_takes_the_bet_away(double seconds, double left)
    {
        using var sitting = new Sitting<ERGameLogic>("ERoulette");
        sitting.Table.AddChip2();
        sitting.Bet(STRAIGHT, 7);
        InputFeed.Touch(1, TouchPhase.Began, new(100, 100));
        sitting.Host.Seconds(seconds);
        sitting.Bet(STRAIGHT, 7);
        InputFeed.Touch(1, TouchPhase.Ended, new(100, 100));
        sitting.Host.Step();
        Assert.Equal(left, sitting.Table.totalBet);
    }

    [Fact]
    public void The_first_of_two_messages_says_when_the_box_closes()
    {
        using var sitting = new Sitting<ERGameLogic>("ERoulette");
        sitting.Table.ShowTweenLabel("one");
        sitting.Host.Seconds(1.5);
        sitting.Table.ShowTweenLabel("two");
        sitting.Host.Seconds(0.4);
        Assert.Equal("two", sitting.Alert);
        sitting.Host.Seconds(0.2);
        Assert.False(sitting.Shows("AlertBox"));

        // The player's eyes get a little longer.
        var look = Find.ByType<AlertBox>()!.Node.Child("Look")!;
        Assert.True(look.Active);
        sitting.Host.Seconds(1.3);
        Assert.False(look.Active);
    }

    [Fact]
    public void The_spots_tile_the_cloth()
    {
        using var sitting = new Sitting<ERGameLogic>("ERoulette");
        var boxes = Find.AllByType<ERAllBets>().ConvertAll(spot =>
        {
            var corners = new System.Numerics.Vector3[4];
            spot.Rect.WorldCorners(corners);
            return new Area(corners[0].X, corners[0].Y, corners[2].X - corners[0].X, corners[2].Y - corners[0].Y);
        });
        Assert.Equal(157, boxes.Count);
        for (var i = 0; i < boxes.Count; i++)
        {
            for (var k = 0; k < i; k++)
            {
                var shared = boxes[i].Overlap(boxes[k]);
                Assert.True(shared.Width < 0.01 || shared.Height < 0.01, $"{boxes[i]} lies over {boxes[k]}");
            }
        }
    }
}
