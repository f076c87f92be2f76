namespace Salon.Client.DiceSicBo;

/// Each value is the name of a node below the table's view.
public enum SicBoElements
{
    None,
    Btn_LeaveRoom, Btn_History, Btn_GameRules, Btn_Refresh, Btn_PlayGame, Btn_Rebet, Btn_ClearBet, Btn_DoubleBet, Btn_Undo, Btn_Redo,
    Lbl_PlayerName, Lbl_Balance, Lbl_HandId, Lbl_BetAmt, Lbl_WinAmt, Lbl_Score,
    AlertBox, WinScreen,
}
