/*
 * Checks the BetBook, which merges chips into bets and keeps, in Shares, how much lies on each
 * number. A bet is spread evenly over the numbers it covers, and the limits are judged by these
 * shares.
 */
using Salon.Rules;
using static Salon.Rules.BetType;

namespace Salon.Rules.Tests.Games.Roulette;

public class BetBookTests
{
    readonly BetBook book = new(straightMax: 10_000);

    [Fact]
    public void A_further_chip_raises_the_bet_of_its_spot()
    {
        Stake(STRAIGHT, 7, 5);
        Stake(OTHER, 1, 10);
        Stake(STRAIGHT, 7, 5);
        Assert.Equal([(STRAIGHT, 10.0), (OTHER, 10.0)], book.Bets.Select(bet => (bet.Kind, bet.Amount)));
        Assert.Equal(20, book.Total);
        // Bets are found by kind and position together, so the straight bet on 7 doesn't count as
        // a split.
        Assert.Equal(0, book.AmountOn(SPLIT, 7));
    }

    /// <summary>
    /// True means that the further amount would pass the limit: 9998 + 2 = 10,000 still fits,
    /// 10,000 + 2 does not. One full number in the list is enough.
    /// </summary>
    [Fact]
    public void The_limit_of_a_number_is_inclusive()
    {
        Stake(STRAIGHT, 7, 9998);
        Assert.False(book.Shares.checkMaxBetForStraightBets([7], 2));
        Stake(STRAIGHT, 7, 2);
        Assert.True(book.Shares.checkMaxBetForStraightBets([7], 2));
        Assert.True(book.Shares.checkMaxBetForStraightBets([7, 10], 2));
        Assert.False(book.Shares.checkMaxBetForStraightBets([8], 2));
    }

    /// <summary>
    /// True means that doubling is still allowed: 2 × 5000 just reaches the limit of 10,000, and 2
    /// × 5001 passes it.
    /// </summary>
    [Theory]
    [InlineData(5000, true)]
    [InlineData(5001, false)]
    public void Doubles_up_to_the_limit_of_a_number(double amount, bool may)
    {
        Stake(STRAIGHT, 7, amount);
        Assert.Equal(may, book.Shares.isStriaghtPlayReached());
    }

    /// <summary>
    /// Asks about the doubled bets, with a maximum of 50 per spot: 2 × 25 still fits, 2 × 26 = 52
    /// doesn't. The small bet on 7 comes first, so the search must go beyond it.
    /// </summary>
    [Theory]
    [InlineData(25, false)]
    [InlineData(26, true)]
    public void Knows_when_a_spot_would_pass_its_maximum(double amount, bool passes)
    {
        Stake(STRAIGHT, 7, 5);
        Stake(STRAIGHT, 8, amount);
        Assert.Equal(passes, book.isAnyBetReachedMaxBet());
    }

    [Fact]
    public void Removed_bets_leave_nothing_on_their_numbers()
    {
        var random = new Random(5);
        var spots = RouletteCloth.European.Spots;
        for (var round = 0; round < 300; round++)
        {
            for (var i = 0; i < 12; i++)
            {
                var spot = spots[random.Next(spots.Length)];
                book.Stake(spot.Kind, spot.Position, spot.Numbers, spot.MaxBet, ChipSet.Roulette.Values[random.Next(8)]);
            }
            if (random.Next(3) == 0)
                book.Double();
            // Leaves one random bet, whose shares must then be the only ones left on the numbers.
            while (book.Bets.Count > 1)
                book.RemoveAt(random.Next(book.Bets.Count));
            var last = book.Bets[0];
            Assert.Equal(last.Amount, book.Total);
            for (var number = 0; number < 38; number++)
            {
                var share = last.Numbers.Contains(number) ? last.Amount / last.Numbers.Length : 0;
                // Adding and subtracting fractions such as a third leaves tiny remainders, hence
                // the tolerance.
                Assert.Equal(share, book.Shares[number], tolerance: 1e-6);
            }
            book.RemoveAt(0);
            Assert.Equal(0, book.Total);
        }
    }

    /// <summary>
    /// Stakes on the numbers of the European layout, with a spot maximum of 50 that the book
    /// doesn't enforce here: some tests stake far more.
    /// </summary>
    void Stake(BetType kind, int position, double amount) =>
        book.Stake(kind, position, RouletteLayout.European.Covered(kind, position), maximum: 50, amount);
}
