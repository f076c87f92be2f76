/*
 * Checks the zodiac wheel in its untimed and its timed room. Sweeps over fields, frame rates and
 * seconds are left to WheelSweeps, which gets the room and a way to place one bet. The other tests
 * play single rounds and compare Buttons, Bets and Alert, which together tell what the player may
 * do at that moment. Fields are counted from 0, so a bet reads as field and stake, as in "8:2".
 */
using Salon.Client.Tests.Games.Wheel;
using Salon.Client.Wheel;
using Salon.Engine;
using static Salon.Client.Tests.Games.Wheel.WheelWords;

namespace Salon.Client.Tests.Games.WheelZodiac;

public class ZodiacTests
{
    const string Room = "DorarWheel", TimedRoom = "DorarWheelTimer";

    /// <summary>
    /// Joins the names of the buttons that can be pressed at the moment of reading. The order is
    /// that of this list, so expected texts must follow it.
    /// </summary>
    static string Buttons =>
        string.Join(' ', ((string[])["Spin", "Stop", "Clear", "Double", "Rebet", "History"]).Where(WheelPlay.CanPress));

    [Theory]
    [MemberData(nameof(WheelSweeps.FrameRates), MemberType = typeof(WheelSweeps))]
    public void The_wheel_stops_on_every_sign_once(int framesPerSecond) =>
        WheelSweeps.EveryField(Room, framesPerSecond, Fields(12), PlaceOne);

    [Theory]
    [MemberData(nameof(WheelSweeps.FrameRates), MemberType = typeof(WheelSweeps))]
    public void The_timed_wheel_stops_on_every_sign_once(int framesPerSecond) =>
        WheelSweeps.EveryField(TimedRoom, framesPerSecond, Fields(12), PlaceOne);

    [Fact]
    public void Who_comes_back_around_the_draw_gets_his_win() => WheelSweeps.ComingBackAroundTheDraw(TimedRoom, "7-0", PlaceOne);

    [Fact]
    public void Who_sits_down_at_any_second_has_his_bet_played() => WheelSweeps.SittingDownAtEverySecond(TimedRoom, 49, PlaceOne);

    [Fact]
    public void No_stall_loses_a_bet() => WheelSweeps.StallingAtEverySecond(TimedRoom, 49, PlaceOne);

    [Fact]
    public void The_buttons_come_and_go_with_the_round_and_the_win_is_told_by_the_sign_s_name()
    {
        using var evening = Evening.At(Room, balance: 1000);
        Assert.Equal(("History", "ann"), (Buttons, evening.Text("playerIDLabel")));
        evening.TakeChip(2);
        // The key 5 stands for field 8, which is why the bet reads "8:2".
        evening.Press(Key.Digit5);
        Assert.Equal(("Spin Clear Double History", "8:2"), (Buttons, Bets));

        evening.PlayTo("8-1");

        var (strip, light) = (Table.m_prevResults!, Table.betRegions[8].Light!);
        // The balance is right as soon as the result is there: 1000 − 2 + 43.20. The buttons stay
        // away until the win has been told.
        Assert.Equal(("", 1041.2, "Leo (2X)"), (Buttons, Table.ShownBalance, Table.history.Rows[0][3].Text));
        Assert.Equal(("Bet8", true, true), (strip.Tablets[0].Sign!.Name, strip.MarksNewest, light.HasWon));
        evening.Seconds(1);
        // The win of 21.60 is added once more as the bonus of the 2X, which makes 43.20.
        Assert.Equal("YOU WON 43.20 GAME WIN 21.60 BONUS WIN 21.60 2X", Drawn.Read(evening.Drawn.In<WinPanel>()));
        evening.Seconds(1.3);
        Assert.Equal(("Rebet History", ""), (Buttons, Alert));
        evening.Click("Rebet");
        // Rebet starts a new round, so the marks of the last result have to go: neither the newest
        // tablet nor the winning field may still stand out.
        Assert.Equal(("Spin Clear Double History", false, false), (Buttons, strip.MarksNewest, light.HasWon));
    }

