/*
 * Plays whole evenings at the four special roulette rooms against a simulated house and compares
 * what the player sees with what the house holds. A test sits down, places chips, lets the house
 * clock run and then reads the drawn screen, the table and the house balance. The timed rooms
 * share a round of 59 seconds: bets go out between seconds 43 and 45 and the draw comes at 50, so
 * many waits are worked out from the house's own clock. Pocket 37 is the double zero throughout.
 */
using Salon.Client.GameKit;
using Salon.Client.RouletteSpecial;
using Salon.Client.Tests.Games.Roulette;
using Salon.Engine;
using Salon.Net;
using Salon.Tests.Roulette;
using static Salon.Client.Tests.Games.Roulette.RouletteChecks;
using static Salon.Rules.BetType;

namespace Salon.Client.Tests.Games.RouletteSpecial;

public class SpecialTableTests
{
    const string American = "SpecialRoulette12", Twelve = "Roulette12", Timer = "SpecialAmRouletteTimer", TakeWin = "JoloRouletteTimer";

    static Client.Roulette.RouletteTable Table => RoulettePlay.Roulette;

    [Theory]
    [InlineData(American, 156, 37)]
    [InlineData(Twelve, 49, 5)]
    [InlineData(Timer, 161, 37)]
    [InlineData(TakeWin, 161, 2)]
    public void Every_spot_takes_its_chip_and_the_house_pays(string room, int spots, int result) =>
        EverySpotTakesItsChipAndTheHousePays(room, spots, result);

    /// <summary>
    /// Each wheel has its own time limit, and the three frame rates show that neither the landing
    /// pocket nor the limit depends on how often the wheel is updated.
    /// </summary>
    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void Every_wheel_ends_on_every_number_in_time(int framesPerSecond)
    {
        BareWheel.EndsOnEveryNumber(SpecialKinds.American, framesPerSecond, within: 5.5);
        BareWheel.EndsOnEveryNumber(SpecialKinds.Twelve, framesPerSecond, within: 10.5);
        BareWheel.EndsOnEveryNumber(SpecialKinds.Timed, framesPerSecond, within: 8.5);
    }

    /// <summary>
    /// Each figure is the profit on a stake of ten, without the stake: 350 is a straight bet at 35
    /// to 1, and 110 is the same bet on the twelve-number wheel at 11 to 1.
    /// </summary>
    [Theory]
    [InlineData(American, "350 170 110 80 50 20 20 10")]
    [InlineData(Twelve, "110 50 30 20 10 20 10")]
    [InlineData(Timer, "350 170 110 80 60 50 20 20 10")]
    [InlineData(TakeWin, "350 170 110 80 60 50 20 20 10")]
    public void The_rules_tell_what_ten_wins_however_late_the_house_tells_it(string room, string wins)
    {
        // In a player's first second at a table, the house hasn't sent him anything yet.
        using var evening = Evening.At(room, stay: 0.2);
        evening.Click("Rules");
        evening.Seconds(0.5);
        Assert.Equal(wins, Wins());
        evening.Seconds(1);
        Assert.Equal(wins, Wins());

        // Only the straight bet gets a new rate, so a stake of ten then wins 85.50. The expected
        // text swaps just the first three characters, 350 or 110, and leaves the other rows alone.
        var inside = new NetObject();
        inside.PutDouble("STRAIGHTBETSPAY", 8.55);
        var told = new NetObject();
        told.PutBool("aw", true);
        told.PutNetObject("insideBets", inside);
        evening.House.Say("payoutdetails", told);
        evening.Seconds(0.1);
        // The American table keeps the list that it opened with. Bets that the house leaves out pay what the cloth says.
        Assert.Equal(room == American ? wins : "85.50" + wins[3..], Wins());

        string Wins() => string.Join(' ', evening.Drawn.Rules.Select(row => row["10 WINS"]));
    }

    [Fact]
    public void Double_zero_is_written_with_two_zeros()
    {
        using var evening = Evening.At(American);
        evening.Place(10, STRAIGHT, 37);
        evening.PlayTo(37);
        evening.Seconds(1);
        Assert.Equal(("00", "00"), (evening.Drawn.Result, evening.Drawn.Strip[0]));
        // The row holds the stake and the full return: 10 at 35 to 1 gives 350, plus the stake
        // makes 360.
        Assert.Equal(["1. 00: 10, 360"], Table.Lines());
    }

