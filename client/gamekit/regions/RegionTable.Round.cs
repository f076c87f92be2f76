using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// A round from top to bottom. Only this file changes its stage.
public abstract partial class RegionTable
{
    enum Stage
    {
        /// The player places his bets; at a timed table, only while canAcceptBet is true.
        Betting,

        /// The bets have been sent. A timed table also sends an empty list.
        Sent,
        Rolling,

        /// The dice have stopped, and a win is being shown.
        WinShown,
    }

    Stage stage;

    /// What the house has sent about this round's result; null until it arrives.
    (string Hand, double Win)? result;

    /// True from the moment when the player's bets are sent until the house has settled or refused them.
    bool areStakesOut;

    /// The stake of the previous round if its result had no hand. The house may still refuse those bets.
    double stakeWithoutHand;

    /// Whether the clock allows bets. Always true at an untimed table.
    public bool canAcceptBet { get; private set; } = true;

    public bool IsGameInProgress => stage != Stage.Betting;

    public bool isMRCame => result is not null;

    public string HandId => result?.Hand ?? NoHand;

    public double WinningAmount => result?.Win ?? 0;

    /// The longest time from sending the bets to the result: a timed room draws only at the end of its countdown.
    int SecondsToResult => Rounds is RegionRounds { Cycle: var cycle } ? cycle.DrawAt - cycle.RedFrom : 0;

    /// Whether chips on the table are for the round that is open, although the last one's result may still be shown.
    bool AreBetsNew => IsTimerGame && canAcceptBet && !areStakesOut;

    protected bool IsResultUnderWay => stage is Stage.Sent or Stage.Rolling && !isMRCame;

    /// Starts the clock of a timed table, if the room has sent its times.
    protected void StartClock(RoundTimer timer, RoundCycle game)
    {
        if (RegionRounds.Of(this, timer, game) is not { } rounds)
            return;
        Rounds = rounds;
        AwaitEarlierResult(rounds.Cycle);
        if (IsAnswerPending)
            (stage, areStakesOut) = (Stage.Sent, true);
    }

    internal void OpenBets()
    {
        var wereClosed = !canAcceptBet;
        canAcceptBet = true;
        // A player without a stake is owed nothing, and may have come too late for the result.
        if (stage == Stage.Sent && !areStakesOut)
            (stage, result) = (Stage.Betting, null);
        if (!areStakesOut)
            ReturnUnplayedBets();
        EnableButtons();
        if (wereClosed && !bMsgDirty && !IsGameInProgress)
            showAlertBox(Prompt(), AlertKind.Notice);
    }

    string Prompt() => isRefreshChips ? RegionTexts.AcceptTopUp
        : IsRebet ? Texts.RebetWaits
        : Chips.BetAmount > 0 ? "Please Place The Bet"
        : "Please select a Chip before placing bets!";

    /// isInTime: whether the house still takes the bets of this round. Only then are they sent.
    protected internal virtual void CloseBets(bool isInTime)
    {
        FinishRoll();
        canAcceptBet = false;
        if (isInTime)
        {
            SalonButton.Sound("ModernUI/Audio/mirel_nomorebets", 1);
            ForgetRound();
            SendBet();
        }
        DisableButtons();
    }

    /// For the Play button of an untimed table.
    public void PlayGame()
    {
        if (IsTimerGame || !IsAbleToPlaceOrder())
            return;
        if (MinBetLimit > totalBetPlaced)
        {
            ShowTweenLabel($"The Minimum allowed bet is {NumberText.Of(MinBetLimit)}. Place more bets.");
            return;
        }
        HideAlertBox();
        SendBet();
        DisableButtons();
    }

    void SendBet()
    {
        RefreshChips();
        (stage, result, stakeWithoutHand) = (Stage.Sent, null, 0);
        if (totalBetPlaced > 0)
        {
            areStakesOut = true;
            OnStakesSent();
            AwaitAnswer(SecondsToResult);
        }
        var bets = new NetArray();
        foreach (var region in Bets.betsPlaced)
            bets.AddNetObject(region.BetInfo.CreateNetObject());
        networkManager.SendBetDetails(bets);
    }

