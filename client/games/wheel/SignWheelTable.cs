using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Wheel;

/// A wheel of pictures with names. The cells of its strip use the atlas pictures named "Bet" and the number, and the newest
/// cell is marked green while its result is shown.
public abstract class SignWheelTable : OneWheelTable
{
    public override bool NamesResults => true;

    protected BingoAtlas bingoAtlas => otherScript!.Get<BingoAtlas>()!;

    public void AddChip2() => TakeChip(2);

    public void AddChip5() => TakeChip(5);

    public void AddChip10() => TakeChip(10);

    public void AddChip50() => TakeChip(50);

    public void AddChip100() => TakeChip(100);

    public void AddChip500() => TakeChip(500);

    protected void TakeChip(int value) => AddChip(value, Array.IndexOf(chipsAmount, value) + 1);

    /// During a series, right clicks are ignored without a message.
    public override bool RefusesAtSpot(bool isRemoval) => (isRemoval && isAutoSpinOn && !bIsWheelRotating) || base.RefusesAtSpot(isRemoval);

    public override void ClearAllBetOnTable(bool isInsufficientBalance = false)
    {
        base.ClearAllBetOnTable(isInsufficientBalance);
        Auto.ResetCount();
    }

    protected override void Settle(WheelResult result)
    {
        base.Settle(result);
        resetPrevResultHighlight(true);
    }

    protected override void EndResult()
    {
        base.EndResult();
        resetPrevResultHighlight(false);
    }

    protected void resetPrevResultHighlight(bool flag) => m_prevResults?.MarksNewest = flag;
}
