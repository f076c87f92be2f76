namespace Salon.Tests.RouletteNeighbours;

public static class NeighbourRouletteHabits
{
    public static Habits[] All => [];
}
