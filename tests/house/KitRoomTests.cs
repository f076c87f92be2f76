/*
 * Runs a coin room against a clock that moves only when a test says so, and checks what players
 * are told about it. The two private rooms share one round cycle that pays at second 20.
 * CoinKitRoom adds its own bet command, replaceable bets and a length that depends on the result,
 * and CountedCoinRoom only declares itself counted. A test fixes the result with NextResult, lets
 * time pass with Wait and reads what the guest has heard.
 */
namespace Salon.GameServer.Tests;

/// The coin's round has 30 s, or 40 s after tails: the draw and the payout come at 20.
public class KitRoomTests
{
    const string Room = "CoinKit";

    static readonly Rules.RoundCycle Round = CoinRooms.Cycle with { PayAt = 20 };

    /// <summary>
    /// The wait runs to one second after the end of a 30 s round: at second 12 it is 30 - 12 + 1 =
    /// 19 s, told in milliseconds. The timer is never told below 2 here, even at second 0.
    /// </summary>
    [Theory]
    [InlineData(0, 2, "1", "31000")]
    [InlineData(12, 12, "1", "19000")]
    [InlineData(25, 25, "0", "6000")]
    public void A_joining_player_receives_the_running_clock_or_the_time_to_wait(int second, int told, string resultToCome, string wait)
    {
        using var test = new TestHouse(new CoinKitRoom());
        test.House.NextResult(Room, "heads");
        test.Wait(second);

        var state = test.Guest("ann").Join(Room);

        Assert.Equal((told, resultToCome), (state.GetInt("timer"), state.GetUtfString("resultToCome")));
        Assert.Equal(wait, state.GetUtfString("nextHandStart"));
    }

    [Theory]
    [InlineData("heads", 30)]
    [InlineData("tails", 40)]
    public void An_early_request_for_the_time_is_answered_once_when_the_round_begins(string result, int length)
    {
        using var test = new TestHouse(new CoinKitRoom());
        var ann = test.Guest("ann", Room);
        test.House.NextResult(Room, result);
        test.Wait(length - 2);
        Assert.Equal("MR", ann.Heard());

        ann.Say("GET_TIME");
        ann.Say("GET_TIME");
        test.Wait(1.9);
        Assert.Equal("", ann.Heard());
        test.Wait(0.1);

        Assert.Equal(2, ann.Take("TIME").GetInt("timer"));
        // If the second request had an answer of its own, it would be heard here beside the MR.
        test.Wait(20);
        Assert.Equal("MR", ann.Heard());
    }

    [Fact]
    public void Later_bets_replace_the_first_ones_unless_they_are_refused()
    {
        using var test = new TestHouse(new CoinKitRoom());
        var ann = test.Guest("ann", Room);
        test.House.NextResult(Room, "heads");

        // Twenty bets of 500 stake all 10,000 chips, so the next move can only be paid if these
        // stakes come back first.
        ann.Say("PLAY", Guest.Move([.. Enumerable.Repeat((1, "tails", 500.0), 20)]));
        ann.Say("PLAY", Guest.Move((1, "heads", 100)));
        // 21 bets of 500 make 10,500, more than the player has even with the 100 returned. This
        // move and the empty one are refused, and the 100 on heads stays.
        ann.Say("PLAY", Guest.Move([.. Enumerable.Repeat((1, "tails", 500.0), 21)]));
        ann.Say("PLAY", Guest.Move());
        Assert.Equal(9_900, ann.Chips());
        test.Wait(20);

        // 9,900 left after the stake, plus 200 for heads.
        Assert.Equal("10100", ann.Take("MR").GetUtfString("realchips"));
    }

    [Fact]
    public void A_counted_room_never_announces_a_coming_result()
    {
        using var test = new TestHouse(new CountedCoinRoom());

        // At the same second 0 a CoinKitRoom answers "1".
        Assert.Equal("0", test.Guest("ann").Join(Room).GetUtfString("resultToCome"));
    }

    sealed class CoinKitRoom() : KitRoom(Room, new CoinGame(), Round)
    {
        protected override string BetCommand => "PLAY";

        protected override bool SecondBetsReplace => true;

        protected override int LengthOf(string result) => result == "tails" ? 40 : 30;
    }

    sealed class CountedCoinRoom() : TimedRoom(Room, new CoinGame(), Round)
    {
        protected override bool IsCounted => true;
    }
}
