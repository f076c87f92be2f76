/*
 * Plays a three-dice table, untimed and timed, against a house that the test steers, and checks
 * what the player sees and is paid. A test opens an evening in a room or in the lobby, tells the
 * house what to draw, delay, drop or refuse, lets time pass with Seconds, Frames or Until, and
 * then reads the lit spots, the alert, the sign and the balance. The house must be told before the
 * round or answer concerned. Several tests hand the whole course to imported trial methods and
 * pass them the room, a bet type and, for the timed room, its cycle.
 */
using Salon.Client.DiceTwister;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.GameServer.DiceTwister;
using Salon.Rules;
using Salon.Tests.Dice;
using static Salon.Client.Tests.Games.DiceProbe;
using static Salon.Client.Tests.Games.RegionTrials;
using static Salon.Rules.TwisterBet;
using static Salon.Tests.Dice.RegionEvening;

namespace Salon.Client.Tests.Games.DiceTwister;

public class TwisterTests
{
    const string Room = "DiceTwister", TimedRoom = "DiceTwisterTimer";

    [Fact]
    public void At_every_throw_what_lights_is_what_the_house_pays()
    {
        // The balance must outlast a chip of 1 on every spot but the faces, through every possible
        // result.
        using var evening = Evening.At(Room, 100_000);
        evening.Frame = TimeSpan.FromSeconds(0.1);
        // Faces are left out because they light without a bet, while the other spots need one.
        // With these chips down, the lit spots can be compared with every spot whose Returns is
        // above zero.
        foreach (var spot in TwisterRules.Board.Spots.Where(spot => spot.Type != (int)Face))
            evening.Place((TwisterBet)spot.Type, int.Parse(spot.Position), 1);
        foreach (var (dice, _) in Odds.Results(ThreeDice.Odds))
        {
            evening.Throw(ResultNumbers.Write(dice));
            // Both sides are written as "type position" and sorted, so the order in which spots
            // light does not matter.
            Assert.Equal(TwisterRules.Board.Spots.Where(spot => spot.Returns(dice) > 0).Select(
                spot => $"{spot.Type} {spot.Position}").Order(), Lit());
            Assert.Equal(evening.House.Balance, Table.ShownBalance, 0.001);
        }
        evening.Seconds(1);
        // The strip holds eight throws, newest first, with the sum as the fourth number: 6 6 5
        // gives 17. As 6 5 6 and 6 6 5 both appear, the results run through ordered dice.
        Assert.Equal(
            ["6 6 6 18", "6 6 5 17", "6 6 4 16", "6 6 3 15", "6 6 2 14", "6 6 1 13", "6 5 6 17", "6 5 5 16"], evening.Drawn.Strip);
    }

    [Fact]
    public void Without_a_bet_only_faces_light_and_a_loss_bars_nothing()
    {
        using var evening = Evening.At(Room, 1000);
        evening.Place(Face, 1, 10);
        // The stake is on face 1, which does not fall, yet faces 2 and 4 light. The double 4 gives
        // one entry, not two.
        evening.Throw("4-2-4");
        Assert.Equal(["1 2", "1 4"], Lit());
        Assert.Equal("TRY AGAIN", Table.Sign.Says);

        // The next round begins while the loss is still shown, and takes longer than that.
        evening.House.Delay("MR", 3);
        // The answer to this round comes after 3 seconds, so the Enter pressed after 2 falls into
        // a round that is still open.
        evening.Start("1-2-3");
        evening.Seconds(2);
        evening.Press(Key.Enter);
        Assert.Equal(("Please wait", false), (Alert, Table.uiView.IsElementButtonEnabled(DiceTwisterElements.Btn_LeaveRoom)));
        // One frame with bets belongs to the throw and one to the start. A third would mean that
        // Enter had sent the bets again.
        Assert.Equal(2, evening.House.Heard.Count(frame => frame.Contains("MDOS")));
    }

