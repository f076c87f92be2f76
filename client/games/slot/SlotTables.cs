using Salon.Client.GameKit;

namespace Salon.Client.Slot;

public static class SlotTables
{
    public static TableEntry[] Tables => [new("ThreeReelSlots", SlotScene.Build, SlotPoster.Poster)];
}
