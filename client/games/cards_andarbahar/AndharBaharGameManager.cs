/*
 * Leads a hand from open bets to the shown win. OnStart hands the table to KitRounds, whose cycle
 * times the round, and Handle passes the house's messages to the handlers for deal, result,
 * refusal and top-up. The flags isSent, hasDeal, hasCards and hasResult record how far the hand
 * has come, since cards and result can arrive in either order. OpenBets starts the next hand
 * through StartCardController, which finishes the last one before it clears those flags.
 */
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.CardsAndarBahar;

namespace Salon.Client.CardsAndarBahar;

/// A round of andar bahar: bets open and close by the house's clock, then the cards are dealt and the win is shown.
public sealed partial class AndharBaharGameManager : CoreGameManager, IKitTable
{
    static AndharBaharGameManager? _instance;

    public TimerControllerModule timerController = null!;
    public CardsController dealer = null!;

    /// <summary>
    /// isSent means that stakes are with the house and an answer is due; they then no longer count
    /// as unsent.
    /// </summary>
    bool hasJoined, isSent;
    /// The house card of the next round, as last sent by the house.
    string? nextHouseCard;

    static AndharBaharGameManager() => Statics.OnReset(() => _instance = null);

    /// <summary>
    /// Null, with a warning in the log, if there is no table or it has been destroyed.
    /// </summary>
    public static AndharBaharGameManager? Instance
    {
        get
        {
            if (_instance.IfAlive() is null)
                Log.Warning("Instance is null");
            return _instance.IfAlive();
        }
    }

    public event ProvideHouseCardDetails? cardsDetailsSubScription;
    public event ProvideCardsDetails? AndarBaharCardsDetailSubScription;
    public event ProvideWinningDetails? winningDetailsSubScription;
    public event ProvideTimerValue? timerSubScription;
    public event ClearCardDetails? clearCardDetailsSubScription;

    public KitRounds Kit { get; private set; } = null!;

    public override string loadLevelLabel => AndarBaharRules.Room;

    /// <summary>
    /// True if no stake is out or the house has answered, and no result is still waiting to be
    /// shown.
    /// </summary>
    public override bool IsAtRest => (totalBet == 0 && !isSent || hasResult) && result is null;

    protected override void OnCreate() => _instance = this;

    protected override void OnStart()
    {
        base.OnStart();
        HistoryWindow.Active = RulesWindow.Active = false;
        ui.EnableDisableBtn(false, Buttons.All);
        // The sign asks for nothing while bets are closed.
        ui.WinAmountText.Asks = () => !canBet ? null : IsRebetOffered ? "PRESS REBET" : TableSign.PlaceBets;
        // The house sends milliseconds and KitRounds gets seconds: 15000 becomes 15.
        Kit = new KitRounds(this, AndarBaharRules.Cycle, timerController, message => AndarBaharOutcome.IntervalOf(message) / 1000.0);
        HandleMessage("LR", () =>
        {
            GetPreviousResult(networkManager.dataobject);
            Kit.Join();
            Rounds = Kit;
        });
        // Until this is set, OpenBets doesn't call StartCardController, so bets that open during
        // the joining don't count as a new hand.
        hasJoined = true;
    }

    public void Close() => LevelSelect();

    public override void GoToLoginScreen()
    {
        if (netServer.IsConnected)
            networkManager.LeaveRoom();
        base.GoToLoginScreen();
    }

    /// <summary>
    /// For a player who arrives in the middle of a round. keepAlerting makes HandleDeal ignore that
    /// round's cards, until the next hand clears it.
    /// </summary>
    public void DoTheWaitingGamePlay(INetObject? dataObject)
    {
        keepAlerting = true;
        nextHouseCard = dataObject?.GetUtfString("nextHandDealerCard");
        ShowAlert("Next Round will Start in few seconds ", AlertKind.Waiting);
    }

    public void DoTheNormalGamePlay(INetObject? dataObject)
    {
        cardsDetailsSubScription?.Invoke(dataObject?.GetUtfString("dealerCard"));
        // Bets that the player placed before leaving the table still count in this round.
        if (dataObject?.GetUtfString("betssent") == "1")
            AwaitResult();
    }

    public void OpenBets()
    {
        canBet = true;
        RaycastBlocker.Active = false;
        if (hasJoined)
            StartCardController();
        EnableMenuButtons();
    }

