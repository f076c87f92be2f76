/*
 * Builds, for each cloth, a table from a bet's kind and position to the numbers it covers, and
 * answers lookups in it. The constructor enters the bets that follow from the number of columns;
 * ThirtySix and TwelveNumbers then add the others. The four static layouts are built once and
 * shared, and nothing changes their tables afterwards. Positions count from 1 in the order of
 * adding, but a straight's position is its number and zero bets bring their own.
 */
using System.Collections.Immutable;

namespace Salon.Rules;

/// The numbers that a bet covers, by its kind and position. On every cloth the numbers from 1 on are arranged in columns
/// of three: 1, 2, 3, then 4, 5, 6 and so on. A double zero is number 37.
public sealed class RouletteLayout
{
    public const int DoubleZero = 37;

    /// <summary>
    /// Red and Black split 1 to 36 into halves of 18. 0 and 37 are in neither, so IsRed and IsBlack
    /// both return false for them.
    /// </summary>
    static readonly ImmutableArray<int> Red = [1, 3, 5, 7, 9, 12, 14, 16, 18, 19, 21, 23, 25, 27, 30, 32, 34, 36];
    static readonly ImmutableArray<int> Black = [2, 4, 6, 8, 10, 11, 13, 15, 17, 20, 22, 24, 26, 28, 29, 31, 33, 35];

    static readonly Dictionary<int, ImmutableArray<int>> ZeroBets = new()
    {
        [1] = [0, DoubleZero],
        [2] = [0, 1],
        [3] = [0, 2],
        [5] = [3, 0],
        [6] = [0, 1, 2],
        [8] = [2, 0, 3],
        [9] = [0, 1, 2, 3],
    };

    /// <summary>
    /// Positions 4 and 7 exist just here, and 5 and 8 have 37 where ZeroBets has 0: position 5
    /// covers 3 and 37, not 3 and 0.
    /// </summary>
    static readonly Dictionary<int, ImmutableArray<int>> TimedAmericanZeroBets = new()
    {
        [1] = [0, DoubleZero],
        [2] = [0, 1],
        [3] = [0, 2],
        [4] = [2, DoubleZero],
        [5] = [3, DoubleZero],
        [6] = [0, 1, 2],
        [7] = [0, DoubleZero, 2],
        [8] = [2, DoubleZero, 3],
        [9] = [0, DoubleZero, 1, 2, 3],
    };

    /// <summary>
    /// Static fields are initialized from top to bottom, so the layouts must stay below the arrays
    /// and dictionaries that ThirtySix and TwelveNumbers read.
    /// </summary>
    public static readonly RouletteLayout European = ThirtySix(lastNumber: 36, ZeroBets);
    public static readonly RouletteLayout American = ThirtySix(lastNumber: DoubleZero, ZeroBets);
    public static readonly RouletteLayout TimedAmerican = ThirtySix(lastNumber: DoubleZero, TimedAmericanZeroBets);
    public static readonly RouletteLayout Twelve = TwelveNumbers();

    readonly Dictionary<(BetType, int), ImmutableArray<int>> covered = [];

    RouletteLayout(int columns)
    {
        Columns = columns;
        AddInside();
    }

    /// The number of columns of three on the cloth.
    public int Columns { get; }

    public static bool IsRed(int number) => Red.Contains(number);

    public static bool IsBlack(int number) => Black.Contains(number);

    /// Returns the covered numbers; empty if there is no such bet.
    public ImmutableArray<int> Covered(BetType kind, int position) =>
        covered.GetValueOrDefault((kind, position), ImmutableArray<int>.Empty);

    public IEnumerable<(BetType Kind, int Position)> Bets => covered.Keys;

    static RouletteLayout ThirtySix(int lastNumber, Dictionary<int, ImmutableArray<int>> zeroBets)
    {
        var layout = new RouletteLayout(columns: 12);
        layout.AddStraights(0, lastNumber);
        layout.AddLines();
        layout.AddAll(BetType.ZERO, zeroBets);
        layout.Add(BetType.DOZEN, [Run(1, 12), Run(13, 12), Run(25, 12)]);
        // The order sets the positions: 1 red, 2 black, 3 even, 4 odd, 5 for 1 to 18, 6 for 19 to
        // 36.
        layout.Add(BetType.OTHER, [Red, Black, Run(2, 18, step: 2), Run(1, 18, step: 2), Run(1, 18), Run(19, 18)]);
        return layout;
    }

    static RouletteLayout TwelveNumbers()
    {
        var layout = new RouletteLayout(columns: 4);
        layout.AddStraights(1, 12);
        // Drops position 1, which covers 37; the remaining bets keep their positions.
        layout.AddAll(BetType.ZERO, ZeroBets.Where(bet => !bet.Value.Contains(DoubleZero)));
        layout.Add(BetType.DOZEN, [Run(1, 6), Run(4, 6), Run(7, 6)]);
        var odd = Run(1, 6, step: 2);
        var even = Run(2, 6, step: 2);
        layout.Add(BetType.OTHER, [odd, even, even, odd]);
        return layout;
    }

    void AddStraights(int first, int last)
    {
        for (var number = first; number <= last; number++)
            covered.Add((BetType.STRAIGHT, number), [number]);
    }

    void AddInside()
    {
        // With 12 columns, splits 1 to 33 join neighbouring columns (1-4, 4-7 and so on, row by
        // row) and 34 to 57 join numbers within a column, from 1-2 on. Changing the order of the
        // loops would renumber them.
        var splits = new List<ImmutableArray<int>>();
        var corners = new List<ImmutableArray<int>>();
        for (var row = 0; row < 3; row++)
            splits.AddRange(Each(Columns - 1, row, n => [n, n + 3]));
        for (var row = 0; row < 2; row++)
        {
            splits.AddRange(Each(Columns, row, n => [n, n + 1]));
            corners.AddRange(Each(Columns - 1, row, n => [n, n + 1, n + 3, n + 4]));
        }
        Add(BetType.SPLIT, splits);
        Add(BetType.CORNER, corners);
        Add(BetType.STREET, Each(Columns, 0, n => Run(n, 3)));
        Add(BetType.COLUMN, Enumerable.Range(1, 3).Select(n => Run(n, Columns, step: 3)));
    }

    void AddLines() => Add(BetType.LINE, Each(Columns - 1, 0, n => Run(n, 6)));

    void Add(BetType kind, IEnumerable<ImmutableArray<int>> fromPositionOne)
    {
        var position = 1;
        foreach (var numbers in fromPositionOne)
            covered.Add((kind, position++), numbers);
    }

    void AddAll(BetType kind, IEnumerable<KeyValuePair<int, ImmutableArray<int>>> byPosition)
    {
        foreach (var (position, numbers) in byPosition)
            covered.Add((kind, position), numbers);
    }

    /// <summary>
    /// Column 2 and row 1 give 3 * 2 + 1 + 1 = 8. Callers pass Columns - 1 when a bet reaches into
    /// the next column, as the last column has none.
    /// </summary>
    static IEnumerable<ImmutableArray<int>> Each(int columns, int row, Func<int, ImmutableArray<int>> numbersFrom) =>
        Enumerable.Range(0, columns).Select(column => numbersFrom(3 * column + row + 1));

    static ImmutableArray<int> Run(int first, int count, int step = 1) =>
        [.. Enumerable.Range(0, count).Select(i => first + i * step)];
}
