namespace Salon.Tests.WheelCricket;

public static class CricketWheelHabits
{
    public static Habits[] All => [];
}
