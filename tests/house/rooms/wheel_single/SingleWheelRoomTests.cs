/*
 * Tests the single wheel rooms: the plain one, which answers a bet at once, the timed one, which
 * answers after the round's draw, and the target, which also keeps a win aside until it is taken.
 * Tests of timed rooms move a manual clock past the draw before they read the result. Two tests
 * build their own house instead of a TestHouse, one to choose the first chips and one to reopen
 * the same ledger.
 */
using Salon.GameServer.WheelSingle;
using Salon.Rules.WheelSingle;

namespace Salon.GameServer.Tests.Games.WheelSingle;

public class SingleWheelRoomTests
{
    const string Plain = "SingleChance", Timed = "SingleChanceTimer", Target = "JoloTargetTimer";

    /// <summary>
    /// Joins the values of the keys with spaces, so one expected string checks both the values and
    /// their text form.
    /// </summary>
    static string Texts(NetObject told, params string[] keys) => string.Join(' ', keys.Select(told.GetUtfString));

    [Fact]
    public void Every_spot_returns_a_fair_share()
    {
        BoardReturns.Check(SingleWheelRules.Board, SingleWheelRules.Pays.AllOdds);
        BoardReturns.Check(SingleWheelRules.TargetBoard, SingleWheelRules.Pays.AllOdds);
    }

    /// <summary>
    /// Five on 7 wins 45, and bonus 1 adds another 45, so winamount is 90. In the second row the
    /// win is 11.25 * 3 = 33.75, while its bonus part of 22.5 is told as 22.
    /// </summary>
    [Theory]
    [InlineData(1, "7", "7-1", "7 1 45 0 90 10085")]
    [InlineData(2, "10", "4-2", "4 2 22 0 33.75 10028.75")]
    [InlineData(2, "10", "0-0", "0 0 0 0 0 9995")]
    [InlineData(2, "11", "9-0", "9 0 0 0 9 10004")]
    public void A_result_is_told_in_texts_and_the_win_contains_its_bonus(int type, string position, string result, string expected)
    {
        using var test = new TestHouse(SingleWheelRooms.All());
        var ann = test.Guest("ann", Plain);
        test.House.NextResult(Plain, result);
        ann.BetOn((type, position, 5));
        Assert.Equal(expected,
            Texts(ann.Take("MR"), "innerwheelresult", "bonus", "bonusamount", "bonuscomboamount", "winamount", "realchips"));
    }

    [Theory]
    [InlineData(1, "10", 5)]
    [InlineData(2, "7", 5)]
    [InlineData(1, "7", 4)]
    [InlineData(1, "7", 1001)]
    [InlineData(1, "7", 5.5)]
    [InlineData(1, "7", -5)]
    public void Bad_bets_are_answered_without_a_hand_and_move_no_chip(int type, string position, double amount)
    {
        using var test = new TestHouse(SingleWheelRooms.All());
        var (ann, bob) = (test.Guest("ann", Plain), test.Guest("bob", Timed));
        ann.BetOn((type, position, amount));
        bob.BetOn((type, position, amount));
        // Only bob's timed room needs the wait, but after it both guests must have been told the
        // same.
        test.Wait(41);
        Assert.All([ann, bob], guest =>
            Assert.Equal("0 10000 The bets were not accepted", Texts(guest.Take("MR"), "handid", "realchips", "comment")));
    }

    [Theory]
    [InlineData(Timed)]
    [InlineData(Target)]
    public void The_first_bets_of_a_round_stand_and_who_only_watches_hears_the_result_too(string room)
    {
        using var test = new TestHouse(SingleWheelRooms.All());
        var (ann, bob) = (test.Guest("ann", room), test.Guest("bob", room));
        test.House.NextResult(room, "3-0");
        ann.BetOn((1, "7", 10));
        // These later bets are on the winning number, so a win or a totalbet above 10 would show
        // that they had counted. The empty move after them must not disturb the round either.
        ann.BetOn((1, "3", 10));
        ann.Say("MD");
        test.Wait(41);
        Assert.Equal("1 0 3 0 9990 10", Texts(ann.Take("MR"), "handid", "comment", "wheelresult", "winamount", "realchips", "totalbet"));
        // Bob placed no bets, so his hand is 0 and his balance untouched, yet he is told the
        // result.
        Assert.Equal("0 0 3 0 10000", Texts(bob.Take("MR"), "handid", "comment", "wheelresult", "winamount", "realchips"));
    }

    [Theory]
    [InlineData("7-0")]
    [InlineData("3-0")]
    public void Who_stakes_everything_and_leaves_gets_new_chips_as_soon_as_the_result_is_drawn(string result)
    {
        var clock = new ManualClock();
        // First chips of 50 let one permitted bet empty the account.
        using var house = new House(SingleWheelRooms.All(), new() { Clock = clock, Passwords = new(rounds: 1), FirstChips = 50 });
        var ann = Guest.At(house, clock, "ann", Target);
        house.NextResult(Target, result);
        ann.BetOn((1, "7", 50));
        ann.Leave(Target);
        Assert.Equal(0, ann.Chips());

        clock.Advance(TimeSpan.FromSeconds(42));

        // New chips come after a win too, because the win waits outside the balance, which is
        // still 0.
        Assert.Equal(50, ann.Take("refreshChips").GetDouble("realchips"));
        // Only the winning case has something to take after joining again.
        Assert.Equal(result == "7-0" ? "1" : "0", ann.Join(Target).GetUtfString("takebtnflag"));
    }

    [Fact]
    public void The_target_holds_a_win_beyond_the_house_and_gives_it_once()
    {
        var clock = new ManualClock();
        var folder = Directory.CreateTempSubdirectory("target").FullName;
        // The first house is disposed at the end of this block, before the second one opens the
        // same ledger, so the waiting win can only come from what was stored.
        using (var house = Open())
        {
            var ann = Guest.At(house, clock, "ann", Target);
            house.NextResult(Target, "7-1");
            ann.BetOn((1, "7", 10));
            clock.Advance(TimeSpan.FromSeconds(41));
            // The win is 90 plus a bonus of 90, and the balance shows only the stake gone.
            Assert.Equal("180 9990", Texts(ann.Take("MR"), "winamount", "realchips"));
        }
        using (var house = Open())
        {
            var ann = Guest.At(house, clock, "ann");
            Assert.Equal("1 0", Texts(ann.Join(Target), "takebtnflag", "resultToCome"));
            var taken = ann.Ask("REQ_TAKE", "TAKE");
            // The trailing space belongs to the key; without it the lookup would ask for another
            // key.
            Assert.Equal("JoloTargetTimer 0 7", Texts(taken, "game_name ", "betssent", "lastresult"));
            Assert.Equal((10_170, 180, 10), (taken.GetDouble("realchips"), taken.GetDouble("winamt"), taken.GetDouble("betamt")));
            Assert.Equal((1, 1), (taken.GetInt("bonus"), taken.GetInt("handid")));
            var again = ann.Ask("REQ_TAKE", "TAKE");
            Assert.Equal((10_170, 0), (again.GetDouble("realchips"), again.GetDouble("winamt")));
        }
        Directory.Delete(folder, recursive: true);

        // Each call builds a new house on the same database file and clock, which stands for a
        // restart.
        House Open() => new(SingleWheelRooms.All(), new HouseSetup
        {
            Clock = clock,
            Ledger = Ledger.Open(Path.Combine(folder, "accounts.db"), clock),
            Passwords = new Passwords(rounds: 1),
        });
    }
}
