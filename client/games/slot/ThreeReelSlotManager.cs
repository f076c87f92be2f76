using Salon.Client.Cards;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;
using Salon.Rules.Cards;
using Salon.Rules.Slot;

namespace Salon.Client.Slot;

/// A round at the three-reel slot. The house sends no balance here, so the table takes off stakes and adds wins itself.
public sealed partial class ThreeReelSlotManager : TableLogic
{
    const string NoHand = "0";

    public ReelAnimationController reelController = null!;
    public PayList payouts = null!;
    public SlotMenu menu = null!;
    public RowList history = null!;
    public TableSign winLabel = null!;
    public Label handLabel = null!;

    readonly TableWindows windows = new();
    bool isSpinning, awaitsResult, isLinkLost;
    string m_sHandID = "", lastPlayed = "";
    PlayingCard[] resultArr = [];

    public override string loadLevelLabel => "ThreeReelSlots";

    public override bool IsAtRest => !isSpinning && (totalBetAmt == 0 || bisRebet);

    public string highlightCardNo { get; private set; } = "";

    public double winAmt { get; private set; }

    public bool isWon => winAmt > 0;

    /// The house has refused the last stake.
    public bool IsRefused { get; private set; }

    /// Whether the balance covered the stake when Spin was last pressed.
    public bool isRoll { get; private set; } = true;

    public bool MayBet => !isSpinning && !isLinkLost && !IsLeaving;

    public bool IsWindowOpen => windows.IsOpen;

    protected override void OnStart()
    {
        base.OnStart();
        Send("PAYOUTDETAILS_REQ", new NetObject());
        reelController.Initialize();
        betInput.Text = "1";
        history.Window.Active = payouts.Window.Active = menu.Button.Node.Active = false;
        winLabel.Asks = () =>
            !MayBet ? null
            : totalBetAmt > 0 && CoversStake ? "PRESS SPIN"
            : TableSign.PlaceBets;
        ButtonFace.Of(spinButton.Node).IsDimmed = () => !CoversStake;
        ButtonFace.Of(minusButton.Node).IsDimmed = () => totalBetAmt == 0;
        AllowSpin(false);
    }

    protected override void SetAlertTypes(TableAlert alerts) => alerts
        .WhileUp(NewAlert.ReplacesWords)
        .With(AlertKind.Notice, 1.5)
        .With(AlertKind.LinkLost, 3, networkManager.reLoadLoginScreen);

    /// A title that is a single space stands for the usual heading.
    public void ShowAlertBox(string msg, string title = " ")
    {
        if (Alerts.Show(msg, heading: title == " " ? TableAlert.Heading : title))
            Sound("ModernUI/Audio/mirel_error");
    }

    public bool PlayFurther()
    {
        ResetBet();
        return isRoll = dBalance >= totalBetAmt;
    }

    public void SendBetDetails()
    {
        if (bisRebet)
            Credit(-totalBetAmt);
        bisRebet = IsRefused = false;
        isSpinning = awaitsResult = true;
        var stake = new NetObject();
        stake.PutDouble("totalbet", totalBetAmt);
        var move = new NetObject();
        move.PutNetObject("MDOS", stake);
        Send("MD", move);
        AwaitAnswer();
        AllowSpin(false);
        plusButton.Interactable = minusButton.Interactable = menu.Button.Interactable = false;
    }

    protected override void Handle(string command, NetObject message)
    {
        if (command == "PAYOUTDETAILS")
            payouts.SetPayout([.. SlotHands.All.Select(hand => message.GetInt(hand.Key))]);
        else if (command == "MR" && awaitsResult)
            HandleResult(message);
        else if (command == "INVALID_BET" && isSpinning && (awaitsResult || m_sHandID == NoHand))
            HandleRefusal();
        else if (command == "refreshChips")
            HandleTopUp(message);
    }

    void HandleTopUp(NetObject message)
    {
        AddTopUp(message);
        plusButton.Interactable |= MayBet;
        if (MayBet && bisRebet)
            AllowSpin(dBalance >= minBet);
    }

    void HandleResult(NetObject message)
    {
        var hand = message.GetUtfString("handid") ?? "";
        if (hand == lastPlayed && hand != "")
            return;
        var cards = SplitResult(message.GetUtfString("slots"));
        var won = message.Amount("winamt");
        if (cards.Length < SlotHands.Reels)
            throw new FormatException("These are no three cards.");
        resultArr = [.. cards[..SlotHands.Reels].Select(PlayingCard.Parse)];
        highlightCardNo = message.GetUtfString("highlight") ?? "";
        m_sHandID = hand;
        if (hand != NoHand)
            lastPlayed = hand;
        winAmt = won;
        awaitsResult = false;
        Answered();
        reelController.SetResult(resultArr);
        SetHistoryContent();
    }

    /// A refusal may also come after a result without a hand.
    void HandleRefusal()
    {
        if (awaitsResult)
            reelController.TurnBack();
        awaitsResult = false;
        IsRefused = true;
        winAmt = 0;
        Answered();
    }

    static string[] SplitResult(string? slots) => (slots ?? "").Split('`');

    protected override void OnUnreadable(string command)
    {
        if (command is "MR" or "refreshChips")
            base.OnUnreadable(command);
    }

    void SetHistoryContent()
    {
        if (m_sHandID == NoHand)
            return;
        Tablet[] cards = [.. resultArr.Select(CardSprites.InHistory)];
        history.Add(history.Rows.Count + 1, m_sHandID, new RowCell(string.Join(' ', resultArr), 0, cards), totalBetAmt, winAmt);
    }

    /// Called when the reels have stopped on the house's cards.
    public void WinProcess()
    {
        isSpinning = isChanged = false;
        bisRebet = true;
        menu.Button.Interactable = true;
        ResetTheModifierBtn();
        if (IsRefused)
        {
            Credit(totalBetAmt);
            ShowAlertBox("Your bet was not accepted, and you have your chips back.");
            return;
        }
        SetWinAmt();
        handLabel.Text = m_sHandID;
    }

    void SetWinAmt()
    {
        AddWin(winAmt);
        SoundWin(winAmt, totalBetAmt);
        winLabel.ShowOutcome(winAmt, totalBetAmt);
        if (isWon)
            payouts.Light(SlotHands.Of(resultArr));
    }

    /// Clears the last win from the screen.
    public void ResetBet()
    {
        winLabel.Clear();
        payouts.Light(null);
    }

    public void ShowHistoryPanel() => windows.Open(history.Window);

    public void HideHistoryPanel() => windows.Close(history.Window);

    public void ShowPayoutPanel() => windows.Open(payouts.Window);

    public void HidePayoutPanel() => windows.Close(payouts.Window);

    public void CloseGame()
    {
        if (!IsLeaving)
            LevelSelect();
    }

    protected override void OnLinkLost()
    {
        isLinkLost = true;
        showAlertBox(NetworkAlert, AlertKind.LinkLost);
    }
}
