using Salon.Client.GameKit;

namespace Salon.Client.DiceColor;

public static class DiceColorTables
{
    /// It is in no lobby, so it has no poster.
    public static TableEntry[] Tables => [new("DiceColor", DiceColorScene.Build)];
}
