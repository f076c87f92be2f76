using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.Digits;

/// Tells what lies on the spot under the pointer. It is small enough to hide no neighbour's number, and on a single number it
/// waits until the chip has been seen to land.
public sealed class StakeTip
{
    const float Size = 0.8f;
    const double WaitsOnChip = 0.7;

    readonly Node node;
    readonly PointerTip tip;
    DigitSpot? toldAt;
    double since;

    public StakeTip(Node node)
    {
        this.node = node;
        node.Enlarge(Size);
        tip = node.Get<PointerTip>()!;
        tip.MayShow = () => toldAt is { Cells.Length: > 1 } || Time.Now - since >= WaitsOnChip;
    }

    public DigitSpot? PointedAt { get; set; }

    public double Amount { get; private set; }

    public void Show(double amount)
    {
        if (amount != Amount || PointedAt != toldAt)
        {
            node.Get<Label>()!.Text = amount > 0 ? NumberText.Of(amount) : "";
            since = Time.Now;
        }
        Amount = amount;
        toldAt = PointedAt;
        node.Active = amount > 0;
        if (node.Active)
            tip.Pinned = toldAt!.Node.ToWorld(new(toldAt.gameLogic.TipPlace(toldAt), 0));
    }
}
