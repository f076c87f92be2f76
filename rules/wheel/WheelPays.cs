namespace Salon.Rules;

/// Creates the spots of a wheel whose result is a field and a bonus: "7-1". A group pays as much as one field, divided by
/// the number of its fields, so every spot has the same expected return.
public sealed record WheelPays(int Fields, double OneField, int Min, int Max)
{
    public const int Straight = 1;

    /// The bonuses "N", "2X" and "3X", numbered as in the house's messages.
    public static readonly Odds UsualBonus = Odds.Of((0, 96), (1, 3), (2, 1));

    public Odds Bonus { get; init; } = UsualBonus;

    /// Returns the factor by which a bonus multiplies the wins.
    public Func<int, int> Times { get; init; } = bonus => bonus + 1;

    public Odds[] AllOdds => [Odds.Even(Fields), Bonus];

    public IEnumerable<Spot> Straights => Enumerable.Range(0, Fields).Select(number => Group(Straight, number, number));

    public Spot Odd(int type, int position) => Group(type, position, [.. Enumerable.Range(0, Fields).Where(field => field % 2 == 1)]);

    /// Returns the spot for the even fields, without 0.
    public Spot Even(int type, int position) => Group(type, position, [.. Enumerable.Range(1, Fields - 1).Where(field => field % 2 == 0)]);

    public Spot Group(int type, int position, params int[] fields) =>
        new(type, $"{position}", Min, Max, result => fields.Contains(result[0]) ? OneField / fields.Length * Times(result[1]) : 0);
}
