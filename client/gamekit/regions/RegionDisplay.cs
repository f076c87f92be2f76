using Salon.Engine;

namespace Salon.Client.GameKit;

/// What a table of regions tells of a round: hand, total and outcome. While an outcome is new, passing messages are dropped.
/// winScreen: lit for a moment after a win.
public sealed class RegionDisplay(Label hand, RollingNumber total, TableSign sign, Node winScreen)
{
    public const double ScreenSeconds = 1.5;

    const double QuietAfterScreen = 0.1;

    double screenUntil;

    public bool ShowsScreen => Time.Now < screenUntil;

    public void ResetHandDetailsLabels()
    {
        SetHandId("");
        SetTotalBetLabel(null);
        ClearOutcome();
    }

    public void SetHandId(string handid) => hand.Text = handid;

    public void SetTotalBetLabel(double? betamt) => total.Show(betamt);

    /// staked: none if nobody has told this table.
    public void ShowOutcome(double won, double? staked) => sign.ShowOutcome(won, staked);

    public void ClearOutcome() => sign.ClearWin();

    public void ShowWinningScreen()
    {
        winScreen.Active = true;
        screenUntil = Time.Now + ScreenSeconds + QuietAfterScreen;
        sign.After(ScreenSeconds, HideWinScreen);
    }

    /// The sign alone tells of a loss.
    public void ShowLoosingScreen() => screenUntil = Time.Now + ScreenSeconds + QuietAfterScreen;

    public void HideWinScreen() => winScreen.Active = false;
}
