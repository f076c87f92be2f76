/*
 * Tests the cricket wheel at its plain and its timed table: the text in which bets are sent, the
 * multiplier and its mark, and the choice between two teams. Most tests play a round through
 * Evening and compare KCGameManager's state with what is drawn. LastBets reads the sent bets from
 * the lines that the house heard. A result such as "4-6" names the player's number and then the
 * multiplier. The sweeps shared with other wheels cover every player, every second of the timed
 * round and the failed round.
 */
using Salon.Client.Tests.Games.Wheel;
using Salon.Client.WheelCricket;
using Salon.Engine;
using Salon.Tests;

namespace Salon.Client.Tests.Games.WheelCricket;

public class CricketTests
{
    const string Plain = "KivoCricket", Timed = "KivoCricketTimer";

    static KCGameManager Table => Find.ByType<KCGameManager>()!;

    /// <summary>
    /// Takes the newest R1 line the house has heard, and throws if none was sent yet, so call it
    /// only after a round's bets have gone out.
    /// </summary>
    static string LastBets(Evening evening) => evening.House.Heard.Last(line => line.Contains("\"R1\""));

    [Theory]
    [InlineData(Plain, "4-6", "Bexo (6X)", 420 + 42)]
    [InlineData(Timed, "4-3", "Bexo (3X)", 210 + 21)]
    public void A_round_goes_as_one_text_and_the_mark_settles_on_its_multiplier(string room, string result, string row, int win)
    {
        using var evening = Evening.At(room, balance: 1000, second: 20);
        evening.PlaceOn(10, 4);
        evening.PlaceOn(5, 12);
        var value = evening.PlayTo(result).Bonus;
        // The second field counts the bets, here 2. Each bet follows as type, spot and amount, so
        // 2`12`5 is 5 on spot 12. The closing quote makes sure that nothing comes after them.
        Assert.Contains("0,2,1`4`10,2`12`5\"", LastBets(evening));
        // 985 is the balance after both chips, 1000 - 10 - 5.
        Assert.Equal(985 + win, Table.ShownBalance);
        Assert.Equal(row, Table.history.Rows[0][3].Text);
        Assert.Equal($"{value}", Table.multipliers.m_LastSelected!.Node.Children[0].Get<Label>()!.Text);
        Assert.Equal($"BonusAnim{value}", Table.bonusWinScreen!.Node.Get<Animator>()!.StateName);
        Assert.Equal(["1X", "2X", "3X", "4X", "6X"], Table.bonusStrings.Order());
    }

    [Theory]
    [InlineData("3-1", 1, "You Won 70")]
    [InlineData("3-1", 8, "Alert ! Please Click On Rebet Button!")]
    [InlineData("2-1", 1, "Alert ! Please Click On Rebet Button!")]
    public void Until_rebet_the_refusals_tell_what_the_last_round_won_beyond_its_stake(string result, int spots, string alert)
    {
        using var evening = Evening.At(Plain);
        evening.PlaceOn(10, [.. Enumerable.Range(3, spots)]);
        evening.PlayTo(result);
        evening.Seconds(2.3);
        Assert.Equal(alert, evening.Drawn.Alert);
        evening.Seconds(2.3);
        // A bet tried before Rebet is refused, and the refusal repeats the alert of the round's
        // end.
        evening.Click("AllOdd");
        evening.Seconds(0.2);
        Assert.Equal(alert, evening.Drawn.Alert);
        evening.Click("Rebet");
        Assert.Null(Table.multipliers.m_LastSelected);
    }

    [Fact]
    public void The_timed_table_takes_new_bets_without_the_last_multiplier()
    {
        using var evening = Evening.At(Timed, second: 30);
        evening.PlayTo("4-6");
        Assert.Equal("6X", Table.multipliers.multiplierText.Text);
        evening.Seconds(7);
        // The mark and the text must both be cleared by the time chips are taken, without any
        // click, as this table has no need of Rebet.
        Assert.Equal((true, "–", null), (Table.TakesChips, Table.multipliers.multiplierText.Text, Table.multipliers.m_LastSelected));
    }

    [Theory]
    [InlineData(Plain)]
    [InlineData(Timed)]
    public void The_ball_in_the_hub_comes_to_rest_once(string room)
    {
        using var evening = Evening.At(room, second: 30);
        evening.PlaceOn(10, 3);
        evening.PlayTo("3-1");
        var seam = Table.centreBallAnimator.Node;
        // PlayTo has returned, so the ball must already lie still; a second settling would change
        // the rotation in one of the next 60 frames.
        var atRest = seam.LocalRotation;
        for (var frame = 0; frame < 60; frame++)
        {
            Assert.Equal(atRest, seam.LocalRotation);
            evening.Step();
        }
    }

    [Fact]
    public void A_multiplier_that_no_plate_holds_leaves_no_mark()
    {
        using var evening = Evening.At(Plain);
        // The plates are 1X, 2X, 3X, 4X and 6X. For 5 the text still shows the value, but there is
        // no plate to mark.
        Table.multipliers.Flicker(5);
        evening.Seconds(1);
        Table.multipliers.Settle();
        evening.Seconds(0.3);
        Assert.Null(Table.multipliers.m_LastSelected);
        Assert.Equal("5X", Table.multipliers.multiplierText.Text);
    }

