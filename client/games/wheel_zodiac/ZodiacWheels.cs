using Salon.Client.GameKit;

namespace Salon.Client.WheelZodiac;

public static class ZodiacWheels
{
    public static TableEntry[] Tables =>
    [
        new("DorarWheel", ZodiacScene.BuildPlain, ZodiacPosters.Plain),
        new("DorarWheelTimer", ZodiacScene.BuildTimed, ZodiacPosters.Timer),
    ];
}
