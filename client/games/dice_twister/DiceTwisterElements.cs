namespace Salon.Client.DiceTwister;

/// Each value is the name of a node below the table's view.
public enum DiceTwisterElements
{
    None,
    Btn_LeaveRoom, Btn_History, Btn_GameRules, Btn_Refresh, Btn_PlayGame, Btn_Rebet, Btn_ClearBet, Btn_DoubleBet,
    Lbl_PlayerName, Lbl_Balance, Lbl_HandId, Lbl_BetAmt, Lbl_WinAmt, Lbl_MinBet, Lbl_MaxBet,
    AlertBox, WinScreen,
}
