/*
 * Lists the two triple-wheel tables, each under its loadLevelLabel with its scene builder and
 * poster.
 */
using Salon.Client.GameKit;

namespace Salon.Client.WheelTriple;

public static class TripleWheels
{
    public static TableEntry[] Tables =>
    [
        new("TripleWheel", TripleScene.Build, TriplePosters.Plain),
        new("TripleWheelTimer", TripleScene.BuildTimed, TriplePosters.Timer),
    ];
}
