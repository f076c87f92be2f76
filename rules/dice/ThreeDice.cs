namespace Salon.Rules;

public static class ThreeDice
{
    public static readonly IReadOnlyList<Odds> Odds = [.. Enumerable.Repeat(Rules.Odds.Even(6, first: 1), 3)];

    public static IEnumerable<int> Faces => Enumerable.Range(1, 6);

    public static bool IsFace(int number) => number is >= 1 and <= 6;

    /// Returns how many of the dice show that face.
    public static int Showing(this int[] dice, int face) => dice.Count(die => die == face);
}
