/*
 * Offers the two double tables, under the same names that their logics return as loadLevelLabel.
 */
using Salon.Client.GameKit;

namespace Salon.Client.WheelDouble;

public static class DoubleWheels
{
    public static TableEntry[] Tables =>
    [
        new("DoubleChance", DoubleScene.Build, DoublePosters.Plain),
        new("DoubleChanceTimer", DoubleScene.BuildTimed, DoublePosters.Timer),
    ];
}
