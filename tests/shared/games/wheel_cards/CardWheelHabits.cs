namespace Salon.Tests.WheelCards;

public static class CardWheelHabits
{
    public static Habits[] All => [];
}
