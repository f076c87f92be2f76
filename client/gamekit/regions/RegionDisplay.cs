using Salon.Engine;

namespace Salon.Client.GameKit;

/// Shows a round at a table of regions: hand, total and outcome. While an outcome is new, the player isn't invited to bet.
/// winScreen: visible for a moment after a win.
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

    /// staked: null if it isn't known.
    public void ShowOutcome(double won, double? staked) => sign.ShowOutcome(won, staked);

    public void ClearOutcome() => sign.ClearWin();

    public void ShowWinningScreen()
    {
        winScreen.Active = true;
        screenUntil = Time.Now + ScreenSeconds + QuietAfterScreen;
        sign.After(ScreenSeconds, HideWinScreen);
    }

    /// There is no screen for a loss: the sign shows it. The player isn't invited to bet for the same time.
    public void ShowLoosingScreen() => screenUntil = Time.Now + ScreenSeconds + QuietAfterScreen;

    public void HideWinScreen() => winScreen.Active = false;
}
