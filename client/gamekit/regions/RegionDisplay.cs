using Salon.Engine;
using static Salon.Client.GameKit.RegionElement;

namespace Salon.Client.GameKit;

/// What a table of regions tells of a round: hand, total and win, and for a moment a screen of win or loss.
public sealed class RegionDisplay
{
    public const double ScreenSeconds = 1.5;

    /// For an amount: its label is empty.
    public const double Blank = -1;

    const double QuietAfterScreen = 0.1;

    readonly UiView view;
    readonly TableSign sign;
    readonly RollingNumber total;
    double screenUntil;

    internal RegionDisplay(UiView view, TableSign sign, RollingNumber total)
    {
        this.view = view;
        this.sign = sign;
        this.total = total;
        ResetHandDetailsLabels();
        HideScreen(WinScreen);
        HideScreen(looseScreen);
    }

    public bool ShowsScreen => Time.Now < screenUntil;

    public void ResetHandDetailsLabels()
    {
        SetHandId("");
        SetTotalBetLabel(null);
        SetWinningAmount(Blank);
    }

    public void SetHandId(string handid) => view.SetElementText(Lbl_HandId, handid);

    public void SetTotalBetLabel(double? betamt) => total.Show(betamt);

    public void SetWinningAmount(double winamt)
    {
        Write(Lbl_WinAmt, winamt);
        if (winamt > 0)
            sign.ShowWin(winamt);
        else
            sign.ClearWin();
    }

    public void ShowWinningScreen(double win)
    {
        Write(Lbl_WinMsg, win);
        ShowScreen(WinScreen);
    }

    public void ShowLoosingScreen()
    {
        sign.Say("TRY AGAIN");
        ShowScreen(looseScreen);
    }

    void ShowScreen(RegionElement screen)
    {
        if (!view.Has(screen))
            return;
        view.SetElementActive(screen, true);
        screenUntil = Time.Now + ScreenSeconds + QuietAfterScreen;
        view.After(ScreenSeconds, () => HideScreen(screen));
    }

    void HideScreen(RegionElement screen)
    {
        Write(Lbl_WinMsg, Blank);
        if (view.Has(screen))
            view.SetElementActive(screen, false);
    }

    void Write(RegionElement label, double amount) => view.SetElementText(label, amount == Blank ? "" : RegionTable.MoneyText(amount));
}
