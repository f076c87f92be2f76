/*
 * Decides what the player may do at a table run by the clock: change, remove or repeat bets, use
 * the menu, or leave. The May methods combine BetAcceptFlag with the state of the wheel and of a
 * pending top-up, and they explain some refusals with a short label. StartMenu runs once from
 * OnStart; after that, the phase of the clock drives SetRoundButtons.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// What the player does between two spins.
public abstract partial class TimedRoulette
{
    public Button ButtonLeave = null!;

    /// Null if the table has a button for each window.
    public Button? ButtonMenu;
    public Node historybtn = null!;
    public Node rulesbtn = null!;
    public Node closebtn = null!;
    public Node? raycastMenu;

    MenuTabs? Menu { get; set; }

    protected override void SetAlertTypes(TableAlert alerts) => alerts
        .WhileUp(NewAlert.ReplacesWords)
        .With(AlertKind.Notice, 2)
        .With(AlertKind.Refusal, 2)
        .With(AlertKind.LinkLost, 3, () => networkManager.reLoadLoginScreen())
        .With(AlertKind.Closing, 3, LevelSelect);

    /// Whether an alert is telling the player why the table closes.
    bool IsBeingLeft => Alerts.IsUp && Alerts.Kind == AlertKind.Closing;

    protected override void OnLinkLost() => showAlertBox(NetworkAlert, AlertKind.LinkLost);

    void StartMenu()
    {
        if (ButtonMenu is null)
            return;
        Menu = new TableMenu(
            ButtonMenu, raycastMenu!, new(historybtn, ButtonHistory), new(rulesbtn, ButtonRules), new(closebtn, ButtonLeave))
            .CreateTabs(this, isQuick: true);
        ButtonHistory.Node.Active = ButtonRules.Node.Active = ButtonLeave.Node.Active = false;
        ButtonMenu.Node.Active = true;
    }

    /// <summary>
    /// Without a menu this is true.
    /// </summary>
    public bool isMenuClosed => Menu?.IsShut ?? true;

    public void OpenMenu() => OpenButtonTabsInMenu();

    public void OpenButtonTabsInMenu() => Menu?.Turn();

    /// <summary>
    /// Called with true in green and yellow and with false in red; the closed phase leaves the
    /// buttons as they were.
    /// </summary>
    void SetRoundButtons(bool usable)
    {
        SetWindowButtons(usable);
        ButtonLeave.Interactable = usable || Kind.MayLeaveAnyTime;
    }

    public override void LevelSelect()
    {
        // The Closing alert also ends here, so at a table that needs the link, losing it turns
        // leaving into the LinkLost alert, whose action reloads the login screen.
        if (Kind.NeedsLinkToLeave && !netServer.IsConnected)
            showAlertBox("Server Disconnected, please close the game !", AlertKind.LinkLost);
        else
            base.LevelSelect();
    }

    public override bool MayChangeBets()
    {
        if (IsLeaving)
            return false;
        // Only the first reason that applies is shown, so a turning wheel outranks closed betting.
        if (isWheelRotating)
            ShowTweenLabel("Please wait");
        else if (isRefreshChips)
            ShowTweenLabel("Accept Refresh Amount");
        else if (!BetAcceptFlag)
            ShowTweenLabel("No More Play Please");
        else
            return true;
        return false;
    }

    /// While betting is closed, a right click is ignored.
    public override bool MayRemoveBets() => (BetAcceptFlag || isWheelRotating || isRefreshChips) && MayChangeBets();

    protected override bool MayRebet()
    {
        // Unlike MayChangeBets, this refuses without a word while the wheel turns.
        if (IsLeaving || isWheelRotating)
            return false;
        if (!BetAcceptFlag)
            ShowTweenLabel("No More Play Please");
        else if (isRefreshChips)
            ShowTweenLabel("Accept Refresh Amount", Kind.Prompts);
        return BetAcceptFlag && !isRefreshChips;
    }

    public override void ClearAllBet()
    {
        base.ClearAllBet();
        // While the wheel turns or a top-up waits, the menu stays as it is.
        if (!isWheelRotating && !isRefreshChips)
            Menu?.Shut();
    }
}
