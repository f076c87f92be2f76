/*
 * Plays the dealer's movements as routines. Run starts one, marks the table as dealing, and calls
 * a follow-up step when it has ended. DealTo is the common core: the first deal, a hit, a double,
 * a split and the dealer's own draw all pass it a list of hands. It takes each card from the
 * hand's DeckInfo.cards, so the codes must be stored there before the routine starts.
 */
using Salon.Engine;
using Salon.Rules.Cards;
using Salon.Rules.CardsBlackjack;
using static Salon.Client.CardsBlackjack.DealerState;

namespace Salon.Client.CardsBlackjack;

/// What the dealer's hands do, one action at a time.
public sealed partial class BlackjackGameLogic
{
    const double ReachSeconds = 0.05, SplitSeconds = 1, RevealSeconds = 0.6, NextHandSeconds = 0.45;

    public Animator DealerAnimator = null!;
    public DealerState animationState;

    Dictionary<string, Sprite> dictCards = [];
    /// <summary>
    /// While true, HandleFinal just stores the result, and the follow-up step of the running
    /// routine shows it.
    /// </summary>
    bool isDealing;

    /// <summary>
    /// Read anew at each use, since the length belongs to the state that is playing.
    /// </summary>
    Wait OneState => Wait.Seconds(DealerAnimator.StateLength);

    /// <summary>
    /// Gives null for an unknown code, and for every code until LoadCards has run.
    /// </summary>
    public override Sprite? GetCardSprite(string code) => dictCards.GetValueOrDefault(code);

    public void PlayDealerAnimation(DealerState state)
    {
        animationState = state;
        DealerAnimator.SetNumber(DealerFigure.Parameter, (int)state);
    }

    /// deal: the arm moves from the shoe to the hand. Otherwise it moves back, to rest or for the next card.
    public void SetAnimationState(BJDeckRegion hand, bool deal, bool idle)
    {
        // The dealer is matched before the range test. Both halves of a split share their spot's
        // movements.
        var (there, rest, back) = hand.DeckInfo.deckPos switch
        {
            BlackjackRules.Dealer => (DeckToDealer, DealerToIdle, DealerToDeck),
            < BlackjackRules.RightSpot => (DeckToPlayer2, Player2ToIdle, Player2ToDeck),
            _ => (DeckToPlayer4, Player4ToIdle, Player4ToDeck),
        };
        // deal outranks idle, which matters just for the way back.
        PlayDealerAnimation(deal ? there : idle ? rest : back);
    }

    IEnumerator<Wait> LoadCards()
    {
        yield return Wait.Frame;
        dictCards = NewCards.LoadAll();
    }

    void Run(IEnumerator<Wait> sequence, Action then)
    {
        isDealing = true;
        StartRoutine(Whole());

        IEnumerator<Wait> Whole()
        {
            yield return StartRoutine(sequence);
            // Cleared before the follow-up, which may call Run again; clearing it afterwards would
            // hide that new routine.
            isDealing = false;
            then();
        }
    }

    /// Waits, because the next hand uses the same buttons: the second click of a double click must not play it.
    static IEnumerator<Wait> TurnToNextHand()
    {
        yield return Wait.Seconds(NextHandSeconds);
    }

    IEnumerator<Wait> DealCards()
    {
        var hands = dictDeckPositions.Values.ToList();
        // Two rounds of one card each: with a dealer D and hands A and B, the order is D, A, B, D,
        // A, B.
        yield return StartRoutine(DealTo([.. hands, .. hands]));
        hands.ForEach(hand => hand.ShowOwnResult());
    }

    IEnumerator<Wait> AddCard(BJDeckRegion hand) => DealTo([hand]);

    IEnumerator<Wait> SplitDeck()
    {
        BJDeckRegion first = HandAt(currentTurn), second = HandAt(currentTurn + 1);
        first.SplitDeck(second);
        // Lets the two halves move apart before each gets its new card.
        yield return Wait.Seconds(SplitSeconds);
        yield return StartRoutine(DealTo([first, second]));
    }

    IEnumerator<Wait> ShowDealerCard()
    {
        // Leaves time for what the last move set going: 1.5 seconds after a hit or double, none
        // after a stand.
        yield return Wait.Seconds(LastAction switch
        {
            BJAction.DEAL => 1,
            BJAction.HIT or BJAction.DOUBLEDOWN => 1.5,
            BJAction.SPLIT => 3.5,
            _ => 0,
        });
        var dealer = HandAt(BlackjackRules.Dealer);
        var cards = dealer.DeckInfo.cards;
        // OnFinalResponse has already put the real card at index 1. With four cards in the list,
        // this one is turned over and the other two are dealt below.
        dealer.FlipCard(cards[1]);
        CalculateCardSum(dealer);
        yield return Wait.Seconds(RevealSeconds);
        if (cards.Count > 2)
            yield return StartRoutine(DealTo([.. Enumerable.Repeat(dealer, cards.Count - 2)], () => CalculateCardSum(dealer)));
    }

    void CalculateCardSum(BJDeckRegion dealer) => StartRoutine(DoTheSum(dealer));

    /// Counts the dealer's cards after the newest has landed.
    IEnumerator<Wait> DoTheSum(BJDeckRegion dealer)
    {
        // Listed before the wait, so a card dealt meanwhile isn't counted in this sum.
        var shown = dealer.DeckInfo.cardsPlaced.ConvertAll(card => PlayingCard.Parse(card.Name));
        yield return Wait.Seconds(BJCardScript.duration);
        total = BlackjackRules.Count(shown).Total;
        dealer.ShowCardsTotal(false, total);
    }

    /// Deals the next card to each of these hands.
    IEnumerator<Wait> DealTo(BJDeckRegion[] hands, Action? dealt = null)
    {
        PlayDealerAnimation(IdleToDeck);
        yield return OneState;
        for (var i = 0; i < hands.Length; i++)
        {
            var info = hands[i].DeckInfo;
            SetAnimationState(hands[i], deal: true, idle: false);
            yield return Wait.Seconds(ReachSeconds);
            // The number of cards on the table is the index of the next one: with two placed,
            // cards[2] is dealt.
            hands[i].InstantiateCard(info.cards[info.cardsPlaced.Count]);
            dealt?.Invoke();
            yield return OneState;
            // After the last card the arm goes to rest, otherwise back to the shoe.
            SetAnimationState(hands[i], deal: false, idle: i == hands.Length - 1);
            // Covers the arm's return and the card's flight, so the follow-up step finds the card
            // landed.
            yield return Wait.Seconds(DealerAnimator.StateLength + BJCardScript.duration);
        }
    }
}
