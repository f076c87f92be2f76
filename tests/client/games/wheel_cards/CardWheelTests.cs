/*
 * Tests the card wheel at its plain and its timed table: bet groups, payouts, the menu and
 * unreadable results. Tests of its own play through Evening and read the state of JQKGameManager,
 * found anew at each use because a change of scene replaces the table. The tests at the end hand
 * the room and WheelWords.PlaceOne to WheelSweeps, which plays whole series of rounds and makes
 * the assertions itself.
 */
using Salon.Client.Tests.Games.Wheel;
using Salon.Client.WheelCards;
using Salon.Engine;
using Salon.Tests;
using Salon.Tests.WheelCards;

namespace Salon.Client.Tests.Games.WheelCards;

public class CardWheelTests
{
    const string Plain = "RavoZedaviro", Timed = "RavoZedaviroTimer";

    static JQKGameManager Table => Find.ByType<JQKGameManager>()!;

    [Fact]
    public void A_round_sends_its_groups_by_type_and_names_the_card()
    {
        using var evening = Evening.At(Plain, balance: 1000);
        evening.PlaceOn(10, 12, 14, 17, 20);
        evening.PlayTo("12-1");
        // Spots 12, 14, 17 and 20 each belong to another group, so the four chips must carry the
        // types 1 to 4.
        Assert.Equal([1, 2, 3, 4], Table.allBetsInfo.Select(bet => bet.bettype));
        // Four chips of 10 leave 960, and the doubled round pays 280, which makes 1240.
        Assert.Equal((1240, "Joker (2X)"), (Table.ShownBalance, Table.history.Rows[0][3].Text));
        Assert.Equal(("Bet12", true), (Table.m_prevResults!.Tablets[0].Sign!.Name, Table.m_prevResults.MarksNewest));
        evening.Seconds(2.3);
        Assert.Equal("Please Click on Rebet Button!", Table.Alerts.Message);
    }

    [Fact]
    public void The_menu_comes_back_when_a_stopped_series_has_ended_with_its_round()
    {
        using var evening = Evening.At(Plain);
        evening.PlaceOn(10, 3);
        evening.Click("More");
        evening.Click("More");
        evening.Click("Spin");
        evening.Seconds(1);
        evening.Click("Stop");
        Assert.Equal("Autoplay ends with this spin!", Table.Alerts.Message);
        // Stop does not free the menu at once, since the last round is still being played; only
        // its end brings back Menu and Rebet.
        Assert.False(WheelPlay.CanPress("Menu"));
        evening.Seconds(20);
        Assert.True(WheelPlay.CanPress("Rebet") && WheelPlay.CanPress("Menu"));
    }

    [Fact]
    public void Tab_leads_from_one_entry_of_the_open_menu_to_the_next()
    {
        using var evening = Evening.At(Plain);
        evening.Click("Menu");
        evening.Seconds(1);
        // Tab moves on from the current selection, so the test first selects the Menu button to
        // have a known start.
        Selection.Offer(TestHost.Shown("Menu"));
        var selected = new List<string?>();
        for (var i = 0; i < 4; i++)
        {
            evening.Press(Key.Tab);
            selected.Add(Selection.Current?.Name);
        }
        Assert.Equal(["SoundButton", "HistoryTab", "RulesTab", "LeaveTab"], selected);
    }

    [Fact]
    public void The_menu_leads_to_the_windows_and_out()
    {
        using var evening = Evening.At(Plain);
        CardWheelHabits.OpenMenu(evening, "RulesTab");
        Assert.True(Table.RulesWindow.Active && Table.isMenuClosed);
        evening.Click("Close");
        evening.Seconds(0.5);
        CardWheelHabits.OpenMenu(evening, "LeaveTab");
        evening.UntilScene("MainMenu");
    }

    [Fact]
    public void A_card_that_is_no_number_leads_to_the_sign_in()
    {
        using var evening = Evening.At(Plain);
        evening.PlaceOn(10, 3);
        // Dropped before Spin, so the house's real result cannot settle the round before the
        // unreadable one arrives.
        evening.House.Drop("MR");
        evening.Click("Spin");
        evening.House.Say("MR", WheelWords.Told("handid=9 innerwheelresult=joker"));
        evening.Seconds(0.2);
        Assert.Equal("Please Wait Network is not Responding", Table.Alerts.Message);
        evening.UntilScene("Loading");
    }

    [Fact]
    public void The_timed_table_cannot_be_left_between_the_close_and_the_next_round()
    {
        using var evening = Evening.At(Timed, balance: 1000, second: 20);
        evening.PlaceOn(10, 4);
        evening.Until(() => !Table.BetAcceptFlag, 15);
        Assert.False(Table.menu.Leave.State.Interactable);
        evening.PlayTo("4-0");
        // 1000 - 10 + 120 = 1110: a card without a bonus pays twelve times its chip.
        Assert.Equal(1110, Table.ShownBalance);
        // The result alone does not free Leave; it stays locked until betting opens again.
        Assert.False(Table.menu.Leave.State.Interactable || Table.m_prevResults!.MarksNewest);
        evening.AwaitBetting();
        Assert.True(Table.menu.Leave.State.Interactable);
    }

    [Theory]
    [MemberData(nameof(WheelSweeps.FrameRates), MemberType = typeof(WheelSweeps))]
    public void The_wheel_stops_on_every_card_once(int framesPerSecond)
    {
        // Gives "0-0", "1-1", "2-2", "3-0" and so on to "12-0": each card once, with the bonus
        // part running through 0, 1 and 2.
        var results = WheelWords.Fields(13);
        foreach (var room in (string[])[Plain, Timed])
            WheelSweeps.EveryField(room, framesPerSecond, results, WheelWords.PlaceOne);
    }

    /// <summary>
    /// 49 is the length of the round in seconds. The sweep takes the house's clock modulo this
    /// number, so it must change together with the table's cycle.
    /// </summary>
    [Fact]
    public void Who_sits_down_at_any_second_has_his_bet_played() => WheelSweeps.SittingDownAtEverySecond(Timed, 49, WheelWords.PlaceOne);

    [Fact]
    public void Who_comes_back_around_the_draw_gets_his_win() =>
        WheelSweeps.ComingBackAroundTheDraw(Timed, "7-0", WheelWords.PlaceOne);

    [Fact]
    public void The_clock_goes_on_after_a_failed_round() => WheelSweeps.AFailedRound(Timed, WheelWords.PlaceOne);

    [Fact]
    public void No_stall_loses_a_bet() => WheelSweeps.StallingAtEverySecond(Timed, 49, WheelWords.PlaceOne);
}