    /// <summary>
    /// The stake is 15, so two rounds cost 30 and the second returns 15 × 12 = 180, which gives
    /// 1000 − 30 + 180 = 1150. The 11 stays off the strip until Rebet is clicked; a chip put down
    /// by hand is turned away and leaves the balance alone.
    /// </summary>
    [Fact]
    public void Twelve_wants_its_rebet_and_lists_a_result_with_the_next_bet()
    {
        using var evening = Evening.At(Twelve, balance: 1000);
        evening.Place(10, STRAIGHT, 11);
        evening.Place(5, STRAIGHT, 11);
        // Two chips on one spot are merged into one entry, so the count is one although Place ran
        // twice.
        Assert.Single(Table.allBetsInfo[0].chipsPlaced);
        evening.PlayRounds(2, 11);
        evening.Seconds(1);
        Assert.Equal(180, evening.Drawn.Win);
        Assert.Equal(["2"], evening.Drawn.Strip);
        evening.Bet(STRAIGHT, "3");
        Assert.Equal(("Please Click on Rebet button", 1150), (Evening.AlertText, Table.ShownBalance));
        evening.Click("Rebet");
        evening.Seconds(1);
        Assert.Equal(["11", "2"], evening.Drawn.Strip);
    }

    /// <summary>
    /// Covers the handover of a result: while the panel shows 11, the strip still starts with a
    /// plain 2. Rebet empties the panel and moves 11 to the front of the strip, where it takes the
    /// gilded picture.
    /// </summary>
    [Fact]
    public void Only_the_result_on_show_has_a_gold_edge()
    {
        using var evening = Evening.At(Twelve);
        evening.Place(10, STRAIGHT, 11);
        evening.PlayRounds(2, 11);
        evening.Seconds(1);
        Assert.Equal(("11", "2", false), (evening.Drawn.Result, evening.Drawn.Strip[0], IsNewestGilded(evening)));
        evening.Click("Rebet");
        evening.Seconds(1);
        Assert.Equal(("", "11", true), (evening.Drawn.Result, evening.Drawn.Strip[0], IsNewestGilded(evening)));
    }

    /// <summary>
    /// Goes by the sprite's name, so renaming the gilded pictures would make this answer false
    /// without any error.
    /// </summary>
    static bool IsNewestGilded(Evening evening) =>
        evening.Drawn.In("Newest").Any(thing => thing.Graphic is Picture { Sprite.Name: var name } && name.StartsWith("gilded"));

    [Fact]
    public void Twelve_has_its_own_limit_and_gives_refused_bets_back_without_a_spin()
    {
        using var evening = Evening.At(Twelve);
        evening.Place(3000, STRAIGHT, 1);
        evening.Place(2, OTHER, 1);
        Assert.Equal("Max straight bet is 3000", Evening.AlertText);
        evening.Press(Key.D);
        Assert.Equal("Some Bets Will Reach MaxBet Limit, While Doing Double", Evening.AlertText);
        // The refusal has to be armed before Spin sends the bets. Afterwards the full 10,000 is
        // back, the table is at rest and no history row exists, so a refused round leaves no
        // trace.
        evening.House.RefuseNextBet();
        evening.Click("Spin");
        evening.Seconds(0.2);
        Assert.Equal((true, 10_000, 0), (Table.IsAtRest, Table.ShownBalance, Table.history.Rows.Count));
    }

    [Fact]
    public void The_timed_table_shows_the_pocket_and_offers_a_big_winner_his_bets_again()
    {
        using var evening = Evening.At(Timer, balance: 100);
        evening.Place(100, STRAIGHT, 37);
        evening.PlayTo(37);
        var panel = Find.ByType<CloseCamera>()!;
        Assert.Equal(("00", new Color(0, 1, 0)), (panel.resultText.Text, panel.resultText.Color));
        evening.UntilBetting();
        Assert.Equal(("Please click on Rebet button", 50), (Evening.AlertText, Find.ByType<CountdownRing>()!.SecondsLeft));
        // The countdown starts again at 50 without the client having asked the house for the time.
        Assert.DoesNotContain(evening.House.Heard, line => line.Contains("GET_TIME"));
    }

