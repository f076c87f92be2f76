/*
 * Takes a spin from request to settlement. sendBetsInfo checks the bets, sends them and sets Round
 * to Awaited; Handle then accepts one result and keeps it in the arrived fields.
 * CheckIfWheelHasStop settles from these fields, clears arrivedHand and lets autoplay go on. A
 * refused request returns to betting instead.
 */
using Salon.Client.GameKit;
using Salon.Net;

namespace Salon.Client.Roulette;

/// A round: the player asks for a spin, the house sends the result, the wheel turns, and the bets are settled.
public abstract partial class OnDemandRoulette
{
    /// Requests a spin.
    public void sendBetsInfo()
    {
        if (isRefreshChips)
        {
            ShowTweenLabel("Accept Refresh Amount");
            return;
        }
        if (bIsRebetNSpinOn && dBalance < totalBet)
        {
            checkNclearReBet();
            ShowTweenLabel("Not Enough Balance To Rebet");
            return;
        }
        // The stakes count towards the minimum: a balance of 0.5 with bets of 1 makes 1.5, below
        // 2, so nothing is sent.
        if (IsLeaving || isWheelRotating || betAmt == 0 || totalBet == 0 || dBalance + totalBet < minBetAmount)
            return;
        if (bIsRebetNSpinOn)
            Rebet();
        // A result still waiting for the strip is added to it here, before its marker and sign are
        // cleared.
        LastResult.Forget();
        closeWindows();
        Round = RouletteRound.Awaited;
        SendBetDetails();
        AwaitAnswer();
        Buttons.Hide();
        SetWindowButtons(usable: false);
        // Reached only when the request has passed every check, so a refused one uses up no spin.
        CountAutoplay();
    }

    protected override void Handle(string command, NetObject parameters)
    {
        if (command == "MR" && Round == RouletteRound.Awaited && arrivedHand is null)
            HandleResult(parameters);
        else if (command == "refreshChips")
            HandleTopUp(parameters, isResultHere: arrivedHand is not null, isResultDue: isWheelRotating || isautoplay);
    }

    void HandleResult(NetObject message)
    {
        Answered();
        // A missing comment counts as "0"; any other text gives the bets back and leaves
        // arrivedHand null.
        if ((message.GetUtfString("comment")?.Trim() ?? "0") != "0")
        {
            TakeBetsBack();
            return;
        }
        arrivedHand = HandResult.Read(message);
        arrivedBalance = message.AmountInText("realchips");
        arrivedNumber = ReadNumber(message.GetUtfString("wheelresult"));
    }

    /// Called when the house has not charged the bets.
    void TakeBetsBack()
    {
        EndAutoplay();
        Round = RouletteRound.Betting;
        ClearAllBetOnTable();
        LastResult.Hand = HandResult.NoNumber;
        SetWindowButtons(usable: true);
        ShowTweenLabel("Internal server problem occured please try again");
    }

    /// Settles the round. The next frame after the result's arrival has started the wheel.
    public override void CheckIfWheelHasStop()
    {
        if (arrivedHand is not { } hand || IsRepeatedHand(hand.Number))
            return;
        EndCloseLook();
        LastResult.Number = m_sBallPos;
        ShowWin(hand.Won, totalBet);
        LastResult.Hand = hand.Shown;
        HistoryContent(m_sBallPos, totalBet, hand.Won, hand.Shown);
        LastResult.JoinStrip();
        SettleBalance();
        // Until this is null, Handle ignores further results; once it is, repeated calls return at
        // the top.
        arrivedHand = null;
        Round = RouletteRound.Settled;
        Buttons.IsRebetOffered = true;
        SetWindowButtons(usable: true);
        // Either ends autoplay or starts the pause before its next spin, so the round must be
        // settled by now.
        GoOnWithAutoplay();
    }
}
