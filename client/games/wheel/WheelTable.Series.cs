using Salon.Client.GameKit;

namespace Salon.Client.Wheel;

/// Automatic rounds.
public abstract partial class WheelTable
{
    bool hasToldHoldUp;

    public AutoRounds Auto { get; private set; } = null!;

    public bool isAutoSpinOn => Auto.IsOn;

    /// Whether the next automatic round waits for the player to accept a top-up.
    bool IsSeriesHeldUp => isRefreshChips && Auto.IsPausing;

    /// Whether the next Spin begins a series.
    protected abstract bool WantsSeries { get; }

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

    /// Called by the Stop button. A round that has begun is still played, and the series ends with it.
    public virtual void StopAutoSpin()
    {
        if (!bIsWheelRotating)
        {
            Auto.Stop();
            return;
        }
        Auto.StopAfterRound();
        if (Alerts.MakeWay())
            ShowAlert(Texts.StopsAfterSpin);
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

    protected abstract void OnSeriesEnded();

    protected abstract void ShowSeriesButtons();
}
