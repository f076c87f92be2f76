/*
 * Tests the SicBo rooms at two levels. The board is checked against the odds of three dice without
 * a house; the other tests sign a guest in, place one bet and compare the told win and the
 * balance.
 */
using Salon.GameServer.DiceSicBo;
using Salon.Rules;
using Salon.Rules.Tests;

namespace Salon.GameServer.Tests.Games.DiceSicBo;

public class SicBoRoomTests
{
    [Fact]
    public void Every_spot_returns_a_fair_share() => BoardReturns.Check(SicBoRules.Board, ThreeDice.Odds);

    /// <summary>
    /// The win includes the stake: two threes bring 10 + 2 * 10 = 30. Position 7 of Total wins on 3
    /// + 3 + 5 = 11, and a triple loses SmallOrBig.
    /// </summary>
    [Theory]
    [InlineData("3-3-5", SicBoBet.OneDie, "3", 30)]
    [InlineData("3-3-5", SicBoBet.Double, "3", 110)]
    [InlineData("3-3-5", SicBoBet.Pair, "10", 60)]
    [InlineData("3-3-5", SicBoBet.SmallOrBig, "1", 20)]
    [InlineData("3-3-5", SicBoBet.Total, "7", 70)]
    [InlineData("4-4-4", SicBoBet.Triple, "4", 1810)]
    [InlineData("4-4-4", SicBoBet.AnyTriple, "0", 310)]
    [InlineData("4-4-4", SicBoBet.SmallOrBig, "1", 0)]
    public void A_stake_of_ten_brings(string dice, SicBoBet bet, string position, double back)
    {
        using var test = new TestHouse(SicBoRooms.All());
        var ann = test.Guest("ann", "SicBo");
        test.House.NextResult("SicBo", dice);

        ann.BetOn(((int)bet, position, 10));

        Assert.Equal(back, ann.Take("MR").GetDouble("winamount"));
        Assert.Equal(9990 + back, ann.Chips());
    }

    [Theory]
    [InlineData("SicBo")]
    [InlineData("SicBoTimer")]
    public void A_bet_over_its_limit_is_refused_by_a_result_without_dice(string room)
    {
        using var test = new TestHouse(SicBoRooms.All());
        var ann = test.Guest("ann", room);

        // The clock is not advanced, so the timed room too must refuse at once.
        ann.BetOn(((int)SicBoBet.Total, "0", 16));

        Assert.Equal(["comment"], ann.Take("MR").GetKeys());
        Assert.Equal(10_000, ann.Chips());
    }
}
