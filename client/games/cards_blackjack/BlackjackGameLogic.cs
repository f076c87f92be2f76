/*
 * Leads the player through a round. Deal checks the bets and sends them; when the cards lie,
 * StartGame goes through the hands that can be insured, then StartPlaying through those that can
 * act. After each card or stand, CheckStatus either shows the buttons again or asks the house
 * about the next hand. currentTurn is the shared thread: NextHand searches upwards from it, and
 * Nobody means that no hand is being asked. Each step looks for a stored FINAL first, since that
 * ends the questions.
 */
using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.CardsBlackjack;
using static Salon.Rules.CardsBlackjack.BlackjackRules;

namespace Salon.Client.CardsBlackjack;

/// A round of blackjack: whose turn it is, and which buttons the player may press. The house decides every card and total.
public sealed partial class BlackjackGameLogic : BJGameLogic
{
    const float ArrowAbove = 84;

    public Node BtnDeal = null!, BtnRebet = null!, BtnSplit = null!, BtnHit = null!, BtnStand = null!, BtnDouble = null!;
    public Button BtnLeave = null!;
    public Node windowInsurance = null!;
    public Label insuranceCost = null!;

    /// The position of the hand that is asked for insurance or a move.
    public int currentTurn = Nobody;

    /// <summary>
    /// Comes with the answer to the deal and chooses the first step in StartGame.
    /// </summary>
    bool offersInsurance;

    /// Whether the player is asked for insurance or a move. An arrow shows for which hand.
    bool IsAsked
    {
        get;
        set => highlight.Active = field = value;
    }

    public override string loadLevelLabel => "Blackjack";

    /// <summary>
    /// Chips on a spot or a waiting top-up count as unrest, even between rounds.
    /// </summary>
    public override bool IsAtRest => !IsGameInProgress && totalBetPlaced == 0 && !IsRefreshChips;

    /// Whether the balance covers a double or a split.
    public bool CanStakeAgain => currentTurn != Nobody && Current.totalBetPlaced <= ShownBalance;

    /// <summary>
    /// Has a meaning just while currentTurn names a hand.
    /// </summary>
    SDeckInfo Current => HandAt(currentTurn).DeckInfo;

    /// The most that a split or an insurance can cost.
    double MaxToStake => Math.Min(Current.totalBetPlaced, ShownBalance);

    protected override void OnStart()
    {
        base.OnStart();
        BtnDeal.Active = BtnRebet.Active = false;
        HideChoices();
        StartRoutine(LoadCards());
        // Asked again whenever the label needs it. The order matters: a rebet on offer comes
        // before the call for bets, and null means there is nothing to ask.
        winAmtLabel.Asks = () => IsRebet ? "PRESS REBET" : !IsGameInProgress ? TableSign.PlaceBets : IsAsked ? "YOUR MOVE" : null;
    }

    /// Once the round is settled, the dealer's words are only fading out.
    protected override void OnFrame() => winAmtLabel.ClosedWords =
        State is BlackjackState.DealerPlays or BlackjackState.Settled ? "DEALER PLAYS" : "NO MORE BETS";

    public override void ShowDealButton(bool show) => BtnDeal.Active = show;

    public void OnClickedAction(int code)
    {
        var action = (BJAction)code;
        // Handled before the checks below, as no hand has its turn when the cards are dealt.
        if (action == BJAction.DEAL)
        {
            Deal();
            return;
        }
        if (currentTurn == Nobody || awaited is not null)
            return;
        // The balance test applies to both moves, since "or" belongs to the pattern. These buttons
        // are dimmed but still clickable, so the reason is told here.
        if (action is BJAction.DOUBLEDOWN or BJAction.SPLIT && !CanStakeAgain)
        {
            ShowAlert("Not Enough Balance");
            return;
        }
        if (BlackjackRequests.CommandOf(action) is not { } command)
            return;
        // Takes the buttons away until the answer comes. A refusal brings them back through
        // UpdateActions.
        HideChoices();
        Ask(command, BlackjackRequests.At(currentTurn));
    }

    /// <summary>
    /// Also called by OfferInsurance, to decline for a player who can't pay.
    /// </summary>
    public void OnClickInsurance(bool insured)
    {
        HideChoices();
        Ask("INSURANCE", BlackjackRequests.Insurance(currentTurn, insured));
    }

    public void LeaveTable()
    {
        if (!IsGameInProgress)
            LevelSelect();
    }

    /// Called when the last card of the deal has landed.
    public void StartGame()
    {
        if (offersInsurance)
            CheckInsurance();
        else
            StartPlaying();
    }

    /// Called when a card for the current hand has landed, or when the hand stands.
    public void CheckStatus()
    {
        if (TryShowFinal())
            return;
        var hand = HandAt(currentTurn);
        // The hand plays on if the house left it some action and it is still in PLAY.
        var goesOn = Current.actions.Count > 0 && Current.currentStatus == DeckStatus.PLAY;
        if (!goesOn)
            Current.currentStatus = DeckStatus.TURN_OVER;
        hand.ShowOwnResult();
        if (goesOn)
        {
            UpdateActions();
            return;
        }
        currentTurn = GetNextDeck();
        // With no hand left, the request still goes out, with Nobody as its position, but the
        // answer to wait for is FINAL.
        Ask("GETACTIONS", BlackjackRequests.At(currentTurn), currentTurn == Nobody ? Final : null);
    }

