namespace Salon.Tests.CardsAndarBahar;

public static class AndarBaharHabits
{
    public static Habits[] All => [];
}