    /// Called if the house refuses the bets. They stay on the table, and can be played again. A timed table returns
    /// them if the next round has begun, since it would send them without being asked.
    public void RefuseRound(string message)
    {
        if (stage != Stage.Sent)
        {
            RefuseLate();
            return;
        }
        Answered();
        (stage, areStakesOut) = (Stage.Betting, false);
        if (IsTimerGame && canAcceptBet)
            ReturnUnplayedBets();
        else
            ShowTweenLabel(message);
        EnableButtons();
    }

    /// A timed room draws without waiting for late bets, so its refusal may follow the result.
    void RefuseLate()
    {
        if (stage == Stage.Rolling && HandId == NoHand && areStakesOut)
        {
            areStakesOut = false;
            if (canAcceptBet)
                ReturnUnplayedBets();
        }
        if (stakeWithoutHand == 0)
            return;
        AddWin(stakeWithoutHand);
        stakeWithoutHand = 0;
        Display.ClearOutcome();
        ExplainReturn();
    }

    /// Called when the house has sent the dice. Returns false if the message is a repeat, or if no result is expected.
    public bool BeginRoll()
    {
        var isExpected = stage == Stage.Sent;
        if (!(Rounds is RegionRounds rounds ? rounds.SetCorrectTimer(isExpected) : isExpected))
            return false;
        FinishRoll();
        Answered();
        stage = Stage.Rolling;
        DisableButtons();
        Board.ResetResult();
        PlayAudio(SpinSound);
        return true;
    }

    /// Called when the house has sent hand and win. They are shown once the dice have stopped.
    public void HoldWin(string? hand, double win) => result = (hand ?? NoHand, win);

    /// Called by each die when it comes to rest.
    public void CheckOnStopRotation()
    {
        if (!Board.IsRolling)
            FinishRoll();
    }

    /// After a stall the next round can begin while the dice are still rolling. Their result is then settled first.
    void FinishRoll()
    {
        if (stage != Stage.Rolling)
            return;
        StopAudio();
        if (IsTimerGame && !isMRCame)
            showAlertBox("Network Is Unstable To Fetch Results", AlertKind.Closing);
        else if (!areStakesOut && !canAcceptBet)
            ReturnUnplayedBets();
        Settle();
    }

    /// The house has refused these bets, or a stall has kept the table from sending them. Either way it has charged nothing.
    void ReturnUnplayedBets()
    {
        if (totalBetPlaced == 0)
            return;
        Bets.ClearAllBetsOnTable();
        Bets.ForgetSteps();
        ExplainReturn();
    }

    void Settle()
    {
        Display.SetHandId(HandId == NoHand ? "-----" : HandId);
        Board.UpdateHistory();
        Board.ShowResult();
        stage = WinningAmount > 0 ? Stage.WinShown : Stage.Betting;
        // The house doesn't send what a player staked before he left and came back.
        if (isMRCame)
            ShowOutcome(staked: AreBetsNew ? 0 : areStakesOut && totalBetPlaced == 0 ? null : totalBetPlaced);
        SettleWin(WinningAmount);
        stakeWithoutHand = areStakesOut && HandId == NoHand ? totalBetPlaced : 0;
        if (!AreBetsNew)
            Bets.ResetBets();
        (result, areStakesOut) = (null, false);
        EnableButtons();
    }

    void ShowOutcome(double? staked)
    {
        Display.ShowOutcome(WinningAmount, staked);
        if (WinningAmount > 0)
            ShowWin(staked);
        else
            ShowLoss(hadStakes: staked != 0);
    }

    void ShowWin(double? staked)
    {
        HideAlertBox();
        Display.ShowWinningScreen();
        SoundWin(WinningAmount, staked ?? WinningAmount);
        After(RegionDisplay.ScreenSeconds, () =>
        {
            if (stage == Stage.WinShown)
                stage = Stage.Betting;
            EnableButtons();
        });
    }

    protected virtual void ShowLoss(bool hadStakes)
    {
        if (!hadStakes)
            return;
        HideAlertBox();
        Play(TryAgainSound);
    }
}
