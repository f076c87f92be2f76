using System.Numerics;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// Chips go on the cloth. What is refused leaves the table as it was.
public abstract partial class RouletteTable
{
    /// Whether new bets may lie on the cloth now. Those of the round before may be in their way.
    protected abstract bool HasRoomForNewBets();

    /// Lays the chosen chip on a spot.
    public void AddNetBetObject(BetType kind, int position, Vector3 place, int minimum, int maximum)
    {
        if (IsLeaving || !HasRoomForNewBets())
            return;
        var covered = getnos(kind, position);
        if (covered.IsEmpty)
            return;
        if (book.Shares.WouldPassMaximum(covered, betAmt))
        {
            Refuse("Straight play should be less than " + NumberText.Of(STRAIGHTMAX));
            return;
        }
        if (results.isAnim)
            ForgetLastResult();
        ForgetWin();
        if (!checkValidness(kind, position, minimum, maximum))
            return;
        bIsnewBet = true;
        var amount = betAmt;
        if (amount > maximum)
        {
            amount = maximum;
            Refuse("Max Bet Limit Reached!");
        }
        var index = book.IndexOf(kind, position);
        if (!FitsLimits(index, amount, maximum))
            return;
        book.Stake(kind, position, covered, maximum, amount);
        Credit(-amount);
        ShowTotal();
        if (index < 0)
            LayFirstChip(amount, maximum, place);
        else
            LayFurtherChip(index, place);
        if (!clearButton.Active)
            ShowActions();
        rebetButton.Active = false;
    }

    void LayFirstChip(double amount, int maximum, Vector3 place)
    {
        Sound("Table/chip_felt");
        allBetsInfo.Add(new betInfo(StackChips(amount, place), maximum));
    }

    void LayFurtherChip(int index, Vector3 place)
    {
        Play(clipSound);
        RestackChips(index, place);
        showToolTip(book.Bets[index].Kind, book.Bets[index].Position, chipPos);
    }

    /// Every reason is shown; the last one stays readable.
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

    bool FitsLimits(int index, double amount, int maximum)
    {
        var isStaked = index >= 0;
        if (totalBet + amount > maxTotalBetLimit)
        {
            Refuse(isStaked
                ? "Will Reach Total Max Bet Limit With This Chip, So Try With Another Chip!"
                : "Will Reach Max Total Bet Limit With This Chip, So Please Choose Another Chip");
            return false;
        }
        if (isStaked && book.Bets[index].Amount + amount > maximum)
        {
            Refuse("Will Reach Max Bet Limit With This Chip, So Try With Another Chip!");
            return false;
        }
        return true;
    }
}
