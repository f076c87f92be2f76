/*
 * Shows the stake while the pointer is on the spot and hides it on leaving. Each frame passes the
 * current stake to Tell, so a bet changed under the pointer is picked up as well.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Wheel;

/// A spot that shows its stake next to the pointer. The scene needs a GlobalToolTip.
public abstract class TooltipSpot : WheelSpot
{
    bool isPointedAt;
    double told;

    protected abstract bool TellsStake { get; }

    public override void OnPointerEnter(PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        isPointedAt = true;
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        isPointedAt = false;
        Tell(0);
    }

    protected override void OnLateFrame()
    {
        if (isPointedAt)
            Tell(TellsStake ? getTotalBetAmount() : 0);
    }

    void Tell(double stake)
    {
        // Tell runs every frame while pointed at, so the tooltip is rebuilt only when the stake
        // differs from the one last told.
        if (stake == told)
            return;
        told = stake;
        GlobalToolTip.instance?.hideToolTip();
        if (stake > 0)
            GlobalToolTip.instance?.showToolTip(this, BetTypeNumber, BetPos, new(Input.Pointer, 0));
    }
}
