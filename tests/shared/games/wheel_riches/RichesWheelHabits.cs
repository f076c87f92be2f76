namespace Salon.Tests.WheelRiches;

public static class RichesWheelHabits
{
    public static Habits[] All => [];
}
