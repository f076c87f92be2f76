using System.Collections.Immutable;

namespace Salon.Rules.RouletteNeighbours;

/// Groups of numbers that are next to each other on the wheel. Keys 0 to 36 are a number with two neighbours on each
/// side; the three calls divide the whole wheel among them.
public static class NeighbourBets
{
    public const int Tiers = 37, Orphelins = 38, Voisins = 39, Count = 40;

    static readonly ImmutableArray<int>[] groups =
    [
        .. Enumerable.Range(0, WheelOrder.European.Length).Select(Around),
        [5, 10, 8, 11, 13, 16, 23, 24, 27, 30, 33, 36],
        [1, 6, 9, 14, 17, 20, 31, 34],
        [0, 2, 3, 4, 7, 12, 15, 18, 19, 21, 22, 25, 26, 28, 29, 32, 35],
    ];

    /// Returns the numbers of a group, in the order in which their chips are placed.
    public static ImmutableArray<int> Of(int key) => key is >= 0 and < Count ? groups[key] : [];

    static ImmutableArray<int> Around(int number)
    {
        var wheel = WheelOrder.European;
        var pocket = wheel.IndexOf(number) + wheel.Length;
        return [.. Enumerable.Range(pocket - 2, 5).Select(index => wheel[index % wheel.Length]).Order()];
    }
}
