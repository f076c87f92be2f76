/*
 * Runs a card table as a state machine. The deal button starts the Deal routine, which sets
 * Resolving, deals to the hands one after another and ends in Started. The next OnFrame compares
 * the weights, credits the winner and moves on to a RoundEnd state, from which another deal may
 * begin, or to GameOver, which only ResetTable leaves. The deck supplies the cards as data, while
 * the nodes that show them are found in the scene by name and used again.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Trials;

/// Three hands draw a card each. The highest wins the round, and the third hand wins every tie for the highest.
public sealed class CardGame : Component
{
    /// <summary>
    /// The order matters: canDeal tests the RoundEnd states as a range, and OnFrame adds the
    /// winner's index, 0 to 2, to RoundEnd_Player.
    /// </summary>
    public enum GameState { Invalid, Started, Resolving, RoundEnd_Player, RoundEnd_Player1, RoundEnd_Player2, GameOver }

    sealed class Hand(Node table, string name, string dealer)
    {
        public readonly Node Banner = table.Child("Text_" + name.ToLowerInvariant())!, Place = table.Child("DealPosition_" + name)!;
        public readonly Score Score = table.Child("Score_" + name)!.Get<Score>()!;
        public readonly string NotFound = dealer + "() - Object Not Found: ";
        public Card? Card;
    }

    public CardDeck Deck = null!;
    public float CardFlipDuration = 0.5f, DealDelay = 0.35f;

    Hand[] hands = [];
    Node DummyCard = null!, Banner_Tie = null!;
    Score RoundCounter = null!;

    public GameState gameState { get; private set; }
    public Card? PlayerHand => hands[0].Card;
    public Card? Player1Hand => hands[1].Card;
    public Card? Player2Hand => hands[2].Card;

    public bool canDeal => gameState is GameState.Invalid or >= GameState.RoundEnd_Player and <= GameState.RoundEnd_Player2;
    public bool canReset => gameState == GameState.GameOver;

    public void OnButton(string msg)
    {
        Log.Info(msg);
        if (msg == "ClickedButtonDeal" && canDeal)
            StartRoutine(Deal());
        else if (msg == "ClickedButtonReset" && canReset)
            ResetTable();
    }

    protected override void OnStart()
    {
        Deck.Initialize();
        hands = [new(Node, "Player", "DealComputer"), new(Node, "Player1", "DealPlayer"), new(Node, "Player2", "DealPlayer1")];
        DummyCard = Find.ByName("PlayingCard_Revers")!;
        Banner_Tie = Node.Child("Text_Tie")!;
        RoundCounter = Node.Child("Round_Counter")!.Get<Score>()!;
        ResetTable();
    }

    protected override void OnFrame()
    {
        if (gameState != GameState.Started)
            return;
        int[] weights = [GetScore(PlayerHand), GetScore(Player1Hand), GetScore(Player2Hand)];
        Log.Info($"Player={weights[0]} Player1={weights[1]}   Player2={weights[2]}");
        var winner = Highest(weights);
        hands[winner].Score.increment();
        // Leaving Started here makes a round count only once.
        gameState = RoundCounter.isMaxed() ? GameState.GameOver : GameState.RoundEnd_Player + winner;
        if (gameState == GameState.GameOver)
            hands[Highest([.. hands.Select(hand => hand.Score.getValue())])].Banner.Active = true;
    }

    static int GetScore(Card? card) => card?.Definition.Weight ?? 0;

    /// <summary>
    /// The first two hands win only if strictly higher than both others, so 9, 9, 3 gives 2, and so
    /// does 0, 0, 0.
    /// </summary>
    static int Highest(int[] of) => of[0] > Math.Max(of[1], of[2]) ? 0 : of[1] > Math.Max(of[0], of[2]) ? 1 : 2;

    void ResetTable()
    {
        gameState = GameState.Invalid;
        // This goes through the hands' cards, so it must come before the loop that sets them to
        // null.
        ClearCards();
        Deck.Reset();
        Deck.Shuffle();
        RoundCounter.reset();
        Banner_Tie.Active = false;
        foreach (var hand in hands)
        {
            hand.Score.reset();
            (hand.Banner.Active, hand.Card) = (false, null);
        }
        DummyCard.Active = true;
        DummyCard.Position = Deck.Node.Position;
    }

    IEnumerator<Wait> Deal()
    {
        gameState = GameState.Resolving;
        ClearCards();
        RoundCounter.increment();
        foreach (var hand in hands)
        {
            DealTo(hand);
            // The wait after the third card is shorter than its flight: with the default times,
            // 0.15 s of 0.5 s are left when the round is scored.
            yield return Wait.Seconds(DealDelay);
        }
        gameState = GameState.Started;
    }

    /// If the deck is empty, the hand keeps its card. A card that isn't in the scene counts as nothing.
    void DealTo(Hand hand)
    {
        var drawn = Deck.Pop();
        DummyCard.Active = !Deck.IsEmpty();
        if (drawn is null)
            return;
        // A card's node gets its Card component when it is first dealt and keeps it for later
        // deals.
        hand.Card = Find.ByName(drawn.NodeName)?.GetOrAdd<Card>();
        if (hand.Card is not { } card)
        {
            Log.Warning(hand.NotFound + drawn.NodeName);
            return;
        }
        (card.Definition, card.Enabled) = (drawn, true);
        card.Node.SetParent(Deck.Node);
        card.Node.ToFront();
        ShowMesh(card, true);
        // This restarts the flight from the beginning. ClearCards may have stopped an earlier one
        // halfway by disabling the card.
        card.SetFlyTarget(DummyCard.Position, hand.Place.Position, CardFlipDuration);
        SalonButton.Sound("Table/deal", 1);
    }

    void ClearCards()
    {
        foreach (var card in hands.Select(hand => hand.Card).OfType<Card>())
        {
            // The last card may still be in the air.
            card.Enabled = false;
            (card.Node.Position, card.Node.Rotation) = (Deck.Node.Position, Deck.Node.Rotation);
            ShowMesh(card, false);
            Log.Info("Deactivated: " + card.Name);
        }
    }

    /// <summary>
    /// The mesh's node is inactive while it isn't shown, so the search must include hidden nodes,
    /// or the mesh couldn't be found to show it again.
    /// </summary>
    static void ShowMesh(Card card, bool shown) => card.Node.GetInChildren<CardMesh>(hidden: true)?.Node.Active = shown;
}
