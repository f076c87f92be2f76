namespace Salon.Tests.WheelSingle;

public static class SingleWheelHabits
{
    public static Habits[] All => [];
}
