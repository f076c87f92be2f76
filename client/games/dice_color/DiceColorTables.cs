using Salon.Client.GameKit;

namespace Salon.Client.DiceColor;

public static class DiceColorTables
{
    /// No lobby shows it, so it has no poster.
    public static TableEntry[] Tables => [new("DiceColor", DiceColorScene.Build)];
}
