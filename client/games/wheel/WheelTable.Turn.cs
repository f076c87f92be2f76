using Salon.Engine;

namespace Salon.Client.Wheel;

/// A result from the start of its wheel to the end of its win.
public abstract partial class WheelTable
{
    bool isShowingWin;

    /// The multipliers that flicker while the wheel turns, by the house's "bonus".
    public string[] bonusStrings = ["N", "2X", "3X"];

    /// The result that the wheel is on its way to.
    public WheelResult? Turning { get; private set; }

    /// The result that is on show, from the wheel's stop until the table is readied for the next round.
    public WheelResult? Shown { get; private set; }

    /// The multipliers flicker.
    public bool updateBonus { get; private set; }

    /// Starts the wheel, which calls CheckIfWheelHasStop once it stands.
    protected abstract void Turn(WheelResult result);

    protected void StartWheelRotation(WheelResult result)
    {
        HideAlertBox();
        EndResult();
        Turning = result;
        if (txtBonus is not null)
        {
            StopRoutine(nameof(StartBonusUpdating));
            StartRoutine(StartBonusUpdating(result));
        }
        Turn(result);
    }

    IEnumerator<Wait> StartBonusUpdating(WheelResult result)
    {
        updateBonus = true;
        for (var i = 0; updateBonus; i++)
        {
            txtBonus!.Show(bonusStrings[i % bonusStrings.Length]);
            yield return Wait.Seconds(Pace.Bonus);
        }
    }

    public virtual void StopUpdatingBonus()
    {
        updateBonus = false;
        if (Turning is { } result)
            txtBonus?.Settle(BonusText(result.Bonus));
    }

    public virtual string BonusText(int bonus) => bonusStrings[bonus];

    public virtual void CheckIfWheelHasStop()
    {
        if (Turning is not { } result)
            return;
        StopUpdatingBonus();
        Turning = null;
        Shown = result;
        if (tellsBalance)
            TakeBalance(arrivedBalance);
        if (HasOldBets)
            ShowChips(false);
        HandIdLabel.Text = result.HandText;
        Settle(result);
        StopRoutine(nameof(ResetWinScreen));
        StartRoutine(ResetWinScreen());
    }

    /// Shows the result. The balance is the house's by now.
    protected abstract void Settle(WheelResult result);

    /// The win has been up for its time.
    protected virtual void HideWin() { }

    /// Takes the result off show: a new round begins. Often called while none is.
    protected virtual void EndResult()
    {
        Shown = null;
        if (Turning is null)
            txtBonus?.Show("");
        lastWin?.Clear();
    }

    /// Ends the time of the win at once; what would have followed it doesn't.
    protected void SkipWin()
    {
        StopRoutine(nameof(ResetWinScreen));
        isShowingWin = false;
        HideWin();
    }

    IEnumerator<Wait> ResetWinScreen()
    {
        isShowingWin = true;
        yield return Wait.Seconds(Pace.Win);
        HideWin();
        if (Pace.AfterWin > 0)
            yield return Wait.Seconds(Pace.AfterWin);
        bMsgDirty = false;
        ActivateMainWindow();
        bMsgDirty = false;
        isShowingWin = false;
    }
}
