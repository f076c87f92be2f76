/*
 * Plays hands of several moves in a MovesRoom and checks that each ends with the right chips,
 * whatever its player does. LadderRoom is the smallest such game: START stakes, UP pays, STOP
 * settles, and BREAK makes the settling fail. The constructor seats one guest there and notes the
 * balance, against which the tests measure. The second room exists only so that the guest can go
 * to it.
 */
using Salon.Net;

namespace Salon.GameServer.Tests;

public sealed class MovesRoomTests : IDisposable
{
    readonly TestHouse house = new(new LadderRoom(), new UntimedRoom("Coin", new CoinGame()));
    readonly Guest guest;
    readonly decimal first;

    public MovesRoomTests()
    {
        guest = house.Guest("ann", "Ladder");
        first = house.House.BalanceOf("ann");
    }

    public void Dispose() => house.Dispose();

    [Fact]
    public void An_invalid_move_is_refused_and_changes_nothing()
    {
        // UP has no hand to move and the second START meets an open one, so both are answered with
        // NO. The second STOP is refused as well, but Refuse keeps silent about it. One stake and
        // one step remain.
        foreach (var command in new[] { "UP", "START", "START", "UP", "STOP", "STOP" })
            guest.Say(command);
        Assert.Equal("NO NO", guest.Heard());
        Assert.Equal(first - 100 + 30, house.House.BalanceOf("ann"));
    }

    [Theory]
    [InlineData("leaves")]
    [InlineData("hangs up")]
    [InlineData("joins another room")]
    [InlineData("signs in elsewhere")]
    public void The_hand_of_a_player_who_goes_is_played_to_its_end(string how)
    {
        guest.Say("START");
        guest.Say("UP");
        // Signing in again under the same name pushes the first connection out, so the last case
        // also takes the player from the table.
        Action go = how switch
        {
            "leaves" => () => guest.Leave("Ladder"),
            "hangs up" => guest.HangUp,
            "joins another room" => () => guest.Join("Coin"),
            _ => () => house.Guest("ann"),
        };
        go();
        house.Wait(1);
        Assert.Equal(first - 100 + 30, house.House.BalanceOf("ann"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_hand_that_cannot_be_settled_is_set_aside_until_its_player_or_the_house_returns(bool isHouse)
    {
        guest.Say("START");
        guest.Say("UP");
        guest.Say("BREAK");

        Assert.True(guest.HasLost);
        Assert.Equal(first - 100 + 30, house.House.BalanceOf("ann"));
        // Exactly one error may be logged for the failed hand. RemoveAll counts it and takes it
        // out of the log in one step.
        Assert.Equal(1, house.Log.RemoveAll(line => line.StartsWith("ERROR")));
        // The balance already includes the step of 30, but the hand is not counted among the
        // player's hands until the return below.
        Assert.Equal(0, house.House.HandsOf("ann"));
        // A second house over the same ledger plays the restart; otherwise the player just signs
        // in again.
        if (isHouse)
            new House([new LadderRoom()], new() { Clock = house.Clock, Ledger = house.Ledger });
        else
            house.Guest("ann");
        Assert.Equal((first - 100 + 30, 1), (house.Ledger.BalanceOf("ann"), house.House.HandsOf("ann")));
    }

    /// The player starts with 100 chips; each step is worth 30.
    sealed class LadderRoom() : MovesRoom<Hand>("Ladder")
    {
        protected override Hand? Begin(Seat seat, string command, NetObject parameters) =>
            command == "START" ? seat.Stake(100) : throw new BetRefused("no play");

        protected override Hand? Move(Seat seat, Hand play, string command, NetObject parameters)
        {
            // Half a hundredth cannot be booked, so the Finish below throws.
            if (command == "BREAK")
                play.Keep("half a hundredth", 0.005m);
            if (command is "STOP" or "BREAK")
            {
                Finish(seat, play);
                // Null tells the base class that the hand is over; returning the play keeps it
                // open for the next move.
                return null;
            }
            // The argument is evaluated first, so an unknown command throws before anything is
            // paid.
            play.Pay(command == "UP" ? 30 : throw new BetRefused("not open"));
            return play;
        }

        protected override void Finish(Seat seat, Hand play) => Settle("", play);

        /// <summary>
        /// The hand itself holds all there is to know about this game, so nothing extra is written,
        /// and Read returns the hand as it came.
        /// </summary>
        protected override string Write(Hand play) => "";

        protected override Hand Read(Hand hand, string play) => hand;

        protected override void Refuse(Seat seat, string command, string reason)
        {
            if (command != "STOP")
                seat.Send("NO", new());
        }

        protected override string DrawResult(Random chance) => "";

        protected override bool CanCome(string result) => false;
    }
}
