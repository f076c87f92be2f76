using Salon.Rules;

namespace Salon.GameServer;

public static class RoomList
{
    static readonly RouletteGame europeanRoulette = new(RouletteCloth.European);

    /// Every room there is, in the order in which the lobby shows them.
    public static IReadOnlyList<Room> All() =>
    [
        new UntimedRoom("ERoulette", europeanRoulette),
        new TimedRoom("ERouletteTimer", europeanRoulette, CycleOf(RoundCycle.ERouletteTimer)),
        new TimedRoom("ERouletteMiniTimer", europeanRoulette, CycleOf(RoundCycle.ERouletteMiniTimer)),
    ];

    static Cycle CycleOf(RoundCycle round) => new(round.Length, round.DrawAt, round.PayAt);
}
