using Salon.Client.GameKit;

namespace Salon.Client.WheelDouble;

public static class DoubleWheels
{
    public static TableEntry[] Tables => [];
}
