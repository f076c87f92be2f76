using Salon.Client.Wheel;
using Salon.Rules;

namespace Salon.Client.Digits;

/// The bets on the board: the stake on each number, its chip, and the light of the winners. However many bets a click has
/// changed, the cells are updated once, at the end of the frame.
public sealed class DigitBoard(IReadOnlyList<DigitCell> cells)
{
    const float ChipsApart = 0.02f, LongestRain = 0.6f;

    readonly Dictionary<Spot, int> kinds = [];

    public IReadOnlyList<DigitCell> Cells => cells;

    /// They stay after a round, for Rebet.
    public Stakes<Spot> Stakes { get; } = new();

    /// Whether stakes have changed since they were shown, or cells now represent other numbers.
    public bool IsStale { get; set; }

    /// False once the stakes have been played. Only dark traces of the chips are left then.
    public bool HasChips
    {
        get;
        set
        {
            field = value;
            IsStale = true;
        }
    } = true;

    /// A stake keeps the kind of spot that placed its first chip.
    public void Place(Spot spot, double amount, int kind)
    {
        if (Stakes[spot] == 0)
            kinds[spot] = kind;
        Raise(spot, amount);
    }

    public void Raise(Spot spot, double amount)
    {
        Stakes.Add(spot, amount);
        HasChips = true;
    }

    public bool IsOfKind(Spot spot, int kind) => Stakes[spot] > 0 && kinds[spot] == kind;

    /// Returns the sum of the removed stakes.
    public double Remove(IEnumerable<Spot> spots)
    {
        double removed = 0;
        foreach (var spot in spots)
            removed += Stakes.Remove(spot);
        IsStale = true;
        return removed;
    }

    public void Clear()
    {
        Stakes.Clear();
        HasChips = true;
    }

    /// New chips fall one after the other.
    public void ShowStakes()
    {
        IsStale = false;
        var falling = 0;
        foreach (var cell in cells)
        {
            if (cell.ShowStake(Stakes[cell.Spot], isPlayed: !HasChips, Math.Min(falling * ChipsApart, LongestRain)))
                falling++;
        }
    }

    public void ShowWinners(WheelResult result)
    {
        int[] numbers = [.. result.Numbers, result.Bonus];
        foreach (var cell in cells.Where(cell => cell.Spot.Returns(numbers) > 0))
            (cell.IsLit, cell.HasWon) = (true, result.Win > 0);
    }

    public void HideWinners()
    {
        foreach (var cell in cells.Where(cell => cell.IsLit))
            cell.IsLit = cell.HasWon = false;
    }
}
