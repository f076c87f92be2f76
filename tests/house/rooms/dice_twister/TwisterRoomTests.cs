/*
 * Tests the twister room: the board's returns against the odds of three dice, then single stakes
 * on forced dice, then a combination of bets that the room must refuse. The dice have to be set
 * before the bet, because the bet is settled at once.
 */
using Salon.GameServer.DiceTwister;
using Salon.Rules;
using Salon.Rules.Tests;

namespace Salon.GameServer.Tests.Games.DiceTwister;

public class TwisterRoomTests
{
    const string Room = "DiceTwister";

    [Fact]
    public void Every_spot_returns_a_fair_share() => BoardReturns.Check(TwisterRules.Board, ThreeDice.Odds);

    /// <summary>
    /// A stake of seven makes fractions visible in the told text: on a sum of 10, Range 1 pays 1.9
    /// * 7 = 13.3.
    /// </summary>
    [Theory]
    [InlineData("4-2-4", TwisterBet.Face, "4", "21")]
    [InlineData("4-2-4", TwisterBet.Range, "1", "13.3")]
    [InlineData("4-2-4", TwisterBet.Parity, "0", "49")]
    [InlineData("4-2-4", TwisterBet.Parity, "2", "0")]
    [InlineData("1-1-1", TwisterBet.Total, "0", "1400")]
    [InlineData("6-6-1", TwisterBet.Range, "0", "24.5")]
    public void A_stake_of_seven_brings(string dice, TwisterBet bet, string position, string back)
    {
        using var test = new TestHouse(TwisterRooms.All());
        var ann = test.Guest("ann", Room);
        test.House.NextResult(Room, dice);

        ann.BetOn(((int)bet, position, 7));

        Assert.Equal(back, ann.Take("MR").GetUtfString("winamount"));
    }

    [Fact]
    public void Bets_on_all_six_faces_are_refused()
    {
        using var test = new TestHouse(TwisterRooms.All());
        var ann = test.Guest("ann", Room);

        // Each face gets a bet of its own, all sent in one move, and the move is refused as a
        // whole.
        ann.BetOn([.. ThreeDice.Faces.Select(face => ((int)TwisterBet.Face, $"{face}", 10.0))]);

        Assert.NotEqual("0", ann.Take("MR").GetUtfString("comment"));
        Assert.Equal(10_000, ann.Chips());
    }
}
