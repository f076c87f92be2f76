using Salon.Engine;
using Salon.Net;
using Salon.Rules.Cards;
using Salon.Rules.CardsBlackjack;
using static Salon.Client.CardsBlackjack.BlackjackSounds;
using static Salon.Rules.CardsBlackjack.BlackjackRules;

namespace Salon.Client.CardsBlackjack;

/// What the house answers. One answer is awaited at a time, so one that comes twice counts once.
public sealed partial class BlackjackGameLogic
{
    const string Final = "FINAL", NoBlackjack = "NOBJ", TopUp = "REFRESHCHIPS";

    string? awaited;
    bool hasNoBlackjack;

    protected override void Hear(string command, NetObject parameters)
    {
        command = command.ToUpperInvariant();
        hasNoBlackjack |= command == NoBlackjack;
        if (command == TopUp)
        {
            InsufficientWarning &= IsGameInProgress;
            HearTopUp(parameters, isResultHere: finalData is not null && !isSettled, isResultDue: IsGameInProgress && finalData is null);
        }
        else if (command == Final)
        {
            HearFinal(parameters);
        }
        else if (command == awaited)
        {
            StopWaiting();
            TakeAnswer(command, parameters);
        }
    }

    protected override void OnUnreadable(string command)
    {
        if (!command.Equals(TopUp, StringComparison.OrdinalIgnoreCase))
            base.OnUnreadable(command);
    }

    void Ask(string command, NetObject parameters, string? answer = null)
    {
        Await(answer ?? command + "_RES");
        Send(command, parameters);
    }

    void Await(string answer)
    {
        awaited = answer;
        AwaitAnswer();
    }

    void StopWaiting()
    {
        awaited = null;
        Answered();
    }

    void TakeAnswer(string command, NetObject told)
    {
        Action<NetObject> take = command switch
        {
            "DEAL_RES" => OnDealResponse,
            "HIT_RES" => OnHitResponse,
            "STAND_RES" => OnStandResponse,
            "DOUBLE_RES" => OnDoubleResponse,
            "SPLIT_RES" => OnSplitResponse,
            "INSURANCE_RES" => OnInsuranceResponse,
            "SURRENDER_RES" => OnSurrenderResponse,
            "GETACTIONS_RES" => OnGetActionResponse,
            _ => _ => StartPlaying(),
        };
        take(told);
    }

    /// After a refusal the player has the same choice again.
    bool IsTaken(NetObject told, BJAction action, string complaint, Action again)
    {
        LastAction = action;
        if (told.GetInt("status") == Accepted)
            return true;
        Log.Warning(complaint + told.GetUtfString("comment"));
        again();
        return false;
    }

    void OnDealResponse(NetObject told)
    {
        if (!IsTaken(told, BJAction.DEAL, "Deal Response - ", ReopenBets))
            return;
        txtHandId.Text = told.GetUtfString("handid") ?? "";
        if (txtHandId.Text is "" or "0")
            Log.Warning("Hand id is not correct");
        var dealer = HandAt(Dealer);
        dealer.DeckInfo.cards.AddRange($"{PlayingCard.Parse(told.GetUtfString("dealerCard"))}", NewCards.FaceDown);
        dealer.DeckInfo.cardsTotal = told.GetUtfString("dealercardsum") ?? "";
        total = int.Parse(dealer.DeckInfo.cardsTotal);
        insurance = told.GetBool("insurance");
        hasNoBlackjack = false;
        dictDeckPositions.Clear();
        dictDeckPositions.Add(Dealer, dealer);
        foreach (var hand in DealtHand.ReadAll(told).OrderBy(hand => hand.Position))
            dictDeckPositions.TryAdd(hand.Position, hand.RecordAt(this));
        Run(DealCards(), StartGame);
    }

    void OnHitResponse(NetObject told)
    {
        PlayAudio(hitSound);
        if (IsTaken(told, BJAction.HIT, "Hit Response - ", UpdateActions))
            TakeCard(told);
    }

    void OnDoubleResponse(NetObject told)
    {
        PlayAudio(doubleSound);
        if (!IsTaken(told, BJAction.DOUBLEDOWN, "Double Response - ", UpdateActions))
            return;
        AddBetOnDeck(currentTurn, Current.totalBetPlaced);
        TakeCard(told);
    }

    void TakeCard(NetObject told)
    {
        var hand = HandAt(told.GetInt("currentpos"));
        if (hand.DeckInfo != Current)
            Log.Warning("current position not correct");
        var card = $"{PlayingCard.Parse(told.GetUtfString("card"))}";
        hand.AddCard(card, told.GetUtfString("cardssum") ?? "", told.GetIntArray("validactions"), DealtHand.ResultOf(told, "result"));
        Run(AddCard(hand), CheckStatus);
    }

    void OnStandResponse(NetObject told)
    {
        PlayAudio(standSound);
        if (!IsTaken(told, BJAction.STAND, "Stand Response - ", UpdateActions))
            return;
        Current.actions.Clear();
        if (GetNextDeck() == Nobody)
            CheckStatus();
        else
            Run(TurnToNextHand(), CheckStatus);
    }

    void OnSplitResponse(NetObject told)
    {
        PlayAudio(splitSound);
        if (!IsTaken(told, BJAction.SPLIT, "Split Response - ", UpdateActions))
            return;
        var amount = told.GetDouble("betamount");
        Stake(amount);
        foreach (var hand in DealtHand.ReadAll(told))
        {
            if (dictDeckPositions.TryAdd(hand.Position, hand.RecordAt(this)))
                HandAt(hand.Position).OnBetAdded(amount);
        }
        if (!dictDeckPositions.ContainsKey(currentTurn + 1))
            throw new FormatException("Split Response - no second hand");
        Run(SplitDeck(), CheckStatus);
    }

    void OnInsuranceResponse(NetObject told)
    {
        if (!IsTaken(told, BJAction.INSURANCE, "Insurance Response - ", OfferInsurance))
            return;
        var amount = told.GetDouble("insuranceAmount");
        if (amount > 0)
        {
            Stake(amount);
            HandAt(currentTurn).OnGetInsured(amount);
            PlayAudio(clipSound);
        }
        else
        {
            HandAt(currentTurn).OnEmptyInsured(amount);
        }
        Run(TurnToNextHand(), CheckInsurance);
    }

    void OnSurrenderResponse(NetObject told)
    {
        if (IsTaken(told, BJAction.SURRENDER, "Surrender Response - ", UpdateActions))
            Await(Final);
    }

    void OnGetActionResponse(NetObject told)
    {
        Current.SetActions(told.GetIntArray("validactions"));
        Current.currentStatus = DeckStatus.PLAY;
        CheckStatus();
    }
}
