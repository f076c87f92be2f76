/*
 * Registers a betting region under its kind and name when it is created, so betType must be set
 * before that, or the region counts as NONE.
 */
using Salon.Client.GameKit;

namespace Salon.Client.DiceSicBo;

public class SicBetRegion : BetRegion;

public sealed class SicBoBetRegion : SicBetRegion
{
    public enum BetType { NONE = -1, ONE_DICE, DOUBLE_DICE, PAIR_COMBINATION, TRIPLE_DICE, ANY_TRIPLE_DICE, SMALL_BIG, SUM }

    public BetType betType = BetType.NONE;

    protected override void OnCreate()
    {
        base.OnCreate();
        CreateBetInfo((int)betType, Name, betType.ToString());
    }
}
