/*
 * Runs the visible part of a round: collecting the boot, throwing the cards and clearing up.
 * InitBtn comes first; it fills availDeckArray with the paying decks, and the chips, the pot text
 * and the deal all work from that array. Play then starts RoundOne as a timed routine, which holds
 * the buttons back through controls.IsDealing until it ends.
 */
using System.Numerics;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;
using Salon.Rules.CardsThree;
using static Salon.Client.CardsThree.ThreeCardsPrint;

namespace Salon.Client.CardsThree;

/// The boot and the deal.
public sealed partial class ZuzuZerizGameLogic
{
    const double chipDistributionTime = 0.6, cardDistributionTime = 0.4, CardsApart = 0.3, FaceShownAfter = 1.2;
    const float ChipRadius = 18, ChipsApart = 37;

    /// No message contains a card, so every card that is turned over shows this one.
    static readonly PlayingCard face = PlayingCard.Parse(SeatDeck.Face);

    readonly List<Node> bootChips = [];

    public RollingNumber betText = null!;
    /// The layer for chips and cards.
    public Node felt = null!;

    SeatDeck[] availDeckArray = [];
    CardPack pack = null!;

    /// The cards still on the dealer's deck.
    public List<CardFlight> deckCards { get; } = [];

    /// Collects the boot. paying: the seats that pay it; all others are empty.
    public void InitBtn(int[] paying)
    {
        if (echoPlayerCount() == 0)
        {
            Log.Warning("Please enter no. of players");
            return;
        }
        // The clearing has to come before availDeckArray is replaced, since it folds the previous
        // round's decks through that array.
        ClearTable();
        EnableDeck(echoPlayerCount());
        seats.KeepOnly(paying);
        availDeckArray = [.. seats.availDeckList];
        foreach (var deck in availDeckArray)
            deck.IsInHand = true;
        controls.Offer([], "THE BOOT IS PAID");
        PlayChips();
    }

    public void Play() => StartRoutine(RoundOne());

    /// <summary>
    /// Turns up the dealer's cards, which DistributeCardToDeck doesn't do itself.
    /// </summary>
    public void dealGame() => deckCards.ForEach(card => card.StartRoutine(cardRotation(card)));

    public void clearAllBets()
    {
        deckCards.ForEach(card => card.Node.Destroy());
        deckCards.Clear();
    }

    void initAnimationRelatedCode()
    {
        pack = new(otherScript!.Get<BingoAtlas>()!.GetSpriteOfName, SeatDeck.WidestCard, SeatDeck.Back);
        seats = new SeatRing();
    }

    void ClearTable()
    {
        // A deal that is still running would go on throwing cards onto the cleared table. Once
        // stopped, it never reaches its own last line, so IsDealing has to be reset here.
        StopRoutine(nameof(RoundOne));
        controls.IsDealing = false;
        seats.MarkTurn(-1);
        clearAllBets();
        foreach (var deck in availDeckArray)
            deck.Fold();
        bootChips.ForEach(chip => chip.Destroy());
        bootChips.Clear();
        betText.Show(0);
    }

    void PlayChips()
    {
        Sound(ChipSound);
        betText.Show(availDeckArray.Length * ThreeCardRules.Boot);
        DistributeChipToDeck();
    }

    void DistributeChipToDeck()
    {
        foreach (var (index, deck) in availDeckArray.Index())
        {
            // Centred on the pot's lower edge, however many there are.
            var along = index - (availDeckArray.Length - 1) / 2f;
            // The chips form a shallow arc. With five decks, along runs from -2 to 2, so x goes
            // from -74 to 74, while y is 33 in the middle and 21 at the ends.
            var place = new Vector2(along * ChipsApart, 33 - 3 * along * along);
            var chip = felt.AddThing("BootChip", ChipPile.SpriteOf(ThreeCardRules.Boot, ChipRadius), deck.Node.Place).Node;
            Tweens.To(chip, () => chip.Place, at => chip.Place = at, (Vector2)Pot + place, chipDistributionTime).Eased(Ease.OutCubic);
            bootChips.Add(chip);
        }
    }

    IEnumerator<Wait> RoundOne()
    {
        controls.IsDealing = true;
        yield return Wait.Seconds(1);
        for (var pass = 0; pass < 3; pass++)
        {
            // The filter runs as the loop advances, so a deck whose IsInHand turns false during
            // the deal is skipped from then on. Five decks take 1 + 15 * 0.3 = 5.5 seconds.
            foreach (var deck in availDeckArray.Where(deck => deck.IsInHand))
            {
                DistributeCardToDeck(deck, pass);
                yield return Wait.Seconds(CardsApart);
            }
        }
        controls.IsDealing = false;
    }

    void DistributeCardToDeck(SeatDeck deck, int index)
    {
        var card = CardFlight.Add(felt, pack, Pot, width: deck.CardWidth);
        var (place, degrees) = deck.PlaceOf(index);
        card.FlyTo(place, cardDistributionTime, degrees);
        (deck.IsDealers ? deckCards : deck.Cards).Add(card);
        if (!deck.IsDealers)
            card.After(CardsApart, () => card.StartRoutine(cardRotation(card)));
    }

    static IEnumerator<Wait> cardRotation(CardFlight card)
    {
        // Half the turning time is taken off so that the middle of the turn falls 1.2 seconds
        // after the routine starts.
        yield return Wait.Seconds(FaceShownAfter - CardFlight.TurnSeconds / 2);
        card.TurnUp(face);
    }
}
