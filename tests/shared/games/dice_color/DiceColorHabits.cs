namespace Salon.Tests.DiceColor;

public static class DiceColorHabits
{
    public static Habits[] All => [];
}
