namespace Salon.Rules;

/// The probability of each value of one wheel, die or multiplier.
public sealed class Odds
{
    readonly (int Value, int Weight)[] weights;
    readonly int sum;

    Odds((int Value, int Weight)[] weights)
    {
        if (weights.Length == 0 || weights.Any(each => each.Weight <= 0))
            throw new ArgumentException("Odds need values, each with a weight above zero.");
        this.weights = weights;
        sum = weights.Sum(each => each.Weight);
    }

    public IEnumerable<int> Values => weights.Select(each => each.Value);

    /// Returns odds for that many consecutive values, all equally likely: a die is Even(6, first: 1).
    public static Odds Even(int count, int first = 0) => new([.. Enumerable.Range(first, count).Select(value => (value, 1))]);

    public static Odds Of(params (int Value, int Weight)[] weights) => new([.. weights]);

    /// Returns every combination of values that these odds can give, with its probability.
    public static IEnumerable<(int[] Numbers, double Chance)> Results(IEnumerable<Odds> odds)
    {
        IEnumerable<(int[] Numbers, double Chance)> results = [([], 1)];
        foreach (var next in odds)
        {
            results = results.SelectMany(
                _ => next.weights,
                (before, each) => ((int[])[.. before.Numbers, each.Value], before.Chance * each.Weight / next.sum));
        }
        return results;
    }

    public double ChanceOf(int value) => (double)weights.Where(each => each.Value == value).Sum(each => each.Weight) / sum;

    public int Draw(Random chance)
    {
        var lot = chance.Next(sum);
        var index = 0;
        while (lot >= weights[index].Weight)
            lot -= weights[index++].Weight;
        return weights[index].Value;
    }
}
