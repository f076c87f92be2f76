/*
 * Tests how bingo stakes are placed, changed and refused by mouse, keyboard and typed amounts. A
 * test opens a simulated evening, acts on the table through it, and then compares the stakes, the
 * balance shown, the alert and whether the table is still open for bets. The table is reached
 * through a static property, so an evening must be running before Table or Bets is read. IsOpen
 * turning false is the sign that a hand has begun.
 */
using Salon.Client.Bingo;
using Salon.Engine;
using static Salon.Tests.Bingo.BingoHabits;

namespace Salon.Client.Tests.Games.Bingo;

public class BingoBetTests
{
    static BingoGameLogic Table => (BingoGameLogic)Evening.Table;

    /// <summary>
    /// Joins the stakes in ticket order and cuts the empty tickets off the end: 2 on the third
    /// ticket reads "0 0 2", and no bets read "". The trimming also takes zeros from the last
    /// amount, so 30 would read 3; expected values need a last stake that does not end in 0.
    /// </summary>
    static string Bets => string.Join(' ', Table.m_gTicket.Select(ticket => ticket.Bet)).TrimEnd('0', ' ');

    /// "1" taps the first ticket, "1=5" types into its field, "1-" removes a chip, "1r" is the right button; words are buttons.
    static void Do(Evening evening, string actions)
    {
        foreach (var action in actions.Split(' '))
        {
            // "Lose" has to be tested before the general case for words, which would look for a
            // button of that name. It plays a whole losing round.
            if (action == "Lose")
                Play(evening, Losing);
            else if (!char.IsDigit(action[0]))
                evening.Click(action);
            else if (action is [var ticket, '=', .. var amount])
                Bet(evening, ticket - '0', amount);
            else
                evening.Click(action[^1] == '-' ? $"table{action[0]}Less" : $"table{action[0]}",
                    action[^1] == 'r' ? MouseButton.Right : MouseButton.Left);
        }
    }

    /// <summary>
    /// A first tap stakes 2 and a further one 1, so "1 1 1 2" makes 2+1+1+2 = 6. A negative amount
    /// is taken off the stake: 3-2 leaves 1, while 3-5 is refused and leaves 3. After "Lose" the
    /// old stakes stand again for the next round: 105-5 leaves 100, and one more tap makes 6 staked
    /// and 94 left. With 29, a lost 15 leaves 14, too little to repeat it, so nothing is staked.
    /// </summary>
    [Theory]
    [InlineData(100, "1 1 1 2", 6, 94, "")]
    [InlineData(100, "1 1 1- 1r 1", 3, 97, "")]
    [InlineData(100, "1 2 Clear", 0, 100, "")]
    [InlineData(1.5, "1", 0, 1.5, "Insufficient Balance, Min Bet 2")]
    [InlineData(2.5, "1 1", 2, 0.5, "Insufficient Balance")]
    [InlineData(2.5, "1 1 Clear", 0, 2.5, "")]
    [InlineData(5000, "1=1999 2 3", 2001, 2999, "Max Bet Limit Reached!")]
    [InlineData(100, "1=3 1=-2", 1, 99, "")]
    [InlineData(100, "1=1", 0, 100, "Min Bet 2")]
    [InlineData(100, "1=3 1=-5", 3, 97, "Invalid Bet ")]
    [InlineData(100, "1=3000", 0, 100, "Max Bet Limit 2000")]
    [InlineData(100, "1=101", 0, 100, "Insufficient Balance")]
    [InlineData(100, "1 6=cb", 2, 98, "Please make a bet")]
    [InlineData(100, "1=0", 0, 100, "Please make a bet")]
    [InlineData(100, "1=3.5", 0, 100, "Please make a bet")]
    [InlineData(105, "1 2=3 Lose 1", 6, 94, "")]
    [InlineData(105, "1 2=3 Lose 1-", 4, 96, "")]
    [InlineData(105, "1 2=3 Lose Clear", 0, 100, "")]
    [InlineData(105, "1 2=3 Lose Lose", 5, 95, "")]
    [InlineData(20, "1=10 Lose Start", 10, 0, "")]
    [InlineData(20, "1=10 Lose 1", 10, 10, "Insufficient Balance")]
    [InlineData(21, "1=10 Lose 2=5", 10, 11, "Insufficient Balance")]
    [InlineData(29, "1=15 Lose", 0, 14, "")]
    public void Every_bet_is_taken_off_the_balance_or_refused(double first, string actions, double total, double balance, string alert)
    {
        using var evening = Evening.At("Bingo", first);
        Do(evening, actions);
        Assert.Equal((total, balance, alert), (Table.totalBet, Table.ShownBalance, Table.Alerts.Message));
        // Start must be visible exactly when something is staked and no hand is running, so a row
        // that ends with "Start" expects it hidden.
        Assert.Equal(total > 0 && Table.IsOpen, TestHost.Sees("Start"));
    }