    /// <summary>
    /// Six chips of 10 need 60. With 59 not even the five affordable chips are laid: it is all or
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData(59, "", "Insufficient balance to Double")]
    [InlineData(60, "1:10 3:10 5:10 7:10 9:10 11:10", "")]
    public void All_odd_needs_a_chip_for_each_of_its_six_signs(double balance, string bets, string why)
    {
        using var evening = Evening.At(Room, balance);
        evening.TakeChip(10);
        evening.Click("AllOdd");
        Assert.Equal((bets, why), (Bets, Alert));
    }

    /// <summary>
    /// The lost 50 leaves 50 or 49, so the first case just covers the same bet again and the second
    /// misses it by one.
    /// </summary>
    [Theory]
    [InlineData(100, "Rebet History", "")]
    [InlineData(99, "History", "Please Place a Bet!")]
    public void Rebet_is_offered_as_long_as_the_balance_covers_it(double balance, string buttons, string alert)
    {
        using var evening = Evening.At(Room, balance);
        evening.PlaceOn(50, 0);
        evening.PlayTo("1-0");
        evening.Seconds(2.3);
        Assert.Equal((buttons, alert, balance - 50), (Buttons, Alert, Table.ShownBalance));
    }

    [Fact]
    public void A_series_refuses_chips_and_after_its_stop_keys_and_right_clicks_work_again()
    {
        using var evening = Evening.At(Room);
        evening.PlaceOn(10, 0);
        evening.Click("More");
        evening.Click("Spin");
        // The pause between two spins of the series is the moment to test, because the wheel
        // stands still and yet no chip may be laid.
        evening.Until(() => Table.Auto.IsPausing, 15);
        Assert.Equal(("Please Wait! ", "Stop"), (AlertAfter(() => evening.Click(WheelPlay.SpotAt(3))), Buttons));
        // Stop is pressed during the second turn, which is still played to its end. That is why
        // two bets have been sent below.
        evening.Until(() => Table.Turning is not null);
        evening.Click("Stop");
        evening.AwaitBetting();

        // Q lays a chip on field 1 and the right click clears field 0, so one line of bets shows
        // that both work again.
        evening.Press(Key.Q);
        evening.Click(WheelPlay.SpotAt(0), MouseButton.Right);

        Assert.Equal(("1:10", 2), (Bets, evening.Sent("MD").Count));
    }

    [Fact]
    public void The_timed_table_shows_the_newest_twelve_results_and_skips_what_it_can_not_read()
    {
        using var evening = Evening.InLobby();
        evening.Session.JoinGameRoom(TimedRoom);
        // The past results are set while the room's scene loads. The event is static and outlives
        // this test, so the handler is taken off again right after.
        Scenes.Loaded += Arrange;
        evening.UntilScene(TimedRoom);
        Scenes.Loaded -= Arrange;
        // Of the fifteen entries "7" has no second part and "12-0" lies outside the fields 0 to
        // 11, so both are skipped. Thirteen remain and the oldest, field 0, drops out. A second
        // part of 1 shows as 2X and 5 as 3X, and "07" reads as 7.
        Assert.Equal("1 2 3 4 5 6 7 8 9 10 11(2X) 7(3X)", Cells);

        void Arrange(Scene scene, bool isAdded) => evening.Session.gamePastResult =
            [.. Enumerable.Range(0, 11).Select(sign => $"{sign}-0"), "7", "12-0", "11-1", "07-5"];
    }

    [Fact]
    public void The_timed_table_keeps_its_chips_during_the_turn_and_offers_them_with_the_next_round()
    {
        using var evening = Evening.At(TimedRoom, balance: 1000, second: 28);
        evening.PlaceOn(10, 4);
        evening.Until(() => Alert == "Please Wait!!");
        Assert.Equal("", Buttons);
        evening.Until(() => Table.Turning is not null);
        // Two seconds into the turn the chips must still lie on the table, although no button can
        // be pressed since the betting closed.
        evening.Seconds(2);
        Assert.True(Table.allBetsInfo[0].chipsPlaced.Active);
        evening.Until(() => Alert == "Please click on Rebet button", 12);
        Assert.Equal("Rebet History", Buttons);
    }
}
