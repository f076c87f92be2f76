/*
 * Tests the cricket wheel, whose bets arrive as one text instead of an array. The board's returns
 * are checked directly; the other tests send such texts to a room and compare the balance, once
 * for valid bets and once for malformed or unaffordable ones.
 */
using Salon.GameServer.WheelCricket;
using Salon.Net;
using Salon.Rules.Tests;
using Salon.Rules.WheelCricket;

namespace Salon.GameServer.Tests.Games.WheelCricket;

public class CricketRoomTests
{
    const string Room = "KivoCricket";

    /// <summary>
    /// The betamt of 1 is deliberately unrelated to the text, which shows that the charge comes
    /// from the text.
    /// </summary>
    static NetObject Bets(string text)
    {
        var move = new NetObject();
        move.PutUtfString("md", text);
        move.PutDouble("betamt", 1);
        return move;
    }

    [Fact]
    public void Every_spot_returns_a_fair_share() => BoardReturns.Check(CricketBoard.Board, CricketBoard.Pays.AllOdds);

    /// <summary>
    /// The text stakes 10 + 5 = 15. Result 3-1 pays 70, and 3-6 pays six times that, 420.
    /// </summary>
    [Theory]
    [InlineData("3-1", 70)]
    [InlineData("3-6", 420)]
    [InlineData("4-2", 14)]
    [InlineData("0-4", 0)]
    public void The_text_of_the_bets_is_charged_whatever_total_comes_with_it(string result, int win)
    {
        using var test = new TestHouse(CricketWheelRooms.All());
        var ann = test.Guest("ann", Room);
        test.House.NextResult(Room, result);
        var told = ann.Ask("R1", "MR", Bets("0,2,1`3`10,2`12`5"));
        Assert.Equal(result, $"{told.GetUtfString("result")}-{told.GetUtfString("bonus")}");
        Assert.Equal(10_000 - 15 + win, ann.Chips());
    }

    /// <summary>
    /// The second field must equal the number of bets that follow. NaN has a row because
    /// comparisons with it are false, so a plain range test can let it through. The last row sums
    /// to 10002, more than the 10000 chips.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("0,0,")]
    [InlineData("0,2,1`3`10")]
    [InlineData("1,1,1`3`10")]
    [InlineData("0,1,1`3")]
    [InlineData("0,1,1`11`10")]
    [InlineData("0,1,1`3`-10")]
    [InlineData("0,1,1`3`NaN")]
    [InlineData("0,1,1`3`1")]
    [InlineData("0,2,1`3`3000,1`3`3000")]
    [InlineData("0,3,1`3`5000,1`4`5000,1`5`2")]
    public void Bad_bets_move_no_chip(string text)
    {
        using var test = new TestHouse(CricketWheelRooms.All());
        var ann = test.Guest("ann", Room);
        Assert.Equal("0", ann.Ask("R1", "MR", Bets(text)).GetUtfString("handid"));
        Assert.Equal(10_000, ann.Chips());
    }
}
