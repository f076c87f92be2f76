namespace Salon.Tests.WheelZodiac;

public static class ZodiacWheelHabits
{
    public static Habits[] All => [];
}
