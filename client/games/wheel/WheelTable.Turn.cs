using Salon.Engine;

namespace Salon.Client.Wheel;

/// A result, from the start of the wheel until the win is no longer shown.
public abstract partial class WheelTable
{
    bool isShowingWin;

    /// The multipliers that flicker while the wheel turns, indexed by the house's "bonus".
    public string[] bonusStrings = ["N", "2X", "3X"];

    /// The result that the wheel is turning to.
    public WheelResult? Turning { get; private set; }

    /// The result shown, from the wheel's stop until the table is ready for the next round.
    public WheelResult? Shown { get; private set; }

    /// Whether the multipliers flicker.
    public bool updateBonus { get; private set; }

    /// Starts the wheel, which calls CheckIfWheelHasStop when it has stopped.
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

    /// Shows the result. The balance from the house has been taken over by then.
    protected abstract void Settle(WheelResult result);

    /// Called when the win has been shown for its time.
    protected virtual void HideWin() { }

    /// Stops showing the result, because a new round begins. Often called when none is shown.
    protected virtual void EndResult()
    {
        Shown = null;
        if (Turning is null)
            txtBonus?.Show("");
        lastWin?.Clear();
    }

    /// Hides the win at once, and skips what would have followed it.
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
