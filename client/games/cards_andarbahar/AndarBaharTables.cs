using Salon.Client.GameKit;

namespace Salon.Client.CardsAndarBahar;

public static class AndarBaharTables
{
    public static TableEntry[] Tables => [];
}
