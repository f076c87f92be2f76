/*
 * Tests the zodiac wheel rooms, timed and untimed: the board's returns against all its odds, and
 * one bet of two on a forced sign.
 */
using Salon.GameServer.WheelZodiac;
using Salon.Rules.WheelZodiac;

namespace Salon.GameServer.Tests.Games.WheelZodiac;

public class ZodiacRoomTests
{
    [Fact]
    public void Every_sign_returns_a_fair_share() => BoardReturns.Check(ZodiacRules.Board, ZodiacRules.Pays.AllOdds);

    /// <summary>
    /// Signs count from 0, so 12 would be the thirteenth. Its refusal carries no result, which
    /// leaves an empty text before the space.
    /// </summary>
    [Theory]
    [InlineData("DorarWheel", "innerwheelresult", "11", "11 21.6")]
    [InlineData("DorarWheelTimer", "wheelresult", "11", "11 21.6")]
    [InlineData("DorarWheel", "innerwheelresult", "12", " 0")]
    public void A_sign_is_paid_under_the_room_s_key_and_there_is_no_thirteenth(string room, string key, string sign, string expected)
    {
        using var test = new TestHouse(ZodiacWheelRooms.All());
        var ann = test.Guest("ann", room);
        test.House.NextResult(room, "11-0");
        ann.BetOn((1, sign, 2));
        // The timed room needs the wait; the untimed one has answered already.
        test.Wait(41);
        var told = ann.Take("MR");
        Assert.Equal(expected, $"{told.GetUtfString(key)} {told.GetUtfString("winamount")}");
    }
}
