using Salon.Client.Wheel;
using Salon.Rules;

namespace Salon.Client.Digits;

/// What one sees on all the numbers that can be bet on: their stakes, and the light of those that have won. However many bets
/// a click has changed, the cells are told once, at the end of the frame.
public sealed class DigitBoard(IReadOnlyList<DigitCell> cells)
{
    const float ChipsApart = 0.02f, LongestRain = 0.6f;

    public IReadOnlyList<DigitCell> Cells => cells;

    /// Stakes have changed since they were shown, or cells stand for other numbers.
    public bool IsStale { get; set; }

    /// Played stakes have no chips any more, only dark traces.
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
