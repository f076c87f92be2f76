using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Digits;

/// What the board shows of the book. However many bets a click has changed, the cells are told once, at the end of the frame.
public abstract partial class DigitTable
{
    const float ChipsApart = 0.02f, LongestRain = 0.6f;

    bool areStakesStale, areChipsShown = true;
    DigitSpot? pointedAt;
    double tipAmount;

    public DigitCell[] Cells = [];
    public Node toolTip = null!;

    public bool toolStatus => tipAmount > 0;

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

    /// Tells what lies on the spot for as long as the pointer is there.
    public void showToolTip(DigitSpot spot) => pointedAt = spot;

    public void hideToolTip() => pointedAt = null;

    void ShowTip()
    {
        double amount = 0;
        if (pointedAt is not null && bIsnewBet && !IsWindowOpened)
        {
            foreach (var cell in pointedAt.Cells)
                amount += Book[cell.Spot];
        }
        if (amount != tipAmount)
            toolTip.Get<Label>()!.Text = amount > 0 ? NumberText.Of(amount) : "";
        tipAmount = amount;
        toolTip.Active = toolStatus;
        if (toolStatus)
            toolTip.Get<PointerTip>()!.Pinned = pointedAt!.Node.ToWorld(new(TipPlace(pointedAt), 0));
    }

    /// From the middle of the spot, y upwards.
    protected abstract Vector2 TipPlace(DigitSpot spot);
}
