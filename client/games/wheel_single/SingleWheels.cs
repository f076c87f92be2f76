/*
 * Pairs each single-wheel table's name with its scene builder and poster, in a new array on every
 * read.
 */
using Salon.Client.GameKit;

namespace Salon.Client.WheelSingle;

public static class SingleWheels
{
    public static TableEntry[] Tables =>
    [
        new("SingleChance", OrvantaScene.BuildPlain, SingleWheelPosters.Orvanta),
        new("SingleChanceTimer", OrvantaScene.BuildTimed, SingleWheelPosters.Timer),
        new("JoloTargetTimer", TargetScene.Build, SingleWheelPosters.Target),
    ];
}
