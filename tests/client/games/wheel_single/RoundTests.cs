/*
 * Follows single rounds in the SingleChance room from the spin to the settled balance, including
 * refused bets, broken results, lost links and top-ups. WithBet usually sets the scene with one
 * chip on 7; the test then tells evening.House what to answer, starts the wheel and waits on Table
 * or Alert. The house must be prepared before the spin, because its answer to the bets brings the
 * result. A result reads number-bonus: a number pays nine times its stake, and bonus 1 doubles
 * that.
 */
using Salon.Client.GameKit;
using Salon.Client.Tests.Games.Wheel;
using Salon.Client.Wheel;
using Salon.Client.WheelSingle;
using Salon.Engine;
using static Salon.Client.Tests.Games.Wheel.WheelWords;

namespace Salon.Client.Tests.Games.WheelSingle;

public class RoundTests
{
    const string Room = "SingleChance";

    /// <summary>
    /// The stake is already off the balance when this returns: with the defaults 950 is left. The
    /// caller owns the evening and has to dispose of it.
    /// </summary>
    static Evening WithBet(double balance = 1000, int chip = 50)
    {
        var evening = Evening.At(Room, balance);
        evening.PlaceOn(chip, 7);
        return evening;
    }

    [Fact]
    public void A_bonus_win_is_kept_back_until_the_wheel_stops_and_then_told_everywhere()
    {
        using var evening = WithBet();
        evening.House.NextResult("7-1");
        evening.Press(Key.PadEnter);
        evening.Seconds(4);
        // Assert.Single both proves that one request went out and hands over its text for the
        // check of the bet inside.
        Assert.Contains("""
            "bettype":["i",1],"betpos":["s","7"],"betamount":["d",50],"maxbetlimit":["i",1000]
            """, Assert.Single(evening.Sent("MD")));
        // The bonus seal already shows its X while the balance, the stake and the strip still
        // stand as before the result, so the win is not given away early.
        Assert.Equal((950, 50), (evening.Drawn.Balance, evening.Drawn.Stake));
        Assert.Contains(evening.Drawn.In<BonusSeal>(), seal => ((Picture)seal.Graphic).Sprite!.Name.Contains('X'));
        Assert.Empty(evening.Drawn.Strip);
        Assert.Equal("Please Wait!", AlertAfter(() => evening.Click(WheelPlay.SpotAt(1))));
        // This key would clear the bets if the wheel were at rest; the win of 900 below shows that
        // the bet has survived it.
        evening.Press(Key.C);

        evening.Until(() => Table.Shown is not null);
        evening.Seconds(1.5);

        var drawn = evening.Drawn;
        // 950 was left after the bet. The number brings 50 x 9 = 450 and bonus 1 the same again,
        // so 900 is added.
        Assert.Equal((1850, 900, "7", "1"), (drawn.Balance, drawn.Win, drawn.Result, Table.HandIdLabel.Text));
        Assert.Equal(["7 2X"], drawn.Strip);
        Assert.Equal("YOU WON 900 GAME WIN 450 BONUS WIN 450 2X", Drawn.Read(drawn.In<WinPanel>()));
        Assert.True(TestHost.Sees("ResultText"));
        evening.Seconds(2);
        Assert.Equal((0, false), (evening.Drawn.In<WinPanel>().Count(), TestHost.Sees("ResultText")));

        evening.Click("History");
        evening.Seconds(0.5);
        var row = evening.Drawn.History[0];
        Assert.Equal(("7 2X", "50", "900"), (row["NUMBER"], row["PLAY"], row["WON"]));
    }

    /// <summary>
    /// The stake is 5 on 7 and 10 on each of four other numbers, 45 in all. A plain 7 pays 5 x 9 =
    /// 45, which only returns the stake; with the bonus it pays 90 and counts as won.
    /// </summary>
    [Theory]
    [InlineData("1-0", "TRY AGAIN")]
    [InlineData("7-0", "RETURNED 45")]
    [InlineData("7-1", "YOU WON 90")]
    public void The_sign_tells_what_a_round_has_brought_and_then_also_what_to_press(string result, string told)
    {
        using var evening = WithBet(chip: 5);
        evening.PlaceOn(10, 2, 3, 4, 5);
        evening.PlayTo(result);
        evening.Seconds(2);
        Assert.EndsWith(told, evening.Drawn.Sign);
        evening.Seconds(2);
        Assert.EndsWith(told + " PRESS REPEAT", evening.Drawn.Sign);
    }

