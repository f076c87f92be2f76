using Salon.Client.Wheel;
using Salon.Rules;

namespace Salon.Client.Digits;

/// Shows the stakes on all the numbers that can be bet on, and lights up those that have won. However many bets a click has
/// changed, the cells are updated once, at the end of the frame.
public sealed class DigitBoard(IReadOnlyList<DigitCell> cells)
{
    const float ChipsApart = 0.02f, LongestRain = 0.6f;

    public IReadOnlyList<DigitCell> Cells => cells;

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

    /// New chips fall one after the other.
    public void ShowStakes(Stakes<Spot> stakes)
    {
        IsStale = false;
        var falling = 0;
        foreach (var cell in cells)
        {
            if (cell.ShowStake(stakes[cell.Spot], isPlayed: !HasChips, Math.Min(falling * ChipsApart, LongestRain)))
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
