using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class TimedRoundTests : AtATimedTable
{
    [Theory]
    [InlineData(0, "Time Left: 60", "0,1,0")]
    [InlineData(29, "Time Left: 31", "0,1,0")]
    [InlineData(30, "Time Left: 30", "1,0.92,0.02")]
    [InlineData(49, "Time Left: 11", "1,0.92,0.02")]
    [InlineData(50, "Time Left: 10", "1,0,0")]
    [InlineData(59, "Time Left: 1", "1,0,0")]
    [InlineData(64, " ", "0,0,0")]
    public void The_ring_shows_the_round(int second, string left, string color)
    {
        using var evening = Evening.At(Room, second: second, stay: 0.2);
        var ring = Find.ByName("pink_circle")!.Get<Picture>()!;
        Assert.Equal(left, Evening.LabelText("Timer"));
        Assert.Equal(color, FormattableString.Invariant($"{ring.Color.R:0.##},{ring.Color.G:0.##},{ring.Color.B:0.##}"));
        Assert.Equal(second < 50, Table.BetAcceptFlag);
        Assert.Equal(second > 60 ? 0 : 1 - second / 60f, ring.FillAmount, tolerance: 1e-4);
    }

    [Theory]
    [InlineData(Room, 69)]
    [InlineData(ShortRoom, 49)]
    public void Bets_go_out_by_themselves_and_are_paid(string room, int cycle)
    {
        using var evening = Evening.At(room, balance: 1000);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        Assert.Equal("990.00", Evening.LabelText("Balance"));
        evening.House.All.NextResult(room, "32");
        evening.Until(() => Evening.LabelText("Win") != "", within: cycle);

        Assert.Equal("<color=#11F02EFF> You Won  : 360</color>", Evening.LabelText("Win"));
        Assert.Equal("1350.00", Evening.LabelText("Balance"));
        Assert.Equal("<color=#ff0000ff>32</color>\n", Evening.LabelText("Strip"));
        Assert.Equal(
            ("\n32", "\n10", "\n1"),
            (Evening.LabelText("BallColumn"), Evening.LabelText("PlayColumn"), Evening.LabelText("NoColumn")));
        Assert.True(Table.tot < cycle - 2, "The wheel stops before the balance is compared.");
        Assert.DoesNotContain(Log.Recent, line => line.Level != LogLevel.Info);
    }

    [Fact]
    public void After_a_round_without_a_bet_the_sign_invites_again()
    {
        using var evening = Evening.At(Room, second: 45);
        evening.Until(() => Evening.LabelText("Win") != "", within: 30);
        evening.Until(() => Table.tot == 2, within: 10);
        Assert.Equal(("PLACE YOUR BETS", " You Won  : 0"), (Table.Sign.Says, Evening.LabelText("Win")));
    }

    [Fact]
    public void Old_bets_are_offered_once_more_and_go_if_nobody_wants_them()
    {
        using var evening = Evening.At(Room, balance: 1000);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        evening.House.All.NextResult(Room, "0");
        evening.House.All.NextResult(Room, "0");
        evening.House.All.NextResult(Room, "0");

        NextRound(evening);
        Assert.Equal(("Please click on Replay button", true), (Evening.AlertText, TestHost.Sees("Rebet")));
        Table.Rebet();
        Assert.Equal("980.00", Evening.LabelText("Balance"));

        NextRound(evening);
        Assert.Equal("980.00", Evening.LabelText("Balance"));
        evening.Until(() => Table.tot == 53, within: 60);
        Assert.Equal(("980.00", 0.0), (Evening.LabelText("Balance"), Table.totalBet));
        NextRound(evening);
        Assert.Equal(("980.00", 980.0), (Evening.LabelText("Balance"), evening.House.Balance));
        Assert.False(TestHost.Sees("Rebet"));
    }

    [Fact]
    public void A_new_chip_replaces_the_old_bets()
    {
        using var evening = Evening.At(Room, balance: 1000);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        evening.House.All.NextResult(Room, "0");
        NextRound(evening);
        Table.AddChip5();
        Evening.PressSpot(OTHER, 1);
        Assert.Equal(("985.00", "5"), (Evening.LabelText("Balance"), Evening.LabelText("Total")));
    }

    [Fact]
    public void Betting_is_closed_in_the_red()
    {
        using var evening = Evening.At(Room, second: 48);
        Table.AddChip10();
        Evening.PressSpot(OTHER, 1);
        Table.ShowHistory();
        evening.Seconds(1.5);
        Assert.Equal((false, false, false), (TestHost.Sees("HistoryWindow"), TestHost.Sees("Clear"), TestHost.Sees("Double")));
        Evening.Spot(OTHER, 1).RCRemoveBet();
        Assert.Equal("", Evening.AlertText);
        Evening.PressSpot(OTHER, 1);
        Assert.Equal("No More Play Please", Evening.AlertText);
        Assert.Equal(10, Table.totalBet);
    }

    [Theory]
    [InlineData(55, 1)]
    [InlineData(64, 0)]
    public void Late_comers_wait_for_the_next_round(double second, int results)
    {
        using var evening = Evening.At(Room, second: second);
        Evening.PressSpot(OTHER, 1);
        Assert.Equal("No More Play Please", Evening.AlertText);
        NextRound(evening);
        Assert.True(Table.BetAcceptFlag);
        Assert.Equal(1, Evening.LabelText("Strip").Count(letter => letter == '\n'));
        Assert.Equal(results == 0 ? "" : " You Won  : 0", Evening.LabelText("Win"));
    }
}
