/*
 * Ends a round and prepares the next. HandleFinal stores the result and moves the state from
 * Playing to FinalReceived. TryShowFinal then starts the reveal, at once or when the running
 * animation ends, and the state goes on through DealerPlays to Settled. OnGameComplete writes the
 * history, clears the table and calls OfferRebet, which ends in RebetOffered or Betting. The chips
 * for a rebet are kept in each spot's betsStackDump from the moment of the deal.
 */
using Salon.Engine;
using Salon.Net;
using Salon.Rules.CardsBlackjack;
using static Salon.Client.CardsBlackjack.BlackjackSounds;
using static Salon.Rules.CardsBlackjack.BlackjackRules;

namespace Salon.Client.CardsBlackjack;

/// From the house's final message to the chips of the next round.
public sealed partial class BlackjackGameLogic
{
    const double ResultSeconds = 2, SecondsBetweenHands = 0.5;

    /// <summary>
    /// Set by HandleFinal and meaningful from FinalReceived on.
    /// </summary>
    BlackjackFinal finalData = null!;
    int handsCount;

    bool HasFinal => State is BlackjackState.FinalReceived or BlackjackState.DealerPlays or BlackjackState.Settled;

    /// <summary>
    /// Right once ShowResults has filled in the wins.
    /// </summary>
    double RoundWin => dictDeckPositions.Values.Sum(hand => hand.DeckInfo.winAmount);

    public void Rebet()
    {
        if (!IsRebet)
            return;
        if (IsRefreshChips)
        {
            ShowAlert(TakeTopUpFirst);
            return;
        }
        State = BlackjackState.Betting;
        BtnRebet.Active = false;
        BtnClear.Active = true;
        makeRebets();
        dictDeckPositions.Clear();
    }

    /// Opens betting again after the house has refused the deal.
    void ReopenBets()
    {
        LastAction = BJAction.NONE;
        State = BlackjackState.Betting;
        BtnDeal.Active = BtnClear.Active = BtnLeave.Interactable = true;
        // The chips are still on their spots, and the next Deal copies them again. Copies left
        // here would double the rebet.
        foreach (var spot in Spots)
            HandAt(spot).DeckInfo.betsStackDump.Clear();
        OfferKeptTopUp();
    }

    void HandleFinal(NetObject message)
    {
        // Drops a repeated FINAL and one that comes before the deal has been answered.
        if (State != BlackjackState.Playing || HandAt(Dealer).DeckInfo.cards.Count == 0)
            return;
        // Read first: if it throws, the state stays Playing.
        finalData = BlackjackFinal.Read(message);
        State = BlackjackState.FinalReceived;
        arrivedBalance = finalData.Balance;
        // FINAL replaces whatever answer was due, and a late one is then ignored.
        StopWaiting();
        if (!isDealing)
            TryShowFinal();
    }

    /// Once the house has ended the round, the player isn't asked for anything else.
    bool TryShowFinal()
    {
        // OnFinalResponse leaves this state at once, so the result is shown a single time. Later
        // callers still get true and stop.
        if (State == BlackjackState.FinalReceived)
            OnFinalResponse(finalData);
        return HasFinal;
    }

    void OnFinalResponse(BlackjackFinal final)
    {
        State = BlackjackState.DealerPlays;
        currentTurn = Nobody;
        HideChoices();
        var dealer = HandAt(Dealer).DeckInfo;
        dealer.cardsTotal = final.DealerTotal;
        dealer.result = final.DealerResult;
        // The first card already lies on the table. From [K, face-down] and a final K, 6, 9 the
        // list becomes [K, 6, 9].
        dealer.cards.Remove(NewCards.FaceDown);
        dealer.cards.AddRange(final.DealerCards[1..]);
        Run(ShowDealerCard(), () => StartRoutine(OnGameComplete(final)));
    }

    IEnumerator<Wait> OnGameComplete(BlackjackFinal final)
    {
        ShowResults(final);
        UpdateHistory();
        yield return Wait.Seconds(ResultSeconds);
        // Zeroed after UpdateHistory, which records it as the stake.
        totalBetPlaced = 0;
        // The keys are copied, so the loop doesn't lean on the dictionary during its pauses.
        foreach (var position in dictDeckPositions.Keys.Order().ToList())
        {
            PlayAudio(HandAt(position).DeckInfo.winAmount > 0 ? CollectSound : standSound);
            HandAt(position).OnGameComplete();
            yield return Wait.Seconds(SecondsBetweenHands);
        }
        betsPlaced.Clear();
        ShowHandId("");
        BtnLeave.Interactable = true;
        ClearPlayAmt();
        OfferRebet();
    }

    void ShowResults(BlackjackFinal final)
    {
        // A result for a position that isn't in play is skipped.
        foreach (var (position, win, result) in final.Hands.Where(hand => dictDeckPositions.ContainsKey(hand.Position)))
        {
            HandAt(position).DeckInfo.winAmount = win;
            HandAt(position).DeckInfo.result = result;
        }
        foreach (var hand in dictDeckPositions.Values)
            hand.ShowStatus(true);
        State = BlackjackState.Settled;
        SettleBalance();
        SetWinAmt(RoundWin);
    }

    void UpdateHistory()
    {
        handsCount++;
        var (dealer, hands) = (HandAt(Dealer).DeckInfo, dictDeckPositions.Values.Select(hand => hand.DeckInfo));
        // The dealer is in the same dictionary but belongs in a column, not in a row of hands.
        historyPanel.UpdateHistory(handsCount, handId, hands.Where(hand => hand != dealer), dealer, totalBetPlaced, RoundWin);
    }

    void copyToDump()
    {
        foreach (var info in Spots.Select(spot => HandAt(spot).DeckInfo))
        {
            // The dump is a stack, so makeRebets takes the chips in reverse: pushed as 25, 10, 5,
            // they return as 5, 10, 25.
            foreach (var chip in info.betsStack)
                info.betsStackDump.Push(chip);
        }
    }

    /// <summary>
    /// Counts the chips from the deal, without later doubles or splits. Chips worth 35 are still
    /// allowed with a balance of exactly 35.
    /// </summary>
    bool isValidForRebet() => Spots.Sum(spot => HandAt(spot).DeckInfo.betsStackDump.Sum()) <= ShownBalance;

    void OfferRebet()
    {
        State = isValidForRebet() ? BlackjackState.RebetOffered : BlackjackState.Betting;
        BtnRebet.Active = IsRebet;
        InsufficientWarning = !IsRebet;
        if (IsRebet)
            return;
        ShowAlert("Insufficient Balance for Rebet");
        dictDeckPositions.Clear();
        foreach (var info in Spots.Select(spot => HandAt(spot).DeckInfo))
        {
            info.betsStackDump.Clear();
            info.totalBetPlaced = 0;
        }
    }

    void makeRebets()
    {
        foreach (var info in Spots.Select(spot => HandAt(spot).DeckInfo).Where(info => info.totalBetPlaced > 0))
        {
            // Reset because the chips below are placed anew, one by one.
            info.totalBetPlaced = 0;
            // Must come first: PlaceBet needs a selected spot.
            SelectBetRegion(info.deckPos);
            // Emptying the dump also makes room for the copy that the next Deal takes.
            while (info.betsStackDump.TryPop(out var chip))
                PlaceBet(BetRegionSelected!, chip);
        }
        PlayAudio(clipSound);
        ShowDealButton(true);
    }
}
