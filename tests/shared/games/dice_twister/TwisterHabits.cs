namespace Salon.Tests.DiceTwister;

public static class TwisterHabits
{
    public static Habits[] All => [];
}
