/*
 * Plays the three-ring wheel's betting board through its own clicks, keys and touches, and checks
 * how chips, limits, hundreds and random picks behave. Each test opens an evening at the table,
 * acts, and then reads the table's state, the alert or the bets that went out; a using declaration
 * closes the evening again. The board shows one hundred of the triple numbers at a time, so a test
 * must click the right hundred before it touches a triple number, row or pick. The expected
 * amounts follow from the chip times the count of numbers covered.
 */
using System.Diagnostics;
using Salon.Client.Tests.Games.Digits;
using Salon.Client.WheelTriple;
using Salon.Engine;
using static Salon.Client.Tests.Games.Digits.DigitTrials;
using static Salon.Client.WheelTriple.TripleWheelBets.BetType;

namespace Salon.Client.Tests.Games.WheelTriple;

public class TripleBoardTests
{
    const string Room = "TripleWheel";

    [Fact]
    public void Rows_and_columns_are_sent_as_their_numbers_after_the_single_digits()
    {
        // The order of placing differs on purpose from the order of sending. The row lays 10 on 0
        // to 9 and the single chip raises 3 to 20; the column lays 2 on 505, 515 and so on to 595,
        // and the chip of 5 raises 515 to 7. The key 7 uses the last chip taken, 10, and its
        // single digit still goes out first.
        using var evening = Evening.At(Room);
        evening.Click("Hundred5");
        evening.PlaceOn(TRIPLECOL, 2, 505);
        evening.PlaceOn(TRIPLE, 5, 515);
        evening.PlaceOn(ROW, 10, 0);
        evening.PlaceOn(COMBO, 10, 3);
        evening.Press(Key.Digit7);

        evening.Press(Key.Enter);

        var row = Enumerable.Range(0, 10).Select(i => $"3/{i}:{(i == 3 ? 20 : 10)}");
        var column = Enumerable.Range(0, 10).Select(i => $"6/5{i}5:{(i == 1 ? 7 : 2)}");
        Assert.Equal(string.Join(' ', ["2/7:10", .. row, .. column]), Assert.Single(evening.SentBets()));
    }

    [Fact]
    public void What_lies_in_a_hundred_out_of_sight_is_kept_doubled_played_repeated_and_cleared()
    {
        // The row lays 5 on each number from 530 to 539, 50 in all, and leaves 950.
        using var evening = Evening.At(Room, balance: 1000);
        evening.Click("Hundred5");
        evening.PlaceOn(TRIPLEROW, 5, 3);
        evening.Click("Hundred7");
        Assert.Equal((0, "734"), (StakeOn(TRIPLE, 734), Evening.DigitSpot(TRIPLE, 734).Cells[0].Number.Text));

        // Doubling must reach the hidden hundred too: 10 on each number, 100 in all, leaves 900.
        // The hit on 534 pays 10 times 900, doubled by the closing 1 of the result, so 18,000 is
        // won and 900 + 18,000 is shown.
        evening.Press(Key.D);
        evening.TurnRingsTo("5-3-4-1");
        Assert.Equal((18000, 18900), (Table.lastWin!.Won, Table.ShownBalance));

        // Rebet is taken from another hundred, to show that it brings the board back to the 500s,
        // where the bets lie. Clearing from the 900s then has to return the full 100.
        evening.Click("Hundred0");
        evening.RebetWhenOffered();
        Assert.Equal((500, 10), (ChangeBetPositions.tripleRange, StakeOn(TRIPLE, 534)));
        evening.Click("Hundred9");
        evening.Press(Key.C);
        Assert.Equal((0, 18_900), (Table.totalBet, Table.ShownBalance));
    }

