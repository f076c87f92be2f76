using Salon.Client.GameKit;

namespace Salon.Client.CardsThree;

public static class ThreeCardTables
{
    public static TableEntry[] Tables => [];
}
