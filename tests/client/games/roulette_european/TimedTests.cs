using Salon.Client.Roulette;
using Salon.Client.RouletteEuropean;
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class TimedTests
{
    const string Room = "ERouletteTimer";
    const string ShortRoom = "ERouletteMiniTimer";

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
        using var sitting = new Sitting<ERGameLogicTimer>(Room, second: second, stay: 0.2);
        var ring = Find.ByName("pink_circle")!.Get<Picture>()!;
        Assert.Equal(left, sitting.Text("Timer"));
        Assert.Equal(color, FormattableString.Invariant($"{ring.Color.R:0.##},{ring.Color.G:0.##},{ring.Color.B:0.##}"));
        Assert.Equal(second < 50, sitting.Table.BetAcceptFlag);
        Assert.Equal(second > 60 ? 0 : 1 - second / 60f, ring.FillAmount, tolerance: 1e-4);
    }

    [Theory]
    [InlineData(Room, 69)]
    [InlineData(ShortRoom, 49)]
    public void Bets_go_out_by_themselves_and_are_paid(string room, int cycle)
    {
        using var sitting = new Sitting<TimedRoulette>(room, balance: 1000);
        sitting.Table.AddChip10();
        sitting.Bet(STRAIGHT, 32);
        Assert.Equal("990.00", sitting.Text("Balance"));
        sitting.House.NextResult(room, "32");
        sitting.Host.Until(() => sitting.Text("Win") != "", within: cycle);

        Assert.Equal("<color=#11F02EFF> You Won  : 360</color>", sitting.Text("Win"));
        Assert.Equal("1350.00", sitting.Text("Balance"));
        Assert.Equal("<color=#ff0000ff>32</color>\n", sitting.Text("Strip"));
        Assert.Equal(("\n32", "\n10", "\n1"), (sitting.Text("BallColumn"), sitting.Text("PlayColumn"), sitting.Text("NoColumn")));
        Assert.True(sitting.Table.tot < cycle - 2, "The wheel stops before the balance is compared.");
        Assert.DoesNotContain(Log.Recent, line => line.Level != LogLevel.Info);
    }

    [Fact]
    public void After_a_round_without_a_bet_the_sign_invites_again()
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, second: 45);
        sitting.Host.Until(() => sitting.Text("Win") != "", within: 30);
        sitting.Host.Until(() => sitting.Table.tot == 2, within: 10);
        Assert.Equal(("PLACE YOUR BETS", " You Won  : 0"), (sitting.Table.Sign.Says, sitting.Text("Win")));
    }

    [Fact]
    public void Old_bets_are_offered_once_more_and_go_if_nobody_wants_them()
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, balance: 1000);
        sitting.Table.AddChip10();
        sitting.Bet(STRAIGHT, 32);
        sitting.House.NextResult(Room, "0");
        sitting.House.NextResult(Room, "0");
        sitting.House.NextResult(Room, "0");

        NextRound(sitting);
        Assert.Equal(("Please click on Replay button", true), (sitting.Alert, sitting.Shows("Rebet")));
        sitting.Table.Rebet();
        Assert.Equal("980.00", sitting.Text("Balance"));

        NextRound(sitting);
        Assert.Equal("980.00", sitting.Text("Balance"));
        sitting.Host.Until(() => sitting.Table.tot == 53, within: 60);
        Assert.Equal(("980.00", 0.0), (sitting.Text("Balance"), sitting.Table.totalBet));
        NextRound(sitting);
        Assert.Equal(("980.00", 980.0), (sitting.Text("Balance"), sitting.HouseBalance));
        Assert.False(sitting.Shows("Rebet"));
    }

    [Fact]
    public void A_new_chip_replaces_the_old_bets()
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, balance: 1000);
        sitting.Table.AddChip10();
        sitting.Bet(STRAIGHT, 32);
        sitting.House.NextResult(Room, "0");
        NextRound(sitting);
        sitting.Table.AddChip5();
        sitting.Bet(OTHER, 1);
        Assert.Equal(("985.00", "5"), (sitting.Text("Balance"), sitting.Text("Total")));
    }

    [Fact]
    public void Betting_is_closed_in_the_red()
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, second: 48);
        sitting.Table.AddChip10();
        sitting.Bet(OTHER, 1);
        sitting.Table.ShowHistory();
        sitting.Host.Seconds(1.5);
        Assert.Equal((false, false, false), (sitting.Shows("HistoryWindow"), sitting.Shows("Clear"), sitting.Shows("Double")));
        sitting.Spot(OTHER, 1).RCRemoveBet();
        Assert.Equal("", sitting.Alert);
        sitting.Bet(OTHER, 1);
        Assert.Equal("No More Play Please", sitting.Alert);
        Assert.Equal(10, sitting.Table.totalBet);
    }

    [Theory]
    [InlineData(40, 15)]
    [InlineData(47, 10)]
    [InlineData(50, 9.9)]
    public void A_stall_loses_no_bet(double second, double stall)
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, balance: 1000, second: second - 1.1);
        sitting.Table.AddChip10();
        sitting.Bet(STRAIGHT, 32);
        var placed = sitting.Table.totalBet;
        sitting.House.NextResult(Room, "32");
        sitting.Host.Stall(stall);
        NextRound(sitting);
        Assert.Equal(1000 + 35 * placed, sitting.HouseBalance);
        Assert.Equal(sitting.HouseBalance, sitting.Table.dBalance);
    }

    [Fact]
    public void Bets_that_could_not_go_out_in_time_come_back()
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, balance: 1000, second: 40);
        sitting.Table.AddChip10();
        sitting.Bet(STRAIGHT, 32);
        sitting.Host.Stall(22);
        sitting.Host.Frames(3);
        Assert.Equal("Play request did not reach the server in time,Play amount not deducted", sitting.Alert);
        NextRound(sitting);
        Assert.Equal(("1000.00", Room), (sitting.Text("Balance"), Scenes.Active.Name));
    }

    [Theory]
    [InlineData(20, true)]
    [InlineData(51, false)]
    [InlineData(56, false)]
    [InlineData(61.5, false)]
    [InlineData(63, false)]
    [InlineData(68, true)]
    public void A_top_up_is_in_the_balance_sooner_or_later(double second, bool isOffered)
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, balance: 1000);
        sitting.Table.AddChip10();
        sitting.Bet(STRAIGHT, 32);
        sitting.House.NextResult(Room, "0");
        sitting.Host.Seconds(second - 1.1);
        sitting.TopUp(100);
        sitting.Host.Frames(3);
        Assert.Equal(isOffered, sitting.Shows("Refresh"));
        sitting.Host.Until(() => sitting.Table.tot == 5, within: 70);
        sitting.Table.RefreshChips();
        Assert.Equal("1090.00", sitting.Text("Balance"));
    }

    [Fact]
    public void A_waiting_top_up_joins_the_balance_when_betting_closes()
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, balance: 1000, second: 20);
        sitting.TopUp(100);
        sitting.Host.Frames(3);
        sitting.Bet(OTHER, 1);
        Assert.Equal("Accept Refresh Amount", sitting.Alert);
        sitting.Host.Until(() => sitting.Table.tot == 50, within: 60);
        sitting.Host.Seconds(0.8);
        Assert.Equal("1100.00", sitting.Text("Balance"));
    }

    [Theory]
    [InlineData("MR")]
    [InlineData("PMR")]
    public void Without_a_result_the_table_says_so_and_is_left(string missing)
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, balance: 10, second: 45);
        sitting.Table.AddChip10();
        sitting.Bet(STRAIGHT, 32);
        sitting.Host.Seconds(10);
        sitting.House.DropNextAnswer("ann", missing);
        if (missing == "PMR")
            sitting.House.DropNextAnswer("ann", "MR");
        var lastWord = "";
        sitting.Host.Until(() =>
        {
            lastWord = sitting.Alert is { Length: > 0 } alert ? alert : lastWord;
            return Scenes.Active.Name == "MainMenu";
        }, within: 30);
        Assert.Equal("Network Is Unstable To Fetch Results", lastWord);
        Assert.Equal(sitting.HouseBalance, sitting.Session.dRealChips);
    }

    [Theory]
    [InlineData("PMR")]
    [InlineData("MR")]
    [InlineData("TIME")]
    public void Repeated_answers_change_nothing(string repeated)
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, balance: 1000);
        sitting.Table.AddChip10();
        sitting.Bet(STRAIGHT, 32);
        sitting.House.NextResult(Room, "32");
        sitting.House.RepeatNextAnswer("ann", repeated);
        NextRound(sitting);
        Assert.Equal(("1350.00", "\n1"), (sitting.Text("Balance"), sitting.Text("NoColumn")));
    }

    [Fact]
    public void A_result_without_its_number_still_settles_the_balance()
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, balance: 1000);
        sitting.Table.AddChip10();
        sitting.Bet(STRAIGHT, 32);
        sitting.House.NextResult(Room, "0");
        NextRound(sitting);
        sitting.Table.Rebet();
        sitting.House.NextResult(Room, "32");
        sitting.House.DropNextAnswer("ann", "PMR");
        NextRound(sitting);
        Assert.Equal(("1340.00", "\n0\n\n"), (sitting.Text("Balance"), sitting.Text("BallColumn")));
    }

    [Theory]
    [InlineData(55, 1)]
    [InlineData(64, 0)]
    public void Late_comers_wait_for_the_next_round(double second, int results)
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, second: second);
        sitting.Bet(OTHER, 1);
        Assert.Equal("No More Play Please", sitting.Alert);
        NextRound(sitting);
        Assert.True(sitting.Table.BetAcceptFlag);
        Assert.Equal(1, sitting.Text("Strip").Count(letter => letter == '\n'));
        Assert.Equal(results == 0 ? "" : " You Won  : 0", sitting.Text("Win"));
    }

    [Theory]
    [InlineData(Room, "Server Disconnected, please close the game !")]
    [InlineData(ShortRoom, "")]
    public void Leaving_without_a_link_leads_to_the_sign_in(string room, string alert)
    {
        using var sitting = new Sitting<TimedRoulette>(room, second: 30);
        sitting.House.CutLink("ann");
        sitting.Session.netServer.ProcessEvents();
        sitting.Table.LevelSelect();
        Assert.Equal(alert, sitting.Alert);
        sitting.Host.Until(() => Scenes.Active.Name == "Loading", within: 4);
    }

    [Fact]
    public void The_menu_hangs_out_and_goes_back()
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room);
        sitting.Table.OpenMenu();
        Assert.True(sitting.Shows("ClickBlocker"));
        sitting.Host.Seconds(1);
        Assert.False(sitting.Shows("ClickBlocker"));
        Assert.Equal(-183, sitting.Table.closebtn.LocalPosition.Y, tolerance: 0.1);
        sitting.Table.OpenMenu();
        sitting.Host.Seconds(1);
        Assert.Equal(-30, sitting.Table.closebtn.LocalPosition.Y, tolerance: 0.1);
    }

    [Fact]
    public void A_chip_in_place_of_Replay_shuts_the_menu()
    {
        using var sitting = new Sitting<ERGameLogicTimer>(Room, second: 45);
        sitting.Table.AddChip10();
        sitting.Bet(STRAIGHT, 32);
        NextRound(sitting);
        sitting.Table.OpenMenu();
        sitting.Host.Seconds(1);
        sitting.Bet(STRAIGHT, 17);
        Assert.Equal((true, 10), (sitting.Table.isMenuClosed, sitting.Table.totalBet));
    }

    static void NextRound<TTable>(Sitting<TTable> sitting) where TTable : TimedRoulette
    {
        sitting.Host.Until(() => sitting.Table.tot > 60, within: 70);
        sitting.Host.Until(() => sitting.Table.tot == 0, within: 10);
        sitting.Host.Frames(3);
    }
}