    /// <summary>
    /// The limit on one triple number is 100. A chip of 500 breaks it alone, 90 + 20 and 2 + 100
    /// would pass it, and a number that already holds 100 has another message. The chip of 3000 is
    /// over the limit as well as the balance of 1000, and the balance is what the player is told
    /// about.
    /// </summary>
    [Theory]
    [InlineData(new[] { 500 }, 0, "Maximum play amount is 100 Board Bet position")]
    [InlineData(new[] { 50, 20, 20, 20 }, 90, "Will Reach Max Bet Limit With This Chip, So Try With Another Chip!")]
    [InlineData(new[] { 2, 100 }, 2, "Will Reach Total Max Bet Limit With This Chip, So Try With Another Chip!")]
    [InlineData(new[] { 100, 2 }, 100, "Max Bet Limit Reached for some!")]
    [InlineData(new[] { 3000 }, 0, "Insufficient Balance To Place Bet")]
    public void A_refused_chip_moves_nothing(int[] chips, int staked, string alert)
    {
        using var evening = Evening.At(Room, balance: 1000);

        foreach (var chip in chips)
            evening.PlaceOn(TRIPLE, chip, 57);

        // The stake and the balance are compared together, so a refused chip that was charged
        // without being laid would fail here.
        Assert.Equal((alert, staked, 1000 - staked), (Alert, StakeOn(TRIPLE, 57), Table.ShownBalance));
    }

    [Fact]
    public void A_right_click_or_a_long_touch_takes_back_all_of_a_number_and_what_a_row_has_laid()
    {
        using var evening = Evening.At(Room, balance: 1000);
        // 20 goes on the two numbers and 50 on the row, which leaves 930. The tooltip sums the
        // row's ten numbers, 10 × 5 plus the earlier 10 on 31, and leaves out 88.
        evening.PlaceOn(COMBO, 10, 31, 88);
        evening.PlaceOn(ROW, 5, 3);
        Assert.Equal("60", evening.Text("Tooltip"));

        evening.RightClick(COMBO, 32);
        Assert.Equal((0, 5, 935), (StakeOn(COMBO, 32), StakeOn(COMBO, 33), Table.ShownBalance));
        // 31 had a chip before the row came, so it keeps its whole 15. The eight other numbers
        // that still hold 5 return 40 and 88 returns 10: 935 + 50 = 985.
        evening.RightClick(ROW, 3);
        evening.Touch("88", seconds: 0.7);

        Assert.Equal((15, 0, 0, 985), (StakeOn(COMBO, 31), StakeOn(COMBO, 33), StakeOn(COMBO, 88), Table.ShownBalance));
    }

    [Fact]
    public void A_chip_is_seen_to_land_before_the_tooltip_covers_it()
    {
        using var evening = Evening.At(Room);
        evening.PlaceOn(COMBO, 10, 31);
        var plate = TestHost.Shown("Tooltip").Child("Plate")!;

        // The two waits bracket the delay: the plate is still hidden after 0.4 seconds and must be
        // up by 0.9.
        evening.Seconds(0.4);
        Assert.False(plate.Active);
        evening.Seconds(0.5);

        Assert.Equal((true, "10"), (plate.Active, evening.Text("Tooltip")));
    }

    [Fact]
    public void A_random_pick_replaces_the_bets_of_its_own_board_and_hundred()
    {
        using var evening = Evening.At(Room, balance: 1000);
        evening.PlaceOn(COMBO, 10, 1);
        evening.PlaceOn(TRIPLE, 10, 1);
        evening.Click("Hundred2");

        // The second pick replaces the first, so only five numbers hold 2 and the balance falls
        // from 980 to 970. The chips on 1 lie on the other board and in another hundred and are
        // left alone.
        evening.PlaceOn(TRIPLE, 2, "t75t", "t5t");

        Assert.Equal(5, Enumerable.Range(200, 100).Count(number => StakeOn(TRIPLE, number) == 2));
        Assert.Equal(970, Table.ShownBalance);
        // A right click on a pick takes back only what that same pick laid. The other triple pick
        // was not the last one used, and the pair board holds a chip laid by hand, so neither
        // click returns anything.
        evening.RightClick(TRIPLE, "t10t");
        evening.RightClick(COMBO, "t5");
        Assert.Equal(970, Table.ShownBalance);
        evening.RightClick(TRIPLE, "t5t");
        Assert.Equal(980, Table.ShownBalance);
    }

