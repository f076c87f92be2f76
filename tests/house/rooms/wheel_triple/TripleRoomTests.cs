/*
 * Tests the triple wheel, whose result is three digits and a bonus. The board is checked against
 * its draws, and the untimed room shows which bets win on forced digits and which are refused. The
 * timed room is used to see how finished rounds are told to a guest who joins later.
 */
using Salon.GameServer.WheelTriple;
using Salon.Rules.WheelTriple;

namespace Salon.GameServer.Tests.Games.WheelTriple;

public class TripleRoomTests
{
    const string Room = "TripleWheel", Timed = "TripleWheelTimer";

    [Fact]
    public void Every_spot_returns_its_fair_share() => BoardReturns.Check(TripleRules.Board, TripleRules.Draws);

    /// <summary>
    /// Stakes of 10, 5 and 2 win 90, 450 and 1800 when the last one, two or three digits match.
    /// Bonus 1 doubles the sum.
    /// </summary>
    [Theory]
    [InlineData("0-4-7-0", 90 + 450 + 1800)]
    [InlineData("0-4-7-1", 2 * (90 + 450 + 1800))]
    [InlineData("3-4-7-0", 90 + 450)]
    [InlineData("4-0-7-0", 90)]
    [InlineData("7-7-4-1", 0)]
    public void The_last_digit_the_last_two_and_all_three_are_paid(string result, int win)
    {
        using var test = new TestHouse(TripleWheelRooms.All());
        var ann = test.Guest("ann", Room);
        test.House.NextResult(Room, result);

        // The type 6 bet on 47 stands for 0-4-7: positions are numbers without leading zeros, and
        // 047 is refused below.
        ann.BetOn((2, "7", 10), (3, "47", 5), (6, "47", 2));

        var told = ann.Take("MR");
        var rings = string.Join('-', told.GetInt("wheel1result"), told.GetInt("wheel2result"), told.GetInt("wheel3result"));
        Assert.Equal(result, $"{rings}-{told.GetUtfString("bonus")}");
        Assert.Equal(($"{win}", $"{10_000 - 17 + win}"), (told.GetUtfString("winamount"), told.GetUtfString("realchips")));
    }

    [Theory]
    [InlineData(6, "472", 101)]
    [InlineData(6, "047", 2)]
    [InlineData(3, "100", 2)]
    [InlineData(4, "30", 2)]
    [InlineData(2, "7", 1)]
    public void A_refused_bet_has_no_hand_and_moves_no_chip(int type, string position, double amount)
    {
        using var test = new TestHouse(TripleWheelRooms.All());
        var ann = test.Guest("ann", Room);

        ann.BetOn((type, position, amount));

        var told = ann.Take("MR");
        Assert.Equal(("0", "0", "10000"), (told.GetUtfString("handid"), told.GetUtfString("winamount"), told.GetUtfString("realchips")));
    }

    [Fact]
    public void Past_results_are_told_as_number_and_multiplier()
    {
        using var test = new TestHouse(TripleWheelRooms.All());
        // Forced results queue up, one for each round, and the rounds run although nobody is in
        // the room.
        test.House.NextResult(Timed, "0-4-7-1");
        test.House.NextResult(Timed, "9-0-5-0");
        test.Wait(2 * 94);

        // The older round comes first, and 0-4-7 is told as 47, without its leading zero.
        Assert.Equal("47-1`905-0", test.Guest("ann").Join(Timed).GetUtfString("pastresults"));
    }
}
