using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.Cards;
using Salon.Rules.CardsAndarBahar;

namespace Salon.Client.CardsAndarBahar;

/// The deal and its result. The house tells the win while the cards still fly; the player learns it when they lie.
public sealed partial class AndharBaharGameManager
{
    /// Seconds. Without its cards, a result is shown a little later.
    const double WinAfterDeal = 0.5, LongestWaitForCards = 2;

    /// Side and house card of the last rounds, "0-HA", newest first.
    readonly List<string> splitAndarBaharRes = [];

    public RowList history = null!;

    /// Told, and not yet shown.
    AndarBaharOutcome? result;
    BetPos? winner;
    /// What the house has told of this round, cards and result in either order. hasDeal: one of them.
    bool hasDeal, hasCards, isResultTold;
    /// A top-up has come during the deal, and nobody knows whether its balance includes the win.
    bool isInDoubt;
    bool cardsDistributionDone, hasWonNothing;

    /// Stakes that have left the balance shown here, but were not sent.
    double Unsent => isSent || isResultTold ? 0 : totalBet;

    public void DoneDistributing() => cardsDistributionDone = true;

    void GetPreviousResult(INetObject? dataObj)
    {
        splitAndarBaharRes.AddRange(Enumerable.Reverse(HelperFunction.SplitResult(dataObj?.GetUtfString("pastresults"))));
        ui.SetPreviousResult(splitAndarBaharRes);
    }

    void HearDeal(NetObject told)
    {
        // After a result these are the next round's, whose beginning a stall has swallowed.
        if (hasCards && isResultTold)
            OpenBets();
        if (hasCards || keepAlerting)
            return;
        BeginDeal();
        hasCards = true;
        cardsDistributionDone = false;
        AndarBaharCardsDetailSubScription?.Invoke(told);
    }

    void BeginDeal()
    {
        hasDeal = true;
        if (canBet)
            CloseBets();
        TakeUnsentBetsBack();
    }

    void HearResult(NetObject told)
    {
        if (isResultTold)
            return;
        var outcome = AndarBaharOutcome.Read(told);
        if (isInDoubt && outcome is { Balance: null, Win: > 0 })
            throw new FormatException("Result and top-up leave the balance in doubt.");
        BeginDeal();
        Answered();
        result = outcome;
        isResultTold = true;
        arrivedBalance = outcome.Balance ?? Math.Round(ShownBalance + outcome.Win, 2);
        nextHouseCard = told.GetUtfString("nextHandDealerCard");
        StartRoutine(WinningDetails());
    }

    void HearRefusal(NetObject told)
    {
        double? unchanged = IsTooLate(told.GetUtfString("comment")) ? Math.Round(ShownBalance + totalBet, 2) : null;
        if ((AndarBaharOutcome.BalanceOf(told) ?? unchanged) is not { } balance)
            return;
        Answered();
        TakeBetsBack(balance, "The bet was not accepted");
    }

    /// A stall has kept them from being sent.
    void TakeUnsentBetsBack()
    {
        if (Unsent > 0)
            TakeBetsBack(ShownBalance + Unsent, UnsentAlert);
    }

    void TakeBetsBack(double balance, string why)
    {
        isSent = false;
        allBets.Clear();
        TakeChipsOff(_ => true);
        TakeBalance(balance);
        ShowTweenLabel(why);
    }

    /// While a result is due, nobody knows whether the balance that the house tells includes stakes and win, so the amount
    /// counts. Some houses don't tell it.
    void HearTopUp(NetObject told)
    {
        var (balance, amount) = (told.AmountOrNone("realchips"), told.AmountOrNone("refreshAmount"));
        var isResultDue = isSent && !isResultTold;
        if (amount > 0 && (isResultDue || balance is null))
        {
            arrivedBalance += amount.Value;
            AddWin(amount.Value);
        }
        else
        {
            isInDoubt |= isResultDue && hasDeal;
            TakeBalance(balance ?? told.Amount("realchips"));
        }
        ShowAlert("Balance Added");
    }

    /// What the house holds now.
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
        ShowHouseKeys();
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
        ui.Results.ForEach(cell => cell.MoveOn());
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
