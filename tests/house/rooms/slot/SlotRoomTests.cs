/*
 * Tests the slot room through a guest's moves. The tests cover refused stakes, cards chosen at the
 * operator's console, and a long run of unforced spins that checks both the range of the cards and
 * the bookkeeping of the balance.
 */
using Salon.GameServer.Slot;
using Salon.Net;

namespace Salon.GameServer.Tests.Games.Slot;

public class SlotRoomTests
{
    /// <summary>
    /// Wraps the stake as a single object under MDOS, unlike Guest.Move, which puts an array there.
    /// The callback lets a test send a wrongly typed stake.
    /// </summary>
    static NetObject Move(Action<NetObject> put)
    {
        var (move, stake) = (new NetObject(), new NetObject());
        put(stake);
        move.PutNetObject("MDOS", stake);
        return move;
    }

    static NetObject Move(double stake) => Move(bet => bet.PutDouble("totalbet", stake));

    [Fact]
    public void Invalid_stakes_are_refused_and_move_no_chips()
    {
        using var test = new TestHouse(new SlotRoom());
        var ann = test.Guest("ann", "ThreeReelSlots");
        test.House.NextResult("ThreeReelSlots", "S2 H7 D9");
        // Loses 9950 on forced cards, so that 50 chips are left and a stake of 51 is more than the
        // guest has.
        ann.Ask("MD", "MR", Move(ann.Chips() - 50));
        NetObject[] moves =
        [
            Move(0), Move(-5), Move(0.5), Move(1.001), Move(51), Move(10_001), new(), Guest.Move((1, "1", 5)),
            Move(bet => bet.PutUtfString("totalbet", "5")),
        ];
        // Ask removes each answer it finds, so each of these moves must get an INVALID_BET of its
        // own.
        Assert.All(moves, move => ann.Ask("MD", "INVALID_BET", move));
        Assert.Equal(50, ann.Chips());
    }

    [Fact]
    public void The_next_cards_can_be_chosen_at_the_console()
    {
        using var test = new TestHouse(new SlotRoom());
        new Desk(test.House, TextWriter.Null, () => { }).Obey("next ThreeReelSlots HA HK HQ");
        Assert.Equal("HA`HK`HQ", test.Guest("ann", "ThreeReelSlots").Ask("MD", "MR", Move(1)).GetUtfString("slots"));
    }

    [Fact]
    public void Every_card_can_come_on_every_reel_and_the_balance_is_the_sum_of_the_results()
    {
        using var test = new TestHouse(new SlotRoom());
        var ann = test.Guest("ann", "ThreeReelSlots");
        var balance = ann.Chips();
        var seen = new HashSet<(int, string)>();
        // With even draws, a given card stays away from a given reel for 1200 spins with a chance
        // of (51/52)^1200, below one in a billion. The 10000 chips last, as at most 1200 are
        // staked.
        for (var spin = 0; spin < 1200; spin++)
        {
            var answer = ann.Ask("MD", "MR", Move(1));
            balance += answer.GetDouble("winamt") - 1;
            seen.UnionWith(answer.GetUtfString("slots")!.Split('`').Index());
        }
        Assert.Equal((3 * 52, balance), (seen.Count, ann.Chips()));
    }
}
