namespace Salon.Client.GameKit;

/// What a table of regions drives and shows, by the names that these things have at every game. A game's own enumeration
/// says which of them it has.
enum RegionElement
{
    Btn_LeaveRoom, Btn_History, Btn_GameRules, Btn_Refresh, Btn_PlayGame, Btn_Rebet, Btn_ClearBet, Btn_DoubleBet, Btn_Undo, Btn_Redo,
    Lbl_PlayerName, Lbl_Balance, Lbl_HandId, Lbl_BetAmt, Lbl_WinAmt, WinScreen,
}
