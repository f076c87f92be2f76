using Salon.GameServer.Dice;
using Salon.Net;
using Salon.Rules;

namespace Salon.GameServer.DiceSicBo;

public static class SicBoRooms
{
    public static Room[] All() => [new DiceRoom("SicBo", new SicBoGame()), new TimedSicBoRoom()];
}

/// Its tables know no message except "MR".
sealed class TimedSicBoRoom() : TimedDiceRoom("SicBoTimer", new SicBoGame(), SicBoRules.Cycle)
{
    protected override NetObject? Announcement(string result) => null;

    protected override void Refuse(Seat seat) => seat.Send("MR", Game.Refusal());
}