    [Fact]
    public void After_a_round_nothing_moves_until_repeat_pays_the_bets_again()
    {
        // The bet leaves 57.5, and the lost round changes nothing. Repeat then takes 50 more,
        // which gives the 7.5 at the end.
        using var evening = WithBet(balance: 107.5);
        evening.PlayTo("1-0");
        evening.Seconds(2.3);
        Assert.Equal("Please Click on Repeat Button", Alert);
        evening.Click(WheelPlay.SpotAt(7));
        Assert.Equal("Please click on Rebet button", Alert);
        Assert.Equal("Please click on Repeat button", AlertAfter(() => evening.Click(WheelPlay.SpotAt(7), MouseButton.Right)));
        // The moves are called on the table itself, so the refusal is shown to come from there and
        // not from a button that cannot be pressed.
        Assert.All((Action[])[Table.ClearAllBet, Table.DoubleBet, Table.SendBetInfo], move =>
            Assert.Equal("Please click on Repeat button", AlertAfter(move)));
        Assert.False(Table.allBetsInfo[0].chipsPlaced.Active);

        evening.Press(Key.PadPoint);

        Assert.Equal((7.5, "7:50", true), (Table.ShownBalance, Bets, Table.allBetsInfo[0].chipsPlaced.Active));
    }

    /// <summary>
    /// After the lost bet of 50, 75 leaves 25 and 54 leaves 4. Neither covers a repeat, but 4 is
    /// also below the minimum bet of 5, and the notice differs.
    /// </summary>
    [Theory]
    [InlineData(75, "Please Place the Bet!")]
    [InlineData(54, "Insufficient Balance")]
    public void A_repeat_that_the_balance_does_not_cover_clears_the_table_and_gives_nothing_back(double balance, string why)
    {
        using var evening = WithBet(balance);
        evening.PlayTo("1-0");
        evening.AwaitBetting();
        Assert.Equal((why, "", balance - 50), (Alert, Bets, Table.ShownBalance));
    }

    [Fact]
    public void The_eleventh_result_moves_the_strip()
    {
        using var evening = WithBet(chip: 5);
        evening.Frame = TimeSpan.FromSeconds(0.1);
        // Eleven results go in and ten tablets remain, so the oldest, 9 with bonus 2, drops out
        // and the strip begins with 0(2X).
        foreach (var result in (string[])["9-2", "0-1", .. Enumerable.Range(1, 9).Select(number => $"{number}-0")])
        {
            evening.AwaitBetting();
            evening.PlayTo(result);
        }
        Assert.Equal(("0(2X) 1 2 3 4 5 6 7 8 9", 10), (Cells, Table.m_prevResults!.Tablets.Count));
    }

    [Fact]
    public void Refused_bets_stay_on_the_table_and_can_be_sent_again()
    {
        using var evening = WithBet();
        evening.Click("More");
        evening.House.RefuseNextBet();
        evening.Click("Spin");
        evening.Seconds(5);
        // The bet stays charged because it stays on the table: 950, not 1000. The next spin sends
        // it again without a new charge, and 950 + 450 gives 1400.
        Assert.Equal(("ERROR - Server response: The bets were not accepted", "7:50", 950), (Alert, Bets, Table.ShownBalance));
        Assert.Single(evening.Sent("MD"));

        Assert.Equal(1400, evening.PlayTo("7-0").Balance);
        Assert.Equal(1400, Table.ShownBalance);
    }

    /// <summary>
    /// The first three rows give no usable field: 10 is past the last number, bonus 3 is not
    /// accepted, and one names no number. The wheel stays still, yet the balance is taken over. An
    /// unreadable bonus alone does not stop the wheel.
    /// </summary>
    [Theory]
    [InlineData("innerwheelresult=10 bonus=0 realchips=940", false, 940)]
    [InlineData("innerwheelresult=7 bonus=3 realchips=940", false, 940)]
    [InlineData("bonus=0 realchips=940", false, 940)]
    [InlineData("innerwheelresult=7 bonus=x winamount=450 realchips=1400", true, 1400)]
    public void A_result_that_is_partly_unusable_leaves_the_table_playing(string values, bool turns, double balance)
    {
        using var evening = WithBet();
        // The house's own result has to be dropped, or it would arrive beside the one written
        // here. The 940 differs from the 950 the table shows by itself, so it can only come from
        // the message.
        evening.House.Drop("MR");
        evening.Click("Spin");
        evening.House.Say("MR", Told("handid=77 comment=0 " + values));
        evening.Seconds(0.2);
        Assert.Equal((turns, turns ? "" : "Please Wait Network is not Responding"), (Table.baseWheel.IsTurning, Alert));

        evening.Until(() => WheelPlay.CanPress("Rebet"), 12);
        Assert.Equal(balance, Table.ShownBalance);
    }

