/*
 * Lists the plain and the timed cricket table, each with its name, scene builder and poster.
 */
using Salon.Client.GameKit;

namespace Salon.Client.WheelCricket;

public static class CricketWheels
{
    public static TableEntry[] Tables =>
    [
        new("KivoCricket", CricketScene.BuildPlain, CricketPosters.Plain),
        new("KivoCricketTimer", CricketScene.BuildTimed, CricketPosters.Timer),
    ];
}
