using Salon.Client.GameKit;

namespace Salon.Client.WheelCards;

public static class CardWheels
{
    public static TableEntry[] Tables =>
    [
        new("RavoZedaviro", CardWheelScene.BuildPlain, CourtPosters.Plain),
        new("RavoZedaviroTimer", CardWheelScene.BuildTimed, CourtPosters.Timer),
    ];
}