    /// <summary>
    /// The number and bonus are sound here, so the amounts alone decide: a missing balance, one
    /// that is no number, a negative win or a missing win. The table does not play on but goes back
    /// to the sign-in.
    /// </summary>
    [Theory]
    [InlineData("winamount=450")]
    [InlineData("winamount=450 realchips=many")]
    [InlineData("winamount=-1 realchips=1400")]
    [InlineData("realchips=1400")]
    public void A_result_without_a_sound_win_and_balance_leads_to_the_sign_in(string amounts)
    {
        using var evening = WithBet();
        evening.House.Drop("MR");
        evening.Click("Spin");
        evening.House.Say("MR", Told("handid=77 comment=0 innerwheelresult=7 bonus=0 " + amounts));
        evening.Seconds(0.2);
        Assert.Equal((false, "Please Wait Network is not Responding"), (Table.baseWheel.IsTurning, Alert));
        evening.UntilScene("Loading");
    }

    [Fact]
    public void Buttons_that_would_refuse_look_dim()
    {
        using var evening = Evening.At(Room);
        // Spin needs a bet and is dim without one, while More is lit from the start. Once the
        // wheel runs, both would refuse.
        Assert.Equal((true, false), (IsDimmed("Spin"), IsDimmed("More")));
        evening.PlaceOn(50, 7);
        Assert.Equal((false, false), (IsDimmed("Spin"), IsDimmed("More")));
        evening.Click("Spin");
        evening.Seconds(1);
        Assert.Equal((true, true), (IsDimmed("Spin"), IsDimmed("More")));

        static bool IsDimmed(string button) => ButtonFace.Of(TestHost.Shown(button)).IsDimmed();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_answer_and_no_link_end_at_the_sign_in(bool isCut)
    {
        using var evening = WithBet();
        evening.House.Drop("MR");
        evening.Click("Spin");
        if (isCut)
            evening.House.CutLink();
        // Either sign will do, since the room may already have been left when the condition is
        // looked at.
        evening.Until(() => Evening.Scene != Room || Alert == "Please Wait Network is not Responding", 31);
        evening.UntilScene("Loading");
    }

    [Fact]
    public void Leaving_without_a_link_is_refused_in_words_that_can_be_read()
    {
        using var evening = WithBet();
        evening.House.CutLink();
        evening.Until(() => Alert == "Please Wait Network is not Responding");
        evening.Click("Leave");
        Assert.Equal("Server Disconnected, please close the game !", Alert);
        evening.UntilScene("Loading");
    }

    [Fact]
    public void A_top_up_is_offered_while_one_bets_and_comes_with_the_result_while_the_wheel_turns()
    {
        using var evening = WithBet();
        evening.House.TopUp(100);
        evening.House.TopUp(20);
        evening.Seconds(0.2);
        // A waiting top-up holds up the spin until it is accepted. Both offers are then taken by
        // one click: 950 + 100 + 20 = 1070.
        Assert.Equal("Please Accept Refresh Amount", AlertAfter(() => evening.Click("Spin")));
        evening.Click("Refresh");
        Assert.Equal(1070, Table.ShownBalance);

        evening.House.NextResult("7-0");
        evening.Click("Spin");
        evening.Seconds(1);
        evening.House.TopUp(5);
        evening.Seconds(1);
        Assert.Equal((false, 1070), (TestHost.Sees("Refresh"), Table.ShownBalance));
        evening.Until(() => Table.Shown is not null);
        // The 5 that came during the turn was neither offered nor shown; it arrives inside the
        // result's balance: 1070 + 450 + 5 = 1525.
        Assert.Equal(1525, Table.ShownBalance);
    }
}
