using System.Collections.Immutable;

namespace Salon.Rules;

/// One place on a cloth for chips. Returns: how many times its stake a winning bet pays back.
public sealed record ClothSpot(BetType Kind, int Position, ImmutableArray<int> Numbers, int MinBet, int MaxBet, int Returns);

/// The spots of a cloth and the limits of its table. The scene places its spots from this list, and the house uses the
/// same one to check and pay bets.
public sealed class RouletteCloth
{
    const int MinBet = 2;

    public static readonly RouletteCloth European = SingleZero(maxBetPerNumber: 5000);

    readonly Dictionary<(BetType, int), ClothSpot> byPlace;

    /// zeroBets: the positions of those zero bets of the layout that have a spot on this cloth.
    public RouletteCloth(RouletteLayout layout, int[] zeroBets, int maxBetPerNumber, double straightMax)
    {
        Layout = layout;
        StraightMax = straightMax;
        var onCloth = layout.Bets.Where(bet => bet.Kind != BetType.ZERO || zeroBets.Contains(bet.Position));
        Spots = [.. onCloth.Order().Select(bet => SpotOf(bet.Kind, bet.Position, maxBetPerNumber))];
        byPlace = Spots.ToDictionary(spot => (spot.Kind, spot.Position));
        Numbers = [.. Spots.Where(spot => spot.Kind == BetType.STRAIGHT).Select(spot => spot.Position)];
    }

    public RouletteLayout Layout { get; }

    public ImmutableArray<ClothSpot> Spots { get; }

    /// The numbers on the wheel.
    public ImmutableArray<int> Numbers { get; }

    /// The limit for one number, with every stake divided among the numbers that it covers.
    public double StraightMax { get; }

    public double TableMax => 1_000_000;

    public static RouletteCloth SingleZero(int maxBetPerNumber) =>
        new(RouletteLayout.European, [2, 3, 5, 6, 8, 9], maxBetPerNumber, straightMax: 10_000);

    public ClothSpot? Find(BetType kind, int position) => byPlace.GetValueOrDefault((kind, position));

    /// Adds a player's bet to a book. Returns what is wrong with the bet, or null if it is valid.
    public string? Accept(BetBook book, BetType kind, int position, double amount)
    {
        if (Find(kind, position) is not { } spot)
            return $"there is no spot {kind} {position}";
        if (!Money.IsAmount(amount) || amount != Math.Truncate(amount))
            return $"{amount} is no stake";
        var onSpot = book.AmountOn(kind, position) + amount;
        if (onSpot < spot.MinBet || onSpot > spot.MaxBet)
            return $"{onSpot} on {kind} {position} is not within its limits";
        if (book.Total + amount > TableMax)
            return "the bets pass the limit of the table";
        book.Stake(kind, position, spot.Numbers, spot.MaxBet, amount);
        return book.Shares.PassMaximum() ? "the bets pass the limit of a number" : null;
    }

    /// Returns what the winning bets pay back, including their stakes.
    public double PaysBack(BetBook book, int winningNumber) =>
        book.Bets
            .Where(bet => bet.Numbers.Contains(winningNumber))
            .Sum(bet => bet.Amount * byPlace[(bet.Kind, bet.Position)].Returns);

    /// Returns the spot of a bet. It pays as if the wheel had no zero, rounded down.
    ClothSpot SpotOf(BetType kind, int position, int maxBetPerNumber)
    {
        var numbers = Layout.Covered(kind, position);
        return new ClothSpot(kind, position, numbers, MinBet, maxBetPerNumber * numbers.Length, 3 * Layout.Columns / numbers.Length);
    }
}
