/*
 * Plays bingo hands from the draw to the payout and checks what the table shows, offers, logs and
 * credits. The constructor stakes 100 of 2000 on the second ticket, so most hands run with 1900
 * shown. A winning draw leaves the win waiting: it can be doubled with Small or Big, or taken, and
 * a jackpot comes before both. Other tests disturb this path with refusals, late or repeated
 * answers, top-ups, a lost connection or an early departure, and compare the table's balance with
 * the house's.
 */
using Salon.Client.Bingo;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using static Salon.Tests.Bingo.BingoHabits;

namespace Salon.Client.Tests.Games.Bingo;

public sealed class BingoRoundTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance for each test case, so no evening is shared, and Dispose ends
    /// it even after a failed assertion.
    /// </summary>
    readonly Evening evening = Evening.At("Bingo", 2000);

    public BingoRoundTests() => Bet(evening, 2, "100");

    public void Dispose() => evening.Dispose();

    static BingoGameLogic Table => (BingoGameLogic)Evening.Table;

    /// <summary>
    /// Lists the visible buttons in the order of this array, not by their place on the screen.
    /// </summary>
    static string Offered => string.Join(' ', ((string[])["Start", "Small", "Big", "Take", "Jackpot"]).Where(TestHost.Sees));

    static string Strips => string.Join(' ', Find.AllByType<SlotScript>().Select(strip => strip.firstText.Text));

    /// <summary>
    /// The ticket is an index from 0, whereas Bet counts from 1: the constructor's ticket 2 is
    /// index 1 here. A ticket needs a cell for every number from 1 to 25, or the lookup gives null
    /// and the predicate fails.
    /// </summary>
    static string Cells(int ticket, Func<BingoCell, bool> which) =>
        string.Join(' ', Enumerable.Range(1, 25).Where(number => which(Table.m_gTicket[ticket].CellOf($"{number}")!)));

    static IEnumerable<string> History => Table.history.Rows.Select(row => string.Join('|', row.Select(cell => cell.Text)));

    [Fact]
    public void Numbers_are_marked_one_by_one_then_the_win_is_offered_and_its_line_blinks()
    {
        // 2.05 seconds are enough for two of the numbers, so the other strips still show their
        // resting texts. The 0 in the draw marks no cell, and its strip keeps the G to the end.
        Play(evening, "3-9-15-0-24-bonus", 2.05);
        Assert.Equal(("3 9", "3 9 N G O NORMAL", ""), (Cells(4, cell => cell.IsMarked), Strips, Offered));
        evening.Seconds(1);
        Assert.Equal(("3 9 15 24", "3 9 15 G 24 BONUS"), (Cells(4, cell => cell.IsMarked), Strips));
        Assert.Equal("Small Big Take", Offered);
        Assert.Equal(["0", "1400", "0", "0", "0", "0"], Table.m_gTicket.Select(ticket => ticket.Won));
        Assert.Equal((1, 3), (Table.stars.Lit, Table.DoubleLable.Amount));
        evening.Seconds(1);
        Assert.Equal("3 9 15", Cells(1, cell => cell.IsBlinking));
        Assert.Equal(("YOU WON 1400", 1900), (evening.Drawn.Sign, evening.Drawn.Balance));
        Assert.Empty(Evening.BadTexts());

        evening.Press(Key.Delete);
        evening.Seconds(0.2);
        // Delete takes the win: 1900 + 1400 = 3300. The marks, the blinking and the bonus
        // animation have to end with it.
        Assert.Equal(("Start", 3300, ""), (Offered, Table.ShownBalance, Cells(1, cell => cell.IsMarked)));
        Assert.DoesNotContain(Find.AllByType<SlotScript>(), strip => strip.isbonusanim);
    }

    [Fact]
    public void Stars_and_pot_are_kept_between_visits_and_appear_after_the_first_draw()
    {
        Play(evening, Losing + "-bonus");
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        evening.SitDown("Bingo");
        evening.Seconds(1);
        Assert.Equal(0, Table.stars.Lit);
        Bet(evening, 2, "100");
        Play(evening, Losing);
        // Two rounds with 100 staked bring the pot to 6, that is 3 a round, while only the first
        // draw had a bonus and lit a star. The star shows 0 on return and 1 after the next draw.
        Assert.Equal((1, 6), (Table.stars.Lit, Table.DoubleLable.Amount));
    }

    [Fact]
    public void While_a_win_is_waiting_bets_are_locked_and_the_player_cannot_leave()
    {
        Play(evening, Winning);
        foreach (var name in (string[])["table2", "table2Less", "Leave"])
            evening.Click(name);
        evening.Click("table2", MouseButton.Right);
        evening.Press(Key.Enter);
        evening.Seconds(1);
        Assert.Equal(("Bingo", 100, 1900), (Evening.Scene, Table.totalBet, Table.ShownBalance));
        Assert.False(Table.leaveButton.Interactable);
        evening.Click("Take");
        evening.Seconds(0.3);
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
    }

    [Fact]
    public void A_win_can_be_doubled_until_it_is_lost_and_each_move_has_a_history_row()
    {
        Play(evening, Winning);
        Guess(evening, "Small", "HA");
        Assert.Equal(("Small Big Take", 1400), (Offered, Table.winLabel.Won));
        Assert.Same(Find.ByType<CardsAtlas>()!.GetSpriteOfName("HA"), Table.Card.Picture.Sprite);
        Guess(evening, "Big", "S7");
        Assert.Equal(("Start", 1900, ""), (Offered, Table.ShownBalance, Table.m_gTicket[1].Won));
        // The last two columns chain the moves: 100 wins 700, Small doubles it to 1400, and Big
        // loses it all. Cards are drawn by suit and rank, as in HA, but logged the other way
        // round, as AH.
        Assert.Equal([$"1|Start|{Winning}|2-100|100|700", "||AH|Small|700|1400", "|3|7S|Big|1400|0"], History);
    }

    [Theory]
    [InlineData(Key.Delete)]
    [InlineData(Key.PadPoint)]
    public void Delete_takes_a_waiting_win(Key key)
    {
        Play(evening, Winning);
        evening.Press(key);
        evening.Seconds(1);
        Assert.Equal((2600, 2600), (evening.Drawn.Balance, evening.House.Balance));
    }

    [Fact]
    public void The_jackpot_is_taken_first_and_then_the_win()
    {
        EarnJackpot(evening, Winning);
        Assert.Equal(("Jackpot", 10, 30), (Offered, Table.stars.Lit, Table.winLabel.Won));
        evening.Click("Jackpot");
        evening.Seconds(0.3);
        Assert.Contains("""{"MDOS":["a",[{"state":["i",3]}]]}""", evening.House.Heard[^1]);
        // Ten rounds at 100 leave 1000 of the 2000 and a pot of 30. The jackpot makes that 1030,
        // and the win of 1400, which must still be waiting, makes it 2430.
        Assert.Equal(("Small Big Take", 0, 1030), (Offered, Table.stars.Lit, Table.ShownBalance));
        evening.Click("Take");
        evening.Seconds(0.3);
        Assert.Equal(["|||Jackpot|--|30", "|10||Taken|--|1400"], History.TakeLast(2));
        Assert.Equal((2430, 2430), (Table.ShownBalance, evening.House.Balance));
    }

    [Fact]
    public void A_win_that_does_not_cover_the_bets_is_not_called_returned_while_it_waits()
    {
        // 800 is now staked and 1200 left, so a win of 700 is less than the stakes. The sign must
        // stay the same after the refused guess too, and taking the win gives 1900.
        Bet(evening, 6, "700");
        Play(evening, Winning, 5);
        Assert.Equal("TO TAKE 700", evening.Drawn.Sign);
        evening.House.RefuseNextBet();
        evening.Click("Big");
        evening.Seconds(1);
        Assert.Equal("TO TAKE 700", evening.Drawn.Sign);
        evening.Click("Take");
        evening.Seconds(1);
        Assert.Equal(("PRESS PLAY", 1900), (evening.Drawn.Sign, evening.Drawn.Balance));
    }

    [Fact]
    public void A_refused_move_changes_nothing()
    {
        evening.House.RefuseNextBet();
        Play(evening, Winning, 0.3);
        // A refused start gives the stake back, hence 2000 and not 1900. The later refusal, of a
        // guess, must leave the win at 700 with the same choices open.
        Assert.Equal(("Start", 2000, "Invalid bet"), (Offered, Table.ShownBalance, Table.Alerts.Message));
        evening.Click("Start");
        evening.Seconds(3.3);
        evening.House.RefuseNextBet();
        evening.Press(Key.B);
        evening.Seconds(0.3);
        Assert.Equal(("Small Big Take", 700), (Offered, Table.winLabel.Won));
    }

    [Theory]
    [InlineData(Winning, false, "SMALL, BIG OR TAKE")]
    [InlineData(Losing, true, "PRESS PLAY")]
    public void Leave_is_dimmed_during_every_draw_so_that_it_does_not_reveal_a_win(string draw, bool opens, string next)
    {
        var leave = ButtonFace.Of(Table.leaveButton.Node);
        Play(evening, draw, 1);
        Assert.True(leave.IsDimmed());
        evening.Seconds(6);
        // After either draw the button looks the same, although it only works after a losing one.
        // The sign is what tells the two apart.
        Assert.Equal((false, opens), (leave.IsDimmed(), Table.leaveButton.Interactable));
        Assert.EndsWith(next, evening.Drawn.Sign);
    }

    [Theory]
    [InlineData(false, "Take", "Start", 2600)]
    [InlineData(true, "Start", "Small Big Take", 2500)]
    public void A_repeat_of_the_last_answer_is_not_mistaken_for_the_next(bool isTaken, string next, string offered, double balance)
    {
        NetObject last = null!;
        // Keeps the latest answer of the house. The next one is delayed by a second, so the Say
        // below repeats the answer to the previous move while the table is waiting for a new one.
        Table.netServer.AddEventListener(NetEvent.EXTENSION_RESPONSE, told => last = (NetObject)told.Params["params"]);
        Play(evening, Winning);
        if (isTaken)
            evening.Click("Take");
        evening.Seconds(0.5);
        evening.House.Delay("MR", 1);
        evening.House.NextResult(Winning);
        evening.Click(next);
        evening.House.Say("MR", last);
        evening.Seconds(5);
        // Taking the win gives 1900 + 700 = 2600. In the other case the win is already taken, and
        // the new hand costs 100 of the 2600 while its own win waits.
        Assert.Equal((offered, balance, balance), (Offered, Table.ShownBalance, evening.House.Balance));
    }

    [Fact]
    public void A_player_who_leaves_during_the_draw_gets_the_win_and_finds_a_fresh_table()
    {
        evening.House.Delay("MR", 2);
        Play(evening, Winning, 0.3);
        evening.Click("Leave");
        evening.UntilScene("MainMenu");
        // The answer comes after the player has clicked Leave, yet the session must hold 1900 +
        // 700. The new table must not offer that win again.
        Assert.Equal(2600, evening.Session.dRealChips);
        evening.SitDown("Bingo");
        evening.Seconds(4);
        Assert.Equal(("", 2600), (Offered, Table.ShownBalance));
    }

    [Fact]
    public void A_top_up_during_a_hand_counts_once()
    {
        Play(evening, Winning, 1);
        evening.House.TopUp(5);
        evening.Seconds(3);
        evening.House.TopUp(20);
        evening.Seconds(0.2);
        evening.Click("Take");
        evening.Seconds(0.3);
        // 1900 + 5 + 20 + 700 = 2625. Taking the win brings both top-ups in, so no Refresh may be
        // left to add them again.
        Assert.Equal((2625, false), (Table.ShownBalance, TestHost.Sees("Refresh")));
    }

    [Fact]
    public void A_waiting_win_is_credited_after_the_connection_is_lost()
    {
        Play(evening, Winning);
        evening.House.CutLink();
        evening.Seconds(1);
        Assert.Equal(("Please Wait Network is not Responding", ""), (Table.Alerts.Message, Offered));
        evening.UntilScene("Loading");
        evening.SignIn();
        evening.SitDown("Bingo");
        evening.Seconds(1.5);
        Assert.Equal((2600, true), (Table.ShownBalance, Table.IsAtRest));
    }

    /// <summary>
    /// A part between colons that is a lone number names the ticket, and it may come first or last.
    /// Lists of three or four numbers name cells, several lists add up, and a list of five yields
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData("2:5'7'9", "2:5 2:7 2:9")]
    [InlineData("1'2'3'4:8'9'10:x:4", "4:1 4:2 4:3 4:4 4:8 4:9 4:10")]
    [InlineData("2:1'2'3'4'5", "")]
    [InlineData("3:1'2'3`x:6'7'8:y", "3:1 3:2 3:3 3:6 3:7 3:8")]
    [InlineData("", "")]
    public void The_winning_cells_are_read(string winon, string cells) =>
        Assert.Equal(cells, string.Join(' ', WinningCells.Read(winon).Select(cell => $"{cell.Ticket}:{cell.Cell}")));
}
