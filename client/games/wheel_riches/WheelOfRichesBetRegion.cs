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

    public BetType betType => (BetType)BetTypeNumber;

    public new OtherType otherType => IsStraight ? OtherType.NONE : (OtherType)BetPosNumber;

    public NumberColor betColor => IsStraight ? (NumberColor)RichesBoard.ColorOf(BetPosNumber) : NumberColor.NONE;

    protected override bool HidesAlert => false;

    public override void OnClick()
    {
        base.OnClick();
        ShowStake();
    }

    public override void OnPointerEnter(PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        ShowStake();
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        GlobalToolTip.instance?.hideToolTip();
    }

    void ShowStake()
    {
        if (gameLogic.TakesBets && !gameLogic.IsRebet)
            GlobalToolTip.instance?.showToolTip(this, BetTypeNumber, BetPos, new(Input.Pointer, 0));
    }
}
