/*
 * Checks the European cloth: its spots, what it pays back, and which bets it accepts. Accept puts
 * a bet into the book and returns null, or returns something else if it refuses.
 */
using Salon.Rules;
using static Salon.Rules.BetType;

namespace Salon.Rules.Tests.Games.Roulette;

public class RouletteClothTests
{
    static readonly RouletteCloth Cloth = RouletteCloth.European;

    [Fact]
    public void The_european_cloth_has_157_spots_on_its_37_numbers()
    {
        Assert.Equal(157, Cloth.Spots.Length);
        Assert.All(Cloth.Spots, spot => Assert.All(spot.Numbers, number => Assert.InRange(number, 0, 36)));
        Assert.All(Cloth.Spots, spot => Assert.Equal(5000 * spot.Numbers.Length, spot.MaxBet));
    }

    /// <summary>
    /// A stake of 36 on n numbers pays 36 × 36 / n on each of them, so the sum over the 37 results
    /// is the same for every spot. The stakes for them are 37 × 36, which makes the return 36 / 37.
    /// </summary>
    [Fact]
    public void No_bet_is_better_than_another()
    {
        foreach (var spot in Cloth.Spots)
        {
            var book = new BetBook(Cloth.StraightMax);
            Assert.Null(Cloth.Accept(book, spot.Kind, spot.Position, 36));
            Assert.Equal(36 * 36, Enumerable.Range(0, 37).Sum(number => Cloth.PaysBack(book, number)));
        }
    }

    [Fact]
    public void All_winning_bets_are_paid()
    {
        var book = new BetBook(Cloth.StraightMax);
        Cloth.Accept(book, STRAIGHT, 7, 10);
        Cloth.Accept(book, OTHER, 1, 100);
        Cloth.Accept(book, OTHER, 3, 50);
        // The straight bet returns 10 × 36 = 360 and the first outside bet 100 × 2 = 200, stakes
        // included. The third bet loses.
        Assert.Equal(360 + 200, Cloth.PaysBack(book, 7));
        Assert.Equal(0, Cloth.PaysBack(book, 0));
    }

    /// <summary>
    /// A straight bet of 1 is below the smallest chip, and 5001 is one above the maximum of its
    /// spot.
    /// </summary>
    [Theory]
    [InlineData(ZERO, 1, 10)]
    [InlineData((BetType)11, 1, 10)]
    [InlineData(STRAIGHT, 37, 10)]
    [InlineData(STRAIGHT, 7, 0)]
    [InlineData(STRAIGHT, 7, 1)]
    [InlineData(STRAIGHT, 7, -10)]
    [InlineData(STRAIGHT, 7, 10.5)]
    [InlineData(STRAIGHT, 7, double.NaN)]
    [InlineData(STRAIGHT, 7, double.PositiveInfinity)]
    [InlineData(STRAIGHT, 7, 5001)]
    public void Refuses_bets_that_no_table_offers(BetType kind, int position, double amount) =>
        Assert.NotNull(Cloth.Accept(new BetBook(Cloth.StraightMax), kind, position, amount));

    [Fact]
    public void Limits_hold_for_all_bets_together()
    {
        var book = new BetBook(Cloth.StraightMax);
        Assert.Null(Cloth.Accept(book, STRAIGHT, 7, 3000));
        // Either bet would be fine by itself, but together they put 6000 on a spot that takes
        // 5000.
        Assert.NotNull(Cloth.Accept(book, STRAIGHT, 7, 3000));
        Assert.Null(Cloth.Accept(book, SPLIT, 3, 10000));
        // 15,000 is the maximum for three numbers, so the refusal comes from what already lies on
        // them.
        Assert.NotNull(Cloth.Accept(book, STREET, 3, 15000));
    }
}
