using Salon.Client.GameKit;

namespace Salon.Client.WheelCricket;

public static class CricketWheels
{
    public static TableEntry[] Tables => [];
}
