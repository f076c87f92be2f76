/*
 * Lists the European tables for the client. Each name equals the loadLevelLabel of the logic that
 * its build method lays out.
 */
using Salon.Client.Art;
using Salon.Client.GameKit;

namespace Salon.Client.RouletteEuropean;

public static class EuropeanRoulettes
{
    public static TableEntry[] Tables =>
    [
        new("ERoulette", ERouletteScene.Build, RoulettePosters.Classic),
        new("ERouletteTimer", ERouletteTimerScene.Build, RoulettePosters.Timer),
        new("ERouletteMiniTimer", ERouletteMiniTimerScene.Build, RoulettePosters.MiniTimer),
    ];
}
