namespace Salon.Tests.Slot;

public static class SlotHabits
{
    public static Habits[] All => [];
}
