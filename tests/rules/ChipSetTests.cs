/*
 * Checks how ChipSet.Roulette.Split turns an amount into chips, largest first, and that it copes
 * with amounts no table would see.
 */
using Salon.Rules;

namespace Salon.Rules.Tests;

public class ChipSetTests
{
    /// <summary>
    /// What is left below the smallest chip still gets one: 13 gives 10 and 2, and the remaining 1
    /// becomes another 2. Even 0 gives one chip.
    /// </summary>
    [Theory]
    [InlineData(3555, new double[] { 3000, 500, 50, 5 })]
    [InlineData(6000, new double[] { 3000, 3000 })]
    [InlineData(13, new double[] { 10, 2, 2 })]
    [InlineData(7, new double[] { 5, 2 })]
    [InlineData(1, new double[] { 2 })]
    [InlineData(0, new double[] { 2 })]
    public void A_stake_is_divided_into_chips(double amount, double[] chips) =>
        Assert.Equal(chips, ChipSet.Roulette.Split(amount));

    [Theory]
    [InlineData(1e300)]
    [InlineData(double.PositiveInfinity)]
    [InlineData(double.NaN)]
    [InlineData(-1e300)]
    public void Impossible_amounts_are_handled_too(double amount) =>
        Assert.InRange(ChipSet.Roulette.Split(amount).Count, 1, 200);
}