    [Fact]
    public void Limits_come_from_the_house_and_a_1_chip_may_join_any_bet()
    {
        using var evening = Evening.At(Room);
        evening.House.Say("BETDETAILS", Message("MINBET", 5.0, "MAXBET", 100.0, "MAXSTRAIGHTPLAYS", 2));
        evening.Frames(3);
        // These limits come from the message that the test has just sent, and the frames before
        // give the table time to take it in.
        Assert.Equal("MIN PLAY 5 MAX PLAY 100", Drawn.Read(evening.Drawn.In("Limits")));
        (TwisterBet Bet, int Position, int Chip, string Alert)[] tries =
        [
            (Face, 1, 10, ""), (Face, 1, 1, ""), (Face, 4, 1, "The minimum allowed bet for STRAIGHT is 5."), (Face, 4, 5, ""),
            (Face, 6, 5, "Player can place max 2 Straight bets"), (Face, 4, 5, ""), (Total, 3, 100, "The maximum allowed bet is 100."),
        ];
        // The rows build on each other. Face 1 takes 10 and then 1, below the minimum but on top
        // of a bet. Face 4 refuses a lone 1 and takes 5. Face 6 would be a third straight bet,
        // while more on face 4 is no new one. The chip of 100 is refused with 21 already down.
        foreach (var (bet, position, chip, alert) in tries)
        {
            evening.Place(bet, position, chip);
            Assert.Equal(alert, Alert);
            // The alert of one row has to be gone before a row that expects none is read.
            evening.Seconds(1.6);
        }
        // Accepted chips only: 10 + 1 + 5 + 5 = 21. The three refused ones must leave no trace in
        // the total.
        Assert.Equal(21, Table.totalBetPlaced);
        Assert.Equal("PAY x1.9", ((DiceTwisterBetRegion)Region(TwisterBet.Range, 1)).LblPayout!.Text);
    }

    [Fact]
    public void Stakes_total_and_balance_agree_after_any_order_of_actions() => AgreesAfterAnyActions(Room);

    [Fact]
    public void Board_and_rules_tell_the_payouts_that_the_house_tells()
    {
        using var evening = Evening.At(Room);
        // Sixteen payouts from 50 to 65, all different, so that a shift by one place would show.
        // Position 15 counts from zero and gets the last, 50 + 15 = 65.
        var totals = Enumerable.Range(50, 16).Select(pays => (double)pays).ToArray();
        evening.House.Say("PAYOUTDETAILS", Message("MIDBETSPAY", 1.5, "total", totals));
        evening.Frames(3);
        Assert.Equal("PAY x65", ((DiceTwisterBetRegion)Region(Total, 15)).LblPayout!.Text);
        evening.Click("Btn_GameRules");
        // The rules show the payout for a bet of 10, so 1.5 becomes 15.00.
        Assert.Contains(Table.GameRules.Rows.Rows, row => row[0].Text == "Mid" && row[2].Text == "15.00");
        Assert.Contains(Find.AllByType<Label>(), label => label.Text.Contains("a bet of 10"));
    }

    [Fact]
    public void Enter_plays_after_a_chip() => EnterPlaysAfterAChip(Room, Face);

    /// <summary>
    /// The three results cover the three kinds of ending. 2-3-4 misses both faces. 1-3-4 hits just
    /// face 1, whose 5 comes back as 10, less than was staked, and the sign does not call that a
    /// win. 1-3-6 hits both and is a win.
    /// </summary>
    [Fact]
    public void The_sign_tells_what_a_round_has_brought_and_then_also_what_to_press() => TellsWhatToPress(
        Room, "REPLAY", evening =>
        {
            evening.Place(Face, 1, 5);
            evening.Place(Face, 6, 5, 5);
        },
        ("2-3-4", "TRY AGAIN"), ("1-3-4", "RETURNED 10"), ("1-3-6", "YOU WON 30"));

    [Fact]
    public void No_stack_hides_odds() => StacksHideNoOdds(Room);

    [Fact]
    public void A_refusal_is_told_in_the_house_s_words_and_the_bets_stay()
    {
        using var evening = Evening.At(Room, 1000);
        evening.Place(Face, 1, 10);
        evening.House.RefuseNextBet();
        evening.Click("Btn_PlayGame");
        evening.Frames(5);
        // The play button is back together with the alert, so the player can try again with the
        // same bets.
        Assert.Equal(("Your bets were not taken. Please try again.", true), (Alert, TestHost.Sees("Btn_PlayGame")));
        // C takes the bets off. The full 1000 shows that the refused stake of 10 was still the
        // player's.
        evening.Press(Key.C);
        Assert.Equal(1000, Table.ShownBalance);
    }

