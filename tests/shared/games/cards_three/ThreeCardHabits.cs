/*
 * Supplies an empty list, so looping over it runs nothing.
 */
namespace Salon.Tests.CardsThree;

public static class ThreeCardHabits
{
    public static Habits[] All => [];
}
