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
        if (msg == Texts.LastWin)
            Alerts.ShowWin(msg);
        else
            Alerts.Show(msg, type);
    }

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
        var isWin = why == Texts.LastWin;
        if (Alerts.Refuse(why, type, heading: isWin ? "" : TableAlert.Heading, warns: !isWin))
            SoundRefusal();
        return true;
    }

    protected bool RefusesForTopUp() => Refuses(isRefreshChips, Texts.TopUpWaits);
}
