/*
 * Turns clicks and key presses into table actions, and decides which buttons can be used at each
 * moment. OnButtonClicked and OnFrame lead to the same betting methods, which check the table's
 * state themselves before they act. The round code calls DisableButtons and EnableButtons after it
 * has changed stage or canAcceptBet, because both depend on these to choose what to show.
 */
using Salon.Engine;
using static Salon.Client.GameKit.RegionElement;

namespace Salon.Client.GameKit;

/// What the buttons and keys do, and when each button is available.
public abstract partial class RegionTable
{
    RegionButtons buttons = null!;
    TableWindows windows = null!;

    public GameHistory History = null!;
    public GameRules GameRules = null!;

    /// The keypad's Enter key plays only if this is not -1.
    public int TimerValue = -1;

    public bool isWindowOpened => windows.IsOpen;

    /// Whether the player can leave between sending his bets and the end of the round.
    protected virtual bool MayLeaveMidRound => true;

    void OnPostInit()
    {
        buttons = new(uiView);
        History.Node.Active = GameRules.Node.Active = false;
        windows = new(null, () => SetMenuButtons(usable: true), EnableButtons);
    }

    public void OnButtonClicked(string strElement)
    {
        // Upper and lower case don't matter. An element without an action, such as Lbl_HandId, is
        // parsed but gives null below, so the click does nothing.
        if (!Enum.TryParse<RegionElement>(strElement, ignoreCase: true, out var element))
            return;
        Action? action = element switch
        {
            Btn_LeaveRoom => LeaveRoom,
            Btn_History => ShowHistory,
            Btn_GameRules => ShowGameRules,
            Btn_Refresh => RefreshButtonClicked,
            Btn_PlayGame => PlayGame,
            Btn_Rebet => Rebet,
            Btn_ClearBet => ClearBet,
            Btn_DoubleBet => DoubleBet,
            Btn_Undo => UndoBet,
            Btn_Redo => RedoBet,
            _ => null,
        };
        action?.Invoke();
    }

    protected override void OnFrame()
    {
        if (isWindowOpened)
            return;
        if (Input.WentDown(Key.C))
            ClearBet();
        else if (Input.WentDown(Key.D))
            DoubleBet();
        else if (PlayKey.WentDown && (TimerValue != -1 || Input.WentDown(Key.Enter)))
            PlayGame();
    }

    /// Also closes an open window, which would hide the round.
    void DisableButtons()
    {
        // Must come first, since SetMenuButtons reads isWindowOpened to set the Leave button.
        windows.Close();
        SetMenuButtons(usable: false);
        buttons.EnableRebetButton(false);
        buttons.ShowActions(false);
        ShowSteps();
    }

    /// <summary>
    /// Does nothing until stage is Betting again. After a win, the delayed action in ShowWin makes
    /// the call that takes effect.
    /// </summary>
    void EnableButtons()
    {
        if (IsGameInProgress)
            return;
        // Stands before the canAcceptBet check, so a kept top-up is handled and Leave is set even
        // while the clock forbids bets.
        OfferKeptTopUp();
        buttons.EnableLeaveTableButton(!isWindowOpened);
        if (!canAcceptBet)
            return;
        SetMenuButtons(usable: true);
        ShowSteps();
        // CheckRebet can itself end the offer: at a timed table, previous bets of 50 against a
        // balance of 30 are dropped, and the button is hidden.
        buttons.EnableRebetButton(CheckRebet());
        buttons.ShowActions(totalBetPlaced > 0);
    }

    void SetMenuButtons(bool usable)
    {
        buttons.EnableHistoryButton(usable);
        buttons.EnableGameRulesButton(usable);
        // Leave ignores usable. With MayLeaveMidRound true, only an open window disables it.
        buttons.EnableLeaveTableButton(!isWindowOpened && (MayLeaveMidRound || !IsGameInProgress));
    }

    public void LeaveRoom() => LevelSelect();

    public void downloadApp() => WebPage.Open(AppLink.Address);

    public void ShowHistory() => OpenWindow(History.Node);

    public void ShowGameRules() => OpenWindow(GameRules.Node);

    public void HideHistory() => windows.Close(History.Node);

    public void HideGameRules() => windows.Close(GameRules.Node);

    void OpenWindow(Node window)
    {
        if (!TopUpWaits())
            windows.Open(window);
    }
}