    /// <summary>
    /// The delays put the result up to 25 seconds behind the draw at second 50, so the longest one
    /// reaches into the next round of 59 seconds. The stall instead freezes the client across the
    /// draw. In either case the client's count must agree with the house clock again before the
    /// next bets.
    /// </summary>
    [Theory]
    [InlineData(8, 0)]
    [InlineData(12, 0)]
    [InlineData(25, 0)]
    [InlineData(0, 20)]
    public void After_a_late_result_or_a_stall_the_next_bets_are_in_time(int late, int stall)
    {
        using var evening = Evening.At(Timer);
        evening.Place(10, OTHER, 1);
        evening.House.NextResult(1);
        evening.Seconds(46);
        if (late > 0)
            evening.House.Delay("MR", late);
        else
            evening.Stall(stall);
        evening.Until(() => Table.ShownBalance == 10_010, 50);
        evening.UntilBetting();
        // The remainder after 59 is the second within the house's current round, and tot is the
        // client's own count of it.
        Assert.InRange(evening.House.Seconds % 59 - Find.ByType<SpAmGameLogicTimer>()!.tot, -1.5, 2.5);
        evening.PlayRounds(1);
        // Two even-money wins of 10 lift both balances to 10,020, which shows that the second
        // round's bets also reached the house in time.
        Assert.Equal((Timer, 10_020, 10_020), (Evening.Scene, Table.ShownBalance, evening.House.Balance));
    }

    /// <summary>
    /// The balance falls from 300.5 to 200.5 with the lost bet. Rebet stakes 100 and Double another
    /// 100, which leaves 0.5, so the last whole chips can be used while a further 2 is refused.
    /// </summary>
    [Theory]
    [InlineData(American, "9 TRY AGAIN BET OR PRESS REPLAY")]
    [InlineData(Twelve, "9 TRY AGAIN PRESS REBET")]
    [InlineData(Timer, "9 TRY AGAIN PRESS REBET")]
    [InlineData(TakeWin, "9 TRY AGAIN PRESS PREV")]
    public void After_a_loss_the_sign_tells_what_to_press_and_the_last_chips_may_be_staked(string room, string sign)
    {
        using var evening = Evening.At(room, balance: 300.5);
        evening.Place(100, STRAIGHT, 8);
        evening.PlayRounds(9);
        evening.UntilBetting();
        evening.Seconds(5);
        Assert.Equal(sign, evening.Drawn.Sign);
        evening.Click("Rebet");
        evening.Click("Double");
        evening.Seconds(1);
        Assert.Equal((0.5, 200, "PLACE YOUR BETS"), (evening.Drawn.Balance, evening.Drawn.Stake, evening.Drawn.Sign));
        evening.Place(2, STRAIGHT, 8);
        Assert.Equal(("Insufficient Balance To Place Bet", 200), (Evening.AlertText, Table.totalBet));
    }

    /// <summary>
    /// The button has to look bright while it works and dim once betting has closed, when a click
    /// only brings the refusal.
    /// </summary>
    [Fact]
    public void Rebet_looks_dim_once_it_would_refuse()
    {
        using var evening = Evening.At(Timer);
        evening.Place(10, STRAIGHT, 8);
        evening.PlayRounds(9);
        evening.UntilBetting();
        evening.Seconds(1);
        var rebet = ButtonFace.Of(Table.rebetButton);
        Assert.False(rebet.IsDimmed());
        evening.Until(() => !Table.TakesBets, 45);
        evening.Click("Rebet");
        Assert.Equal(("No More Play Please", true), (Evening.AlertText, rebet.IsDimmed()));
    }

    /// <summary>
    /// The player leaves at second 45, after the bets went out, and returns for the result. The
    /// timed table then writes a dash in the PLAY column instead of a stake of zero, while the
    /// take-win table still knows the 10.
    /// </summary>
    [Theory]
    [InlineData(Timer, "–")]
    [InlineData(TakeWin, "10")]
    public void Who_comes_back_for_his_result_finds_no_stake_of_nothing(string room, string staked)
    {
        using var evening = Evening.At(room);
        evening.Place(10, STRAIGHT, 37);
        evening.House.NextResult(37);
        evening.Seconds(45 - evening.House.Seconds);
        Evening.Table.LevelSelect();
        evening.UntilScene("MainMenu");
        evening.SitDown(room);
        evening.Until(() => Table.winLabel.Result is not null, 20);
        evening.Seconds(1);
        Assert.Equal("00 YOU WON 360", evening.Drawn.Sign);
        if (room == TakeWin)
            evening.TakeWin();
        evening.OpenWindow("History", within: 15);
        var row = Assert.Single(evening.Drawn.History);
        Assert.Equal(("00", staked, "360"), (row["NUMBER"], row["PLAY"], row["WON"]));
    }

