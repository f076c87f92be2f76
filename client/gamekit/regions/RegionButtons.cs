using static Salon.Client.GameKit.RegionElement;

namespace Salon.Client.GameKit;

/// The buttons of a table of regions. While a button can't be used, it is hidden; those for the lobby, the history and the rules
/// are only disabled.
sealed class RegionButtons
{
    readonly UiView view;

    public RegionButtons(UiView view)
    {
        this.view = view;
        EnableRebetButton(false);
        ShowActions(false);
        EnableUndoButton(false);
        EnableRedoButton(false);
    }

    public bool IsClearButtonEnabled() => view.IsElementButtonEnabled(Btn_ClearBet);

    public bool IsDoubleButtonEnabled() => view.IsElementButtonEnabled(Btn_DoubleBet);

    public void EnableLeaveTableButton(bool enabled) => view.SetElementButtonEnabled(Btn_LeaveRoom, enabled);

    public void EnableHistoryButton(bool enabled) => view.SetElementButtonEnabled(Btn_History, enabled);

    public void EnableGameRulesButton(bool enabled) => view.SetElementButtonEnabled(Btn_GameRules, enabled);

    public void EnableRebetButton(bool enabled) => Show(Btn_Rebet, enabled);

    public void EnableUndoButton(bool enabled) => Show(Btn_Undo, enabled);

    public void EnableRedoButton(bool enabled) => Show(Btn_Redo, enabled);

    /// Shows or hides the buttons for bets on the table.
    public void ShowActions(bool shown)
    {
        Show(Btn_PlayGame, shown);
        Show(Btn_ClearBet, shown);
        Show(Btn_DoubleBet, shown);
    }

    /// Does nothing if the table lacks the button.
    void Show(RegionElement button, bool shown)
    {
        if (view.Has(button))
            view.SetElementActive(button, shown);
    }
}
