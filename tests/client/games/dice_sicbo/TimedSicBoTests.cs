/*
 * Checks the sic bo table whose rounds run by the house's clock, whether or not anyone bets.
 * Evenings start at a chosen second of the round, because what happens depends on it: bets are
 * open first, are sent while the ring is red, and are settled after the draw. Many tests place a
 * bet shortly before that moment and then refuse it, stall the client or replace the result. In
 * the end the player must be charged and paid exactly once, or get the bets back.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.GameServer.DiceSicBo;
using Salon.Rules;
using Salon.Tests.Dice;
using static Salon.Client.Tests.Games.DiceProbe;
using static Salon.Client.Tests.Games.RegionTrials;
using static Salon.Rules.SicBoBet;
using static Salon.Tests.Dice.RegionEvening;

namespace Salon.Client.Tests.Games.DiceSicBo;

public class TimedSicBoTests
{
    const string Room = "SicBoTimer";

    [Fact]
    public void Who_comes_at_any_second_plays_at_the_next_open_moment() => ComesAtAnySecondAndPlays(Room, 70, OneDie);

    [Fact]
    public void Who_comes_back_around_the_draw_sees_the_round_once_and_is_paid_once() =>
        ComesBackAroundTheDraw(Room, SicBoRules.Cycle, OneDie);

    [Fact]
    public void After_a_stall_over_a_draw_the_next_result_is_seen() => StallsOverADraw(Room, SicBoRules.Cycle, OneDie);

    [Fact]
    public void After_a_stall_during_a_roll_that_roll_is_paid_once() => StallsDuringARoll(Room, SicBoRules.Cycle, OneDie);

    /// <summary>
    /// Each length gets a room of its own, so playing to the end may not depend on the usual length
    /// of a round.
    /// </summary>
    [Theory]
    [InlineData(70)]
    [InlineData(80)]
    [InlineData(120)]
    public void A_round_of_any_length_is_played_to_its_end(int gametime) =>
        IsPaidAfterALongRound(new TimedSicBoRoom(SicBoRules.Cycle.Lasting(gametime)), OneDie);

    [Theory]
    [InlineData(30)]
    [InlineData(80)]
    public void Rounds_of_any_length_do_not_drift(int gametime) =>
        KeepsTimeWithoutResults(new TimedSicBoRoom(SicBoRules.Cycle.Lasting(gametime)), gametime);

    [Fact]
    public void After_a_sleep_only_bets_that_were_sent_before_are_played() => SleepsWithBetsDown(Room, SicBoRules.Cycle, OneDie);

    [Fact]
    public void A_stall_of_any_length_costs_no_chip() => StallsWithBetsDown(Room, SicBoRules.Cycle, OneDie);

    /// <summary>
    /// The bet of 10 and its double need exactly 20, so a cent less must block both the doubling
    /// and the later offer.
    /// </summary>
    [Theory]
    [InlineData(20)]
    [InlineData(19.99)]
    public void Only_bets_that_the_balance_covers_are_doubled_or_offered_again(double balance) =>
        RepeatsAndDoublesWhatTheBalanceCovers(Room, OneDie, balance);

    /// <summary>
    /// Second and time left add up to 60: 24 + 36, 25 + 35, 50 + 10. One second turns green into
    /// yellow. A bet list goes out while the ring is red even with no bets, but someone who sits
    /// down at 63 sends none for that round.
    /// </summary>
    [Theory]
    [InlineData(24, 36, RoundPhase.Green, 0)]
    [InlineData(25, 35, RoundPhase.Yellow, 0)]
    [InlineData(50, 10, RoundPhase.Red, 1)]
    [InlineData(55, 5, RoundPhase.Red, 1)]
    [InlineData(63, null, RoundPhase.Closed, 0)]
    public void The_ring_shows_the_round_and_an_empty_list_goes_out_while_it_is_red(int second, int? left, RoundPhase phase, int sent)
    {
        using var evening = Evening.At(Room, second: second, stay: 0.3);
        Assert.Equal((left, phase), (evening.Drawn.Ring, Find.ByType<CountdownRing>()!.Phase));
        Assert.Equal(sent, evening.House.Heard.Count(frame => frame.Contains("MDOS")));
    }

    [Fact]
    public void An_offer_that_is_not_taken_lapses_and_a_waiting_top_up_is_taken_at_the_close()
    {
        using var evening = Evening.At(Room, 1000, second: 45);
        evening.Place(OneDie, 1, 10);
        evening.Throw("2-3-4");
        evening.UntilBetsAreTaken();
        // The bets of the last round are offered again, but nothing is charged until the player
        // accepts.
        Assert.Equal(("Please click on Rebet button", true), (Alert, TestHost.Sees("Btn_Rebet")));
        evening.House.TopUp(5);
        evening.Seconds(51);
        // 1000 - 10 lost + 5 topped up = 995. The offer has lapsed without a charge, and the
        // top-up came in without a click.
        Assert.Equal((false, 995, null), (TestHost.Sees("Btn_Rebet"), Table.ShownBalance, Table.totalBetLabel.Amount));
        evening.UntilBetsAreTaken();
        // Only the round with a bet leaves a row in the history; the one sat out adds none.
        Assert.Equal(("Please Place The Bet", "PLACE YOUR BETS", 1), (Alert, Table.Sign.Says, Table.History.Rows.Rows.Count));
    }

    /// <summary>
    /// In one case the house turns the bets down. In the other the client stands still for 13
    /// seconds from second 47, past the time for sending, so they never leave it.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Bets_that_were_refused_or_never_went_out_come_back(bool isRefused)
    {
        using var evening = Evening.At(Room, 1000, second: 47);
        evening.Place(OneDie, 1, 10);
        if (isRefused)
            evening.House.RefuseNextBet();
        else
            evening.Stall(13);
        evening.Until(() => Table.Sign.Result is not null, 20);
        // Nothing was played, so both balances read 1000 and no bets are offered for a repeat.
        Assert.Equal((1000, false, 1000), (Table.ShownBalance, Table.IsRebet, evening.House.Balance));
        Assert.Equal((TableLogic.UnsentAlert, false), (Alert, TestHost.Sees("Btn_Undo")));
    }

    [Fact]
    public void Refused_bets_come_back_even_if_no_result_follows_and_leave_nothing_to_undo()
    {
        using var evening = Evening.At(Room, 1000, second: 47);
        evening.Place(OneDie, 1, 10);
        evening.House.RefuseNextBet();
        evening.Seconds(5);
        // Dropped only after five seconds, so that the refusal, which travels as the same kind of
        // message, gets through and just the result is missing.
        evening.House.Drop("MR");
        evening.UntilBetsAreTaken();
        evening.Seconds(1);
        Assert.Equal((1000, 0, false), (evening.Drawn.Balance, evening.Drawn.Stake, TestHost.Sees("Btn_Undo")));
    }

    [Theory]
    [InlineData(0, "TRY AGAIN")]
    [InlineData(20, "YOU WON 20")]
    public void A_result_without_a_hand_is_settled_like_any_other(double win, string told)
    {
        using var evening = WithResult(win);
        evening.Seconds(4);
        // The stake left 990, and the win in the message decides the rest: 990 or 1010, with the
        // table back at rest although the hand is 0.
        Assert.Equal((990 + win, true), (evening.Drawn.Balance, Table.IsAtRest));
        Assert.EndsWith(told, evening.Drawn.Sign);
        evening.UntilBetsAreTaken();
        Assert.True(TestHost.Sees("Btn_Rebet"));
    }

    /// <summary>
    /// One second after the result the round is still being shown; after four it has been settled.
    /// The refusal must undo it in both cases.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void A_refusal_that_follows_the_result_gives_the_bets_back_once(double after)
    {
        using var evening = WithResult(win: 0);
        evening.Seconds(after);
        evening.House.Say("MR", Message("comment", "1"));
        // The second, equal refusal must change nothing: 1000 is expected, not 1010.
        evening.House.Say("MR", Message("comment", "1"));
        evening.Until(() => Alert == TableLogic.UnsentAlert, 2);
        evening.Seconds(2);
        Assert.Equal((1000, 0), (evening.Drawn.Balance, Table.totalBetPlaced));
        Assert.DoesNotContain("TRY AGAIN", evening.Drawn.Sign);
    }

    [Fact]
    public void Bets_come_back_if_their_refusal_arrives_in_the_next_round_while_the_dice_still_roll()
    {
        // A result this late is still rolling when the next round opens, so the table takes bets
        // and has a game in progress at once.
        using var evening = WithResult(win: 0, second: 69);
        evening.Until(() => Table.canAcceptBet, 2);
        Assert.True(Table.IsGameInProgress);
        evening.House.Say("MR", Message("comment", "1"));
        evening.Until(() => Alert == TableLogic.UnsentAlert, 0.5);
        evening.Seconds(2);
        // The refusal belongs to the earlier round, so its 10 comes back and no chips stay on the
        // new one.
        Assert.Equal((1000, 0), (evening.Drawn.Balance, evening.Drawn.Chips.Sum()));
    }

    /// <summary>
    /// Sits down at second 47 with 10 on one, suppresses the house's own result and sends 1-2-3
    /// once the house's clock reaches the given second. The win is taken from the argument, not
    /// worked out from the dice, so 0 counts as a loss although a one is shown. The caller owns the
    /// evening and must dispose of it.
    /// </summary>
    static Evening WithResult(double win, double second = 51)
    {
        var evening = Evening.At(Room, 1000, second: 47);
        evening.Place(OneDie, 1, 10);
        evening.House.Drop("MR");
        evening.Until(() => evening.House.Seconds >= second, 25);
        evening.House.Say("MR", Message("result1", 1, "result2", 2, "result3", 3, "handid", "0", "winamount", win));
        return evening;
    }

    /// A house that charges bets on arrival sends the same balance again.
    [Fact]
    public void A_top_up_that_makes_up_for_the_bets_just_sent_is_no_repeat()
    {
        using var evening = Evening.At(Room, 1000, second: 45);
        evening.Place(OneDie, 1, 100);
        // The first top-up comes before the bets go out, the second while the round runs. Their
        // contents are equal, so the table may not drop the second as a copy of the first.
        for (var topUps = 0; topUps < 2; topUps++)
        {
            evening.House.Say("refreshChips", Message("realchips", 1100.0, "refreshAmount", 100.0));
            evening.Until(() => Table.IsGameInProgress, 8);
        }
        evening.House.NextResult("2-3-4");
        evening.Until(() => Table.IsRebet, 15);
        evening.Seconds(1);
        // 1000 + 100 + 100 - 100 lost = 1100; ignoring the second top-up would leave 1000.
        Assert.Equal(1100, evening.Drawn.Balance);
    }

    [Fact]
    public void Who_leaves_with_bets_out_and_comes_back_is_paid_once()
    {
        using var evening = Evening.At(Room, 1000, second: 47);
        evening.Place(OneDie, 1, 10);
        evening.House.NextResult("1-1-2");
        evening.Seconds(4);
        evening.Click("Btn_LeaveRoom");
        evening.UntilScene("MainMenu");
        evening.SitDown(Room);
        // Sends the result a second time to the player who has returned. A pair of ones brings 30
        // for 10, so 990 + 30 = 1020 must stand, not 1050.
        evening.House.Repeat("MR");
        evening.Seconds(15);
        Assert.Equal((1020, 1020), (Table.ShownBalance, evening.House.Balance));
        // Single also proves that the repeated result adds no second row to the history.
        Assert.Equal(["–", "30"], Table.History.Rows.Rows.Single()[^2..].Select(cell => cell.Text));
    }
}
