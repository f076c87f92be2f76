using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.CardsAndarBahar;

namespace Salon.Client.CardsAndarBahar;

/// One of the two arches on which the player bets.
public sealed class AndharBaharBetRegion : Component, IBetRegion
{
    public BetPos BetPos = BetPos.Bahar;
    public BetType BetType = BetType.None;
    public CoreGameManager table = null!;
    public ChipPile pile = null!;
    /// Visible when this side has won.
    public Node light = null!;

    public double getTotalBetAmount() => pile.Values.Sum();

    /// Shows the chips on this side and their total.
    public void SetBetAmt(double amount)
    {
        pile.Show(CoreGameManager.FindChips(amount), amount);
        table.ui.SetPlayAmout(table.totalBet);
    }

    public void OnClick()
    {
        if (table.dBalance < table.minBet)
            table.ShowTweenLabel("Insufficient Balance To Place Bet!!");
        if (table.BetAmt == 0 && table.canBet && table.dBalance >= table.minBet)
            table.ShowTweenLabel(CoreGameManager.SelectAChip);
        if (table.BetAmt > 0 && table.keepAlerting)
            table.ui.ShowAlertBox("Please wait");
        else if (table.BetAmt > 0 && table.canBet && !table.IsRebetOffered && !table.IsLeaving)
            table.AddNetBetObject(this);
    }
}
