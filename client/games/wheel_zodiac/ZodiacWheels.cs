/*
 * Lists the two zodiac tables, each with a name equal to its logic's loadLevelLabel and a builder
 * that runs only when called.
 */
using Salon.Client.GameKit;

namespace Salon.Client.WheelZodiac;

public static class ZodiacWheels
{
    public static TableEntry[] Tables =>
    [
        new("DorarWheel", () => ZodiacScene.Build<RWLogic>(freeSeconds: 3), ZodiacPosters.Plain),
        new("DorarWheelTimer", () => ZodiacScene.Build<RWTimerLogic>(freeSeconds: 2), ZodiacPosters.Timer),
    ];
}
