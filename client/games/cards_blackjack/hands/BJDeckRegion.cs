using System.Numerics;
using Salon.Client.Cards;
using Salon.Engine;
using Salon.Rules.CardsBlackjack;

namespace Salon.Client.CardsBlackjack;

/// One hand on the table: its cards, chips and marks. Its node's name is its position.
public sealed class BJDeckRegion : Component
{
    public Node cardsPlacement = null!;
    public ChipPile? chipsPlacement, insurancePlacement;
    public HandMarks marks = null!;
    public Vector2 cardsInitPos, chipsInitPos;
    public Vector2? cardsSplitPos, chipsSplitPos;
    public BJGameLogic gameLogic = null!;

    bool isSplit;

    public SDeckInfo DeckInfo { get; private set; } = null!;

    bool IsDealer => DeckInfo.deckPos == BlackjackRules.Dealer;

    bool IsOnSpot => BlackjackRules.Spots.Contains(DeckInfo.deckPos);

    /// The direction in which a split has moved the hand: -1, 0 or 1.
    int Outwards => !isSplit ? 0 : IsOnSpot ? -1 : 1;

    protected override void OnCreate() => DeckInfo = new SDeckInfo(int.Parse(Name));

    protected override void OnStart() => gameLogic.OnDeckRegionCreated(this);

    public void AddCard(string card, string total, int[]? actions, BJResult result)
    {
        DeckInfo.cards.Add(card);
        DeckInfo.cardsTotal = total;
        DeckInfo.result = result;
        DeckInfo.SetActions(total == "21" ? [] : actions);
    }

    /// Deals the hand's next card from the shoe; the earlier cards make room.
    public BJCardScript InstantiateCard(string card)
    {
        var placed = DeckInfo.cardsPlaced;
        var script = BJCardScript.Add(cardsPlacement, gameLogic, card);
        placed.Add(script);
        for (var i = 0; i < placed.Count - 1; i++)
            placed[i].SplitAnimation(PlaceOf(i));
        script.PlayCardAnimation(this, gameLogic.dealPos.Place - cardsPlacement.Place, PlaceOf(placed.Count - 1));
        script.Node.Index = card == NewCards.FaceDown ? 0 : placed.Count - 1;
        return script;
    }

    /// Turns over the dealer's second card, which was tucked under the first.
    public void FlipCard(string card)
    {
        var script = DeckInfo.cardsPlaced[1];
        script.Node.Index = 1;
        script.FlipCard(card);
    }

    /// After a quick hit, the total already includes a card that hasn't been dealt yet.
    public void OnCardAnimationComplete()
    {
        var isWhole = DeckInfo.cardsPlaced.Count == DeckInfo.cards.Count;
        if (!IsDealer && isWhole && gameLogic.LastAction != BJAction.DEAL)
            ShowOwnResult();
    }

    /// Shows the total, and a blackjack or a bust: what is known before the dealer plays.
    public void ShowOwnResult()
    {
        ShowCardsTotal(true);
        if (DeckInfo.result == BJResult.BLACKJACK && marks.Result != BJResult.BLACKJACK)
            gameLogic.PlayAudio(BlackjackSounds.bjSound);
        if (DeckInfo.result is BJResult.BLACKJACK or BJResult.BURST)
            ShowResultImage(true);
    }

    public void OnBetAdded(double amount)
    {
        DeckInfo.totalBetPlaced += amount;
        DeckInfo.betsStack.Push(amount);
        UpdateChips(DeckInfo.totalBetPlaced);
    }

    public void OnBetRemoved(double amount)
    {
        DeckInfo.totalBetPlaced -= amount;
        DeckInfo.betsStack.Pop();
        UpdateChips(DeckInfo.totalBetPlaced, drops: false);
    }

    public void UpdateChips(double stake, bool drops = true) => chipsPlacement?.Show(stake > 0 ? FindChips(stake) : [], stake, drops);

    public void ShowTotalChips(bool show) => chipsPlacement?.Plate.Active = show;

