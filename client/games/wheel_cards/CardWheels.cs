using Salon.Client.GameKit;

namespace Salon.Client.WheelCards;

public static class CardWheels
{
    public static TableEntry[] Tables => [];
}
