using Salon.Client.GameKit;

namespace Salon.Client.RouletteSpecial;

public static class SpecialRoulettes
{
    public static TableEntry[] Tables => [];
}
