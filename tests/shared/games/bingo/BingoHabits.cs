namespace Salon.Tests.Bingo;

public static class BingoHabits
{
    public static Habits[] All => [];
}