    public void CloseBets()
    {
        // BeginDeal sets hasDeal before it calls this, so a deal that comes while bets are open
        // closes them without the sound and the notice.
        if (canBet && !hasDeal)
        {
            Sound("ModernUI/Audio/mirel_nomorebets");
            TellThatBetsAreClosed("Betting Time is over, Please wait!");
        }
        canBet = false;
        ClearPreviousBetInfo();
        ui.EnableDisableBtn(false, Buttons.All);
        // Leaving stays possible only for a player who is waiting for the next round.
        ui.EnableDisableBtn(keepAlerting, Buttons.Exit);
        Windows.Close();
    }

    public void SendBets() => SendBetDetails();

    public void SendBetDetails()
    {
        // Once the deal has begun, BeginDeal has already returned the unsent bets, so sending them
        // now would stake them again.
        if (hasDeal)
            return;
        var bets = new NetArray();
        foreach (var (side, amount) in allBets)
        {
            var bet = new NetObject();
            bet.PutInt("bettype", (int)ActiveChips[(int)side].BetType);
            bet.PutUtfString("betpos", $"{(int)side}");
            bet.PutDouble("betamount", amount);
            bets.AddNetObject(bet);
        }
        var play = new NetObject();
        play.PutNetArray("MDOS", bets);
        Send("PLAY", play);
        // PLAY goes out even without a stake, but then no answer is awaited.
        if (totalBet == 0)
            return;
        OnStakesSent();
        AwaitResult();
    }

    public void ClearAllCards() => clearCardDetailsSubScription?.Invoke();

    public void AskTime() => Send("GET_TIME", new());

    public void ShowClock(int left, RoundPhase phase) => timerSubScription?.Invoke(left, phase);

    protected override void Handle(string command, NetObject parameters)
    {
        switch (command)
        {
            case "PMR":
                HandleDeal(parameters);
                break;
            case "MR":
                HandleResult(parameters);
                break;
            case "TIME":
                // A message without a card leaves the known one in place.
                nextHouseCard = parameters.GetUtfString("dealerCard") ?? nextHouseCard;
                break;
            // ReturnBets clears isSent, so a second refusal of the same bets does nothing.
            case "INVALID_BET" when isSent:
                HandleRefusal(parameters);
                break;
            case "refreshChips":
                HandleTopUp(parameters);
                break;
        }
    }

    /// <summary>
    /// Also used on joining, when the house reports bets that were sent earlier. The answer is due
    /// after the time between sending and drawing in the cycle.
    /// </summary>
    void AwaitResult()
    {
        isSent = true;
        AwaitAnswer(due: AndarBaharRules.Cycle.DrawAt - AndarBaharRules.Cycle.SendFrom);
    }

    void EnableMenuButtons() => ui.EnableDisableBtn(true, Buttons.History, Buttons.Rules, Buttons.Exit);

    /// Starts a new hand and ends whatever is left of the last one.
    void StartCardController()
    {
        // Ends a deal that is still running, then shows a win that is still waiting. ShowWin does
        // nothing if the win has already been shown.
        dealer.FinishDeal();
        ShowWin();
        ui.CloseAlertBox();
        // Must come before the flags are cleared: with isSent and hasResult false, stakes that the
        // house has already settled would count as unsent and be paid back.
        ReturnUnsentBets();
        // Copied because the next line clears it; ShowWin may have set it only just now.
        var lostEverything = hasWonNothing;
        keepAlerting = hasDeal = hasCards = hasResult = isSent = isInDoubt = hasWonNothing = false;
        // Reads winner, so it must run before ShowWinner(null) clears it.
        TakeChipsOff(side => side == winner);
        ShowWinner(null);
        ui.WinAmountText.Clear();
        ClearAllCards();
        cardsDetailsSubScription?.Invoke(nextHouseCard);
        // The card is used up, so that it can't appear again in a later hand.
        nextHouseCard = null;
        // An offered rebet, or a balance below the smallest bet, leaves no reason to ask for a
        // chip.
        if (OfferRebet() || dBalance < minBet)
            return;
        if (BetAmt == 0)
            ShowAlert(SelectAChip);
        else if (lostEverything)
            ShowAlert("Please Place the Bet!");
    }
}
