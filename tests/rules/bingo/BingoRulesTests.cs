/*
 * Checks what a bingo draw pays on a ticket, and what tickets and the double-up return on average.
 */
using Salon.Rules.Bingo;
using Salon.Rules.Cards;
using static Salon.Rules.Bingo.BingoRules;

namespace Salon.Rules.Tests.Games.Bingo;

public class BingoRulesTests
{
    /// <summary>
    /// A line needs at least three marks in a row: three pay 7, four 30 and five 150, and a bonus
    /// doubles 7 to 14. In the last row the 0 splits the marks into two pairs, which pay nothing.
    /// </summary>
    [Theory]
    [InlineData("3-9-15-17-24", 1, "3 9 15", 7)]
    [InlineData("3-9-15-17-24-bonus", 2, "15 17 24", 14)]
    [InlineData("0-7-12-17-22", 0, "7 12 17 22", 30)]
    [InlineData("2-7-12-17-22", 5, "2 7 12 17 22", 150)]
    [InlineData("2-7-0-17-22", 0, "", 0)]
    public void Marks_side_by_side_pay(string text, int ticket, string line, int times)
    {
        var draw = BingoDraw.Read(text)!;
        Assert.Equal((line, times), (string.Join(' ', draw.LineOn(ticket)), draw.Returns(ticket)));
    }

    /// Half a million draws, so that the way of drawing is measured as well. The pot is paid back in the end.
    [Fact]
    public void Every_ticket_returns_about_94_percent()
    {
        var chance = new Random(1);
        var draws = Enumerable.Range(0, 500_000).Select(_ => BingoDraw.By(chance)).ToList();
        // The share that goes into the pot comes back to players later, so it counts as a return.
        for (var ticket = 0; ticket < Tickets; ticket++)
            Assert.InRange(draws.Average(draw => draw.Returns(ticket)) + (double)PotShare, 0.91, 0.98);
    }

    /// <summary>
    /// A guess wins with 24 of the 52 cards and then pays double: 24 × 2 / 52 = 12 / 13.
    /// </summary>
    [Theory]
    [InlineData(Big)]
    [InlineData(Small)]
    public void A_double_up_returns_twelve_thirteenths(int guess) =>
        Assert.Equal(12 / 13.0, PlayingCard.Deck.Average(card => Doubles(guess, card) ? 2 : 0), 1e-9);
}
