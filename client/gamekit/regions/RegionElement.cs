namespace Salon.Client.GameKit;

/// The names of the elements that a table of regions controls and shows. They are the same in all games; a game's own enum says
/// which of them it has.
enum RegionElement
{
    Btn_LeaveRoom, Btn_History, Btn_GameRules, Btn_Refresh, Btn_PlayGame, Btn_Rebet, Btn_ClearBet, Btn_DoubleBet, Btn_Undo, Btn_Redo,
    Lbl_PlayerName, Lbl_Balance, Lbl_HandId, Lbl_BetAmt, Lbl_WinAmt, WinScreen,
}
