namespace Salon.Tests.WheelDouble;

public static class DoubleWheelHabits
{
    public static Habits[] All => [];
}
