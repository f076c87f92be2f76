using Salon.Client.GameKit;

namespace Salon.Client.Wheel;

/// Automatic rounds. The count shown includes the round that runs.
public abstract partial class WheelTable
{
    int shownCount;
    bool hasToldHoldUp;

    public AutoRounds Auto { get; private set; } = null!;

    public bool isAutoSpinOn => Auto.IsOn;

    /// The next automatic round waits until the player has taken his top-up.
    bool IsSeriesHeldUp => isRefreshChips && Auto.IsPausing;

    /// A series has rounds to come, and Stop would keep them from being played.
    protected bool ShowsStop => Auto is { IsOn: true, Count: > 0 };

    /// The next Spin begins a series.
    protected virtual bool WantsSeries => Auto.Count > 1;

    protected int CountShown => Auto.IsOn ? Auto.Count + 1 : Auto.Count;

    void StartAutoRounds()
    {
        Auto = new AutoRounds(Pace.AutoCounts, Pace.AutoPause) { PlayNext = StartAutoSpin, IsHeldUp = WaitsForTopUp };
        Auto.Ended += () =>
        {
            hasToldHoldUp = false;
            OnSeriesEnded();
        };
    }

    /// Asked only when an automatic round is due. The player is told once why none comes.
    bool WaitsForTopUp()
    {
        if (isRefreshChips && !hasToldHoldUp)
            RefusesForTopUp();
        return hasToldHoldUp = isRefreshChips;
    }

    public virtual void IncreaseAutoSpin()
    {
        if (!Refuses(IsRoundRunning, Texts.WaitAtButton))
            Auto.Increase();
    }

    public virtual void DecreaseAutoSpin()
    {
        if (!Refuses(IsRoundRunning, Texts.WaitAtButton))
            Auto.Decrease();
    }

    public virtual void StopAutoSpin() => Auto.Stop();

    protected virtual void OnSeriesEnded()
    {
        Auto.ResetCount();
        if (IsRebetOffered)
            ActivateRebet();
    }

    /// The win has left.
    protected void ActivateMainWindow()
    {
        if (IsTimed)
            return;
        if (!Auto.RoundEnded())
        {
            if (HasOldBets)
                ActivateRebet();
        }
        else if (dBalance + TopUps.Amount < totalBet)
        {
            EndSeriesUnpaid();
            Auto.Stop();
        }
        else
        {
            EndResult();
        }
    }

    bool StartAutoSpin()
    {
        if (!PayAgain())
        {
            EndSeriesUnpaid();
            return false;
        }
        SendStakes();
        return true;
    }

    void EndSeriesUnpaid()
    {
        HideAlertBox();
        ShowTweenLabel(Texts.TooLittleForSeries);
        ClearAllBetOnTable(isInsufficientBalance: true);
    }

    protected virtual void ShowSeriesButtons()
    {
        stopAutoSpinButton?.Active = ShowsStop;
        ShowCountButtons();
        if (shownCount == CountShown)
            return;
        shownCount = CountShown;
        txtAutoSpinAmount?.Text = $"{shownCount}";
    }

    protected virtual void ShowCountButtons()
    {
        autoIncreaseButton?.Interactable = Auto.CanIncrease && !IsRoundRunning;
        autoDecreaseButton?.Interactable = Auto.CanDecrease && !IsRoundRunning;
    }
}