    [Theory]
    [InlineData(Plain, false, "Zorak", false)]
    [InlineData(Plain, true, "Orlin", false)]
    [InlineData(Timed, false, "Orlin", false)]
    [InlineData(Timed, true, "Zorak", true)]
    public void Each_table_has_its_moment_for_a_change_of_team(string room, bool hasBet, string captain, bool changesWheel)
    {
        using var evening = Evening.At(room, second: 3);
        var wheel = Table.TeamSelector.DataHolder.wheelImg.Sprite;
        if (hasBet)
            evening.PlaceOn(10, 3);
        Table.TeamSelector.TeamSwitch();
        Assert.Equal(captain, Table.getResultName(0));
        Assert.Equal(changesWheel, wheel != Table.TeamSelector.DataHolder.wheelImg.Sprite);
    }

    [Fact]
    public void A_change_of_team_takes_the_old_names_out_of_the_history()
    {
        using var evening = Evening.At(Plain);
        evening.PlaceOn(10, 3);
        evening.PlayTo("3-1");
        evening.AwaitBetting();
        evening.Step();
        // The last round's chip lies on the table again once betting opens, and the plain table
        // refuses a change of team while there are bets.
        evening.Click("Clear");
        evening.Step();
        Assert.Single(Table.history.Rows);
        evening.Click("TeamSwitch");
        Assert.Empty(Table.history.Rows);
        // The strip keeps its result, because it shows numbers that hold for both teams; only the
        // history rows carry names.
        Assert.Single(Table.m_prevResults!.Tablets);
    }

    [Fact]
    public void Who_comes_back_around_the_draw_gets_his_win() =>
        WheelSweeps.ComingBackAroundTheDraw(Timed, "7-1", WheelWords.PlaceOne);

    [Fact]
    public void The_team_is_remembered_by_both_tables()
    {
        using var evening = Evening.At(Plain);
        evening.Click("TeamSwitch");
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        evening.SitDown(Timed);
        // The choice is stored as a preference, 1 for the second team, and so outlives the plain
        // table's scene.
        Assert.Equal(1, Preferences.GetInt("Teamselected"));
        Assert.Equal("ZORAK", TestHost.Shown("Player0").Child("Name")!.Get<Label>()!.Text);
    }

    [Fact]
    public void The_timed_table_shows_the_newest_eight_results_and_sends_an_empty_round()
    {
        using var evening = Evening.InLobby();
        foreach (var number in Enumerable.Range(0, 10))
            evening.House.All.NextResult(Timed, $"{number}-2");
        // Lets ten rounds of 49 seconds pass in the lobby and stops 10.5 seconds into the next.
        // Seconds takes a duration, so the time already on the clock is subtracted.
        evening.Seconds(10 * 49 + 10.5 - evening.House.Seconds);
        evening.SitDown(Timed);
        evening.Step();
        // The strip is drawn from the newest result, so reversed it reads 2 to 9; 0 and 1 have
        // dropped out of the ten.
        Assert.Equal(Enumerable.Range(2, 8).Select(number => $"{number} 2X"), evening.Drawn.Strip.Reverse());
        evening.Seconds(0.5);
        Assert.Equal(30, evening.Drawn.Ring);
        Assert.True(Table.m_prevResults!.MarksNewest);
        evening.Seconds(27);
        Assert.False(Table.m_prevResults.MarksNewest);
        // Now at about second 38, the table has sent its round although nobody bet: the count of
        // bets is 0 and no bet follows.
        Assert.Contains("\"0,0,\"", LastBets(evening));
    }

    [Theory]
    [MemberData(nameof(WheelSweeps.FrameRates), MemberType = typeof(WheelSweeps))]
    public void The_wheel_stops_on_every_player_once(int framesPerSecond)
    {
        // Eleven players from 0 to 10, with multipliers that run from 1 to 4 and start again:
        // "0-1", "3-4", "4-1".
        var results = Enumerable.Range(0, 11).Select(number => $"{number}-{number % 4 + 1}");
        foreach (var room in (string[])[Plain, Timed])
            WheelSweeps.EveryField(room, framesPerSecond, results, WheelWords.PlaceOne);
    }

    [Fact]
    public void Who_sits_down_at_any_second_has_his_bet_played() => WheelSweeps.SittingDownAtEverySecond(Timed, 49, WheelWords.PlaceOne);

    [Fact]
    public void The_clock_goes_on_after_a_failed_round() => WheelSweeps.AFailedRound(Timed, WheelWords.PlaceOne);

    [Fact]
    public void No_stall_loses_a_bet() => WheelSweeps.StallingAtEverySecond(Timed, 49, WheelWords.PlaceOne);

    [Fact]
    public void The_other_teams_players_are_on_its_spots_and_under_the_pointer()
    {
        using var evening = Evening.At(Timed, second: 3);
        // The timed table needs a bet to accept the change of team at this second. Spot 11 lies
        // just beyond the players' numbers 0 to 10.
        evening.PlaceOn(10, 11);
        evening.Click("TeamSwitch");
        evening.Seconds(1);
        var drawn = evening.Drawn;
        foreach (var (number, player) in Teams.Askarin.Players.Index())
            Assert.Equal($"{player.Name} {number} {player.Name}", drawn.At(WheelPlay.SpotAt(number)));

        evening.Frame = TimeSpan.FromSeconds(1 / 30.0);
        foreach (var (number, player) in Teams.Askarin.Players.Index())
        {
            evening.PlayTo($"{number}-1");
            // The names must follow the new team on the wheel as well as on the spots, so each
            // player is drawn once and read in the result and under the pointer.
            Assert.Equal((player.Name, $"{player.Name} {number}"), (evening.Drawn.Result, evening.Drawn.Brought));
            evening.AwaitBetting();
        }
    }
}
