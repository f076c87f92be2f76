/*
 * Lays chips on the board of the double wheel and checks which stakes, alerts and balance come of
 * them. A trial opens an Evening at the room, acts on it by spot, key or button, and then reads
 * the shared Table through the helpers of DigitTrials. No wheel result is needed here, because the
 * limits bite while bets are being placed or doubled.
 */
using Salon.Client.Tests.Games.Digits;
using Salon.Client.WheelDouble;
using Salon.Engine;
using static Salon.Client.Tests.Games.Digits.DigitTrials;
using static Salon.Client.WheelDouble.DCAllBets.BetType;

namespace Salon.Client.Tests.Games.WheelDouble;

public class DoubleBoardTests
{
    const string Room = "DoubleChance";

    [Fact]
    public void Digits_are_sent_first_in_the_order_of_placing_and_each_number_once()
    {
        using var evening = Evening.At(Room);
        evening.PlaceOn(STRAIGHT, 5, 5, 5);
        evening.PlaceOn(CORNER, 2, 5);
        evening.Press(Key.Pad5);
        evening.Press(Key.Digit5);

        evening.Click("Spin");

        // Number 5 holds two chips of 5 and one 2 from its column, so 12, while 15 to 95 hold 2
        // each.
        var column = Enumerable.Range(1, 9).Select(i => $"1/{i}5:2");
        Assert.Equal(string.Join(' ', ["5/5:2", "2/5:2", "1/5:12", .. column]), Assert.Single(evening.SentBets()));
    }

    /// <summary>
    /// Straight stops at 1000, line and split at 5000. A second line chip of 3000 is cut to 2000,
    /// but a split chip that doesn't fit is refused whole, so 3000 stays.
    /// </summary>
    [Theory]
    [InlineData(STRAIGHT, new[] { 3000 }, 1000, "")]
    [InlineData(STRAIGHT, new[] { 1000, 2 }, 1000, "Max Bet Limit Will Reach!")]
    [InlineData(LINE, new[] { 3000, 3000, 2 }, 5000, "")]
    [InlineData(SPLIT, new[] { 3000, 3000 }, 3000, "Will Reach Max Bet Limit With This Chip, So Try With Another Chip!")]
    [InlineData(SPLIT, new[] { 3000, 1000, 1000, 2 }, 5000, "Maximum play amount is 5000 Board Bet position")]
    public void A_chip_is_cut_to_the_room_left_but_not_on_andar(DCAllBets.BetType kind, int[] chips, int staked, string alert)
    {
        using var evening = Evening.At(Room);

        foreach (var chip in chips)
            evening.PlaceOn(kind, chip, 4);

        Assert.Equal((alert, staked, 10_000 - staked), (Alert, StakeOn(kind, 4), Table.ShownBalance));
    }

    /// <summary>
    /// The chip is cut to the whole 50 that a balance of 50.5 can pay, and 0.5 is left over.
    /// </summary>
    [Theory]
    [InlineData("DoubleChance")]
    [InlineData("DoubleChanceTimer")]
    public void A_chip_that_is_cut_never_takes_more_than_the_balance(string room)
    {
        using var evening = Evening.At(room, balance: 50.5, second: 3);
        evening.PlaceOn(STRAIGHT, 3000, 4);
        Assert.Equal((50, 0.5), (StakeOn(STRAIGHT, 4), Table.ShownBalance));
    }

    [Fact]
    public void A_row_passes_a_full_number_by_and_leaves_what_has_joined_another_bet()
    {
        using var evening = Evening.At(Room);
        evening.PlaceOn(STRAIGHT, 1000, 31);
        evening.PlaceOn(STRAIGHT, 5, 32);
        evening.PlaceOn(STREET, 10, 3);
        // Row 3 covers 30 to 39. Number 31 is full at 1000, 32 grows to 15 and the other eight get
        // 10 each: 1000 + 15 + 80 = 1095.
        Assert.Equal(("", 1095), (Alert, Table.totalBet));

        evening.RightClick(STREET, 3);

        // Taking the row back returns only the eight untouched tens. The 10 on 32 has merged with
        // the older 5 and stays, so 10,000 - 1015 = 8985.
        Assert.Equal((1000, 15, 0, 8985), (StakeOn(STRAIGHT, 31), StakeOn(STRAIGHT, 32), StakeOn(STRAIGHT, 33), Table.ShownBalance));
    }

    /// <summary>
    /// Doubling 300 needs another 300: 600 leaves just that, 550 leaves 250. In the last case money
    /// suffices, but 1200 would pass the 1000 of the spot.
    /// </summary>
    [Theory]
    [InlineData(600, new[] { 100, 100, 100 }, 600, "")]
    [InlineData(550, new[] { 100, 100, 100 }, 300, "Insufficient Balance!")]
    [InlineData(5000, new[] { 500, 100 }, 600, "Spot play is exceeding maximum play amount  1000 for Board Bets")]
    public void Doubling_needs_the_balance_and_room_on_every_spot(int balance, int[] chips, int staked, string alert)
    {
        using var evening = Evening.At(Room, balance);
        foreach (var chip in chips)
            evening.PlaceOn(STRAIGHT, chip, 4);

        evening.Click("Double");

        Assert.Equal((alert, staked, balance - staked), (Alert, StakeOn(STRAIGHT, 4), Table.ShownBalance));
    }

    [Fact]
    public void Half_the_limit_of_the_table_cannot_be_doubled()
    {
        using var evening = Evening.At(Room, 500_000);
        // Ten rows of ten numbers at 1000 make 100,000. The other 400,000 would pay for doubling,
        // so the refusal can't come from the balance.
        evening.PlaceOn(STREET, 1000, [.. Enumerable.Range(0, 10).Cast<object>()]);

        evening.Press(Key.D);

        Assert.Equal(("Spot play Reached MaxBet ", 100_000), (Alert, Table.totalBet));
        Assert.Empty(Evening.BadTexts());
    }
}