    [Fact]
    public void A_held_digit_bets_once_and_repeats_after_a_fifth_of_a_second()
    {
        using var evening = Evening.At("Bingo");
        InputFeed.Key(Key.Pad3, true);
        evening.Seconds(0.18);
        Assert.Equal("0 0 2", Bets);
        evening.Seconds(0.82);
        // The first press stakes 2, which leaves 11 to 17 repeats of one chip for the remaining
        // 0.8 seconds. The key is not let go during the test.
        Assert.InRange(Table.totalBet, 13, 19);
    }

    [Fact]
    public void A_held_digit_is_refused_once()
    {
        // A balance of 3 pays for the first 2 and one repeat of 1. The next repeat is refused, and
        // holding the key on must not raise the counter again.
        using var evening = Evening.At("Bingo", 3);
        var refusals = Table.Alerts.Refusals;
        InputFeed.Key(Key.Pad3, true);
        evening.Seconds(2);
        Assert.Equal(("0 0 3", refusals + 1), (Bets, Table.Alerts.Refusals));
    }

    [Fact]
    public void A_click_on_a_field_and_an_amount_while_the_window_is_frozen_place_it_and_no_hand_begins()
    {
        using var evening = Evening.At("Bingo");
        evening.Click("table1");
        evening.Hover("input2");
        // Only the press is sent, with no release before the typing. The field has to take the
        // focus on the press, and Enter must be used up by confirming 35 instead of also starting
        // the hand.
        InputFeed.Button(MouseButton.Left, true);
        evening.TypeAndEnterAtOnce("35");
        Assert.Equal(("2 35", true), (Bets, Table.IsOpen));
    }

    [Fact]
    public void An_amount_and_a_click_on_Play_while_the_window_is_frozen_play_that_amount()
    {
        using var evening = Evening.At("Bingo");
        evening.Click("table1");
        // The three inputs pile up during the freeze and are handled in order afterwards. The
        // click on Start must therefore confirm 35 before it plays, or the hand would begin with
        // the first ticket alone.
        evening.WhileFrozen(() =>
        {
            evening.Click("input2");
            evening.Type("35");
            evening.Click("Start");
        });
        Assert.Equal(("2 35", false), (Bets, Table.IsOpen));
    }

    [Fact]
    public void Enter_first_confirms_a_typed_amount_and_then_plays()
    {
        using var evening = Evening.At("Bingo");
        evening.Click("table1");
        evening.Click("input2");
        evening.Type("35");
        evening.Press(Key.Enter);
        Assert.Equal(("2 35", true), (Bets, Table.IsOpen));
        evening.Press(Key.Enter);
        Assert.False(Table.IsOpen);
    }

