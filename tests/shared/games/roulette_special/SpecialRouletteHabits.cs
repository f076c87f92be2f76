namespace Salon.Tests.RouletteSpecial;

public static class SpecialRouletteHabits
{
    public static Habits[] All => [];
}
