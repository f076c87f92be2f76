/*
 * Carries the talk with the house. Ask notes the expected answer and sends a command; Handle lets
 * that answer through, and HandleAnswer picks its method. That method checks the status with
 * IsAccepted, updates the hands and stakes, and passes an animation to Run, whose callback decides
 * the next question. FINAL, NOBJ and top-ups are also taken when they are not the awaited answer.
 * A message that lacks a needed field throws FormatException.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.Cards;
using Salon.Rules.CardsBlackjack;
using static Salon.Client.CardsBlackjack.BlackjackSounds;
using static Salon.Rules.CardsBlackjack.BlackjackRules;

namespace Salon.Client.CardsBlackjack;

/// Handles the house's answers. Only one is awaited at a time, so a repeated one is ignored.
public sealed partial class BlackjackGameLogic
{
    const string Final = "FINAL", NoBlackjack = "NOBJ", TopUp = "REFRESHCHIPS";

    /// After this many refusals in a row, the sign-in opens. Otherwise a player whose moves are all refused could never leave.
    const int MaxRefusals = 3;

    /// <summary>
    /// Null while no answer is due. OnClickedAction also reads it, to ignore moves while one is
    /// pending.
    /// </summary>
    string? awaited;
    string handId = "";
    /// <summary>
    /// Keeps a NOBJ that comes while insurance is still being settled, so that CheckInsurance
    /// needn't wait for it later.
    /// </summary>
    bool hasNoBlackjack;
    /// <summary>
    /// Refused moves since the last accepted answer. Refused deals aren't counted.
    /// </summary>
    int refusals;

    protected override void Handle(string command, NetObject parameters)
    {
        command = command.ToUpperInvariant();
        hasNoBlackjack |= command == NoBlackjack;
        if (command == TopUp)
        {
            InsufficientWarning &= IsGameInProgress;
            HandleTopUp(parameters, isResultHere: State is BlackjackState.FinalReceived or BlackjackState.DealerPlays,
                isResultDue: State == BlackjackState.Playing);
        }
        else if (command == Final)
        {
            // FINAL isn't compared with the awaited answer, as it can overtake one. HandleFinal
            // decides by the state whether it counts.
            HandleFinal(parameters);
        }
        else if (command == awaited)
        {
            // Must come before the handler, which may itself start to wait: an accepted surrender
            // awaits FINAL, and stopping afterwards would wipe that out.
            StopWaiting();
            HandleAnswer(command, parameters);
        }
    }

    /// <summary>
    /// By default "HIT" awaits "HIT_RES". CheckStatus names FINAL instead when no hand is left to
    /// play.
    /// </summary>
    void Ask(string command, NetObject parameters, string? answer = null)
    {
        Await(answer ?? command + "_RES");
        Send(command, parameters);
    }

    /// <summary>
    /// Used without Ask where the house speaks next unprompted, with NOBJ or FINAL.
    /// </summary>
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

    void HandleAnswer(string command, NetObject message)
    {
        // An awaited NOBJ has no method of its own and takes the last arm, which starts play.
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
        take(message);
    }

    /// Returns whether the house accepted the move. If not, the player is told so and has the same choice again.
    bool IsAccepted(NetObject message, BJAction action, string complaint, Action again)
    {
        if (!message.ContainsKey("status"))
            throw new FormatException(complaint + "no status");
        // Noted for refusals too. ShowDealerCard later takes its first pause from it.
        LastAction = action;
        if (message.GetInt("status") == Accepted)
        {
            refusals = 0;
            return true;
        }
        Log.Warning(complaint + message.GetUtfString("comment"));
        // The first and second refused moves show an alert and offer the choice again; the third
        // goes to checkNetWork1 and offers nothing. A refused deal skips the count, because
        // ReopenBets lets the player leave.
        if (action != BJAction.DEAL && ++refusals == MaxRefusals)
        {
            checkNetWork1();
            return false;
        }
        ShowAlert(action == BJAction.DEAL ? "The bet was not accepted" : "The move was not accepted");
        again();
        return false;
    }

    void ShowHandId(string id) => txtHandId.Text = handId = id;

    void OnDealResponse(NetObject message)
    {
        if (!IsAccepted(message, BJAction.DEAL, "Deal Response - ", ReopenBets))
            return;
        ShowHandId(message.GetUtfString("handid") ?? "");
        if (handId is "" or "0")
            Log.Warning("Hand id is not correct");
        var dealer = HandAt(Dealer);
        // The face-down code holds the second place until OnFinalResponse swaps in the real card.
        dealer.DeckInfo.cards.AddRange($"{PlayingCard.Parse(message.GetUtfString("dealerCard"))}", NewCards.FaceDown);
        dealer.DeckInfo.cardsTotal = message.GetUtfString("dealercardsum") ?? "";
        // The total has to be a whole number in text form; anything else throws here, before the
        // hands are listed.
        total = int.Parse(dealer.DeckInfo.cardsTotal);
        offersInsurance = message.GetBool("insurance");
        hasNoBlackjack = false;
        // The dealer is listed first, then the hands by position. DealCards walks through this
        // list twice. If a position comes twice, the first entry stays.
        dictDeckPositions.Clear();
        dictDeckPositions.Add(Dealer, dealer);
        foreach (var hand in DealtHand.ReadAll(message).OrderBy(hand => hand.Position))
            dictDeckPositions.TryAdd(hand.Position, hand.RecordAt(this));
        Run(DealCards(), StartGame);
    }

    void OnHitResponse(NetObject message)
    {
        PlayAudio(hitSound);
        if (IsAccepted(message, BJAction.HIT, "Hit Response - ", UpdateActions))
            TakeCard(DealtCard.Read(message));
    }

    void OnDoubleResponse(NetObject message)
    {
        PlayAudio(doubleSound);
        if (!IsAccepted(message, BJAction.DOUBLEDOWN, "Double Response - ", UpdateActions))
            return;
        // Read before the stake is raised, so an unreadable card leaves the bet as it was.
        var dealt = DealtCard.Read(message);
        // Stakes the hand's present total once more: a hand with 10 on it adds another 10.
        AddBetOnDeck(currentTurn, Current.totalBetPlaced);
        TakeCard(dealt);
    }

    void TakeCard(DealtCard dealt)
    {
        // The card goes to the hand that the house named. A mismatch with the current turn is
        // logged, while a position without a hand throws.
        if (dealt.Position != currentTurn)
            Log.Warning("current position not correct");
        if (!dictDeckPositions.TryGetValue(dealt.Position, out var hand))
            throw new FormatException($"No hand is played at {dealt.Position}.");
        hand.AddCard(dealt.Card, dealt.Total, dealt.Actions, dealt.Result);
        Run(AddCard(hand), CheckStatus);
    }

    void OnStandResponse(NetObject message)
    {
        PlayAudio(standSound);
        if (!IsAccepted(message, BJAction.STAND, "Stand Response - ", UpdateActions))
            return;
        // Without actions, CheckStatus takes the hand as finished.
        Current.actions.Clear();
        if (GetNextDeck() == Nobody)
            CheckStatus();
        else
            Run(TurnToNextHand(), CheckStatus);
    }

    void OnSplitResponse(NetObject message)
    {
        PlayAudio(splitSound);
        if (!IsAccepted(message, BJAction.SPLIT, "Split Response - ", UpdateActions))
            return;
        var amount = message.Amount("betamount", most: MaxToStake);
        var hands = DealtHand.ReadAll(message);
        // The second half must sit right after the first, because SplitDeck looks for it at
        // currentTurn + 1. The test precedes Stake, so a bad answer costs nothing.
        if (!hands.Exists(hand => hand.Position == currentTurn + 1))
            throw new FormatException("Split Response - no second hand");
        Stake(amount);
        foreach (var hand in hands)
        {
            // RecordAt runs for both halves, even where TryAdd then keeps the existing entry. The
            // extra stake goes just to the newly added hand.
            if (dictDeckPositions.TryAdd(hand.Position, hand.RecordAt(this)))
                HandAt(hand.Position).OnBetAdded(amount);
        }
        Run(SplitDeck(), CheckStatus);
    }

    void OnInsuranceResponse(NetObject message)
    {
        if (!IsAccepted(message, BJAction.INSURANCE, "Insurance Response - ", OfferInsurance))
            return;
        var amount = message.Amount("insuranceAmount", most: MaxToStake);
        // Zero is the answer to declined insurance, so nothing is staked.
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

    /// <summary>
    /// Skips CheckStatus: after a surrender the house's next word is FINAL.
    /// </summary>
    void OnSurrenderResponse(NetObject message)
    {
        if (IsAccepted(message, BJAction.SURRENDER, "Surrender Response - ", UpdateActions))
            Await(Final);
    }

    /// <summary>
    /// Answers the question that CheckStatus asks about the next hand. If the list is empty,
    /// CheckStatus closes this hand too and moves on.
    /// </summary>
    void OnGetActionResponse(NetObject message)
    {
        Current.SetActions(message.GetIntArray("validactions"));
        Current.currentStatus = DeckStatus.PLAY;
        CheckStatus();
    }
}
