/*
 * Lets the player set the number of automatic rounds and shows how many are left. Auto holds the
 * count, which can be changed only while no round is running, and ShowSeriesButtons brings the
 * buttons and the text in line with it.
 */
namespace Salon.Client.Wheel;

/// The buttons for automatic rounds. The count shown includes the current round.
public abstract partial class OneWheelTable
{
    int shownCount;

    /// Whether the series still has rounds that Stop would cancel.
    protected bool ShowsStop => Auto is { IsOn: true, IsEnding: false, Count: > 0 };

    /// <summary>
    /// During a series Auto.Count leaves out the current round, so 4 is shown as 5. A series that
    /// is ending shows 1, its last round.
    /// </summary>
    protected int CountShown => Auto.IsEnding ? 1 : Auto.IsOn ? Auto.Count + 1 : Auto.Count;

    protected sealed override bool WantsSeries => Auto.Count > 1;

    public void IncreaseAutoSpin()
    {
        if (!Refuses(IsRoundRunning, Texts.WaitAtButton))
            Auto.Increase();
    }

    public void DecreaseAutoSpin()
    {
        if (!Refuses(IsRoundRunning, Texts.WaitAtButton))
            Auto.Decrease();
    }

    protected sealed override void OnSeriesEnded()
    {
        Auto.ResetCount();
        if (IsRebetOffered)
            ActivateRebet();
    }

    protected sealed override void ShowSeriesButtons()
    {
        stopAutoSpinButton?.Active = ShowsStop;
        ShowCountButtons();
        // The buttons above can change without the count, so only the text is skipped.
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
