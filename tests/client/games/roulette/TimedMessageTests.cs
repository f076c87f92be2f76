using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Tests.Roulette;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.Roulette;

/// Number and win of a timed round reach the table whenever they come.
public class TimedMessageTests
{
    public static TheoryData<string> Rooms =>
        ["ERouletteTimer", "ERouletteMiniTimer", "RouletteNeighboursTimer", "RouletteNeighboursMiniTimer"];

    static TimedRoulette Table => Find.ByType<TimedRoulette>()!;

    [Theory]
    [MemberData(nameof(Rooms))]
    public void The_win_may_come_before_the_number(string room)
    {
        using var evening = Evening.At(room, balance: 1000);
        evening.Lay(10, STRAIGHT, 32);
        evening.House.Delay("PMR", 2.5);
        evening.PlayTo(32);
        evening.Seconds(1);
        var drawn = evening.Drawn;
        Assert.Equal(("32 YOU WON 360", 1350), (drawn.Sign, drawn.Balance));
        Assert.Equal((room, "1. 32: 10, 360"), (Evening.Scene, Assert.Single(Table.Lines())));
        evening.PlayRounds(0);
        Assert.Equal((room, 1340, 1340), (Evening.Scene, Table.ShownBalance, evening.House.Balance));
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void A_win_whose_number_never_comes_is_settled_before_the_next_round(string room)
    {
        using var evening = Evening.At(room, balance: 1000);
        evening.Lay(10, STRAIGHT, 32);
        evening.House.NextResult(32);
        evening.House.Drop("PMR");
        evening.Until(() => Table.ShownBalance == 1350, 70);
        evening.UntilBetting();
        Assert.Equal((room, "1. –: 10, 360"), (Evening.Scene, Assert.Single(Table.Lines())));
    }

    /// From a moment in which the bets are out, over the draw, and far into the next round or the one after.
    [Theory]
    [MemberData(nameof(Rooms))]
    public void After_a_long_stall_the_wheel_turns_again(string room)
    {
        foreach (var stall in (double[])[15, 30, 40, 50, 65, 80, 130])
        {
            using var evening = Evening.At(room, balance: 1000);
            evening.Lay(10, STRAIGHT, 2);
            evening.UntilSent();
            evening.Stall(stall);
            evening.Until(() => Table.IsAtRest, 140);
            Assert.Equal((stall, room, 1350), (stall, Evening.Scene, Table.ShownBalance));
            evening.Until(() => Table.tot == 5, 70);
            evening.PlayRounds(7);
            Assert.Equal((stall, room, "7"), (stall, Evening.Scene, Table.previousResultsLabel.Tablets[^1].Text));
            Assert.Equal((stall, evening.House.Balance), (stall, Table.ShownBalance));
        }
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void Who_comes_back_and_hears_nothing_of_his_bets_signs_in_again(string room)
    {
        using var evening = Evening.At(room, balance: 1000);
        evening.Lay(10, STRAIGHT, 2);
        evening.UntilSent();
        evening.Session.LeaveRoom();
        evening.UntilScene("MainMenu");
        evening.SitDown(room);
        evening.House.Drop("PMR");
        evening.House.Drop("MR");
        evening.UntilScene("Loading", within: 45);
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void Who_comes_back_to_his_bets_sees_a_dash_for_their_stake(string room)
    {
        using var evening = Evening.At(room, balance: 1000);
        evening.Lay(10, STRAIGHT, 2);
        evening.UntilSent();
        evening.Session.LeaveRoom();
        evening.UntilScene("MainMenu");
        evening.SitDown(room);
        evening.Until(() => Table.ShownBalance == 1350, 40);
        Assert.Equal((1350, "1. 2: –, 360"), (Table.ShownBalance, Assert.Single(Table.Lines())));
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void The_result_stays_when_the_balance_does_not_cover_its_bets_again(string room)
    {
        using var evening = Evening.At(room, balance: 101);
        evening.Lay(100, STRAIGHT, 17);
        evening.PlayTo(5);
        evening.UntilBetting();
        evening.Seconds(2);
        Assert.Equal((0, "5"), (Table.totalBet, evening.Drawn.Result));
        Assert.Equal(5, Table.WinningNumber);
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void The_count_never_steps_back(string room)
    {
        using var evening = Evening.At(room);
        var before = int.MaxValue;
        evening.BeforeFrame += () =>
        {
            var left = Table.TimerLabel.SecondsLeft ?? int.MaxValue;
            Assert.True(left <= before || before <= 1, $"{before} is followed by {left}");
            before = left;
        };
        evening.Seconds(140);
    }
}
