using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules.WheelRiches;

namespace Salon.Client.WheelRiches;

/// A spot that tells its stake in a tooltip.
public sealed class WheelOfRichesBetRegion : WheelSpot
{
    public enum BetType { NONE = -1, OTHER, STRAIGHT, SPLIT, STREET, CORNER, ZERO, LINE, DOZEN, COLUMN }

    public new enum OtherType { NONE, RED, CYAN, YELLOW, PINK, EVEN, ODD, ONE_TO_EIGHTEEN, NINETEEN_TO_THIRTYSIX }

    public enum NumberColor { NONE, RED, CYAN, YELLOW, PINK }

    bool isPointedAt;
    double told;

    public BetType betType => (BetType)BetTypeNumber;

    public new OtherType otherType => IsStraight ? OtherType.NONE : (OtherType)BetPosNumber;

    public NumberColor betColor => IsStraight ? (NumberColor)RichesBoard.ColorOf(BetPosNumber) : NumberColor.NONE;

    protected override bool HidesAlert => false;

    public override void OnPointerEnter(PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        isPointedAt = true;
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        isPointedAt = false;
        ShowStake(0);
    }

    protected override void OnLateFrame()
    {
        if (isPointedAt)
            ShowStake(gameLogic.TakesBets && !gameLogic.IsRebet && gameLogic.Shown is null ? getTotalBetAmount() : 0);
    }

    void ShowStake(double stake)
    {
        if (stake == told)
            return;
        told = stake;
        GlobalToolTip.instance?.hideToolTip();
        if (stake > 0)
            GlobalToolTip.instance?.showToolTip(this, BetTypeNumber, BetPos, new(Input.Pointer, 0));
    }
}
