/*
 * Tests the riches wheel, including its bonus pocket and its free spins. Most tests start from
 * Played, which places the same three bets of 115 in all on a forced result. When free spins are
 * granted, the guest fetches them one at a time with FreeSpin moves, and new bets are refused
 * meanwhile. The last test needs no house and measures the returns of the game from a long series
 * of draws.
 */
using Salon.GameServer.WheelRiches;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.WheelRiches;

namespace Salon.GameServer.Tests.Games.WheelRiches;

public class RichesRoomTests
{
    const string Room = "WheelOfRiches";

    /// <summary>
    /// Free spins use the same command as bets, MD, with an array whose one item carries a freespin
    /// flag instead of a bet.
    /// </summary>
    static NetObject FreeSpin()
    {
        var item = new NetObject();
        item.PutBool("freespin", true);
        var items = new NetArray();
        items.AddNetObject(item);
        var move = new NetObject();
        move.PutNetArray("MDOS", items);
        return move;
    }

    /// <summary>
    /// Forces the result before betting, since the bet is settled at once. The answer stays unread,
    /// for the caller to take.
    /// </summary>
    static Guest Played(TestHouse test, string result)
    {
        var ann = test.Guest("ann", Room);
        test.House.NextResult(Room, result);
        ann.BetOn((RichesBoard.Straight, "17", 10), (RichesBoard.Outside, "1", 100), (RichesBoard.Outside, "5", 5));
        return ann;
    }

    /// <summary>
    /// Pocket 37 with bonus 5 pays the whole stake five times, 5 * 115 = 575, whichever spots were
    /// bet on.
    /// </summary>
    [Theory]
    [InlineData("17", "17", "610", "")]
    [InlineData("2", "2", "8", "")]
    [InlineData("0", "0", "0", "")]
    [InlineData("37-5", "37", "575", "5")]
    public void A_pocket_pays_the_spots_that_cover_it_and_the_bonus_the_whole_stake(string result, string pocket, string win, string bonus)
    {
        using var test = new TestHouse(new RichesRoom());
        var told = Played(test, result).Take("MR");
        Assert.Equal(pocket, told.GetUtfString("wheelresult"));
        Assert.Equal(win, told.GetUtfString("winamount"));
        Assert.Equal($"{10_000 - 115 + int.Parse(win)}", told.GetUtfString("realchips"));
        Assert.Equal(bonus != "", told.GetBool("bonus"));
        Assert.Equal(bonus, told.GetUtfString("bonusvalue"));
        Assert.False(told.GetBool("freespin"));
    }

    [Fact]
    public void Free_spins_are_told_one_by_one_and_no_more_than_were_granted()
    {
        using var test = new TestHouse(new RichesRoom());
        // The numbers after 38 are the results of the three free spins: 17, 0 and 2.
        var ann = Played(test, "38-17-0-2");
        var granted = ann.Take("MR");
        Assert.Equal(3, granted.GetInt("freespincount"));
        Assert.Equal(("0", "9885"), (granted.GetUtfString("winamount"), granted.GetUtfString("realchips")));

        // With spins still open, this bet must get hand 0 and cost nothing.
        ann.BetOn((RichesBoard.Straight, "1", 10));
        Assert.Equal("0", ann.Take("MR").GetUtfString("handid"));

        string[] keys = ["freespinresult", "freespinwin", "realchips"];
        // The original bets are paid again without a new stake: 9885 + 610 = 10495, then + 0, then
        // + 8 = 10503.
        foreach (var expected in (string[])["17 610 10495 2", "0 0 10495 1", "2 8 10503 0"])
        {
            var told = ann.Ask("MD", "MRFS", FreeSpin());
            Assert.Equal(expected, $"{string.Join(' ', keys.Select(told.GetUtfString))} {told.GetInt("remainingspins")}");
        }
        ann.Say("MD", FreeSpin());
        // Heard returns one string, so searching it for MR rules out MRFS as well.
        Assert.DoesNotContain("MR", ann.Heard());
        Assert.Equal(10_503, ann.Chips());
    }

    [Fact]
    public void Who_comes_back_has_no_free_spin_left_and_can_bet_again()
    {
        using var test = new TestHouse(new RichesRoom());
        var ann = Played(test, "38-17-0-2");
        ann.Ask("MD", "MRFS", FreeSpin());
        // Leaving settles the two spins that are left, which takes the balance from 10495 to
        // 10503.
        ann.Leave(Room);
        ann.Join(Room);
        ann.Say("MD", FreeSpin());
        test.House.NextResult(Room, "0");
        // This losing bet of 3 shows that betting is open again: 10503 - 3 = 10500.
        ann.BetOn((RichesBoard.Straight, "1", 3));
        Assert.DoesNotContain("MRFS", ann.Heard());
        Assert.Equal(10_500, ann.Chips());
    }

    [Fact]
    public void Who_leaves_during_free_spins_gets_all_that_they_bring()
    {
        using var test = new TestHouse(new RichesRoom());
        var ann = Played(test, "38-17-0-2");
        ann.Leave(Room);
        // The untouched spins bring 610 + 0 + 8, so 9885 becomes 10503 without one FreeSpin move.
        Assert.Equal(10_503, ann.Chips());
    }

    [Theory]
    [InlineData(1, "37", 10)]
    [InlineData(0, "9", 10)]
    [InlineData(2, "1", 10)]
    [InlineData(1, "5", 1)]
    [InlineData(1, "5", 5001)]
    [InlineData(1, "5", -5)]
    public void Bad_bets_move_no_chip(int type, string position, double amount)
    {
        using var test = new TestHouse(new RichesRoom());
        var ann = test.Guest("ann", Room);
        ann.BetOn((type, position, amount));
        Assert.Equal("0", ann.Take("MR").GetUtfString("handid"));
        Assert.Equal(10_000, ann.Chips());
    }

    [Fact]
    public void With_bonus_and_free_spins_every_spot_returns_between_90_and_100_percent()
    {
        var game = new RichesGame();
        // The fixed seed makes the million draws repeatable, so the range check below does not
        // fail by chance from run to run.
        var chance = new Random(7);
        var results = Enumerable.Range(0, 1_000_000).Select(_ => game.Draw(chance)).CountBy(result => result).ToList();
        Assert.All(results, result => Assert.True(game.CanCome(result.Key)));
        // Equal results are grouped first, so each spot is evaluated once per distinct result and
        // weighted by that result's share of the draws.
        var drawn = results.Select(result => (Numbers: ResultNumbers.Read(result.Key), Share: result.Value / 1e6)).ToList();
        Assert.All(game.Board.Spots, spot => Assert.InRange(drawn.Sum(result => result.Share * spot.Returns(result.Numbers)), 0.9, 1));
    }
}
