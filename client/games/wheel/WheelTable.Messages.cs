using Salon.Client.GameKit;

namespace Salon.Client.Wheel;

/// The alert box.
public abstract partial class WheelTable
{
    /// Whether the current message may block the next one. A message from before the end of a round can't.
    bool bMsgDirty = true;

    protected override void SetAlertTypes(TableAlert alerts) => alerts
        .WhileUp(Pace.NewAlert)
        .With(AlertKind.Notice, Pace.Alert)
        .With(AlertKind.Refusal, Pace.Alert)
        .With(AlertKind.LinkLost, Pace.LinkLost, () => networkManager.reLoadLoginScreen());

    /// Shows a message without the sound of a refusal.
    public void ShowAlert(string? msg, AlertKind type = AlertKind.Notice)
    {
        if (msg is null)
            return;
        ClaimAlertBox();
        Say(msg, type);
    }

    /// Good news isn't shown as a warning.
    bool Say(string text, AlertKind type) => text == Texts.LastWin ? Alerts.ShowWin(text) : Alerts.Show(text, type);

    void ClaimAlertBox()
    {
        if (!bMsgDirty)
            HideAlertBox();
        bMsgDirty = true;
    }

    /// Same as hideAlertBox; the wheels' spots call it by this name.
    public void HideAlertBox() => hideAlertBox();

    /// Tells the player why if the reason is true. Returns the reason.
    public bool Refuses(bool reason, string why, AlertKind type = AlertKind.Notice)
    {
        if (!reason)
            return false;
        ClaimAlertBox();
        if (Say(why, type))
            Sound("ModernUI/Audio/mirel_error");
        return true;
    }

    protected bool RefusesForTopUp() => Refuses(isRefreshChips, Texts.TopUpWaits);
}
