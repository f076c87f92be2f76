using Salon.Client.Cards;
using Salon.Rules.Cards;

namespace Salon.Client.CardsWar;

/// The player's money and the state of the round.
public sealed class CasinoWarPlayerModel : CasinoWarElement
{
    /// The balance as counted by the table: stakes are taken off when placed, and wins are added when the house sends them.
    public double dbalance;
    public double winAmountInOneHand, tieWinAmountInOneHand, totalWinAmounInOneHand;
    public string maxBet = "", minBet = "";
    /// The limit for play and tie together. No bet is accepted until the house has sent it.
    public int MaxBetInt;
    public string handID = "";
    /// The value of the chosen chip; 0 if there is none.
    public int selectedChips;
    public int selectedChipAmt, selectedTieAmt;
    /// Includes the war stake during a war.
    public int totalBet;
    public PlayingCard playerCard, dealerCard;
    public ChipPile BetRegion = null!, TieRegion = null!, WarRegion = null!;
    public bool canPlaceBet, isNormalBetPlaced, isTieBetPlaced;
    /// The round is waiting for the player to choose war or fold.
    public bool isGameOn;
    public bool isAllowedToRebet, isAllowedToGoWar, folded;
    public bool isMenuClosed = true;

    public event Action<int, ChipPile>? onselectedChipSub, onTieselectedChipSub;

    public double GetBalance() => dbalance;

    public void SetBalance(double balance) => dbalance = balance;

    public double GetTotalWinAmt() => totalWinAmounInOneHand;

    /// Adds to the round's total win.
    public void SetTotalWinAmt(double win) => totalWinAmounInOneHand += win;

    public int GetSelectedChips() => selectedChips;

    public int GetSelectedTieChips() => selectedChips;

    public void SetSelectedChips()
    {
        selectedChipAmt += selectedChips;
        NotifyPlayAmount();
    }

    public void SetSelectedDoubleChips()
    {
        selectedChipAmt *= 2;
        NotifyPlayAmount();
    }

    public void SetSelectedTieChips()
    {
        selectedTieAmt += selectedChips;
        totalBet = selectedChipAmt + selectedTieAmt;
        isTieBetPlaced = true;
        onTieselectedChipSub?.Invoke(selectedTieAmt, TieRegion);
    }

    public void DropBets()
    {
        selectedChipAmt = selectedTieAmt = totalBet = 0;
        isNormalBetPlaced = isTieBetPlaced = false;
    }

    void NotifyPlayAmount()
    {
        totalBet = selectedChipAmt + selectedTieAmt;
        isNormalBetPlaced = true;
        onselectedChipSub?.Invoke(selectedChipAmt, BetRegion);
    }
}
