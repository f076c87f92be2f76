/*
 * Pins down which numbers each bet covers, by kind and position, on the single-zero, double-zero,
 * timed double-zero and twelve-number layouts. The tests go through Covered and compare whole
 * sequences, so the order of the numbers counts too: ZERO 5 is 3, 0 and not 0, 3. Changing how
 * positions are numbered breaks these rows.
 */
using Salon.Rules;
using static Salon.Rules.BetType;

namespace Salon.Rules.Tests.Games.Roulette;

public class RouletteLayoutTests
{
    /// <summary>
    /// Splits count down the columns first: 1 to 11 pair n with n + 3 in the first column, 12
    /// starts the second with 2, 5, and 33 ends the third. From 34 they pair neighbours in a row:
    /// 34 is 1, 2, then 46 starts again with 2, 3, and 57 is 35, 36.
    /// </summary>
    [Theory]
    [InlineData(STRAIGHT, 0, new[] { 0 })]
    [InlineData(STRAIGHT, 36, new[] { 36 })]
    [InlineData(SPLIT, 1, new[] { 1, 4 })]
    [InlineData(SPLIT, 11, new[] { 31, 34 })]
    [InlineData(SPLIT, 12, new[] { 2, 5 })]
    [InlineData(SPLIT, 33, new[] { 33, 36 })]
    [InlineData(SPLIT, 34, new[] { 1, 2 })]
    [InlineData(SPLIT, 46, new[] { 2, 3 })]
    [InlineData(SPLIT, 57, new[] { 35, 36 })]
    [InlineData(STREET, 12, new[] { 34, 35, 36 })]
    [InlineData(CORNER, 1, new[] { 1, 2, 4, 5 })]
    [InlineData(CORNER, 12, new[] { 2, 3, 5, 6 })]
    [InlineData(CORNER, 22, new[] { 32, 33, 35, 36 })]
    [InlineData(ZERO, 1, new[] { 0, 37 })]
    [InlineData(ZERO, 5, new[] { 3, 0 })]
    [InlineData(ZERO, 8, new[] { 2, 0, 3 })]
    [InlineData(LINE, 11, new[] { 31, 32, 33, 34, 35, 36 })]
    [InlineData(DOZEN, 2, new[] { 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24 })]
    [InlineData(COLUMN, 2, new[] { 2, 5, 8, 11, 14, 17, 20, 23, 26, 29, 32, 35 })]
    [InlineData(OTHER, 1, new[] { 1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36 })]
    [InlineData(OTHER, 4, new[] { 1, 3, 5, 7, 9, 11, 13, 15, 17, 19, 21, 23, 25, 27, 29, 31, 33, 35 })]
    public void Single_zero(BetType kind, int position, int[] numbers) =>
        Assert.Equal(numbers, RouletteLayout.European.Covered(kind, position));

    /// <summary>
    /// An unknown bet gives an empty result, not an exception. The rows step just outside a range
    /// (splits run from 1 to 57), into gaps between valid ZERO positions, and to a kind that the
    /// enum doesn't define.
    /// </summary>
    [Theory]
    [InlineData(STRAIGHT, 37)]
    [InlineData(STRAIGHT, -1)]
    [InlineData(SPLIT, 0)]
    [InlineData(SPLIT, 58)]
    [InlineData(ZERO, 4)]
    [InlineData(ZERO, 7)]
    [InlineData(OTHER, 7)]
    [InlineData(COLORUP, 1)]
    [InlineData((BetType)99, 1)]
    public void No_such_bet(BetType kind, int position) =>
        Assert.Empty(RouletteLayout.European.Covered(kind, position));

    [Fact]
    public void Double_zero_has_its_own_number_and_on_the_timed_table_its_own_bets()
    {
        Assert.Equal(new[] { 37 }, RouletteLayout.American.Covered(STRAIGHT, 37));
        Assert.Equal(new[] { 3, 0 }, RouletteLayout.American.Covered(ZERO, 5));
        Assert.Equal(new[] { 3, 37 }, RouletteLayout.TimedAmerican.Covered(ZERO, 5));
        Assert.Equal(new[] { 0, 37, 1, 2, 3 }, RouletteLayout.TimedAmerican.Covered(ZERO, 9));
    }

    /// <summary>
    /// The same split order with four rows: three pairs per column, so 10 is the first pair within
    /// a row. A DOZEN spans six numbers here, and there is no zero to bet on.
    /// </summary>
    [Theory]
    [InlineData(SPLIT, 3, new[] { 7, 10 })]
    [InlineData(SPLIT, 4, new[] { 2, 5 })]
    [InlineData(SPLIT, 9, new[] { 9, 12 })]
    [InlineData(SPLIT, 10, new[] { 1, 2 })]
    [InlineData(SPLIT, 17, new[] { 11, 12 })]
    [InlineData(CORNER, 6, new[] { 8, 9, 11, 12 })]
    [InlineData(DOZEN, 2, new[] { 4, 5, 6, 7, 8, 9 })]
    [InlineData(COLUMN, 3, new[] { 3, 6, 9, 12 })]
    [InlineData(OTHER, 1, new[] { 1, 3, 5, 7, 9, 11 })]
    [InlineData(OTHER, 3, new[] { 2, 4, 6, 8, 10, 12 })]
    [InlineData(LINE, 1, new int[0])]
    [InlineData(ZERO, 1, new int[0])]
    [InlineData(STRAIGHT, 0, new int[0])]
    public void Twelve_numbers(BetType kind, int position, int[] numbers) =>
        Assert.Equal(numbers, RouletteLayout.Twelve.Covered(kind, position));
}
