/*
 * Checks the dice color room twice: the board's returns against the odds of three dice, and one
 * stake of ten played through a house with forced dice.
 */
using Salon.GameServer.DiceColor;
using Salon.Rules;
using Salon.Rules.Tests;

namespace Salon.GameServer.Tests.Games.DiceColor;

public class DiceColorRoomTests
{
    [Fact]
    public void Every_spot_returns_a_fair_share() => BoardReturns.Check(DiceColorRules.Board, ThreeDice.Odds);

    /// <summary>
    /// The win grows with the matching dice: two fours bring 30, so the balance is 10000 - 10 + 30
    /// = 10020. A face thrown twice is flagged once, in ascending order.
    /// </summary>
    [Theory]
    [InlineData("2-3-5", "0.0", "face2,face3,face5", "9990")]
    [InlineData("4-1-4", "30", "face1,face4", "10020")]
    [InlineData("4-4-4", "40", "face4", "10030")]
    public void Ten_on_red_bring(string dice, string back, string faces, string balance)
    {
        using var test = new TestHouse(DiceColorRooms.All());
        var ann = test.Guest("ann", "DiceColor");
        test.House.NextResult("DiceColor", dice);

        ann.BetOn((1, "4", 10));

        var result = ann.Take("MR");
        Assert.Equal([back, faces, balance], ((string[])["winamount", "facesflag", "realchips"]).Select(result.GetUtfString));
    }
}
