using Salon.Client.GameKit;

namespace Salon.Client.DiceColor;

public static class DiceColorTables
{
    public static TableEntry[] Tables => [];
}
