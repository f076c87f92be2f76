/*
 * Lists the two card wheels, each with the call that builds its scene; the timed one has shorter
 * freeSeconds.
 */
using Salon.Client.GameKit;

namespace Salon.Client.WheelCards;

public static class CardWheels
{
    public static TableEntry[] Tables =>
    [
        new("RavoZedaviro", () => CardWheelScene.Build<JQKLogic>(freeSeconds: 3), CourtPosters.Plain),
        new("RavoZedaviroTimer", () => CardWheelScene.Build<JQKTimerLogic>(freeSeconds: 0.7f), CourtPosters.Timer),
    ];
}
