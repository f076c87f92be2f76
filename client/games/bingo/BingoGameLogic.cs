using System.Globalization;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules.Bingo;

namespace Salon.Client.Bingo;

/// The moves at the bingo table. Bets, results and windows are in files of their own.
public sealed partial class BingoGameLogic : BingoGameManager
{
    const string AcceptTopUp = "Accept Refresh Amount";

    public Node startButton = null!, clearButton = null!;
    public Button leaveButton = null!;
    public ChoiceButtons choices = null!;
    public BingoHistory history = null!;
    public Label handidtext = null!;

    int btype;
    string lastAnswer = "";
    double takeTemp, devtemp;
    bool isgameover = true, awaitsAnswer, isShowing, isLinkLost;

    /// The click that is going on has ended the typing of an amount that was refused, so it doesn't play.
    public bool IsClickSpent { get; set; }

    /// What the player can do with a win.
    BingoOffer Offer
    {
        get;
        set
        {
            field = value;
            choices.setWinButtons(value == BingoOffer.Win);
            choices.setJackpotButton(value == BingoOffer.Jackpot);
        }
    }

    public override string loadLevelLabel => "Bingo";

    public override bool IsAtRest => IsOpen && (totalBet == 0 || bisnewBet) && !isRefreshChips;

    /// Whether the tickets take bets: no hand is being played.
    public bool IsOpen => state == BingoMove.Play && isgameover && !IsBusy;

    bool IsBusy => awaitsAnswer || isShowing || isLinkLost || IsLeaving;

    protected override void OnStart()
    {
        base.OnStart();
        plane = otherScript!.Get<ResultPlaneAnimation>()!;
        cards = otherScript.Get<CardsAtlas>()!;
        m_gRulesWindow.Active = history.Window.Active = false;
        winLabel.Asks = () =>
            Offer == BingoOffer.Jackpot ? "PRESS JACKPOT"
            : Offer == BingoOffer.Win ? "SMALL, BIG OR TAKE"
            : !IsOpen ? null
            : Unpaid > 0 ? "PRESS PLAY"
            : TableSign.PlaceBets;
        // Dimmed during every draw: if only a winning one dimmed it, that would give the win away.
        ButtonFace.Of(leaveButton.Node).IsDimmed = () => isShowing;
        Offer = BingoOffer.None;
        ShowBets();
    }

    protected override void SetAlertTypes(TableAlert alerts) => alerts
        .With(AlertKind.Notice, 2)
        .With(AlertKind.LinkLost, 3, ReLogin);

    /// Called by Play. Starts a hand with the bets on the tickets.
    public void SendSpinDetails()
    {
        if (!IsOpen || IsClickSpent || MustTakeTopUp())
            return;
        if (ShownBalance < Unpaid)
        {
            ClearAllBets();
            ShowTweenLabel("Invalid bet");
            return;
        }
        if (totalBet < 1)
        {
            ShowTweenLabel("Please make a bet");
            return;
        }
        PayKeptBets();
        BeginMove(BingoMove.Play);
        for (var i = 0; i < m_gTicket.Count; i++)
            if (m_gTicket[i].Bet > 0)
                AddNetBetObject(i, m_gTicket[i].Bet);
        handidtext.Text = "";
        m_gTicket.ClearWins();
        winLabel.Clear();
        SendBetDetails();
    }

    public void BigMoney() => DoubleUp(BingoRules.Big);

    public void SmallMoney() => DoubleUp(BingoRules.Small);

    public void TakeMoney() => Take(BingoMove.Take, BingoOffer.Win);

    public void TakeJackpot() => Take(BingoMove.TakeJackpot, BingoOffer.Jackpot);

    public void JockpotMoney() => TakeJackpot();

    void DoubleUp(int guess)
    {
        if (Offer != BingoOffer.Win || IsBusy || MustTakeTopUp())
            return;
        btype = guess;
        devtemp = winAmount;
        BeginMove(BingoMove.DoubleUp);
        AddNetBetObject(btype, totalBet);
        SendBetDetails();
    }

    void Take(BingoMove move, BingoOffer what)
    {
        if (Offer != what || IsBusy || MustTakeTopUp())
            return;
        takeTemp = winAmount;
        BeginMove(move);
        SendBetDetails();
        plane.stopBonusImageAnim();
    }

    public override void SendBetDetails()
    {
        SendMove();
        awaitsAnswer = bisnewBet = true;
        Offer = BingoOffer.None;
        m_gTicket.clearInputValue();
        ShowBets();
        Card.ShowBack();
        m_gTicket.StopShowResultTicket();
    }

    protected override void Handle(string command, NetObject message)
    {
        if (command == "refreshChips")
            HandleTopUp(message, isResultHere: isShowing, isResultDue: !IsOpen);
        else if (command == "MR" && awaitsAnswer && BingoAnswer.Read(message) is var answer && !IsRepeated(answer, message))
            HandleAnswer(answer);
    }

    /// Returns whether this is the previous answer again. Identical answers are always repeats, except for refusals.
    bool IsRepeated(BingoAnswer answer, NetObject message)
    {
        if (answer.IsRefusal)
            return answer.Move != state;
        var before = lastAnswer;
        lastAnswer = message.GetDump();
        return lastAnswer == before;
    }

    /// Returns whether a top-up must be accepted first. If so, the player is told.
    bool MustTakeTopUp()
    {
        if (isRefreshChips)
            ShowTweenLabel(AcceptTopUp);
        return isRefreshChips;
    }

    /// Leaves the table, unless a win is waiting.
    public override void LevelSelect()
    {
        if (state == BingoMove.Play && isgameover && !IsLeaving)
            base.LevelSelect();
    }

    protected override void OnLinkLost()
    {
        isLinkLost = true;
        Offer = BingoOffer.None;
        ShowBets();
        showAlertBox(NetworkAlert, AlertKind.LinkLost);
    }

    void ReLogin()
    {
        Alerts.Hide();
        showAlertBox("ReLogin Again", AlertKind.Notice);
        networkManager.reLoadLoginScreen();
    }
}
