/*
 * Runs the timed European roulette tables through whole rounds, stalls, lost or repeated answers,
 * top-ups and leaving, and reads the outcome mostly from the labels on the screen. Each test opens
 * an evening with a balance and a starting second, acts through Table and the spots, and steers
 * the house through evening.House. A result or a fault has to be set before the moment at which
 * the house would use it, so those calls come before the wait that plays the round out. NextRound
 * carries a test to the start of the following round.
 */
using Salon.Client.Roulette;
using Salon.Client.RouletteEuropean;
using Salon.Engine;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class TimedTests
{
    /// <summary>
    /// The same text serves as the room's name at the house and as the name of its scene, which is
    /// why it can be compared with Scenes.Active.Name.
    /// </summary>
    const string Room = "ERouletteTimer";
    const string ShortRoom = "ERouletteMiniTimer";

    /// <summary>
    /// The table is looked up anew at each use, so it is the one in the scene that is open now. The
    /// lookup must find one: once the scene has been left, there may be none to use.
    /// </summary>
    static TimedRoulette Table => Find.ByType<TimedRoulette>()!;

    /// <summary>
    /// The label, the colour and the betting flag change at the same limits: green up to 29, yellow
    /// from 30, red from 50. After the count has run out the label holds one space, not an empty
    /// text.
    /// </summary>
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
        // The invariant culture keeps the decimal point a dot on any machine, and two digits are
        // enough to tell the colours apart.
        Assert.Equal(color, FormattableString.Invariant($"{ring.Color.R:0.##},{ring.Color.G:0.##},{ring.Color.B:0.##}"));
        Assert.Equal(second < 50, Table.BetAcceptFlag);
        // The fill is the share of 60 s still left, such as 1 - 49/60, about 0.18, at second 49.
        // From 60 on it stays at 0.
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
        // The chip leaves the balance when it is laid and the win brings 36 times as much: 1000 -
        // 10 + 360 = 1350.
        Assert.Equal("1350.00", Evening.LabelText("Balance"));
        Assert.Equal("<color=#ff0000ff>32</color>\n", Evening.LabelText("Strip"));
        // Each row of the history starts with a line break, so one break per column means exactly
        // one row.
        Assert.Equal(
            ("\n32", "\n10", "\n1"),
            (Evening.LabelText("BallColumn"), Evening.LabelText("PlayColumn"), Evening.LabelText("NoColumn")));
        // The win label ends the wait above, so tot is the second at which the win was shown. It
        // must leave more than 2 s of the round.
        Assert.True(Table.tot < cycle - 2, "The wheel stops before the balance is compared.");
        Assert.DoesNotContain(Log.Recent, line => line.Level != LogLevel.Info);
    }

    [Fact]
    public void After_a_round_without_a_bet_the_sign_invites_again()
    {
        using var evening = Evening.At(Room, second: 45);
        evening.Until(() => Evening.LabelText("Win") != "", within: 30);
        // Second 2 was passed long before the start at 45, so this wait ends in the following
        // round. The sign has changed by then, but the win label keeps its last text.
        evening.Until(() => Table.tot == 2, within: 10);
        Assert.Equal(("PLACE YOUR BETS", " You Won  : 0"), (Table.Sign.Says, Evening.LabelText("Win")));
    }

    [Fact]
    public void Old_bets_are_offered_once_more_and_go_if_nobody_wants_them()
    {
        using var evening = Evening.At(Room, balance: 1000);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        // Zero is set for all three rounds, so 32 never wins and each change of the balance is a
        // stake.
        evening.House.All.NextResult(Room, "0");
        evening.House.All.NextResult(Room, "0");
        evening.House.All.NextResult(Room, "0");

        NextRound(evening);
        Assert.Equal(("Please click on Replay button", true), (Evening.AlertText, TestHost.Sees("Rebet")));
        Table.Rebet();
        // The first chip and its replay have been paid: 1000 - 10 - 10 = 980.
        Assert.Equal("980.00", Evening.LabelText("Balance"));

        NextRound(evening);
        Assert.Equal("980.00", Evening.LabelText("Balance"));
        // This time nobody replays. Past closing, the offered bets must have left the table
        // without touching the balance.
        evening.Until(() => Table.tot == 53, within: 60);
        Assert.Equal(("980.00", 0.0), (Evening.LabelText("Balance"), Table.totalBet));
        NextRound(evening);
        // The house is asked too, since a bet sent by mistake would show there even if the label
        // did not change.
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
        // The chip laid before Replay is pressed clears the old bet, so the total is 5 and not 15,
        // and the balance is 1000 - 10 - 5.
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
        // Removing is refused silently; only the attempt to lay another chip raises the alert. The
        // old 10 stay on the table.
        Assert.Equal("", Evening.AlertText);
        Evening.PressSpot(OTHER, 1);
        Assert.Equal("No More Play Please", Evening.AlertText);
        Assert.Equal(10, Table.totalBet);
    }

    /// <summary>
    /// Each stall begins before or about closing and ends before second 60: 40 + 15 = 55, 47 + 10 =
    /// 57 and 50 + 9.9 = 59.9. A bet that was accepted must still reach the house in time.
    /// </summary>
    [Theory]
    [InlineData(40, 15)]
    [InlineData(47, 10)]
    [InlineData(50, 9.9)]
    public void A_stall_loses_no_bet(double second, double stall)
    {
        using var evening = Evening.At(Room, balance: 1000, second: second - 1.1);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        // The stake is read back, not assumed, because the last row is so close to closing. With
        // 10 taken the house ends at 1000 + 350 = 1350; with nothing taken it stays at 1000.
        var placed = Table.totalBet;
        evening.House.All.NextResult(Room, "32");
        evening.Stall(stall);
        NextRound(evening);
        Assert.Equal(1000 + 35 * placed, evening.House.Balance);
        Assert.Equal(evening.House.Balance, Table.dBalance);
    }

    [Fact]
    public void Bets_that_could_not_go_out_in_time_come_back()
    {
        using var evening = Evening.At(Room, balance: 1000, second: 40);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        // Starting at 40, a stall of 22 s runs past 60, so the bets can no longer be sent. The
        // stake returns to the balance and the player stays at the table.
        evening.Stall(22);
        evening.Frames(3);
        Assert.Equal("Play request did not reach the server in time,Play amount not deducted", Evening.AlertText);
        NextRound(evening);
        Assert.Equal(("1000.00", Room), (Evening.LabelText("Balance"), Scenes.Active.Name));
    }

    /// <summary>
    /// Between rounds and during betting the money is offered through Refresh; from closing until
    /// the round is settled it is not offered, but must still turn up in the balance.
    /// </summary>
    [Theory]
    [InlineData(20, true)]
    [InlineData(51, false)]
    [InlineData(56, false)]
    [InlineData(61.5, false)]
    [InlineData(63, false)]
    [InlineData(68, true)]
    public void A_top_up_is_in_the_balance_sooner_or_later(double second, bool isOffered)
    {
        using var evening = Evening.At(Room, balance: 1000);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        evening.House.All.NextResult(Room, "0");
        evening.Seconds(second - 1.1);
        evening.House.TopUp(100);
        evening.Frames(3);
        Assert.Equal(isOffered, TestHost.Sees("Refresh"));
        // Second 5 of the next round is late enough for the losing bet to be settled. RefreshChips
        // then takes up the money if it is still on offer, and must not add it twice: 1000 - 10 +
        // 100 = 1090.
        evening.Until(() => Table.tot == 5, within: 70);
        Table.RefreshChips();
        Assert.Equal("1090.00", Evening.LabelText("Balance"));
    }

    [Fact]
    public void A_waiting_top_up_joins_the_balance_when_betting_closes()
    {
        using var evening = Evening.At(Room, balance: 1000, second: 20);
        evening.House.TopUp(100);
        evening.Frames(3);
        // While the money waits to be accepted, a press on a spot only reminds the player of it.
        // No stake is taken, so the balance ends at 1000 + 100.
        Evening.PressSpot(OTHER, 1);
        Assert.Equal("Accept Refresh Amount", Evening.AlertText);
        evening.Until(() => Table.tot == 50, within: 60);
        evening.Seconds(0.8);
        Assert.Equal("1100.00", Evening.LabelText("Balance"));
    }

    [Theory]
    [InlineData("MR")]
    [InlineData("PMR")]
    public void Without_a_result_the_table_says_so_and_is_left(string missing)
    {
        using var evening = Evening.At(Room, balance: 10, second: 45);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        evening.Seconds(10);
        evening.House.All.DropNextAnswer("ann", missing);
        // A lost PMR alone would not do: the MR that follows still settles the balance, as a test
        // further down shows. Both have to be lost to leave the round without a result.
        if (missing == "PMR")
            evening.House.All.DropNextAnswer("ann", "MR");
        var lastWord = "";
        evening.Until(() =>
        {
            // The alert may be gone by the time the menu is open, so the last text that was not
            // empty is kept at each check.
            lastWord = Evening.AlertText is { Length: > 0 } alert ? alert : lastWord;
            return Scenes.Active.Name == "MainMenu";
        }, within: 30);
        Assert.Equal("Network Is Unstable To Fetch Results", lastWord);
        Assert.Equal(evening.House.Balance, evening.Session.dRealChips);
    }

    [Theory]
    [InlineData("PMR")]
    [InlineData("MR")]
    [InlineData("TIME")]
    public void Repeated_answers_change_nothing(string repeated)
    {
        using var evening = Evening.At(Room, balance: 1000);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        evening.House.All.NextResult(Room, "32");
        evening.House.All.RepeatNextAnswer("ann", repeated);
        NextRound(evening);
        // A win booked twice would show 1350 + 360 = 1710, and a result noted twice would add a
        // second row.
        Assert.Equal(("1350.00", "\n1"), (Evening.LabelText("Balance"), Evening.LabelText("NoColumn")));
    }

    [Fact]
    public void A_result_without_its_number_still_settles_the_balance()
    {
        using var evening = Evening.At(Room, balance: 1000);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        evening.House.All.NextResult(Room, "0");
        NextRound(evening);
        Table.Rebet();
        evening.House.All.NextResult(Room, "32");
        // Set only after the first round, so that it strikes the second one. There 32 wins with
        // the replayed 10: 1000 - 10 - 10 + 360 = 1340, while the number in the history stays
        // blank.
        evening.House.All.DropNextAnswer("ann", "PMR");
        NextRound(evening);
        Assert.Equal(("1340.00", "\n0\n\n"), (Evening.LabelText("Balance"), Evening.LabelText("BallColumn")));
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
        // Each result on the strip ends with a line break, so counting the breaks counts the
        // results.
        Assert.Equal(1, Evening.LabelText("Strip").Count(letter => letter == '\n'));
        Assert.Equal(results == 0 ? "" : " You Won  : 0", Evening.LabelText("Win"));
    }

    [Theory]
    [InlineData(Room, "Server Disconnected, please close the game !")]
    [InlineData(ShortRoom, "")]
    public void Leaving_without_a_link_leads_to_the_sign_in(string room, string alert)
    {
        using var evening = Evening.At(room, second: 30);
        evening.House.All.CutLink("ann");
        // The session handles the cut at once, so it already knows of it when the table is left.
        evening.Session.netServer.ProcessEvents();
        Table.LevelSelect();
        Assert.Equal(alert, Evening.AlertText);
        evening.Until(() => Scenes.Active.Name == "Loading", within: 4);
    }

    [Fact]
    public void The_menu_hangs_out_and_goes_back()
    {
        using var evening = Evening.At(Room);
        Table.OpenMenu();
        // The blocker covers the screen only while the menu slides; after a second it must be
        // gone, or nothing could be pressed. The same call opens and shuts the menu, moving the
        // close button from -30 to -183 and back.
        Assert.True(TestHost.Sees("ClickBlocker"));
        evening.Seconds(1);
        Assert.False(TestHost.Sees("ClickBlocker"));
        Assert.Equal(-183, Table.closebtn.LocalPosition.Y, tolerance: 0.1);
        Table.OpenMenu();
        evening.Seconds(1);
        Assert.Equal(-30, Table.closebtn.LocalPosition.Y, tolerance: 0.1);
    }

    [Fact]
    public void A_chip_in_place_of_Replay_shuts_the_menu()
    {
        using var evening = Evening.At(Room, second: 45);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        NextRound(evening);
        Table.OpenMenu();
        evening.Seconds(1);
        Evening.PressSpot(STRAIGHT, 17);
        // The chip on 17 replaces the old bet on 32, hence 10 and not 20, and laying it shuts the
        // menu as well.
        Assert.Equal((true, 10), (Table.isMenuClosed, Table.totalBet));
    }

    /// <summary>
    /// Waiting for second 0 alone would end at once if the round had just begun, so the end of the
    /// running round is awaited first. That needs a round longer than 60 s: it works for Room, not
    /// for the 49 s of ShortRoom. The three frames give the table time to act on the new round.
    /// </summary>
    static void NextRound(Evening evening)
    {
        evening.Until(() => Table.tot > 60, within: 70);
        evening.Until(() => Table.tot == 0, within: 10);
        evening.Frames(3);
    }
}
