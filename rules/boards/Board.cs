namespace Salon.Rules;

/// The spots of a table and its limits. The scene places its spots from this list, and the house uses it to check and pay
/// bets.
public sealed record Board(IReadOnlyList<Spot> Spots, int TableMin, int TableMax)
{
    readonly Dictionary<(int, string), Spot> byPlace = Spots.ToDictionary(spot => (spot.Type, spot.Position));

    /// Has no setter, because a copy with other spots would still find the old ones.
    public IReadOnlyList<Spot> Spots { get; } = Spots;

    public Spot? Find(int type, string position) => byPlace.GetValueOrDefault((type, position));

    /// Returns what is wrong with the stakes of a round, or null. A board without any stakes is valid.
    public string? Objection(Stakes<Spot> stakes)
    {
        foreach (var (spot, amount) in stakes)
        {
            if (amount < spot.Min || amount > spot.Max)
                return $"{amount} on {spot.Type} '{spot.Position}' is not within its limits";
        }
        var isOutOfLimits = stakes.Count > 0 && (stakes.Total < TableMin || stakes.Total > TableMax);
        return isOutOfLimits ? $"{stakes.Total} is not within the limits of the table" : null;
    }
}
