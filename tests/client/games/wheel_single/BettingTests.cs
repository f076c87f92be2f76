/*
 * Plays the betting half of a round in the SingleChance room with clicks, keys and touches, and
 * checks the chips, the balance and the notices. Each test opens the room with Evening.At, moves
 * chips in it and reads the outcome through Bets, Alert and Table, which name no evening and so
 * speak of the room that is open. Bets lists the stakes as spot:amount pairs. Notices fade and
 * held buttons repeat by the evening's clock, so Seconds has to run before such effects can be
 * read.
 */
using Salon.Client.Tests.Games.Wheel;
using Salon.Engine;
using static Salon.Client.Tests.Games.Wheel.WheelWords;

namespace Salon.Client.Tests.Games.WheelSingle;

public class BettingTests
{
    const string Room = "SingleChance";
    /// <summary>
    /// The two fields are numbered on from the numbers 0 to 9, so one list of bets holds both
    /// kinds. A chip here is one bet, whereas the AllEven button lays a chip on each even number.
    /// </summary>
    const int Even = 10, Odd = 11;

    [Fact]
    public void Chips_add_up_on_their_spots_and_come_back_by_right_click_and_clear()
    {
        using var evening = Evening.At(Room, balance: 1000.5);
        Assert.Equal("Welcome, ANN", evening.Text("playerIDLabel"));
        evening.Click(WheelPlay.SpotAt(3));
        Assert.Equal("Please select a Chip before placing bets!", Alert);

        evening.PlaceOn(50, 3, Odd, 3);
        evening.Press(Key.Pad9);
        evening.Seconds(1);
        Assert.Equal(("3:100 11:50 9:50", 200, 800.5), (Bets, evening.Drawn.Stake, evening.Drawn.Balance));

        // The right click takes the whole 100 off spot 3, not just one chip of 50. That leaves 100
        // staked and 900.5 in hand; D doubles the stake for another 100, hence 800.5.
        evening.Click(WheelPlay.SpotAt(3), MouseButton.Right);
        evening.Press(Key.D);
        Assert.Equal(("11:100 9:100", 800.5), (Bets, Table.ShownBalance));

        evening.Press(Key.C);
        evening.Seconds(1);
        Assert.Equal(("", 0, 1000.5), (Bets, evening.Drawn.Stake, evening.Drawn.Balance));
        Assert.False(WheelPlay.CanPress("Clear") || WheelPlay.CanPress("Double"));
    }

    /// Moves: a chip and its spot, "x2", "odd". The last move is refused.
    [Theory]
    [InlineData(9000, "500@1 500@1 5@1", "Maximum play amount is 1000 Board Bet position")]
    [InlineData(9000, "500@1 100@1 500@1", "Will Reach Max Bet Limit With This Chip, So Try With Another Chip!")]
    [InlineData(9000, "500@1 500@3 500@5 500@7 500@9 x2 5@0", "Total Max Bet Limit Reached!")]
    [InlineData(9000, "500@1 500@3 500@5 500@7 x2 500@9 100@0 500@2",
        "Will Reach Max Total Bet Limit With This Chip, So Please Choose Another Chip")]
    [InlineData(9000, "500@1 500@3 500@5 500@7 x2 500@9 100@0 500@0",
        "Will Reach Total Max Bet Limit With This Chip, So Try With Another Chip!")]
    [InlineData(9000, "500@1 100@1 x2", "Max Bet limit would be exceeded for one or more bets")]
    [InlineData(9000, "500@0 odd x2", "Double Bet Can't be done, due to Max Bet Limit ")]
    [InlineData(9000, "500@0 odd odd", "Odd/Even Bet Can't be done, due to Max Bet Limit ")]
    [InlineData(59, "10@1 10@2 10@2 x2", "Insufficient balance to Double")]
    [InlineData(55, "10@0 odd", "Insufficient balance to Bet on multiple Numbers at a Time!")]
    [InlineData(49.9, "50@0", "Insufficient Balance To Place Bet")]
    public void A_refused_move_says_why_and_moves_nothing(double balance, string moves, string why)
    {
        using var evening = Evening.At(Room, balance);
        var all = moves.Split(' ');
        // The sums hold only if these moves are all accepted: 500 on four numbers doubled is 4000,
        // the next 500 and 100 make 4600, and a last 500 would pass 5000. The wording of that
        // refusal depends on the spot, since 2 is still empty and 0 already holds 100.
        Array.ForEach(all[..^1], Make);
        var before = (Bets, Table.ShownBalance);

        // The poor rows miss narrowly: from 59, three chips of 10 leave 29 where doubling costs
        // 30, and from 55, one chip leaves 45 where five odd numbers cost 50.
        Make(all[^1]);

        Assert.Equal((why, before), (Alert, (Bets, Table.ShownBalance)));
        // Money must be either in hand or on the table. The comparison stops at two decimals
        // because a balance such as 49.9 has no exact binary form.
        Assert.Equal(balance, Table.ShownBalance + Table.totalBet, 2);

        void Make(string move)
        {
            if (move.Split('@') is [var chip, var spot])
                evening.PlaceOn(int.Parse(chip), int.Parse(spot));
            else
                evening.Click(move == "x2" ? "Double" : "AllOdd");
        }
    }

