/*
 * Supplies an untimed and a timed sic bo room, each with a game of its own.
 */
using Salon.GameServer.Dice;
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.DiceSicBo;

public static class SicBoRooms
{
    public static Room[] All() => [new DiceRoom("SicBo", new SicBoGame()), new TimedSicBoRoom(SicBoRules.Cycle)];
}

/// Its tables know no message except "MR".
public sealed class TimedSicBoRoom(RoundCycle cycle) : TimedDiceRoom("SicBoTimer", new SicBoGame(), cycle)
{
    /// <summary>
    /// The dice reach the players in the "MR" alone.
    /// </summary>
    protected override NetObject? Announcement(string result) => null;

    protected override void Refuse(Seat seat) => seat.Send("MR", Game.Refusal());
}
