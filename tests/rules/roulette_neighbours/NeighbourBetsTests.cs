/*
 * Checks the groups of wheel neighbours behind each key, and that every spot of that cloth has the
 * same expected return.
 */
using Salon.Rules.RouletteNeighbours;

namespace Salon.Rules.Tests.Games.RouletteNeighbours;

public class NeighbourBetsTests
{
    /// <summary>
    /// The numbers come sorted, not in wheel order; 0, 26 and 32 need neighbours from across the
    /// wheel's seam.
    /// </summary>
    [Theory]
    [InlineData(0, "0 3 15 26 32")]
    [InlineData(10, "5 8 10 23 24")]
    [InlineData(26, "0 3 26 32 35")]
    [InlineData(32, "0 15 19 26 32")]
    [InlineData(40, "")]
    public void A_number_brings_two_neighbours_on_each_side(int key, string numbers) =>
        Assert.Equal(numbers, string.Join(' ', NeighbourBets.Of(key)));

    [Fact]
    public void The_calls_share_the_wheel() =>
        Assert.Equal(NeighbourRules.Cloth.Numbers, Enumerable.Range(37, 3).SelectMany(key => NeighbourBets.Of(key)).Order());

    /// <summary>
    /// A spot of five numbers, for example, must return 7.2.
    /// </summary>
    [Fact]
    public void Every_spot_returns_36_of_37() =>
        Assert.All(NeighbourRules.Cloth.Spots, spot => Assert.Equal(36, spot.Returns * spot.Numbers.Length));
}
