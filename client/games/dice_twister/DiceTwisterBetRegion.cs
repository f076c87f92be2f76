/*
 * Makes a region of the table that takes one kind of bet, shows its payout and drives the tooltip
 * while the pointer is over it.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.DiceTwister;

public sealed class DiceTwisterBetRegion : BetRegion
{
    /// <summary>
    /// TwisterScene casts the plan's bet kinds to these values, so the numbers of both enums must
    /// agree.
    /// </summary>
    public enum BetType { NONE = -1, STRAIGHT = 1, HI_MID_LOW, EVEN_ODD, TOTAL }

    /// <summary>
    /// Must be set before OnCreate, which copies it into the bet info.
    /// </summary>
    public BetType betType = BetType.NONE;
    public Label? LblPayout;

    public override void SetPayoutDetail(double payout)
    {
        base.SetPayoutDetail(payout);
        LblPayout?.Text = "PAY x" + NumberText.Of(payout);
    }

    public override void OnPointerEnter(PointerEvent pointer)
    {
        base.OnPointerEnter(pointer);
        callTooltip();
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        base.OnPointerExit(pointer);
        ((BetRegionGameLogic)gameLogic).hideToolTip();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        CreateBetInfo((int)betType, Name, betType.ToString());
    }
}
