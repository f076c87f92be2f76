using System.Collections.Immutable;

namespace Salon.Rules;

public static class DiceColorRules
{
    public const int BetType = 1, SpotMax = 5000, TableMax = 10_000;

    public static readonly ChipSet Chips = new(1, 5, 10, 25, 100, 500, 1000, 3000);

    /// The colours of the faces 1 to 6.
    public static readonly ImmutableArray<string> Colors = ["Yellow", "Green", "Black", "Red", "White", "Blue"];

    public static readonly Board Board = new(
        [.. ThreeDice.Faces.Select(face => new Spot(BetType, $"{face}", 1, SpotMax, dice => Returns(dice.Showing(face))))], 1, TableMax);

    /// Returns how many times the stake is paid back: once for the stake, and once for each die of its colour.
    public static int Returns(int matches) => matches == 0 ? 0 : matches + 1;
}
