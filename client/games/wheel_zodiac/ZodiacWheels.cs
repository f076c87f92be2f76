using Salon.Client.GameKit;

namespace Salon.Client.WheelZodiac;

public static class ZodiacWheels
{
    public static TableEntry[] Tables => [];
}
