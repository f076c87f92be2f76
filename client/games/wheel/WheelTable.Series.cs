using Salon.Client.GameKit;

namespace Salon.Client.Wheel;

/// Automatic rounds. The count shown includes the current round.
public abstract partial class WheelTable
{
    int shownCount;
    bool hasToldHoldUp;

    public AutoRounds Auto { get; private set; } = null!;

    public bool isAutoSpinOn => Auto.IsOn;

    /// Whether the next automatic round waits for the player to accept a top-up.
    bool IsSeriesHeldUp => isRefreshChips && Auto.IsPausing;

    /// Whether the series still has rounds that Stop would cancel.
    protected bool ShowsStop => Auto is { IsOn: true, Count: > 0 };

    /// Whether the next Spin begins a series.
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

    /// Called only when an automatic round is due. The player is told once why it doesn't start.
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