    [Fact]
    public void A_random_pick_that_cannot_be_placed_leaves_the_board_as_it_is()
    {
        using var evening = Evening.At(Room, balance: 1_000_000);
        // Five numbers at 10 make 50. The second pick would put 500 on each number, above the
        // limit of 100, and must be refused before the old pick is lifted.
        evening.PlaceOn(TRIPLE, 10, "t5t");
        evening.PlaceOn(TRIPLE, 500, "t5t");
        Assert.Equal(("Maximum play amount is 100 Board Bet position", 50), (Alert, Table.totalBet));

        object[] rows = [.. Enumerable.Range(0, 10).Cast<object>()];
        // This fills 900 triple numbers and 90 pairs beside the five picked ones, 995 spots in
        // all. Swapping five for fifty would make 1,040, which is too many, so the total stays at
        // 50 + 1800 + 180.
        for (var hundred = 9; hundred > 0; hundred--)
        {
            evening.Click($"Hundred{hundred}");
            evening.PlaceOn(TRIPLEROW, 2, rows);
        }
        evening.PlaceOn(COMBO, 2, [.. Enumerable.Range(0, 90).Cast<object>()]);
        evening.Click("Hundred0");
        evening.PlaceOn(TRIPLE, 2, "t50t");

        Assert.Equal(("Max Bet Limit Reached!", 50 + 1800 + 180), (Alert, Table.totalBet));
    }

    [Fact]
    public void Once_the_keys_have_pressed_a_random_pick_Enter_spins()
    {
        using var evening = Evening.At(Room, balance: 1000);
        evening.Click("10-Chip");
        // Tab is pressed until the pick has the focus, so the test does not depend on how many
        // controls come before it.
        while (Selection.Current?.Name != "t5")
            evening.Press(Key.Tab);

        // The first Enter presses the focused pick, five numbers at 10, and sends nothing. The
        // second must spin instead of picking again, which the unchanged total of 50 shows.
        evening.Press(Key.Enter);
        Assert.Equal((50, 0), (Table.totalBet, evening.SentBets().Count));
        evening.Press(Key.Enter);

        Assert.Equal((50, 1), (Table.totalBet, evening.SentBets().Count));
    }

    [Fact]
    public void The_fullest_board_reaches_the_house_and_takes_no_further_spot()
    {
        using var evening = Evening.At(Room, balance: 1_000_000);
        // Ten chips of 1000 on each digit make 100,000, and the pair rows add another 100,000. The
        // hundreds have room for 890 numbers at 100, because 10 + 100 + 890 fills the 1,000 spots.
        // The last row of the 100s is therefore refused and the total is 289,000 instead of
        // 290,000.
        for (var i = 0; i < 10; i++)
            evening.PlaceOn(INNER, 1000, [.. Enumerable.Repeat<object>(i, 10)]);
        object[] rows = [.. Enumerable.Range(0, 10).Cast<object>()];
        evening.PlaceOn(ROW, 1000, rows);
        for (var hundred = 9; hundred > 0; hundred--)
        {
            evening.Click($"Hundred{hundred}");
            evening.PlaceOn(TRIPLEROW, 100, rows);
        }
        Assert.Equal(("Max Bet Limit Reached!", 289_000), (Alert, Table.totalBet));
        // The quickest of five tries is measured, so that a pause of the machine does not fail the
        // test. Taking a row off the full board and laying it again must fit into two frames of 16
        // milliseconds.
        var quickest = Enumerable.Range(0, 5).Min(_ =>
        {
            var watch = Stopwatch.StartNew();
            evening.RightClick(TRIPLEROW, 0);
            evening.PlaceOn(TRIPLEROW, 100, 0);
            return watch.Elapsed;
        });
        Assert.InRange(quickest.TotalMilliseconds, 0, 2 * 16);

        evening.TurnRingsTo("9-9-9-0");

        // Each kind of bet wins 90,000 on 9-9-9: 10,000 × 9 on the digit, 1000 × 90 on the pair
        // and 100 × 900 on the triple.
        Assert.Equal(1_000_000 - 289_000 + 3 * 90_000, evening.House.Balance);
        Assert.Equal(evening.House.Balance, Table.ShownBalance);
    }
}
