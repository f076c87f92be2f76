using Salon.GameServer.Dice;
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.DiceTwister;

public static class TwisterRooms
{
    public static Room[] All() => [new DiceRoom("DiceTwister", new TwisterGame()), new TimedTwisterRoom(TwisterRules.Cycle)];
}

public sealed class TimedTwisterRoom(RoundCycle cycle) : TimedDiceRoom("DiceTwisterTimer", new TwisterGame(), cycle)
{
    /// Sends a player who joins too late for the draw the seconds until the next round as a negative number, since a
    /// table that opens with no time left closes again.
    protected override void Describe(Seat seat, NetObject state)
    {
        base.Describe(seat, state);
        if (Second >= Cycle.DrawAt - ArrivalTime.TotalSeconds)
            state.PutInt("timer", Second - Cycle.Length);
    }

    protected override NetObject Announcement(string result) => DiceGame.Faces(ResultNumbers.Read(result));
}