    [Fact]
    public void A_click_on_Play_that_ends_the_typing_of_a_refused_amount_does_not_play()
    {
        using var evening = Evening.At("Bingo");
        evening.Click("table1");
        evening.Click("input2");
        evening.Type("3000");
        // This click ends the typing, and the refusal of 3000 cancels its effect as a click on
        // Play. The stake of 2 survives, so the second click does start a hand.
        evening.Click("Start");
        Assert.Equal(("2", "Max Bet Limit 2000", true), (Bets, Table.Alerts.Message, Table.IsOpen));
        evening.Click("Start");
        Assert.False(Table.IsOpen);
    }

    [Fact]
    public void A_typed_amount_waits_for_the_player_to_accept_a_top_up()
    {
        using var evening = Evening.At("Bingo", 20);
        evening.Click("input2");
        evening.Type("35");
        // The typed 35 exceeds the 20 on the table but not the 70 after the top-up. Enter leaves
        // it in the field with the request to accept, and Refresh then places it without another
        // Enter.
        evening.House.TopUp(50);
        evening.Seconds(0.2);
        evening.Press(Key.Enter);
        Assert.Equal(("", "35", "Accept Refresh Amount"), (Bets, Table.m_gTicket[1].Input.Text, Table.Alerts.Message));
        evening.Click("Refresh");
        Assert.Equal(("0 35", "", ""), (Bets, Table.m_gTicket[1].Input.Text, Table.Alerts.Message));
    }

    [Fact]
    public void Enter_presses_the_selected_ticket_once_and_then_plays()
    {
        using var evening = Evening.At("Bingo");
        // The limit of 60 makes a broken tab order fail with a message instead of looping for
        // ever. Selection.Current may still be null before the first Tab.
        for (var tabs = 0; Selection.Current?.Name != "table3"; tabs++)
        {
            Assert.True(tabs < 60, "Tab never comes to the ticket");
            evening.Press(Key.Tab);
        }
        evening.Press(Key.Enter);
        Assert.Equal(("0 0 2", true), (Bets, Table.IsOpen));
        evening.Press(Key.Enter);
        Assert.Equal(("0 0 2", false), (Bets, Table.IsOpen));
    }

    [Fact]
    public void Escape_discards_a_typed_amount()
    {
        using var evening = Evening.At("Bingo");
        evening.Click("input2");
        evening.Type("35");
        evening.Press(Key.Escape);
        Assert.Equal(("", ""), (Bets, Table.m_gTicket[1].Input.Text));
    }

    [Fact]
    public void The_arrow_keys_move_through_an_empty_field()
    {
        using var evening = Evening.At("Bingo");
        evening.Click("table1");
        evening.Press(Key.Right);
        Assert.Equal("input1", Selection.Current!.Name);
        evening.Press(Key.Right);
        Assert.Equal("table2", Selection.Current!.Name);
    }

    [Fact]
    public void Keys_do_nothing_while_a_window_is_open()
    {
        using var evening = Evening.At("Bingo");
        evening.Press(Key.Digit1);
        evening.Click("Rules");
        // Digit2 would add a stake, C would clear them and Enter would play, so an unchanged "2"
        // on an open table rules out all three. Once Escape has closed the window, C works again.
        foreach (var key in (Key[])[Key.Digit2, Key.C, Key.Enter])
            evening.Press(key);
        Assert.Equal(("2", true), (Bets, Table.IsOpen));
        evening.Press(Key.Escape);
        evening.Press(Key.C);
        Assert.Equal("", Bets);
    }

    [Fact]
    public void Top_ups_add_up_and_block_betting_until_they_are_accepted()
    {
        using var evening = Evening.At("Bingo", 100);
        evening.House.TopUp(50);
        evening.House.TopUp(20);
        evening.Seconds(0.2);
        Do(evening, "1");
        Assert.Equal(("", "Accept Refresh Amount"), (Bets, Table.Alerts.Message));
        Do(evening, "Refresh 1");
        // 100 + 50 + 20 makes 170, less 2 for the tap after Refresh. The tap before it must cost
        // nothing.
        Assert.Equal(168, Table.ShownBalance);
    }
}