    void Deal()
    {
        if (IsGameInProgress || IsLeaving)
            return;
        if (DealObjection() is { } objection)
        {
            ShowAlert(objection);
            return;
        }
        // Copied now, so the rebet holds the opening bets. If the house refuses the deal,
        // ReopenBets empties the copies.
        copyToDump();
        State = BlackjackState.Playing;
        BtnDeal.Active = BtnClear.Active = BtnLeave.Interactable = false;
        Ask("DEAL", BlackjackRequests.Deal(betsPlaced.Select(spot => HandAt(spot.BetPos).DeckInfo)));
    }

    string? DealObjection()
    {
        if (IsRefreshChips)
            return TakeTopUpFirst;
        if (totalBetPlaced < minBetLimit)
            return "Min bet amount is: " + NumberText.Of(minBetLimit);
        // The total alone isn't enough: with a minimum of 10, bets of 5 and 20 pass the test above
        // and fail here.
        return minBetValidation(HandAt(LeftSpot).DeckInfo.totalBetPlaced, HandAt(RightSpot).DeckInfo.totalBetPlaced)
            ? "Each Bet Region Min bet amt is: " + NumberText.Of(minBetLimit)
            : null;
    }

    /// <summary>
    /// Zero means an unused spot and is fine; a bet between zero and the minimum is not.
    /// </summary>
    bool minBetValidation(double first, double second) => first > 0 && first < minBetLimit || second > 0 && second < minBetLimit;

    void CheckInsurance()
    {
        if (TryShowFinal())
            return;
        currentTurn = GetNextDeckInsurance();
        // When all offers are settled, play needs the house's NOBJ. If it has come already, play
        // starts at once; otherwise it is awaited.
        if (currentTurn == Nobody && hasNoBlackjack)
            StartPlaying();
        else if (currentTurn == Nobody)
            Await(NoBlackjack);
        else
            OfferInsurance();
    }

    /// Offers insurance, unless the player couldn't pay for it.
    void OfferInsurance()
    {
        // Half the bet: 25 costs 12.5. A balance of exactly 12.5 still gets the offer.
        var cost = Current.totalBetPlaced / 2;
        if (ShownBalance < cost)
        {
            OnClickInsurance(false);
            return;
        }
        insuranceCost.Text = "It costs " + AmountText.Of(cost);
        windowInsurance.Active = true;
        ShowArrow();
    }

    void StartPlaying()
    {
        if (TryShowFinal())
            return;
        // currentTurn is Nobody here, so the search begins at the lowest position.
        currentTurn = GetNextDeck();
        // No hand may act, so the house's result comes next.
        if (currentTurn == Nobody)
            Await(Final);
        else
            UpdateActions();
    }

    void UpdateActions()
    {
        // Without a move that the player can make and pay for, the buttons would lead nowhere, so
        // checkNetWork1 takes over.
        if (!Current.actions.Exists(CanPlay))
        {
            checkNetWork1();
            return;
        }
        Current.currentStatus = DeckStatus.PLAY;
        ShowArrow();
        // The buttons follow the house's list, so a double or split shows even when the balance is
        // too low.
        BtnHit.Active = Current.actions.Contains(BJAction.HIT);
        BtnStand.Active = Current.actions.Contains(BJAction.STAND);
        BtnDouble.Active = Current.actions.Contains(BJAction.DOUBLEDOWN);
        BtnSplit.Active = Current.actions.Contains(BJAction.SPLIT);
    }

    /// <summary>
    /// Hit and stand are free; the balance counts just for the double and the split.
    /// </summary>
    bool CanPlay(BJAction action) =>
        action is BJAction.HIT or BJAction.STAND || action is BJAction.DOUBLEDOWN or BJAction.SPLIT && CanStakeAgain;

    void ShowArrow()
    {
        // Taken from where the cards are now, so after a split the arrow stands over the right
        // half.
        highlight.Place = HandAt(currentTurn).cardsPlacement.Place - new System.Numerics.Vector2(0, ArrowAbove);
        IsAsked = true;
    }

    void HideChoices() =>
        BtnHit.Active = BtnStand.Active = BtnDouble.Active = BtnSplit.Active = windowInsurance.Active = IsAsked = false;

    int GetNextDeck() => NextHand(hand => hand.actions.Count > 0);

    int GetNextDeckInsurance() => NextHand(hand => hand.actions.Contains(BJAction.INSURANCE));

    /// <summary>
    /// Looks strictly past the current hand, so a finished one isn't asked twice and a split's
    /// second half comes next. With hands at 2 and 4 and the turn at 2, just 4 is tested; if it
    /// isn't wanted, the result is Nobody.
    /// </summary>
    int NextHand(Func<SDeckInfo, bool> isWanted) =>
        dictDeckPositions.Keys.Order().FirstOrDefault(position => position > currentTurn && isWanted(HandAt(position).DeckInfo), Nobody);
}
