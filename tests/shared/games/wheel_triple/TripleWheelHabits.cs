namespace Salon.Tests.WheelTriple;

public static class TripleWheelHabits
{
    public static Habits[] All => [];
}
