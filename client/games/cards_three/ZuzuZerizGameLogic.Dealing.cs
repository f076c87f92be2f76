using System.Numerics;
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Cards;
using Salon.Rules.CardsThree;
using static Salon.Client.CardsThree.ThreeCardsPrint;

namespace Salon.Client.CardsThree;

/// Seats, boot and deal.
public sealed partial class ZuzuZerizGameLogic
{
    const double chipDistributionTime = 0.6, cardDistributionTime = 0.4, CardsApart = 0.3, FaceShownAfter = 1.2;
    const float ChipRadius = 18;

    /// No message tells a card, so every card that is turned shows this one.
    static readonly PlayingCard face = PlayingCard.Parse(SeatDeck.Face);

    static readonly Vector2[] potPlaces = [new(-20, 34), new(20, 34), new(-57, 24), new(57, 24), new(-78, -4), new(78, -4)];

    readonly List<SeatDeck> availDeckList = [];
    readonly List<CardFlight> cards = [];
    readonly List<Node> bootChips = [];

    public Label betText = null!;
    /// Where chips and cards lie.
    public Node felt = null!;

    SeatDeck[] deckObj = [], availDeckArray = [];
    Node selfPlayer = null!;
    CardPack pack = null!;

    /// The cards on the dealer's deck.
    public List<CardFlight> deckCards { get; } = [];

    public int GetAvailableDeck() => deckObj.Count(deck => !deck.Node.Active);

    public int echoPlayerCount() => tableref.PlayersList.Count;

    public void enablePos(int pos)
    {
        if (deckObj.ElementAtOrDefault(pos) is not { Node.Active: false } deck)
            return;
        deck.Node.Active = true;
        availDeckList.Add(deck);
    }

    /// Shows the seats of all who are known, unless fewer decks than that are free.
    public void EnableDeck(int deckToEnable)
    {
        if (GetAvailableDeck() < deckToEnable)
            return;
        foreach (var name in tableref.PlayersList)
            enablePos(tableref.getPlayerInstanceByName(name)!.Position);
    }

    /// The boot. seats: who pays it. The house tells of nobody's leaving, so a seat that it doesn't name here is empty.
    public void InitBtn(int[] seats)
    {
        if (echoPlayerCount() == 0)
        {
            Log.Warning("Please enter no. of players");
            return;
        }
        ClearTable();
        EnableDeck(echoPlayerCount());
        foreach (var deck in deckObj.Where((_, seat) => seats.Length > 0 && !seats.Contains(seat)))
        {
            deck.Node.Active = false;
            availDeckList.Remove(deck);
        }
        availDeckArray = [.. availDeckList];
        sign.OpenWords = "THE BOOT IS PAID";
        PlayChips();
    }

    public void Play() => StartRoutine(RoundOne());

    public void dealGame() => deckCards.ForEach(card => card.StartRoutine(cardRotation(card)));

    public void clearAllBets()
    {
        deckCards.ForEach(card => card.Node.Destroy());
        deckCards.Clear();
    }

    void initAnimationRelatedCode()
    {
        selfPlayer = Find.ByTag("CardPlayer")!;
        pack = new(otherScript!.Get<BingoAtlas>()!.GetSpriteOfName, SeatDeck.WidestCard, SeatDeck.Back);
        deckObj = [.. Find.AllByTag("PlayerDeck").Select(node => node.Get<SeatDeck>()!)];
        foreach (var deck in deckObj)
            deck.Node.Active = false;
    }

    void Show(Player player)
    {
        enablePos(player.Position);
        deckObj.ElementAtOrDefault(player.Position)?.ShowName(player.Name);
    }

    /// The player's own seat is always at the red shell.
    void TurnTableTo(int ownSeat)
    {
        if (ownSeat is < 0 or >= ThreeCardRules.Seats)
            return;
        for (var seat = 0; seat < ThreeCardRules.Seats; seat++)
            deckObj[seat].StandAt((seat - ownSeat + OwnShell + ThreeCardRules.Seats) % ThreeCardRules.Seats);
        selfPlayer.Active = false;
    }

    void MarkTurn(int position)
    {
        foreach (var (seat, deck) in deckObj.Index())
            deck.ShowTurn(seat == position);
    }

    void ClearTable()
    {
        StopRoutine(nameof(RoundOne));
        clearAllBets();
        cards.ForEach(card => card.LeaveTo(DealerDeck, cardDistributionTime));
        cards.Clear();
        bootChips.ForEach(chip => chip.Destroy());
        bootChips.Clear();
    }

    void PlayChips()
    {
        Sound(ChipSound);
        betText.Text = $"{availDeckArray.Length * ThreeCardRules.Boot}";
        DistributeChipToDeck();
    }

    void DistributeChipToDeck()
    {
        foreach (var (deck, place) in availDeckArray.Zip(potPlaces))
        {
            var chip = felt.AddThing("BootChip", ChipPile.SpriteOf(ThreeCardRules.Boot, ChipRadius), deck.Node.Place).Node;
            Tweens.To(chip, () => chip.Place, at => chip.Place = at, (Vector2)Pot + place, chipDistributionTime).Eased(Ease.OutCubic);
            bootChips.Add(chip);
        }
    }

    IEnumerator<Wait> RoundOne()
    {
        yield return Wait.Seconds(1);
        for (var pass = 0; pass < 3; pass++)
        {
            foreach (var deck in availDeckArray)
            {
                DistributeCardToDeck(deck, pass);
                yield return Wait.Seconds(CardsApart);
            }
        }
    }

    void DistributeCardToDeck(SeatDeck deck, int index)
    {
        var card = CardFlight.Lay(felt, pack, Pot, width: deck.CardWidth);
        var (place, degrees) = deck.PlaceOf(index);
        card.FlyTo(place, cardDistributionTime, degrees);
        (deck.IsDealers ? deckCards : cards).Add(card);
        if (!deck.IsDealers)
            card.After(CardsApart, () => card.StartRoutine(cardRotation(card)));
    }

    static IEnumerator<Wait> cardRotation(CardFlight card)
    {
        yield return Wait.Seconds(FaceShownAfter - CardFlight.TurnSeconds / 2);
        card.TurnUp(face);
    }
}
