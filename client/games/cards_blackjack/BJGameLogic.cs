/*
 * Takes and returns bets at the blackjack table and keeps three records in step: the stake on each
 * hand, the table's total and the player's balance. A click on a chip goes through OnChipClicked
 * to PlaceBet, which asks Objection first; AddBet and AddBetOnDeck then book the chip without
 * further checks. Removal runs back through RemoveLastBet and RemoveBet. Both directions move
 * money through Stake. State decides what is allowed, and subclasses set it and supply the deal
 * button and card pictures.
 */
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.CardsBlackjack;

namespace Salon.Client.CardsBlackjack;

/// The blackjack table between rounds: spots, chips and limits.
public abstract partial class BJGameLogic : CardTable
{
    protected const string TakeTopUpFirst = "Accept Refresh Amount";

    public Label txtHandId = null!;
    public RollingNumber playAmtLabel = null!;
    public TableSign winAmtLabel = null!;
    public Node dealPos = null!, cardFinalPos = null!, dealerChipsPos = null!, playerChipsPos = null!;
    /// The layer on which cards and chips are drawn while they leave.
    public Node air = null!;
    public Node highlight = null!, BtnClear = null!;

    public double minBetLimit = BlackjackRules.MinBet, maxBetLimit = BlackjackRules.MaxBet;
    public float cardOffset = BlackjackPlan.CardStep;
    /// The dealer's total while the cards are being turned over.
    public int total;
    /// Stakes, doubles, split bets and insurance in this round.
    public double totalBetPlaced;
    public BJAction LastAction;
    /// The last chip or rebet cost more than the balance.
    public bool InsufficientWarning;

    /// The spots with chips, in the order in which they got their first.
    public readonly List<BlackjackBetRegion> betsPlaced = [];
    /// <summary>
    /// Indexed by deckPos. A place stays null until OnDeckRegionCreated has registered its hand.
    /// </summary>
    public readonly BJDeckRegion?[] DeckRegions = new BJDeckRegion[16];
    /// The hands in play, in dealing order.
    public readonly OrderedDictionary<int, BJDeckRegion> dictDeckPositions = [];

    SpotRow spots = null!;
    BJChipScript[] chips = [];

    public BlackjackState State { get; protected set; }

    /// <summary>
    /// A rebet on offer counts as between rounds, so bets can't be placed then but the round is not
    /// in progress either.
    /// </summary>
    public bool IsGameInProgress => State is not (BlackjackState.Betting or BlackjackState.RebetOffered);

    public bool IsRebet => State == BlackjackState.RebetOffered;

    /// The same as isRefreshChips.
    public bool IsRefreshChips => isRefreshChips;

    public BlackjackBetRegion? BetRegionSelected => spots.Selected;

    /// <summary>
    /// A position outside the array and one without a registered hand fail in the same way, with a
    /// FormatException.
    /// </summary>
    public BJDeckRegion HandAt(int position) =>
        DeckRegions.ElementAtOrDefault(position) ?? throw new FormatException($"There is no hand at {position}.");

    protected override void OnStart()
    {
        base.OnStart();
        // The spots have to be found before SelectBetRegion below, which uses them.
        spots = new SpotRow(Find.ByTag("BetRegion")!);
        // Sorted by value, so GetChipsValue returns the values in ascending order.
        chips = [.. Find.ByTag("Chips")!.GetAllInChildren<BJChipScript>().OrderBy(chip => chip.ChipValue)];
        SelectBetRegion(BlackjackRules.LeftSpot);
        BtnClear.Active = false;
        historyPanel.rows.Window.Active = rulesPanel.window.Active = false;
    }

    protected override void OnLateFrame()
    {
        // Set anew in every late frame, so code that changes State need not update the highlight.
        BetRegionSelected?.highlight.Get<Picture>()!.Enabled = State == BlackjackState.Betting;
        // The session's player must have the same balance as this table.
        if (networkManager.player.GetBalance() != ShownBalance)
            networkManager.player.SetBalance(ShownBalance);
    }

    public virtual void OnDeckRegionCreated(BJDeckRegion deck) => DeckRegions[deck.DeckInfo.deckPos] = deck;

    public abstract void ShowDealButton(bool show);

    public abstract Sprite? GetCardSprite(string code);

    public void SelectBetRegion(int position) => spots.Select(position);

    public BlackjackBetRegion? GetBetRegion(int position) => spots.At(position);

    public double[] GetChipsValue() => [.. chips.Select(chip => chip.ChipValue)];

    public void OnChipClicked(double value)
    {
        if (IsLeaving || BetRegionSelected is not { } spot)
            return;
        PlaceBet(spot, value);
        // PlaceBet may have refused the chip, so the button appears only if chips are down and the
        // last attempt did not fail for lack of balance.
        if (State == BlackjackState.Betting && !InsufficientWarning && betsPlaced.Count > 0)
            BtnClear.Active = true;
    }

