namespace Salon.Tests.CardsBlackjack;

public static class BlackjackHabits
{
    public static Habits[] All => [];
}
