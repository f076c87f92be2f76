using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.Cards;
using Salon.Rules.CardsAndarBahar;

namespace Salon.Client.CardsAndarBahar;

/// The deal and its result. The house sends the win while the cards are still flying; it is shown after the last has landed.
public sealed partial class AndharBaharGameManager
{
    /// In seconds. If the cards don't come, the result is shown a little later without them.
    const double WinAfterDeal = 0.5, LongestWaitForCards = 2;

    /// The winning side and the house card of the last rounds, such as "0-HA", newest first.
    readonly List<string> splitAndarBaharRes = [];

    public RowList history = null!;

    /// The result that the house has sent but that isn't shown yet.
    AndarBaharOutcome? result;
    BetPos? winner;
    /// What the house has sent in this round. Cards and result may come in either order; hasDeal is set by the first of them.
    bool hasDeal, hasCards, hasResult;
    /// A top-up has come during the deal, and it isn't known whether its balance includes the win.
    bool isInDoubt;
    bool cardsDistributionDone, hasWonNothing;

    /// Stakes that were taken off the displayed balance but not sent to the house.
    double Unsent => isSent || hasResult ? 0 : totalBet;

    public void DoneDistributing() => cardsDistributionDone = true;

    void GetPreviousResult(INetObject? dataObj)
    {
        splitAndarBaharRes.AddRange(Enumerable.Reverse(HelperFunction.SplitResult(dataObj?.GetUtfString("pastresults"))));
        ui.SetPreviousResult(splitAndarBaharRes);
    }

    void HandleDeal(NetObject message)
    {
        // Cards after a result belong to the next round, whose start was lost in a stall.
        if (hasCards && hasResult)
            OpenBets();
        if (hasCards || keepAlerting)
            return;
        BeginDeal();
        hasCards = true;
        cardsDistributionDone = false;
        AndarBaharCardsDetailSubScription?.Invoke(message);
    }

    void BeginDeal()
    {
        hasDeal = true;
        if (canBet)
            CloseBets();
        ReturnUnsentBets();
    }

    void HandleResult(NetObject message)
    {
        if (hasResult)
            return;
        var outcome = AndarBaharOutcome.Read(message);
        if (isInDoubt && outcome is { Balance: null, Win: > 0 })
            throw new FormatException("Result and top-up leave the balance in doubt.");
        BeginDeal();
        Answered();
        result = outcome;
        hasResult = true;
        arrivedBalance = outcome.Balance ?? Math.Round(ShownBalance + outcome.Win, 2);
        nextHouseCard = message.GetUtfString("nextHandDealerCard");
        StartRoutine(WinningDetails());
    }

    void HandleRefusal(NetObject message)
    {
        double? unchanged = IsTooLate(message.GetUtfString("comment")) ? Math.Round(ShownBalance + totalBet, 2) : null;
        if ((AndarBaharOutcome.BalanceOf(message) ?? unchanged) is not { } balance)
            return;
        Answered();
        ReturnBets(balance, "The bet was not accepted");
    }

    /// Returns the bets to the player if a stall has kept them from being sent.
    void ReturnUnsentBets()
    {
        if (Unsent > 0)
            ReturnBets(ShownBalance + Unsent, UnsentAlert);
    }

    void ReturnBets(double balance, string why)
    {
        isSent = false;
        allBets.Clear();
        TakeChipsOff(_ => true);
        TakeBalance(balance);
        ExplainReturn(why);
    }

    /// While a result is due, it isn't known whether the balance in the message includes stakes and win, so the top-up's amount
    /// is added instead. Some houses don't send it.
    void HandleTopUp(NetObject message)
    {
        var (balance, amount) = (message.AmountOrNone("realchips"), message.AmountOrNone("refreshAmount"));
        var isResultDue = isSent && !hasResult;
        if (amount > 0 && (isResultDue || balance is null))
        {
            arrivedBalance += amount.Value;
            AddWin(amount.Value);
        }
        else
        {
            isInDoubt |= isResultDue && hasDeal;
            TakeBalance(balance ?? message.Amount("realchips"));
        }
        ShowAlert("Balance Added");
    }

    /// Takes over the balance that the house has sent.
    void TakeBalance(double balance)
    {
        arrivedBalance = balance;
        HoldBalance(Math.Round(balance - Unsent - (result?.Win ?? 0), 2));
    }

    IEnumerator<Wait> WinningDetails()
    {
        var since = GameStopwatch.StartNew();
        yield return Wait.Until(() => hasCards ? cardsDistributionDone : since.Elapsed.TotalSeconds > LongestWaitForCards);
        yield return Wait.RealSeconds(WinAfterDeal);
        ShowWin();
    }

    void ShowWin()
    {
        if (result is not { } shown)
            return;
        result = null;
        StopRoutine(nameof(WinningDetails));
        SettleBalance();
        ShowWinner(shown.Winner);
        hasWonNothing = shown.WinText == "0";
        winningDetailsSubScription?.Invoke(shown.WinText);
        ui.WinAmountText.ShowResult(AndarBaharResult.TabletOf(shown.Winner));
        ShowOutcome(ui.WinAmountText, shown.Win, totalBet, AndarBaharPrint.Of(shown.Winner).Name + " WINS");
        AppendCardToHistory(shown);
        HistoryContent(shown);
        EnableMenuButtons();
    }

    void ShowWinner(BetPos? side)
    {
        winner = side;
        foreach (var spot in ActiveChips)
            spot.light.Active = spot.BetPos == side;
    }

    void AppendCardToHistory(AndarBaharOutcome shown)
    {
        if (splitAndarBaharRes.Count >= ui.Results.Count)
            splitAndarBaharRes.RemoveAt(splitAndarBaharRes.Count - 1);
        splitAndarBaharRes.Insert(0, $"{(int)shown.Winner}-{shown.HouseCard}");
        ui.SetPreviousResult(splitAndarBaharRes);
        ui.Results.ForEach(cell => cell.Animate());
    }

    void HistoryContent(AndarBaharOutcome shown)
    {
        if (shown.Hand == "0")
            return;
        var side = AndarBaharResult.TabletOf(shown.Winner);
        Tablet[] tablets = PlayingCard.TryParse(shown.HouseCard, out var card) ? [CardSprites.InHistory(card), side] : [side];
        var ClubedResult = new RowCell($"{shown.HouseCard} ({side.Text})", 0, tablets);
        var won = shown.WinText == AndarBaharRules.NoWin ? AndarBaharRules.NoWin : (RowCell)shown.Win;
        history.Add(history.Rows.Count + 1, shown.Hand, ClubedResult, totalBet, won);
    }
}
