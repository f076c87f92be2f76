namespace Salon.Rules.Tests;

/// What the spots of a board return in the long run. The house's tests use it, too.
public static class BoardReturns
{
    const double Least = 0.8;
    const double Most = 1;
    const double Rounding = 1e-9;

    /// Fails with a list of the spots that return less than 80 % or more than 100 %.
    public static void Check(Board board, params IReadOnlyList<Odds> odds)
    {
        var results = Odds.Results(odds).ToList();
        var unfair = board.Spots
            .Select(spot => (Spot: spot, Share: Of(spot, results)))
            .Where(each => each.Share is not (>= Least - Rounding and <= Most + Rounding))
            .Select(each => $"{each.Spot.Type} '{each.Spot.Position}' returns {each.Share:P2}")
            .ToList();
        Assert.NotEmpty(board.Spots);
        Assert.True(unfair.Count == 0, string.Join('\n', unfair));
    }

    public static double Of(Spot spot, params IReadOnlyList<Odds> odds) => Of(spot, Odds.Results(odds));

    static double Of(Spot spot, IEnumerable<(int[] Numbers, double Chance)> results) =>
        results.Sum(result => result.Chance * spot.Returns(result.Numbers));
}
