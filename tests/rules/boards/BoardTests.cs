/*
 * Checks the stakes on a board, the drawing by weights, and the BoardReturns check on which other
 * tests rely.
 */
namespace Salon.Rules.Tests;

public class BoardTests
{
    static readonly Odds Multiplier = Odds.Of((1, 96), (2, 3), (3, 1));

    [Fact]
    public void Stakes_keep_their_order_and_total()
    {
        var stakes = new Stakes<string>();
        // The stake on c falls to 0 and disappears. Since a is removed and staked again, it moves
        // behind b: doubled, they are 20 and 6, together 26.
        foreach (var (key, amount) in new[] { ("a", 5), ("b", 10), ("c", 2), ("a", 5), ("c", -2) })
            stakes.Add(key, amount);
        Assert.Equal(10, stakes.Remove("a"));
        stakes.Add("a", 3);

        stakes.Double();

        Assert.Equal([new("b", 20), new("a", 6)], stakes.ToList());
        Assert.Equal((26, 0, 0), (stakes.Total, stakes["c"], stakes.Remove("c")));
    }

    [Fact]
    public void Results_are_drawn_according_to_their_weights()
    {
        var chance = new Random(3);

        var counts = Enumerable.Range(0, 100_000).CountBy(_ => Multiplier.Draw(chance)).ToDictionary();

        // Compares each count with its expected share. The rarest value, 3, should come about
        // 1,000 times.
        Assert.All(Multiplier.Values, value => Assert.InRange(counts[value] / 100_000.0 / Multiplier.ChanceOf(value), 0.9, 1.1));
    }

    /// <summary>
    /// The multiplier averages 0.96 + 0.06 + 0.03 = 1.05, and 7 comes once in ten draws. So 7
    /// returns 0.735, 9 returns 0.945 and 9.6 returns 1.008, just above the limit.
    /// </summary>
    [Theory]
    [InlineData(7, false)]
    [InlineData(9, true)]
    [InlineData(9.6, false)]
    public void The_check_of_returns_finds_spots_that_pay_too_little_or_too_much(double paid, bool isFair)
    {
        var spot = new Spot(1, "7", 1, 10, numbers => numbers[0] == 7 ? paid * numbers[1] : 0);

        var failure = Record.Exception(() => BoardReturns.Check(new Board([spot], 1, 10), Odds.Even(10), Multiplier));

        Assert.Equal(isFair, failure == null);
        Assert.Equal(paid * 0.105, BoardReturns.Of(spot, Odds.Even(10), Multiplier), 9);
    }
}