    [Fact]
    public void The_house_s_words_are_never_read_as_markup()
    {
        using var evening = Evening.At(Room);
        evening.Place(Face, 1, 10);
        // The real answer is dropped, which leaves the message below as the one that the table
        // gets for this round.
        evening.House.Drop("MR");
        evening.Click("Btn_PlayGame");
        evening.House.Say("MR", Message("comment", "<size=300>No</size>"));
        evening.Seconds(0.5);
        var shown = Find.AllByType<Label>().Where(label => label.Text == "<size=300>No</size>");
        // Single also demands that the text stands in one label. With Rich off, its tags are shown
        // as plain characters.
        Assert.False(Assert.Single(shown).Rich);
    }

    [Fact]
    public void The_tip_follows_the_stake_under_the_pointer_and_goes_for_the_roll()
    {
        using var evening = Evening.At(Room);
        var tip = ((BetRegionGameLogic)Table).tooltip;
        evening.Place(Face, 1, 10);
        // The click adds a second chip of 10 and leaves the pointer on the spot. D then doubles 20
        // to the 40 that the tip must show.
        evening.Click(Region(Face, 1).Node);
        evening.Press(Key.D);
        evening.Frames(2);
        Assert.Equal((true, "40"), (tip.Node.Active, tip.Text));
        evening.Press(Key.PadEnter);
        evening.Frames(2);
        Assert.False(tip.Node.Active);
    }

    [Fact]
    public void Who_comes_back_around_the_draw_sees_the_round_once_and_is_paid_once() =>
        ComesBackAroundTheDraw(TimedRoom, TwisterRules.Cycle, Face);

    [Fact]
    public void After_a_stall_over_a_draw_the_next_result_is_seen() => StallsOverADraw(TimedRoom, TwisterRules.Cycle, Face);

    [Fact]
    public void A_result_stays_lit_until_the_next_chip()
    {
        using var evening = Evening.At(TimedRoom, second: 37);
        evening.House.NextResult("1-2-3");
        evening.Until(() => Lit().Any(), 15);
        // The lights have to outlast the reopening of the bets. What puts them out is the chip
        // placed on face 6, even though no new draw has come.
        evening.UntilBetsAreTaken();
        Assert.Equal(["1 1", "1 2", "1 3"], Lit());
        evening.Place(Face, 6, 10);
        Assert.Empty(Lit());
    }

    [Theory]
    [InlineData("PMR")]
    [InlineData("MR")]
    public void Either_message_of_a_result_may_come_first(string late)
    {
        using var evening = Evening.At(TimedRoom, 1000, second: 37);
        evening.Place(Face, 1, 10);
        evening.House.NextResult("1-2-3");
        // One of the two messages is held back for 1.5 seconds, so each data row reverses the
        // order from the other side.
        evening.House.Delay(late, 1.5);
        evening.Until(() => Table.Sign.Result is not null, 15);
        // This wait is as long as the delay, so the late message is in before the check. The
        // balance is then 1000 - 10 + 20 = 1010, and the result 6 is 1 + 2 + 3.
        evening.Seconds(1.5);
        Assert.Equal((1010, 20, "6"), (evening.Drawn.Balance, evening.Drawn.Win, evening.Drawn.Result));
    }

    [Fact]
    public void A_pause_longer_than_the_round_holds_nobody()
    {
        using var evening = Evening.InLobby(1000);
        evening.Session.JoinGameRoom(TimedRoom);
        // The pause can be overwritten only after the room's answer has set the times and before
        // the table's scene opens. That is why the test joins through the session and does not use
        // SitDown.
        evening.Until(() => evening.Session.gametime > 0, 1);
        evening.Session.effectstime = 100_000;
        evening.UntilScene(TimedRoom);
        evening.Seconds(1.1);
        evening.Place(Face, 1, 10);
        evening.Until(() => Table.Sign.Result is not null, 50);
        // With a pause of 100,000 seconds still in force, neither the result above nor the way out
        // below would come in time.
        evening.Seconds(2);
        evening.Click("Btn_LeaveRoom");
        evening.UntilScene("MainMenu");
    }

    [Fact]
    public void After_a_stall_during_a_roll_that_roll_is_paid_once() => StallsDuringARoll(TimedRoom, TwisterRules.Cycle, Face);

    [Theory]
    [InlineData(70)]
    [InlineData(80)]
    [InlineData(120)]
    public void A_round_of_any_length_is_played_to_its_end(int gametime) =>
        IsPaidAfterALongRound(new TimedTwisterRoom(TwisterRules.Cycle.Lasting(gametime)), Face);