    /// <summary>
    /// The checked way to bet: a refusal shows its reason and changes neither stake nor balance.
    /// </summary>
    public void PlaceBet(BlackjackBetRegion spot, double value)
    {
        if (Objection(spot, value) is { } objection)
        {
            ShowAlert(objection);
            return;
        }
        Alerts.HideRefusal();
        AddBet(spot, value);
        ClearWinAmt();
        ShowDealButton(true);
    }

    /// <summary>
    /// Books without asking Objection, so the caller must have checked the limits and balance. The
    /// spot is listed once, however many chips it gets.
    /// </summary>
    public void AddBet(BlackjackBetRegion spot, double value)
    {
        if (!betsPlaced.Contains(spot))
            betsPlaced.Add(spot);
        AddBetOnDeck(spot.BetPos, value);
    }

    /// <summary>
    /// Adds to a hand by its position and leaves betsPlaced alone. An unknown position throws only
    /// after Stake has already moved the money.
    /// </summary>
    public void AddBetOnDeck(int position, double value)
    {
        Stake(value);
        InsufficientWarning = false;
        HandAt(position).OnBetAdded(value);
    }

    public void RemoveLastBet(BlackjackBetRegion spot)
    {
        if (IsGameInProgress || IsRefreshChips)
        {
            ShowAlert(IsGameInProgress ? "Please wait" : TakeTopUpFirst);
            return;
        }
        if (betsPlaced.Contains(spot))
        {
            Alerts.HideRefusal();
            // The chip on top of the stack is the one added last, and its value is what goes back
            // to the balance.
            RemoveBet(spot, HandAt(spot.BetPos).DeckInfo.betsStack.Peek());
            InsufficientWarning = false;
            Sound(CollectSound);
        }
        if (betsPlaced.Count == 0)
            BtnClear.Active = false;
    }

    /// <summary>
    /// A spot leaves betsPlaced once its hand holds nothing, and the deal button goes once the
    /// whole table holds nothing.
    /// </summary>
    public void RemoveBet(BlackjackBetRegion spot, double value)
    {
        Stake(-value);
        if (totalBetPlaced <= 0)
            ShowDealButton(false);
        var hand = HandAt(spot.BetPos);
        hand.OnBetRemoved(value);
        if (hand.DeckInfo.totalBetPlaced <= 0)
            betsPlaced.Remove(spot);
    }

    /// <summary>
    /// Takes off one chip per pass, starting with the spot that was filled last, so each chip is
    /// refunded by its own value.
    /// </summary>
    public void ClearBets()
    {
        while (betsPlaced.Count > 0)
        {
            RemoveLastBet(betsPlaced[^1]);
            // In these states RemoveLastBet refuses and removes nothing, so without this exit the
            // loop would never end.
            if (IsGameInProgress || IsRefreshChips)
                return;
        }
    }

    public void SetBalance(double amount, bool add) => Credit(add ? amount : -amount);

    public void SetPLayAmt(double amount) => playAmtLabel.Show(amount);

    public void SetWinAmt(double amount) => ShowOutcome(winAmtLabel, amount, totalBetPlaced, "DEALER WINS");

    public void ClearPlayAmt() => playAmtLabel.Show(null);

    public void ClearWinAmt() => winAmtLabel.Clear();

    public void ShowAlert(string message) => ShowTweenLabel(message);

    public void PlayAudio(string path) => Sound(path);

    public void StopAudio() => Node.Get<AudioSource>()?.Stop();

    /// Moves chips from the balance to the table, or back.
    protected void Stake(double amount)
    {
        // A negative amount reverses the move: 50 raises the total by 50 and lowers the balance by
        // 50, and -50 undoes both.
        totalBetPlaced += amount;
        SetPLayAmt(totalBetPlaced);
        SetBalance(amount, false);
    }

    /// <summary>
    /// Returns the reason for a refusal, or null if the bet may be placed. The state is checked
    /// before the money, so InsufficientWarning is touched only when betting is open.
    /// </summary>
    string? Objection(BlackjackBetRegion spot, double value)
    {
        if (IsGameInProgress)
            return "Please wait!";
        if (IsRefreshChips)
            return TakeTopUpFirst;
        if (IsRebet)
            return "Please Click On Rebet";
        if (value > ShownBalance)
        {
            InsufficientWarning = true;
            return "Not enough balance";
        }
        var stake = HandAt(spot.BetPos).DeckInfo.totalBetPlaced;
        // A full spot gets its own message. With a limit of 500, a stake of 500 stops here, while
        // 450 plus a chip of 100 fails below and 450 plus 50 is accepted.
        if (stake >= maxBetLimit)
            return "Max bet limit reached";
        return stake + value > maxBetLimit ? "With this chip it will reach max bet try with another chip" : null;
    }
}
