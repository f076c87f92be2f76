/*
 * Runs untimed roulette on a given cloth and sends its payouts as the welcome.
 */
using Salon.Rules;

namespace Salon.GameServer.RouletteSpecial;

public sealed class SpecialRouletteRoom(string id, RouletteCloth cloth) : UntimedRoom(id, new RouletteGame(cloth))
{
    protected override void Welcome(Seat seat) => PayoutDetails.Send(seat, cloth);
}