    [Theory]
    [InlineData(30)]
    [InlineData(80)]
    public void Rounds_of_any_length_do_not_drift(int gametime) =>
        KeepsTimeWithoutResults(new TimedTwisterRoom(TwisterRules.Cycle.Lasting(gametime)), gametime);

    [Fact]
    public void After_a_sleep_only_bets_that_were_sent_before_are_played() => SleepsWithBetsDown(TimedRoom, TwisterRules.Cycle, Face);

    [Fact]
    public void A_stall_of_any_length_costs_no_chip() => StallsWithBetsDown(TimedRoom, TwisterRules.Cycle, Face);

    [Fact]
    public void Who_comes_at_any_second_plays_at_the_next_open_moment() => ComesAtAnySecondAndPlays(TimedRoom, 55, Face);

    /// <summary>
    /// The two balances are one cent apart, so the border itself is tested: just enough and just
    /// too little.
    /// </summary>
    [Theory]
    [InlineData(20)]
    [InlineData(19.99)]
    public void Only_bets_that_the_balance_covers_are_doubled_or_offered_again(double balance) =>
        RepeatsAndDoublesWhatTheBalanceCovers(TimedRoom, Face, balance);

    [Fact]
    public void Past_throws_stand_in_the_strip_on_arrival()
    {
        using var evening = Evening.InLobby();
        evening.House.All.NextResult(TimedRoom, "4-2-6");
        // A minute in the lobby takes the room past a draw without the player. The strip must then
        // hold that one throw, with 4 + 2 + 6 = 12 at its end.
        evening.Seconds(60);
        evening.SitDown(TimedRoom);
        Assert.Equal(["4 2 6 12"], evening.Drawn.Strip);
    }

    [Theory]
    [InlineData("MR", "Network Is Unstable To Fetch Results", "MainMenu")]
    [InlineData("PMR", "Please Wait Network is not Responding", "Loading")]
    [InlineData(null, TableLogic.UnsentAlert, "MainMenu")]
    public void A_timed_round_that_goes_wrong_ends_the_visit_once(string? dropped, string alert, string scene)
    {
        using var evening = Evening.At(TimedRoom, second: 37);
        evening.Place(Face, 1, 10);
        // Null stands for the case in which the house answers but refuses the bets. In the other
        // two cases the named message is lost.
        if (dropped is null)
            evening.House.RefuseNextBet();
        else
            evening.House.Drop(dropped);
        // Frames heard up to here are skipped in the count below, so a getchips from the arrival
        // cannot be mistaken for one from the way out.
        var before = evening.House.Heard.Count;
        evening.Until(() => Alert == alert, 40);
        evening.UntilScene(scene, within: 3.5);
        // Exactly one getchips goes out on a return to the main menu, and none when the visit ends
        // in the loading scene. Two would mean that the table was left twice.
        Assert.Equal(scene == "MainMenu" ? 1 : 0, evening.House.Heard.Skip(before).Count(frame => frame.Contains("getchips")));
    }

    [Theory]
    [InlineData(46)]
    [InlineData(52)]
    public void Who_sits_down_between_two_rounds_sends_no_bets_and_can_leave(double second)
    {
        using var evening = Evening.At(TimedRoom, second: second);
        Assert.Equal((false, RoundPhase.Closed), (Table.canAcceptBet, Find.ByType<CountdownRing>()!.Phase));
        Assert.DoesNotContain(evening.House.Heard, frame => frame.Contains("MDOS"));
        evening.Click("Btn_LeaveRoom");
        evening.UntilScene("MainMenu", within: 1);
    }

    [Fact]
    public void A_table_that_opens_with_no_time_left_closes_again()
    {
        using var evening = Evening.InLobby();
        // Seconds takes a span, not a moment, so the time that the house has already run is taken
        // off to arrive at 43.2.
        evening.Seconds(43.2 - evening.House.Seconds);
        evening.Session.JoinGameRoom(TimedRoom);
        evening.Until(() => evening.Session.gametime > 0, 1);
        // The time is overwritten after the room's answer and before the scene opens, so the table
        // starts with a clock that leaves nothing to play.
        evening.Session.timeValue = 47;
        evening.UntilScene(TimedRoom);
        evening.Frames(3);
        Assert.Equal("Please ReOpen the Table!", Alert);
        evening.UntilScene("MainMenu");
    }
}
