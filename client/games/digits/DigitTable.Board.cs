using System.Numerics;

namespace Salon.Client.Digits;

/// What the board shows of the book. However many bets a click has changed, the cells are told once, at the end of the frame.
public abstract partial class DigitTable
{
    const float ChipsApart = 0.02f, LongestRain = 0.6f;

    bool areStakesStale, areChipsShown = true;

    public DigitCell[] Cells = [];
    public StakeTip toolTip = null!;

    public bool toolStatus => toolTip.Amount > 0;

    protected override void ShowChips(bool shown)
    {
        areChipsShown = shown;
        areStakesStale = true;
    }

    /// Some cells stand for other numbers now.
    public void toggleBetsBasedOnBetPos() => areStakesStale = true;

    protected virtual void ShowStakes()
    {
        areStakesStale = false;
        var falling = 0;
        foreach (var cell in Cells)
        {
            if (cell.ShowStake(Book[cell.Spot], !areChipsShown, Math.Min(falling * ChipsApart, LongestRain)))
                falling++;
        }
    }

    public void showToolTip(DigitSpot spot) => toolTip.PointedAt = spot;

    public void hideToolTip() => toolTip.PointedAt = null;

    void ShowTip()
    {
        double amount = 0;
        if (toolTip.PointedAt is { } spot && bIsnewBet && !IsWindowOpened)
        {
            foreach (var cell in spot.Cells)
                amount += Book[cell.Spot];
        }
        toolTip.Show(amount);
    }

    /// From the middle of the spot, y upwards.
    public abstract Vector2 TipPlace(DigitSpot spot);
}
