using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// Placing and removing chips. A refused chip leaves the table unchanged.
public abstract partial class RouletteTable
{
    /// Returns whether the player has to repeat the previous round's bets before he may place a chip, and tells him so. At most
    /// tables they make way for it.
    public bool WantsRebetFirst()
    {
        if (!bIsRebetNSpinOn || Texts.ChipBeforeRebet is not { } refusal)
            return false;
        ShowTweenLabel(refusal);
        return true;
    }

    void Refuse(string message) => ShowTweenLabel(message, Kind.ChipRefusals);

    /// Hides the message about a refused chip, if it is one that may go when the next chip is placed.
    public void HideRefusal()
    {
        if (Alerts.IsUp && Alerts.Kind == AlertKind.Refusal)
            Alerts.Hide();
    }

    /// Called when the player has moved on. A message that explains why the table closes stays.
    void HideNotice()
    {
        if (Alerts.IsUp && Alerts.Kind is (AlertKind.Notice or AlertKind.Refusal))
            Alerts.Hide();
    }

    /// Places the chosen chip on a spot.
    public void AddNetBetObject(BetType kind, int position, Vector3 place, int minimum, int maximum)
    {
        var covered = getnos(kind, position);
        if (IsLeaving || covered.IsEmpty)
            return;
        if (bIsRebetNSpinOn)
        {
            if (!checkValidness(kind, position, minimum, maximum))
                return;
            HideNotice();
            ClearAllBet();
        }
        if (Book.Shares.checkMaxBetForStraightBets(covered, betAmt))
        {
            Refuse(Texts.StraightMaximum + NumberText.Of(STRAIGHTMAX));
            return;
        }
        if (results.isAnim)
            LastResult.Forget();
        winLabel.ClearWin();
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
        Stake(kind, position, amount, maximum, place);
    }

    /// Removes a spot's whole bet from the cloth.
    public void RemoveBet(BetType kind, int position)
    {
        if (!MayChangeBets())
            return;
        if (bIsRebetNSpinOn)
            ClearAllBetOnTable();
        var index = Book.IndexOf(kind, position);
        if (index >= 0)
        {
            Alerts.HideRefusal();
            Credit(Book.Bets[index].Amount);
            Placed.RemoveAt(index);
            ShowTotal();
            hideToolTip();
        }
        if (Book.Bets.Count == 0)
            Buttons.Hide();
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
            Play(clipSound);
            Stake(kind, position, amount, maximum, place);
            showToolTip(getBetAmtOnPos(kind, position), Placed.Top);
        }
        return true;
    }

    void Stake(BetType kind, int position, double amount, int maximum, Vector3 place)
    {
        Placed.Add(kind, position, amount, maximum, place);
        Credit(-amount);
        ShowTotal();
        if (!Buttons.IsClearOffered)
            Buttons.Show();
        Buttons.IsRebetOffered = false;
    }

    /// Shows every reason for a refusal; the last one stays readable. The previous round's bets don't count.
    bool checkValidness(BetType kind, int position, int minimum, int maximum)
    {
        var (total, onSpot) = bIsnewBet ? (totalBet, getBetAmtOnPos(kind, position)) : (0, 0);
        var valid = true;
        if (total >= maxTotalBetLimit)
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
