/*
 * Carries a round of casino war from the deal to its result. DealPressed sends the bets, and the
 * answer either ends the round or sets isGameOn, which lets the player choose war or fold. Answers
 * come in through GameMoveResponse: TakeResult updates the model and shares out the cards by an
 * event, while UndoMove takes back what the refused move had changed.
 */
using Salon.Client.GameKit;
using Salon.Net;
using Salon.Rules.Cards;
using static Salon.Rules.CardsWar.WarRules;

namespace Salon.Client.CardsWar;

/// The round: deal, war or fold, and the house's answers.
public sealed partial class CasinoWarController : CasinoWarElement
{
    public event Action<PlayingCard, PlayingCard>? distributionForCards;
    public event Action? onClearPressed, onDealPressed, onWarOrFoldPressed, onMenuBtnPressed;
    /// The argument is whether the rebet failed because the balance wouldn't cover a war.
    public event Action<bool>? onRebet;
    /// The house has refused the last move.
    public event Action? onRefused;

    CasinoWarPlayerModel Model => app.playerModel;

    protected override void OnStart()
    {
        app.networkManager.RequestBetDetails();
        Model.SetBalance(app.networkManager.dRealChips);
        Model.canPlaceBet = true;
    }

    public void DealPressed()
    {
        if (!HasBets)
            return;
        Model.canPlaceBet = false;
        // With play 100 and tie 50 the text is 0`100-1`50; without a tie it is 0`100.
        Move(DealMove, $"0`{Model.selectedChipAmt}" + (Model.isTieBetPlaced ? $"-1`{Model.selectedTieAmt}" : ""));
        onDealPressed?.Invoke();
    }

    public void WarPressed() => Choose(isWar: true);

    public void FoldPressed() => Choose(isWar: false);

    public void OpenMenu()
    {
        // Raised before the flag flips, so listeners see isMenuClosed as true when the menu is
        // opening.
        onMenuBtnPressed?.Invoke();
        Model.isMenuClosed = !Model.isMenuClosed;
    }

    public void Close()
    {
        app.LevelSelect();
        Model.canPlaceBet = Model.isGameOn = false;
        Model.totalBet = 0;
        onClearPressed?.Invoke();
    }

    public void GameMoveResponse(string command, NetObject message)
    {
        if (command == "betdetails")
        {
            Model.maxBet = message.GetUtfString("maxbet") ?? "";
            Model.MaxBetInt = int.Parse(Model.maxBet);
            Model.minBet = message.GetUtfString("minbet") ?? "";
        }
        else if (app.AwaitsAnswer && command is "MR" or "INVALID_BET")
        {
            // Reached only while a move is pending, for both commands, because the "or" belongs to
            // the pattern. A repeated result is therefore not paid twice.
            app.StopWaiting();
            if (command == "MR")
                TakeResult(message);
            else
                UndoMove();
        }
    }

    void Choose(bool isWar)
    {
        if (!Model.isGameOn || app.AwaitsAnswer)
            return;
        app.view.HideALertBox();
        // The balance covers this stake, since each accepted bet or rebet had to leave at least
        // the play amount behind.
        if (isWar)
            AddWarStake(Model.selectedChipAmt);
        Model.isAllowedToGoWar = isWar;
        Model.folded = !isWar;
        Move(isWar ? WarMove : FoldMove, $"{Model.selectedChipAmt}");
        onWarOrFoldPressed?.Invoke();
    }

    void AddWarStake(int amount)
    {
        Model.dbalance -= amount;
        Model.totalBet += amount;
    }

    void Move(int code, string bets)
    {
        var move = new NetObject();
        move.PutUtfString("md", $"{code},{bets}");
        app.Ask(move);
    }

    void UndoMove()
    {
        // Only a refused war has a stake to return. After a refused deal isGameOn is still false,
        // so betting opens again with the bets in place; otherwise the player can choose war or
        // fold again.
        if (Model.isAllowedToGoWar)
            AddWarStake(-Model.selectedChipAmt);
        Model.isAllowedToGoWar = Model.folded = false;
        Model.canPlaceBet = !Model.isGameOn;
        onRefused?.Invoke();
    }

    void TakeResult(NetObject message)
    {
        var (tieWin, win) = (message.AmountInText("tiewin"), message.AmountInText("winamount"));
        Model.playerCard = PlayingCard.Parse(message.GetUtfString("playerCards"));
        Model.dealerCard = PlayingCard.Parse(message.GetUtfString("dealerCards"));
        Model.handID = message.GetUtfString("handid") ?? "";
        Model.isGameOn = message.GetUtfString("gameOver") == "0";
        UpdatePlayerDetails(tieWin, win);
        distributionForCards?.Invoke(Model.playerCard, Model.dealerCard);
        // Reset comes after the event, so listeners still find the round's flags and total win.
        if (!Model.isGameOn)
            Reset();
    }

    void UpdatePlayerDetails(double tieWin, double win)
    {
        Model.tieWinAmountInOneHand = tieWin;
        Model.winAmountInOneHand = win;
        // Adds up over the hand: a tie win of 500, then a war win of 200 without a tie win, makes
        // 700. The balance takes win alone.
        Model.SetTotalWinAmt(tieWin > 0 ? tieWin : win);
        Model.dbalance += win;
    }

    /// Resets the round, but keeps the play and tie amounts for the rebet.
    void Reset()
    {
        app.view.HistoryContent();
        // Takes the war stake out again: after play 100, tie 50 and a war, 250 goes back to 150,
        // which Rebet then charges.
        Model.totalBet = Model.selectedChipAmt + Model.selectedTieAmt;
        Model.isAllowedToGoWar = Model.isNormalBetPlaced = Model.isTieBetPlaced = Model.folded = false;
        Model.totalWinAmounInOneHand = 0;
        Model.canPlaceBet = true;
    }
}
