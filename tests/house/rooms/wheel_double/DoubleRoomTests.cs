/*
 * Tests the double wheel, where one result consists of an outer digit, an inner digit and a bonus.
 * The board is checked against its draws, then three bets are placed together on forced results to
 * show which of them win, and finally single refused bets must leave the balance alone.
 */
using Salon.GameServer.WheelDouble;
using Salon.Rules.WheelDouble;

namespace Salon.GameServer.Tests.Games.WheelDouble;

public class DoubleRoomTests
{
    const string Room = "DoubleChance";

    [Fact]
    public void Every_spot_returns_its_fair_share() => BoardReturns.Check(DoubleRules.Board, DoubleRules.Draws);

    /// <summary>
    /// The stakes of 2 on 47, 5 on inner 7 and 10 on outer 4 win 180, 45 and 90. Bonus 2 triples
    /// the sum, and 7-4 pays nothing because the order of the wheels counts.
    /// </summary>
    [Theory]
    [InlineData("4-7-0", 180 + 45 + 90)]
    [InlineData("4-7-2", 3 * (180 + 45 + 90))]
    [InlineData("1-7-0", 45)]
    [InlineData("4-1-1", 2 * 90)]
    [InlineData("7-4-0", 0)]
    public void Number_andar_and_bahar_are_paid(string result, int win)
    {
        using var test = new TestHouse(DoubleWheelRooms.All());
        var ann = test.Guest("ann", Room);
        test.House.NextResult(Room, result);

        ann.BetOn((2, "7", 5), (5, "4", 10), (1, "47", 2));

        var told = ann.Take("MR");
        Assert.Equal(result, string.Join('-', new[] { "outerwheelresult", "innerwheelresult", "bonus" }.Select(told.GetUtfString)));
        Assert.Equal(($"{win}", $"{10_000 - 17 + win}"), (told.GetUtfString("winamount"), told.GetUtfString("realchips")));
    }

    /// <summary>
    /// The rows cover amounts over a limit, a two-digit position for a one-digit bet, and type 3.
    /// </summary>
    [Theory]
    [InlineData(1, "47", 1001)]
    [InlineData(2, "10", 2)]
    [InlineData(3, "40", 2)]
    [InlineData(5, "4", 5001)]
    public void A_refused_bet_is_told_as_a_problem_and_moves_no_chip(int type, string position, double amount)
    {
        using var test = new TestHouse(DoubleWheelRooms.All());
        var ann = test.Guest("ann", Room);

        ann.BetOn((type, position, amount));

        Assert.Equal("1", ann.Take("MR").GetUtfString("comment"));
        Assert.Equal(10_000, ann.Chips());
    }
}
