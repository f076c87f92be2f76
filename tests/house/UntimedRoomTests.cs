/*
 * Tests the coin room without a timer, where a bet is drawn and answered at once with an MR. The
 * tests fix the coin with NextResult where the outcome matters, then compare the message with the
 * balance in the house. In the MR, a comment of 0 marks an accepted move, and anything else a
 * refusal. The last test swaps the coin for BrokenGame to see what an exception inside a room does
 * to the guests.
 */
namespace Salon.GameServer.Tests;

public class UntimedRoomTests
{
    [Fact]
    public void A_round_is_charged_and_paid()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann", CoinRooms.Untimed);
        test.House.NextResult(CoinRooms.Untimed, "heads");

        ann.Bet(("heads", 100), ("tails", 30.5));

        var result = ann.Take("MR");
        Assert.Equal("0", result.GetUtfString("comment"));
        Assert.Equal("heads", result.GetUtfString("wheelresult"));
        Assert.Equal("200", result.GetUtfString("winamount"));
        // 10,000 - 130.5 + 200: both stakes are charged, and only heads pays, twice its 100.
        Assert.Equal("10069.5", result.GetUtfString("realchips"));
        Assert.Equal(10_069.5, ann.Chips());
    }

    [Fact]
    public void Every_round_has_its_own_hand_number()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann", CoinRooms.Untimed);
        var hands = new HashSet<string?>();

        for (var round = 0; round < 50; round++)
        {
            ann.Bet(("heads", 1));
            // Add returns false for a number that is already in the set, so a repeat fails in the
            // round where it occurs.
            Assert.True(hands.Add(ann.Take("MR").GetUtfString("handid")));
        }
    }

    [Theory]
    [InlineData("heads", 0)]
    [InlineData("heads", -5)]
    [InlineData("heads", 0.001)]
    [InlineData("heads", 501)]
    [InlineData("edge", 5)]
    public void An_unknown_bet_costs_nothing(string side, double amount)
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann", CoinRooms.Untimed);

        // The 10 on tails is valid by itself; the unchanged balance shows that one bad bet voids
        // the whole list.
        ann.Bet(("tails", 10), (side, amount));

        Assert.NotEqual("0", ann.Take("MR").GetUtfString("comment"));
        Assert.Equal(10_000, ann.Chips());
    }

    [Fact]
    public void Nobody_can_stake_more_than_his_balance()
    {
        using var test = new TestHouse();
        var ann = test.Guest("ann", CoinRooms.Untimed);
        // 20 × 499.99 = 9,999.80 is lost, which leaves exactly 0.20. Then 0.21 must fail and 0.20
        // must pass.
        for (var round = 0; round < 20; round++)
        {
            test.House.NextResult(CoinRooms.Untimed, "tails");
            ann.Bet(("heads", 499.99));
        }
        // Drops the twenty MRs of the loop, or Take below could return one of them.
        ann.Heard();

        ann.Bet(("heads", 0.21));
        Assert.Equal("1", ann.Take("MR").GetUtfString("comment"));
        test.House.NextResult(CoinRooms.Untimed, "tails");
        ann.Bet(("heads", 0.2));
        Assert.Equal("0", ann.Take("MR").GetUtfString("comment"));

        Assert.Equal(0, ann.Chips());
    }

    [Fact]
    public void An_error_in_a_room_disconnects_one_player_and_costs_nothing()
    {
        using var house = new House([new UntimedRoom("Broken", new BrokenGame())], new() { Passwords = new Passwords(1) });
        var clock = new ManualClock();
        var ann = Guest.At(house, clock, "ann", "Broken");
        var bob = Guest.At(house, clock, "bob", "Broken");

        ann.Bet(("heads", 10));

        Assert.True(ann.HasLost);
        Assert.Equal(10_000, house.BalanceOf("ann"));
        // Bob sits in the same room and can still ask for his chips, so only the guest whose move
        // failed is cut off.
        Assert.Equal(10_000, bob.Chips());
    }

    /// <summary>
    /// Accepts any move as a stake of 10 and throws only when the payback is worked out, that is
    /// after the draw, when a stake could already have been taken.
    /// </summary>
    sealed class BrokenGame : BetGame
    {
        public override Wager Accept(NetObject move) => new(10, _ => throw new DivideByZeroException());

        public override string Draw(Random chance) => "0";

        public override bool CanCome(string result) => true;
    }
}