    public void ShowInsurance(bool show) => insurancePlacement?.Plate.Active = show;

    /// Splits an amount into chips. Insurance for the smallest stake is half of it, and has a chip of its own.
    public static List<double> FindChips(double amount) => amount == 5 ? [5] : BlackjackRules.Chips.Split(amount);

    public void OnGetInsured(double amount)
    {
        DeckInfo.insuranceAmount = amount;
        insurancePlacement?.Show(FindChips(amount), amount);
    }

    public void OnEmptyInsured(double amount) => DeckInfo.insuranceAmount = amount;

    public void ShowResultImage(bool show) => marks.ShowResult(show ? DeckInfo.result : BJResult.UNKNOWN);

    /// value: shown instead of the house's total while the dealer's cards are counted. A soft total such as "7/17" is reduced
    /// to its better value once the turn is over.
    public void ShowCardsTotal(bool show, int value = 0)
    {
        var total = DeckInfo.cardsTotal;
        if (DeckInfo.currentStatus == DeckStatus.TURN_OVER || DeckInfo.result != BJResult.UNKNOWN)
            total = total[(total.IndexOf('/') + 1)..];
        marks.ShowTotal(show ? total : value > 0 ? $"{value}" : "");
    }

    public void SetCardsTotalScore(string total)
    {
        DeckInfo.cardsTotal = total;
        ShowCardsTotal(true);
    }

    public void RemoveCards()
    {
        DeckInfo.cardsPlaced.ForEach(card => card.Node.Destroy());
        DeckInfo.cardsPlaced.Clear();
        DeckInfo.cards.Clear();
    }

    public void ShowStatus(bool show)
    {
        ShowCardsTotal(show);
        ShowResultImage(show);
        gameLogic.total = 0;
    }

    public void SplitDeck(BJDeckRegion next)
    {
        var second = DeckInfo.cardsPlaced[^1];
        DeckInfo.cardsPlaced.Remove(second);
        next.DeckInfo.cardsPlaced.Add(second);
        ShowCardsTotal(false);
        PlaySplitAnimation();
        next.PlaySplitAnimation();
    }

    public void OnGameComplete()
    {
        ShowStatus(false);
        ShowTotalChips(false);
        ShowInsurance(false);
        gameLogic.LastAction = BJAction.NONE;
        Reset();
    }

    void PlaySplitAnimation()
    {
        isSplit = true;
        var card = DeckInfo.cardsPlaced[0].Node;
        var seenAt = card.Parent!.Place + card.Place;
        card.SetParent(cardsPlacement, keepPlace: false);
        card.ToBack();
        card.Place = default;
        cardsPlacement.Get<MoveAnimationScript>()!.PlayAnimation(seenAt, cardsSplitPos ?? cardsInitPos);
        chipsPlacement!.Side = Outwards;
        chipsPlacement.Node.Get<MoveAnimationScript>()!.PlayAnimation(chipsPlacement.Node.Place, chipsSplitPos ?? chipsInitPos);
        UpdateChips(DeckInfo.totalBetPlaced, drops: false);
    }

    Vector2 PlaceOf(int index) => IsDealer
        ? HandLayout.OfDealer(index, DeckInfo.cardsPlaced.Count, gameLogic.cardOffset)
        : HandLayout.OfPlayer(index, DeckInfo.cardsPlaced.Count, gameLogic.cardOffset, Outwards);

    void Reset()
    {
        var sweep = new HandSweep(gameLogic, this);
        ClearRecord();
        StartRoutine(sweep.Play());
    }

    /// Clears the hand's record, except that a spot keeps its stake for the rebet.
    void ClearRecord()
    {
        if (IsOnSpot)
            DeckInfo.ResetDeckWitoutTotalBet();
        else
            DeckInfo.ResetDeck();
        isSplit = false;
        cardsPlacement.Place = cardsInitPos;
        chipsPlacement?.Node.Place = chipsInitPos;
        chipsPlacement?.Side = 1;
    }
}
