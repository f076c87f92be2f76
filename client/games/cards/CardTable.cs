using Salon.Client.GameKit;
using Salon.Net;

namespace Salon.Client.Cards;

/// The little that the logics of the card tables agree on: short alerts, and the sign-in once the link is lost.
public abstract class CardTable : TableLogic
{
    public const double AlertSeconds = 1.5;

    protected const string ChipSound = "Table/chip", CollectSound = "ModernUI/Audio/mirel_collect";

    public virtual void GoToLoginScreen() => networkManager.reLoadLoginScreen();

    /// On the table's sign, and for the ear.
    public void ShowOutcome(TableSign sign, double returned, double staked, string lost)
    {
        sign.ShowOutcome(returned, staked, lost);
        SoundWin(returned, staked);
    }

    /// Where no chips are staked, a top-up joins the balance at once.
    protected void TakeTopUp(NetObject told) =>
        HoldBalance(told.AmountOrNone("realchips") ?? ShownBalance + told.Amount("refreshAmount"));

    protected override void SetAlertTypes(TableAlert alerts) =>
        alerts.WhileUp(NewAlert.IsDropped).With(AlertKind.Notice, AlertSeconds).With(AlertKind.LinkLost, AlertSeconds, GoToLoginScreen);

    protected override void OnLinkLost()
    {
        reset();
        Alerts.Show(NetworkAlert, AlertKind.LinkLost);
    }
}
