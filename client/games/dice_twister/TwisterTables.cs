using Salon.Client.GameKit;

namespace Salon.Client.DiceTwister;

public static class TwisterTables
{
    public static TableEntry[] Tables => [];
}
