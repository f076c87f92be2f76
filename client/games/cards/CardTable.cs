using Salon.Client.GameKit;
using Salon.Net;

namespace Salon.Client.Cards;

/// What the card tables' logics have in common: short alerts, and the sign-in after the connection is lost.
public abstract class CardTable : TableLogic
{
    public const double AlertSeconds = 1.5;

    protected const string ChipSound = "Table/chip", CollectSound = "ModernUI/Audio/mirel_collect";

    public virtual void GoToLoginScreen() => networkManager.reLoadLoginScreen();

    /// Shows the outcome on the table's sign and plays its sound.
    public void ShowOutcome(TableSign sign, double returned, double staked, string lost)
    {
        sign.ShowOutcome(returned, staked, lost);
        SoundWin(returned, staked);
    }

    /// At tables without chips at stake, a top-up is added to the balance immediately.
    protected void TakeTopUp(NetObject message) =>
        HoldBalance(message.AmountOrNone("realchips") ?? ShownBalance + message.Amount("refreshAmount"));

    protected override void SetAlertTypes(TableAlert alerts) =>
        alerts.WhileUp(NewAlert.IsDropped).With(AlertKind.Notice, AlertSeconds).With(AlertKind.LinkLost, AlertSeconds, GoToLoginScreen);

    protected override void OnLinkLost()
    {
        reset();
        Alerts.Show(NetworkAlert, AlertKind.LinkLost);
    }
}
