using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;
using Salon.Net;

namespace Salon.Client.DiceColor;

/// A round of the dice color table: spin, the house's answer, the roll, the result.
public sealed class DiceColorLogic : DiceColorManager
{
    static readonly (Vector3 First, Vector3 Second)[] axes =
        [(Vector3.UnitX, Vector3.UnitY), (-Vector3.UnitX, Vector3.UnitY), (Vector3.UnitX, -Vector3.UnitY),
            (-Vector3.UnitX, -Vector3.UnitY)];

    public ColorDie Dice11 = null!, Dice22 = null!, Dice33 = null!;
    public DiceColorDisplay Display = null!;
    public Button LeaveButton = null!;
    public AudioClip? SpinSounds;

    readonly TableWindows windows = new();
    Node m_gHistory = null!, m_gRulesWindow = null!;

    public override string loadLevelLabel => "DiceColor";

    public ColorDie[] Dice => [Dice11, Dice22, Dice33];

    public bool isWindowopend => windows.IsOpen;

    protected override void OnStart()
    {
        base.OnStart();
        m_gHistory = Find.ByName("HistoryWindow")!;
        m_gRulesWindow = Find.ByName("RulesWindow")!;
        m_gHistory.Active = m_gRulesWindow.Active = false;
        ShowActions(false);
        handIDText.Text = "---";
    }

    protected override void SetAlertTypes(TableAlert alerts) => alerts.With(AlertKind.Notice, 2).With(AlertKind.LinkLost, 3, () =>
    {
        Alerts.Hide();
        showAlertBox("ReLogin Again", AlertKind.Notice);
        networkManager.reLoadLoginScreen();
    });

    protected override void OnLinkLost() => showAlertBox(NetworkAlert, AlertKind.LinkLost);

    protected override void ResetTotalResult()
    {
        Display.ResetTotalResult();
        paidAmt.Show(null);
    }

    public void StartDiceRotation()
    {
        if (bIsDiceRotating || IsLeaving || TopUpWaits())
            return;
        ResetTotalResult();
        if (betAmt == 0 || totalBet == 0 || !KeepsOldBets())
            return;
        Renew();
        bIsDiceRotating = true;
        windows.Close();
        SendBetDetails();
        AwaitAnswer();
        ShowActions(false);
        handIDText.Text = "---";
    }

    protected override void Handle(string command, NetObject message)
    {
        if (command == "refreshChips")
            HandleTopUp(message, isResultHere: bIsDiceRotating && !IsAnswerPending, isResultDue: IsAnswerPending);
        else if (command == "MR" && IsAnswerPending)
            HandleResult(message);
    }

    void HandleResult(NetObject message)
    {
        // A refusal has neither dice nor balance.
        var result = message.ContainsKey("dice1result") || message.ContainsKey("realchips") ? ColorResult.Read(message) : null;
        Answered();
        if (result is not null)
        {
            arrivedBalance = result.Balance;
            StartRoutine(Roll(result));
            return;
        }
        // The bets stay on the table. They have been paid for, and can be played again.
        bIsDiceRotating = false;
        ShowActions(true);
        OfferKeptTopUp();
        ShowTweenLabel("Internal server problem occured please try again");
    }

    IEnumerator<Wait> Roll(ColorResult result)
    {
        var sound = Node.Get<AudioSource>()!;
        sound.Clip = SpinSounds;
        sound.Loop = true;
        sound.Play();
        var draw = Random.Shared.Next(2);
        foreach (var (index, die) in Dice.Index())
        {
            die.Result = result.Faces[index];
            die.StartRolling(-axes[draw + index].First, -axes[draw + index].Second);
        }
        yield return Wait.Until(() => !Dice33.isRolling);
        sound.Stop();
        ShowResult(result);
    }

    void ShowResult(ColorResult result)
    {
        paidAmt.Show(result.Win);
        handIDText.Text = result.Hand;
        Display.Show(result, totalBet);
        SoundWin(result.Win, totalBet);
        SettleBalance();
        allBets.IsPaid = false;
        bIsDiceRotating = false;
        ShowActions(true);
    }

    public void ShowHistory() => OpenWindow(m_gHistory);

    public void ShowRules() => OpenWindow(m_gRulesWindow);

    public void HideHistory() => windows.Close(m_gHistory);

    public void HideRules() => windows.Close(m_gRulesWindow);

    void OpenWindow(Node window)
    {
        if (!Refuses(bIsDiceRotating ? "Dice Rotating" : null) && !TopUpWaits())
            windows.Open(window);
    }

    public override void LevelSelect()
    {
        if (!bIsDiceRotating)
            base.LevelSelect();
    }

    protected override void OnFrame()
    {
        LeaveButton.Interactable = !bIsDiceRotating;
        if (isWindowopend)
            return;
        if (Input.WentDown(Key.C) && clearButton.Active)
            ClearAllBet();
        else if (Input.WentDown(Key.D) && doubleButton.Active)
            DoubleBet();
        else if (PlayKey.WentDown && spinButton.Active)
            StartDiceRotation();
    }
}
