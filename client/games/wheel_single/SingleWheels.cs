using Salon.Client.GameKit;

namespace Salon.Client.WheelSingle;

public static class SingleWheels
{
    public static TableEntry[] Tables => [];
}
