namespace Salon.Tests.DiceSicBo;

public static class SicBoHabits
{
    public static Habits[] All => [];
}
