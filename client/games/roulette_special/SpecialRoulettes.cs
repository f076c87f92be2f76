/*
 * Lists the special tables with their scene builders and optional posters; the last three names
 * must match the loadLevelLabel of their game logic.
 */
using Salon.Client.GameKit;

namespace Salon.Client.RouletteSpecial;

public static class SpecialRoulettes
{
    public static TableEntry[] Tables =>
    [
        new("SpecialRoulette12", SpecialScenes.BuildAmerican, null),
        new("Roulette12", SpecialScenes.BuildTwelve, null),
        new("SpecialAmRouletteTimer", SpecialScenes.BuildTimer, SpecialPosters.Timer),
        new("JoloRouletteTimer", SpecialScenes.BuildTakeWin, SpecialPosters.TakeWin),
    ];
}
