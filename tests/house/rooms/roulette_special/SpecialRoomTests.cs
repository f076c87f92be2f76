/*
 * Tests the special roulette rooms for two things: bets that are not on a room's cloth leave the
 * balance alone, and a win in the take-win room stays outside the balance until the guest asks for
 * it. The second test follows one win through the result, the state told on joining, the take and
 * a repeated take.
 */
using Salon.GameServer.RouletteSpecial;

namespace Salon.GameServer.Tests.Games.RouletteSpecial;

public class SpecialRoomTests
{
    const string TakeWin = "JoloRouletteTimer";

    [Theory]
    [InlineData("Roulette12", 1, "0", 10)]
    [InlineData("Roulette12", 1, "13", 10)]
    [InlineData("Roulette12", 5, "2", 10)]
    [InlineData("Roulette12", 1, "7", 3002)]
    [InlineData("SpecialRoulette12", 5, "5", 10)]
    [InlineData("SpecialRoulette12", 10, "5", 10)]
    [InlineData("SpecialRoulette12", 1, "00", 10)]
    public void Bets_that_the_cloth_does_not_have_cost_nothing(string room, int kind, string position, double amount)
    {
        using var test = new TestHouse(SpecialRouletteRooms.All());
        var ann = test.Guest("ann", room);
        // Ask returns the MR for this move, where comment 1 marks the refusal.
        Assert.Equal("1", ann.Ask("MD", "MR", Guest.Move((kind, position, amount))).GetUtfString("comment"));
        Assert.Equal(10_000, ann.Chips());
    }

    [Fact]
    public void A_win_waits_beside_the_balance_and_is_taken_once()
    {
        using var test = new TestHouse(SpecialRouletteRooms.All());
        var ann = test.Guest("ann", TakeWin);
        test.House.NextResult(TakeWin, "37");
        // Ten on this spot brings 70 when 37 comes. The result tells 9990, the balance after the
        // stake only.
        ann.BetOn((5, "9", 10));
        test.Wait(50);
        var result = ann.Take("MR");
        string[] keys = ["result", "winamount", "realchips", "totalbet"];
        Assert.Equal("37 70 9990 10", string.Join(' ', keys.Select(result.GetUtfString)));

        // Joining again reports the waiting win: takebtnflag is 1, while no bets are placed and no
        // result is due.
        var state = ann.Join(TakeWin);
        Assert.Equal("1 0 0", string.Join(' ', ((string[])["takebtnflag", "betssent", "resultToCome"]).Select(state.GetUtfString)));
        var taken = ann.Ask("REQ_TAKE", "TAKE");
        Assert.Equal((10_060, 70, "37"), (taken.GetDouble("realchips"), taken.GetDouble("winamt"), taken.GetUtfString("lastresult")));
        // The second take must bring 0 and leave 9990 + 70 = 10060 unchanged.
        var again = ann.Ask("REQ_TAKE", "TAKE");
        Assert.Equal((10_060, 0), (again.GetDouble("realchips"), again.GetDouble("winamt")));
    }
}
