using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.Digits;

/// Shows the stake on the spot under the pointer. It is small enough not to hide a neighbour's number, and on a single number
/// it waits until the player has seen the chip land.
public sealed class StakeTip
{
    const float Size = 0.8f;
    const double WaitsOnChip = 0.7;

    readonly PointerTip tip;
    DigitSpot? toldAt;
    double since;

    public StakeTip(PointerTip tip)
    {
        this.tip = tip;
        tip.Node.Enlarge(Size);
        tip.MayShow = () => toldAt is { Cells.Length: > 1 } || Time.Now - since >= WaitsOnChip;
    }

    public DigitSpot? PointedAt { get; set; }

    public double Amount { get; private set; }

    public void Show(bool isAllowed)
    {
        var amount = isAllowed ? PointedAt?.Stake ?? 0 : 0;
        if (amount != Amount || PointedAt != toldAt)
        {
            tip.Text = AmountText.Of(amount);
            since = Time.Now;
        }
        Amount = amount;
        toldAt = PointedAt;
        tip.Node.Active = amount > 0;
        if (amount > 0)
            tip.Pinned = toldAt!.Node.ToWorld(new(toldAt.TipPlace, 0));
    }
}
