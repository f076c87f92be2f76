/*
 * Tests the card wheel: the board's returns against all its odds, and then single bets of ten on
 * forced results, either paid or refused.
 */
using Salon.GameServer.WheelCards;
using Salon.Rules.Tests;
using Salon.Rules.WheelCards;

namespace Salon.GameServer.Tests.Games.WheelCards;

public class CardRoomTests
{
    const string Room = "RavoZedaviro";

    [Fact]
    public void Every_spot_returns_a_fair_share() => BoardReturns.Check(CardBoard.Board, CardBoard.Pays.AllOdds);

    /// <summary>
    /// The number after the dash raises the win: 7-0 pays 120 and 7-2 pays 120 * (1 + 2) = 360. A
    /// null win means that the bet is refused.
    /// </summary>
    [Theory]
    [InlineData(1, "7", "7-0", 120)]
    [InlineData(1, "7", "7-2", 360)]
    [InlineData(CardBoard.Rank, "14", "10-0", 30)]
    [InlineData(CardBoard.Rank, "13", "12-0", 0)]
    [InlineData(CardBoard.Suit, "18", "8-1", 80)]
    [InlineData(CardBoard.Parity, "20", "12-0", 20)]
    [InlineData(CardBoard.Parity, "20", "0-0", 0)]
    [InlineData(CardBoard.Parity, "21", "11-0", 20)]
    [InlineData(CardBoard.Suit, "14", "10-0", null)]
    [InlineData(1, "13", "10-0", null)]
    public void A_bet_is_paid_by_what_it_covers_or_refused(int type, string position, string result, int? win)
    {
        using var test = new TestHouse(CardWheelRooms.All());
        var ann = test.Guest("ann", Room);
        test.House.NextResult(Room, result);
        ann.BetOn((type, position, 10));
        Assert.Equal(win is null, ann.Take("MR").GetUtfString("handid") == "0");
        // A null win makes win - 10 null too, so ?? gives 0 and the balance must stay at 10000. A
        // lost bet has win 0 and costs 10.
        Assert.Equal(10_000 + (win - 10 ?? 0), ann.Chips());
    }
}
