namespace Salon.Rules.WheelRiches;

/// The wheel of riches: 37 numbers, a pocket for the bonus reel and one for free spins.
public static class RichesBoard
{
    public const int Numbers = 37, Bonus = 37, FreeSpins = 38, Pockets = 39;
    public const int Outside = 0, Straight = 1;

    /// What a stake of 1 wins, not including the stake.
    public const decimal NumberWins = 28, ColorWins = 2.2m, HalfWins = 0.6m;

    /// The fields of the free-spin wheel, clockwise. All are equally likely.
    public static readonly int[] FreeSpinCounts = [10, 3, 5, 2, 8, 4, 15, 3, 7, 2, 5, 4];

    /// How many times the whole stake is paid back by the bonus reel.
    public static readonly Odds BonusTimes = Odds.Of((2, 45), (3, 25), (5, 16), (10, 8), (15, 3), (20, 2), (25, 1));

    public static readonly Board Board = new(
        [
            .. Enumerable.Range(0, Numbers).Select(number => SpotFor(Straight, number, 5000, NumberWins, won => won == number)),
            .. Enumerable.Range(1, 8).Select(group =>
                SpotFor(Outside, group, 10_000, group <= 4 ? ColorWins : HalfWins, won => Covers(group, won))),
        ],
        TableMin: 2,
        TableMax: 100_000);

    /// Returns the colour of a number. From 1 on they are red (1), cyan, yellow and pink (4) in turn; 0 has no colour.
    public static int ColorOf(int number) => number is > 0 and < Numbers ? (number - 1) % 4 + 1 : 0;

    /// Returns whether a group covers a number. Groups 1 to 4 are the colours, followed by even, odd, 1 to 18 and 19 to
    /// 36.
    public static bool Covers(int group, int number) => number is > 0 and < Numbers && group switch
    {
        5 => number % 2 == 0,
        6 => number % 2 == 1,
        7 => number <= 18,
        8 => number > 18,
        _ => ColorOf(number) == group,
    };

    static Spot SpotFor(int type, int position, int max, decimal wins, Func<int, bool> covers) =>
        new(type, $"{position}", 2, max, result => result[0] switch
        {
            Bonus => result[1],
            FreeSpins => result.Skip(1).Count(covers) * (double)(wins + 1),
            var number => covers(number) ? (double)(wins + 1) : 0,
        });
}
