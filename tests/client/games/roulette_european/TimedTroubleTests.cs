/*
 * Disturbs timed roulette rounds with stalls, missing or repeated answers, late bets and a cut
 * link, and checks that no money is lost or paid twice. Most tests place 10 on 32, set the fault
 * on the house and let the round run on; then the table is compared with the house. Checks that
 * hold for other roulette tables as well are called from RouletteChecks with the room as argument.
 * Room, ShortRoom, Table and NextRound are inherited from AtATimedTable.
 */
using Salon.Client.Tests.Games.Roulette;
using Salon.Engine;
using Salon.Rules;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteEuropean;

public class TimedTroubleTests : AtATimedTable
{
    [Theory]
    [InlineData(40, 15)]
    [InlineData(47, 10)]
    [InlineData(50, 9.9)]
    public void A_stall_loses_no_bet(double second, double stall)
    {
        using var evening = Evening.At(Room, balance: 1000, second: second - 1.1);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        // The chip may come too late in the last row, so the stake is read from the table. The
        // expected balance fits both cases: 1350 with 10 placed, 1000 with none.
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
        // From 40 on, 22 s lead past second 60, where a bet can no longer be sent. It must come
        // back to the player, who keeps his seat.
        evening.Stall(22);
        evening.Frames(3);
        Assert.Equal("Play request did not reach the server in time,Play amount not deducted", Evening.AlertText);
        NextRound(evening);
        Assert.Equal(("1000.00", Room), (Evening.LabelText("Balance"), Scenes.Active.Name));
    }

    /// The wheel then still shows the missed round when the next one's bets are due.
    [Fact]
    public void After_a_stall_over_a_draw_old_bets_are_not_played_again()
    {
        using var evening = Evening.At(Room, balance: 1000, second: 45);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        evening.House.NextResult(5);
        NextRound(evening);
        evening.Seconds(20);
        evening.House.NextResult(26);
        // The stall ends at second 51 of the round after this one, so it swallows a whole draw and
        // the next betting time. In a round of 69 s, begun at 20, it lasts 69 + 51 - 20 = 100 s.
        evening.Stall(RoundCycle.ERouletteTimer.Length + 51 - evening.House.IntoRound(Room)!.Value.TotalSeconds);
        evening.Seconds(7);
        // Only the first bet was ever paid, 1000 - 10 = 990. Had the old bet been sent again after
        // the stall, another 10 would be missing.
        Assert.Equal(("26", 990, 0), (evening.Drawn.Sign, evening.Drawn.Balance, Table.totalBet));
    }

    [Theory]
    [MemberData(nameof(RouletteChecks.LateBets), MemberType = typeof(RouletteChecks))]
    public void Late_bets_are_told_and_the_table_is_left(string command, string comment) =>
        RouletteChecks.LateBetsAreToldAndTheTableIsLeft(Room, command, comment);

    [Theory]
    [InlineData(Room, 52)]
    [InlineData(ShortRoom, 36)]
    public void The_house_sets_the_count(string room, int sendsAt) => RouletteChecks.TheHouseSetsTheCount(room, sendsAt);

    [Theory]
    [InlineData("MR", "Network Is Unstable To Fetch Results", "MainMenu")]
    [InlineData("PMR", "Please Wait Network is not Responding", "Loading")]
    public void Without_a_result_the_table_says_so_and_is_left(string missing, string alert, string scene)
    {
        using var evening = Evening.At(Room, balance: 10, second: 45);
        Table.AddChip10();
        Evening.PressSpot(STRAIGHT, 32);
        evening.Seconds(10);
        evening.House.All.DropNextAnswer("ann", missing);
        // With MR still arriving, the balance would be settled without the number, so both answers
        // must be lost for this row. The player then ends at Loading, not in the main menu.
        if (missing == "PMR")
            evening.House.All.DropNextAnswer("ann", "MR");
        var lastWord = "";
        evening.Until(() =>
        {
            // Keeps the last alert that was not empty, since the screen may have cleared it when
            // the scene changes.
            lastWord = Evening.AlertText is { Length: > 0 } word ? word : lastWord;
            return Scenes.Active.Name == scene;
        }, within: 42);
        Assert.Equal(alert, lastWord);
        if (scene == "MainMenu")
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
        // Booked once, the win gives 1000 - 10 + 360 = 1350 and one row; a second booking would
        // give 1710.
        Assert.Equal((1350, 1), (Table.ShownBalance, Table.history.Rows.Count));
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
        // This comes after the first round so that the second loses its number. The history then
        // shows a dash in its place, yet still the stake and the win.
        evening.House.All.DropNextAnswer("ann", "PMR");
        NextRound(evening);
        Assert.Equal(1340, Table.ShownBalance);
        Assert.Equal(["1. 0: 10, 0", "2. –: 10, 360"], Table.Lines());
    }

    [Theory]
    [InlineData(Room, "Server Disconnected, please close the game !")]
    [InlineData(ShortRoom, "")]
    public void Leaving_without_a_link_leads_to_the_sign_in(string room, string alert)
    {
        using var evening = Evening.At(room, second: 30);
        evening.House.All.CutLink("ann");
        // Lets the session notice the cut before the table is left.
        evening.Session.netServer.ProcessEvents();
        Table.LevelSelect();
        Assert.Equal(alert, Evening.AlertText);
        evening.Until(() => Scenes.Active.Name == "Loading", within: 4);
    }
}