    [Fact]
    public void A_failed_check_makes_way_for_the_next_chip_and_other_messages_stay_ten_seconds()
    {
        using var evening = Evening.At(Room, balance: 20);
        evening.PlaceOn(50, 1);
        // A chip that fits the balance of 20 wipes the refusal of the 50 at once, without any time
        // passing.
        evening.PlaceOn(5, 1);
        Assert.Equal("", Alert);

        evening.Click("Clear");
        evening.PlaceOn(50, 1);
        evening.Click("Spin");
        evening.Seconds(9.5);
        Assert.Equal("Minimum bet amount is: 5", Alert);
        evening.Seconds(0.6);
        Assert.Equal("", Alert);
    }

    [Fact]
    public void The_even_field_lights_and_pays_without_zero_while_the_button_lays_a_chip_there()
    {
        using var evening = Evening.At(Room, balance: 1000);
        evening.PlaceOn(100, Even);
        Assert.Equal([2, 4, 6, 8], Table.betRegions.Where(spot => spot.Light!.IsHovered).Select(spot => spot.BetPosNumber));
        Assert.Equal(0, evening.PlayTo("0-0").Win);
        evening.AwaitBetting();
        // AwaitBetting has the old bet charged again, so no new chip is needed. The 100 spreads
        // over four numbers as 25 each, and a number pays nine times its stake: 25 x 9 = 225.
        Assert.Equal(225, evening.PlayTo("4-0").Win);

        evening.AwaitBetting();
        evening.Click("AllEven");
        Assert.Equal("10:100 0:100 2:100 4:100 6:100 8:100", Bets);
    }

    [Fact]
    public void A_held_button_lays_a_chip_every_half_second_and_a_held_finger_takes_them_back()
    {
        using var evening = Evening.At(Room);
        evening.Frame = TimeSpan.FromSeconds(0.02);
        evening.PlaceOn(5, 4);
        InputFeed.Button(MouseButton.Left, true);
        // The click before laid one chip; the hold adds one when pressed, one at 0.5 and one at
        // 1.0 seconds, so 4 x 5 = 20. The second after the release shows that the repeating has
        // ended.
        evening.Seconds(1.2);
        InputFeed.Button(MouseButton.Left, false);
        evening.Seconds(1);
        Assert.Equal("4:20", Bets);

        evening.Touch("4", seconds: 0.8);
        Assert.Equal(("", 10_000), (Bets, Table.ShownBalance));
    }

    [Fact]
    public void An_open_window_keeps_keys_and_rail_from_the_bets_and_the_other_window_shut()
    {
        using var evening = Evening.At(Room);
        evening.PlaceOn(10, 2);
        evening.Click("History");
        // With the window shut, C would clear the bet, D would double it and Enter would start the
        // wheel.
        foreach (var key in (Key[])[Key.C, Key.D, Key.Enter, Key.Digit5])
            evening.Press(key);
        evening.Click("Spin");
        Table.ShowRules();
        Assert.Equal(("2:10", false, false), (Bets, Table.bIsWheelRotating, TestHost.Sees("RulesWindow")));

        evening.Press(Key.Escape);
        evening.Press(Key.Enter);
        Assert.True(Table.bIsWheelRotating);
    }
}
