using Salon.Client.GameKit;

namespace Salon.Client.WheelTriple;

public static class TripleWheels
{
    public static TableEntry[] Tables => [];
}
