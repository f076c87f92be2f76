namespace Salon.Tests.CardsWar;

public static class WarHabits
{
    public static Habits[] All => [];
}
