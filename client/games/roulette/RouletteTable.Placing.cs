using System.Numerics;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// Placing and removing chips. A refused chip leaves the table unchanged.
public abstract partial class RouletteTable
{
    /// Returns whether new bets may be placed now. The previous round's bets may be in the way.
    protected abstract bool HasRoomForNewBets();

    /// Called when the player clicks the cloth instead of repeating the old bets. Returns false if those stay in the way.
    public bool DropOldBets()
    {
        if (!IsRebetOffered)
            return true;
        if (Texts.ChipBeforeRebet is { } refusal)
        {
            ShowTweenLabel(refusal);
            return false;
        }
        ClearAllBet();
        return true;
    }

    /// Places the chosen chip on a spot.
    public void AddNetBetObject(BetType kind, int position, Vector3 place, int minimum, int maximum)
    {
        if (IsLeaving || !HasRoomForNewBets())
            return;
        var covered = getnos(kind, position);
        if (covered.IsEmpty)
            return;
        if (Book.Shares.checkMaxBetForStraightBets(covered, betAmt))
        {
            Refuse(Texts.StraightMaximum + NumberText.Of(STRAIGHTMAX));
            return;
        }
        if (results.isAnim)
            ForgetLastResult();
        ForgetWin();
        if (!checkValidness(kind, position, minimum, maximum))
            return;
        BeginRound();
        var amount = betAmt;
        if (amount > maximum)
        {
            amount = maximum;
            Refuse("Max Bet Limit Reached!");
        }
        if (CheckForOverrideBet(kind, position, amount, maximum, place))
            return;
        if (totalBet + amount > maxTotalBetLimit)
        {
            Refuse("Will Reach Max Total Bet Limit With This Chip, So Please Choose Another Chip");
            return;
        }
        Sound("Table/chip_felt");
        allBetsInfo.Add(StackChips(Stake(kind, position, amount, maximum), place));
    }

    /// Removes a spot's whole bet from the cloth.
    public void RemoveBet(BetType kind, int position)
    {
        if (!MayChangeBets())
            return;
        if (bIsRebetNSpinOn)
            Rebet();
        var index = Book.IndexOf(kind, position);
        if (index >= 0)
        {
            Credit(Book.Bets[index].Amount);
            OnBetRemoved(Book.Bets[index]);
            removePlacedChips(index);
            allBetsInfo.RemoveAt(index);
            Book.RemoveAt(index);
            ShowTotal();
            hideToolTip();
        }
        if (Book.Bets.Count == 0)
            HideActions();
    }

    /// Adds to the bet on a spot, or tells the player why it can't. Returns false if the spot has no bet.
    bool CheckForOverrideBet(BetType kind, int position, double amount, int maximum, Vector3 place)
    {
        var index = Book.IndexOf(kind, position);
        if (index < 0)
            return false;
        if (totalBet + amount > maxTotalBetLimit)
        {
            Refuse("Will Reach Total Max Bet Limit With This Chip, So Try With Another Chip!");
        }
        else if (Book.Bets[index].Amount + amount > maximum)
        {
            Refuse("Will Reach Max Bet Limit With This Chip, So Try With Another Chip!");
        }
        else
        {
            Stake(kind, position, amount, maximum);
            Play(clipSound);
            addChipsStack(index, place);
            showToolTip(getBetAmtOnPos(kind, position), chipPos);
        }
        return true;
    }

    SpotBet Stake(BetType kind, int position, double amount, int maximum)
    {
        var bet = Book.Stake(kind, position, getnos(kind, position), maximum, amount);
        Credit(-amount);
        ShowTotal();
        if (!IsClearOffered)
            ShowActions();
        IsRebetOffered = false;
        return bet;
    }

    /// Shows every reason for a refusal; the last one stays readable.
    bool checkValidness(BetType kind, int position, int minimum, int maximum)
    {
        var onSpot = getBetAmtOnPos(kind, position);
        var valid = true;
        if (totalBet >= maxTotalBetLimit)
            Fail("Max Bet Limit Reached!");
        if (dBalance <= 0 || dBalance < betAmt)
            Fail("Insufficient Balance To Place Bet");
        if (onSpot + betAmt < minimum)
            Fail(dBalance < minimum ? "Insufficient Balance To Place Bet" : "Minimum Bet Amount is :" + minimum);
        if (onSpot >= maximum)
            Fail("Maximum Bet Amount is :" + maximum);
        return valid;

        void Fail(string message)
        {
            Refuse(message);
            valid = false;
        }
    }
}