    /// <summary>
    /// At second 43 the bets are still on the client, and a stall of 8 seconds skips the sending
    /// and the draw. The chips must come back with an alert, and the result that follows must not
    /// settle them.
    /// </summary>
    [Theory]
    [InlineData(Timer)]
    [InlineData(TakeWin)]
    public void Bets_that_a_stall_kept_from_being_sent_come_back_with_a_word(string room)
    {
        using var evening = Evening.At(room);
        evening.Place(10, OTHER, 1);
        evening.House.NextResult(1);
        evening.Seconds(43 - evening.House.Seconds);
        evening.Stall(8);
        evening.Seconds(1);
        Assert.Equal((10_000, 0), (evening.Drawn.Balance, evening.Drawn.Chips.Count));
        Assert.Contains(TableLogic.UnsentAlert, evening.Drawn.Alert);
        evening.Until(() => evening.Drawn.Result == "1", 10);
        evening.PlayRounds(2);
        // Both sides still hold 10,000 after another round, so nothing was staked behind the
        // player's back.
        Assert.Equal((room, 10_000, 10_000), (Evening.Scene, Table.ShownBalance, evening.House.Balance));
    }

    /// <summary>
    /// The stake is still on the table after 0.06 seconds and gone after 0.16. The balance is 1000
    /// − 10 + 120 = 1110, since 11 to 1 returns twelve times the stake, and the sweep leaves the
    /// hand's number in place.
    /// </summary>
    [Fact]
    public void The_twelve_s_chips_are_swept_after_a_tenth_of_a_second_and_the_hand_s_number_stays()
    {
        using var evening = Evening.At(Twelve, balance: 1000);
        evening.Place(10, STRAIGHT, 5);
        evening.PlayTo(5);
        Table.AnimateChipClear();
        evening.Seconds(0.06);
        Assert.Equal(10, Table.totalBet);
        evening.Seconds(0.1);
        Assert.Equal((0, "1", 1110), (Table.totalBet, Table.hid.Text, Table.ShownBalance));
    }

    [Fact]
    public void Who_leaves_the_timed_table_after_his_bets_went_out_is_paid()
    {
        using var evening = Evening.At(Timer);
        evening.Place(10, OTHER, 1);
        evening.House.NextResult(1);
        evening.Seconds(45);
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        evening.SitDown(Timer);
        evening.UntilBetting();
        Assert.Equal((10_010, 10_010), (Table.ShownBalance, evening.House.Balance));
    }

    /// <summary>
    /// With a stake on the table the client waits past 77 seconds for the lost result and gives up
    /// before 81. Without a stake nothing is owed, so the player keeps his seat.
    /// </summary>
    [Theory]
    [InlineData(Timer, true)]
    [InlineData(TakeWin, true)]
    [InlineData(Timer, false)]
    public void A_result_that_never_comes_ends_the_session_if_there_was_a_stake(string room, bool bets)
    {
        using var evening = Evening.At(room);
        if (bets)
            evening.Place(10, OTHER, 1);
        evening.House.Drop("MR");
        evening.Seconds(77);
        Assert.Equal(room, Evening.Scene);
        evening.Seconds(4);
        Assert.Equal(bets ? "Loading" : room, Evening.Scene);
    }

    /// <summary>
    /// Second 53 lies between the draw at 50 and the end of the round at 59. The rewritten frame
    /// claims one sent bet where the house said none, and the client must not let that claim block
    /// the next round.
    /// </summary>
    [Theory]
    [InlineData(Timer)]
    [InlineData(TakeWin)]
    public void Who_sits_down_after_the_draw_plays_the_next_round_even_if_the_house_still_counts_his_bets(string room)
    {
        using var evening = Evening.InLobby();
        evening.House.Relay = frame => frame.Replace("\"betssent\":[\"s\",\"0\"]", "\"betssent\":[\"s\",\"1\"]");
        evening.Seconds(53 - evening.House.Seconds);
        evening.SitDown(room);
        evening.UntilBetting();
        evening.Place(10, OTHER, 1);
        evening.PlayRounds(1);
        Assert.Equal(10_010, evening.House.Balance);
    }

    /// <summary>
    /// The first round has no stake, so its repeated result is harmless and the hand number stays a
    /// row of dashes. The same repeat with 10 staked ends the session.
    /// </summary>
    [Fact]
    public void A_hand_told_twice_ends_the_session_and_no_hand_does_not()
    {
        using var evening = Evening.At(Timer);
        evening.House.Repeat("MR");
        evening.PlayTo(3);
        Assert.Equal((null, "-----"), (Table.winLabel.Won, Table.hid.Text));
        evening.UntilBetting();
        evening.Place(10, OTHER, 1);
        evening.House.Repeat("MR");
        evening.UntilScene("Loading", within: 55);
    }
}
