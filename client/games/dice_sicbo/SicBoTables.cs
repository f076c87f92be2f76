using Salon.Client.GameKit;

namespace Salon.Client.DiceSicBo;

public static class SicBoTables
{
    public static TableEntry[] Tables => [];
}
