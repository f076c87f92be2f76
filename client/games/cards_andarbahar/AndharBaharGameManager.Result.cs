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
    const double WinAfterDeal = 0.5;

    /// Side and house card of the last rounds, "0-HA", newest first.
    readonly List<string> splitAndarBaharRes = [];

    public RowList history = null!;

    /// Told, and not yet shown.
    AndarBaharOutcome? result;
    BetPos? winner;
    bool hasDeal, isSettled, cardsDistributionDone = true;

    /// What has left the balance here, though the house knows nothing of it.
    double Unsent => isSent || isSettled ? 0 : totalBet;

    public void DoneDistributing() => cardsDistributionDone = true;

    void GetPreviousResult(INetObject? dataObj)
    {
        splitAndarBaharRes.AddRange(Enumerable.Reverse(HelperFunction.SplitResult(dataObj?.GetUtfString("pastresults"))));
        ui.SetPreviousResult(splitAndarBaharRes);
    }

    void HearDeal(NetObject told)
    {
        if (hasDeal || keepAlerting)
            return;
        BeginDeal();
        cardsDistributionDone = false;
        AndarBaharCardsDetailSubScription?.Invoke(told);
    }

    void BeginDeal()
    {
        hasDeal = true;
        if (canBet)
            CloseBets();
        if (Unsent > 0)
            TakeBetsBack(ShownBalance + Unsent);
    }

    void HearResult(NetObject told)
    {
        if (isSettled)
            return;
        var outcome = AndarBaharOutcome.Read(told);
        BeginDeal();
        Answered();
        result = outcome;
        isSettled = true;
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
        TakeBetsBack(balance);
    }

    void TakeBetsBack(double balance)
    {
        isSent = false;
        allBets.Clear();
        TakeChipsOff(_ => true);
        TakeBalance(balance);
        ShowTweenLabel("The bet was not accepted");
    }

    /// Between the bets and their result, nobody can say whether the house's balance holds the stakes yet, or the win already.
    void HearTopUp(double balance, double amount)
    {
        if (isSent && !isSettled && amount > 0 && Money.IsAmount(amount))
            AddWin(amount);
        else
            TakeBalance(balance);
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
        yield return Wait.Until(() => cardsDistributionDone);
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
        winningDetailsSubScription?.Invoke(shown.WinText);
        var words = AndarBaharPrint.Of(shown.Winner).Name + " WINS";
        sign.ShowResult(AndarBaharResult.TabletOf(shown.Winner));
        ShowOutcome(shown.Win, totalBet, words);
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
        history.Add(history.Rows.Count + 1, shown.Hand, ClubedResult, totalBet, new RowCell(shown.WinText, shown.Win, []));
    }
}
