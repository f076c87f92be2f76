using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// A round: send, hear, settle, offer the same bets again.
public abstract partial class RegionTable
{
    int nStopped;
    bool awaitsResult, isRolling;

    /// The house has bets of this player, and has yet to say what became of them.
    bool stakesAreOut;

    /// What was staked on the last result, if that named no hand. The house may still refuse those bets.
    double stakeWithoutHand;

    public string HandId { get; private set; } = NoHand;

    public double WinningAmount { get; private set; }

    public bool IsGameInProgress { get; private set; }

    public bool canAcceptBet { get; private set; } = true;

    /// Hand and win of this round have been told.
    public bool isMRCame { get; private set; }

    /// Bets have gone out, or the pieces move, and hand and win have yet to be told.
    protected bool IsResultUnderWay => (awaitsResult || isRolling) && !isMRCame;

    public void PlayGame()
    {
        if (IsTimerGame || !IsAbleToPlaceOrder())
            return;
        if (MinBetLimit > totalBetPlaced)
        {
            ShowAlert($"The Minimum allowed bet is {NumberText.Of(MinBetLimit)}. Place more bets.");
            return;
        }
        HideAlertBox();
        SendBet();
        DisableButtons();
    }

    internal void SendBet()
    {
        RefreshChips();
        ResetHand();
        stakeWithoutHand = 0;
        if (totalBetPlaced > 0)
            OnStakesSent();
        ExpectResult(hasStakes: totalBetPlaced > 0);
        SendBetDetails();
    }

    /// Only a player with stakes at the house is owed an answer.
    internal void ExpectResult(bool hasStakes, double within = LongestAnswer)
    {
        IsGameInProgress = awaitsResult = true;
        if (!hasStakes)
            return;
        stakesAreOut = true;
        AwaitAnswer(within);
    }

    void SendBetDetails()
    {
        var bets = new NetArray();
        foreach (var region in Bets.betsPlaced)
            bets.AddNetObject(region.BetInfo.CreateNetObject());
        networkManager.SendBetDetails(bets);
    }

    /// The house has not taken the bets. They stay on the table, to be played again.
    public void RefuseRound(string message)
    {
        if (!awaitsResult)
        {
            RefuseLate();
            return;
        }
        Answered();
        IsGameInProgress = awaitsResult = stakesAreOut = false;
        ShowAlert(message);
        EnableButtons();
    }

    /// A timed room draws without waiting for late bets, so its refusal may follow the result.
    void RefuseLate()
    {
        if (isRolling && HandId == NoHand)
            stakesAreOut = false;
        if (stakeWithoutHand == 0)
            return;
        AddWin(stakeWithoutHand);
        stakeWithoutHand = 0;
        TellReturn();
    }

    /// For the message that sets the pieces going. False if it is a repeat, or no result is expected.
    public bool BeginRoll()
    {
        if (!(Rounds is RegionRounds rounds ? rounds.SetCorrectTimer(isExpected: awaitsResult) : awaitsResult))
            return false;
        Answered();
        awaitsResult = false;
        IsGameInProgress = isRolling = true;
        Board.ResetResult();
        PlayAudio(SpinSound);
        return true;
    }

    /// They are shown when the last piece has stopped.
    public void HoldWin(string? hand, double win)
    {
        HandId = hand ?? NoHand;
        WinningAmount = win;
        isMRCame = true;
    }

    /// Each piece calls it when it has come to rest.
    public void CheckOnStopRotation()
    {
        if (++nStopped < Board.Pieces)
            return;
        nStopped = 0;
        isRolling = false;
        StopAudio();
        if (IsTimerGame && !isMRCame)
            showAlertBox("Network Is Unstable To Fetch Results", AlertKind.Closing);
        else if (!stakesAreOut)
            ReturnUnplayedBets();
        Settle();
    }

    /// They were refused, or a stall kept them from going out in time: the house has charged nothing.
    void ReturnUnplayedBets()
    {
        if (totalBetPlaced == 0)
            return;
        Bets.ClearAllBetsOnTable();
        TellReturn();
    }

    /// Whatever passing message is up.
    void TellReturn()
    {
        HideAlertBox();
        ShowAlert(UnsentAlert);
    }

    void Settle()
    {
        Display.SetHandId(HandId == NoHand ? "-----" : HandId);
        Board.UpdateHistory();
        Board.ShowResult();
        IsGameInProgress = WinningAmount > 0;
        // Nobody tells this table what a player staked before he left and came back.
        if (isMRCame)
            TellOutcome(staked: stakesAreOut && totalBetPlaced == 0 ? null : totalBetPlaced);
        SettleWin(WinningAmount);
        stakeWithoutHand = stakesAreOut && HandId == NoHand ? totalBetPlaced : 0;
        Bets.ResetBets();
        ResetHand();
        stakesAreOut = false;
        EnableButtons();
    }

    void TellOutcome(double? staked)
    {
        Display.ShowOutcome(WinningAmount, staked);
        if (WinningAmount > 0)
            TellWin(staked);
        else
            TellLoss(hadStakes: staked != 0);
    }

    /// The round goes on until its screen is gone.
    void TellWin(double? staked)
    {
        HideAlertBox();
        Display.ShowWinningScreen();
        SoundWin(WinningAmount, staked ?? WinningAmount);
        After(RegionDisplay.ScreenSeconds, () =>
        {
            IsGameInProgress = awaitsResult;
            EnableButtons();
        });
    }

    protected virtual void TellLoss(bool hadStakes)
    {
        if (!hadStakes)
            return;
        HideAlertBox();
        Play(TryAgainSound);
    }

    void ResetHand()
    {
        WinningAmount = 0;
        HandId = NoHand;
        isMRCame = false;
    }

    internal void OpenBets()
    {
        canAcceptBet = true;
        // A player without a stake is owed nothing, and may have come too late to hear the result.
        if (awaitsResult && !stakesAreOut)
        {
            IsGameInProgress = awaitsResult = false;
            ResetHand();
        }
        EnableButtons();
    }

    internal string Prompt() => isRefreshChips ? RegionTexts.AcceptTopUp
        : IsRebet ? Texts.RebetWaits
        : Chips.BetAmount > 0 ? "Please Place The Bet"
        : "Please select a Chip before placing bets!";

    protected internal virtual void CloseBets()
    {
        canAcceptBet = false;
        DisableButtons();
    }
}
