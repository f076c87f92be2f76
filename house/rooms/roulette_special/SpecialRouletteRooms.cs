/*
 * Supplies the special roulette rooms: two untimed ones with different cloths, and two timed ones
 * that bring their own.
 */
using Salon.Rules.RouletteSpecial;

namespace Salon.GameServer.RouletteSpecial;

public static class SpecialRouletteRooms
{
    public static Room[] All() =>
    [
        new SpecialRouletteRoom("SpecialRoulette12", SpecialRules.American),
        new SpecialRouletteRoom("Roulette12", SpecialRules.Twelve),
        new TimedAmericanRoom("SpecialAmRouletteTimer"),
        new TakeWinRoom(),
    ];
}
