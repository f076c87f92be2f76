using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.Roulette;

/// A round: the bets are sent, the house sends the number and what the bets have won, the wheel turns, the round is settled,
/// and its bets are offered again.
public abstract partial class TimedRoulette
{
    const string NoResultAlert = "Network Is Unstable To Fetch Results";

    /// The number that arrived last, and when.
    (int Number, long HeardAt)? lastNumber;

    /// Bets have been sent, or an empty list, and their round isn't settled yet. After a stall, the wheel can turn without that.
    bool isListSent;

    /// The house has yet to send what the bets have won.
    protected bool awaitsResult;

    /// The house has sent a number, but not yet what the bets on it have won.
    bool isAccountDue;

    /// The round of the clock whose betting the player has seen open.
    int openRound;

    protected override double? CloseCameraSeconds => 1;

    /// Whether a top-up waits for the result, whose balance includes it.
    protected virtual bool IsResultDue => awaitsResult || clock.Phase == RoundPhase.Red;

    /// Whether the house owes the player the result of a stake.
    protected virtual bool HasStakeAtHouse => Round is RouletteRound.Sent or RouletteRound.Awaited && totalBet > 0;

    /// Whether there are new chips on the cloth although the last round's number is yet to come.
    protected bool HasNextBets =>
        Round == RouletteRound.Betting && totalBet > 0 && BetAcceptFlag && openRound == clock.Round && clock.IsLateFor(Cycle.DrawAt);

    /// Called once a round. Sends the bets on the cloth to the house, or an empty list if they belong to the previous round,
    /// which after a stall may not be settled yet.
    protected void SendRound()
    {
        if (isListSent)
        {
            networkManager.SendBetDetails(new NetArray());
            return;
        }
        if (!bIsnewBet)
            ClearAllBetOnTable(InsufficientFund: true);
        if (Round == RouletteRound.Betting)
            Round = RouletteRound.Sent;
        isListSent = awaitsResult = true;
        SendBetDetails();
        if (totalBet > 0)
            AwaitResult();
        ShowTotal();
        Menu?.Shut();
    }

    protected void AwaitResult() => AwaitAnswer(due: Math.Max(0, Cycle.PayAt - tot));

    protected override void Handle(string command, NetObject parameters)
    {
        CountSeconds();
        switch (command)
        {
            case "PMR" when !IsRepeatedNumber(parameters):
                HandleNumber(parameters);
                break;
            case "MR" when Expects(HandResult.NumberIn(parameters)):
                HandleResult(parameters);
                break;
            case "TIME" when AnswersTo(parameters.GetUtfString("game_name")?.Trim()):
                clock.Correct(parameters.GetInt("timer"));
                break;
            case "INVALID_BET" when IsTooLate(parameters.GetUtfString("comment")):
                showAlertBox(UnsentAlert, AlertKind.Closing);
                break;
            case "refreshChips":
                HandleTopUp(parameters, isResultHere: arrivedHand is not null, IsResultDue);
                break;
        }
    }

    /// The next round may have the same number, but its result can't come that soon.
    bool IsRepeatedNumber(NetObject message) => lastNumber is { } last
        && last.Number == NumberOf(message.GetUtfString("result"))
        && Time.Clock.GetElapsedTime(last.HeardAt).TotalSeconds < Cycle.Length / 2.0;

    /// A hand counts once, whenever it arrives. A balance without a hand is out of date once new chips are on the cloth.
    bool Expects(string hand) => HandResult.IsNumber(hand) ? IsNewHand(hand) : awaitsResult || !BetAcceptFlag;

    /// The number and the winnings may arrive in either order. The next frame starts the wheel.
    protected void HandleNumber(NetObject message)
    {
        if (ReadNumber(message.GetUtfString("result")) is not { } number)
            return;
        lastNumber = (number, Time.Clock.GetTimestamp());
        if (HasNextBets)
        {
            LastResult.Pass(number);
            return;
        }
        if (arrivedNumber is not null || arrivedHand is not null && isWheelRotating)
            ShowResultAtOnce();
        isAccountDue = awaitsResult;
        arrivedNumber = number;
    }

    protected void HandleResult(NetObject message)
    {
        var (hand, balance, comment) = (HandResult.Read(message), message.AmountInText("realchips"), message.GetUtfString("comment"));
        if (IsTooLate(comment) || comment?.Trim() == "-1")
            showAlertBox(UnsentAlert, AlertKind.Closing);
        Answered();
        (arrivedHand, arrivedBalance) = (hand, balance);
        awaitsResult = isAccountDue = false;
    }

    protected override void SpinTo(int number)
    {
        ReturnUnsentBets();
        base.SpinTo(number);
        getTime();
    }

    /// Chips that a stall kept on the cloth don't take part in the next round.
    void OpenRound()
    {
        if (openRound != clock.Round && Round == RouletteRound.Betting)
            ReturnUnsentBets();
        openRound = clock.Round;
    }

    /// Clears the cloth if, after a stall, the result arrived before the bets could be sent. New ones are refunded.
    void ReturnUnsentBets()
    {
        if (Round is not (RouletteRound.Betting or RouletteRound.Settled) || totalBet == 0)
            return;
        var isRefund = bIsnewBet;
        ClearAllBetOnTable();
        if (isRefund)
            ExplainReturn();
    }

    public override void StartWheelRotation()
    {
        hideResultAt = null;
        LastResult.Forget();
        base.StartWheelRotation();
        Buttons.Hide();
        Buttons.IsRebetOffered = false;
    }

    public override void CheckIfWheelHasStop()
    {
        EndCloseLook();
        LastResult.JoinStrip();
        if (isAccountDue)
            showAlertBox(NoResultAlert, AlertKind.Closing);
        EndRound();
    }

    /// Called if, after a stall, the next round's number arrives before the wheel has shown this one.
    void ShowResultAtOnce()
    {
        ReturnUnsentBets();
        m_sBallPos ??= arrivedNumber;
        if (m_sBallPos is { } number)
            LastResult.Pass(number);
        if (arrivedHand is not null)
            EndRound();
    }

    protected virtual void EndRound()
    {
        LastResult.Number = m_sBallPos;
        settledAt = Time.Now;
        if (arrivedHand is { } hand)
            Settle(hand);
        Placed.Hide();
        hideToolTip();
        prevBetTotal = totalBet;
        Round = RouletteRound.Settled;
        m_sBallPos = null;
        arrivedHand = null;
        isListSent = false;
    }

    protected virtual void Settle(HandResult hand)
    {
        var staked = StakeOf(hand);
        ShowWin(hand.Won, staked);
        LastResult.Hand = hand.Shown;
        if (hand.HasNumber)
            HistoryContent(m_sBallPos, staked, hand.Won, hand.Number);
        SettleBalance();
    }

    /// Returns null for bets from an earlier visit if the house doesn't send their stake.
    protected virtual double? StakeOf(HandResult hand) => totalBet > 0 || !hand.HasNumber ? totalBet : null;

    /// Called while a new round is open although the wheel has not turned for the previous one. The player can't bet as long
    /// as the house owes him the result of a stake.
    void EndRoundWithoutResult()
    {
        if (arrivedHand is not null)
        {
            ReturnUnsentBets();
            EndRound();
        }
        else if (HasStakeAtHouse)
        {
            Round = RouletteRound.Awaited;
            return;
        }
        else if (Round == RouletteRound.Sent)
        {
            Round = RouletteRound.Betting;
        }
        isListSent = awaitsResult = false;
        OfferKeptTopUp();
    }

    /// Keeps the previous round's bets hidden on the cloth until they are repeated or time runs out.
    void OfferOldBets()
    {
        if (OffersRebet && checkNclearReBet())
            Buttons.IsRebetOffered = !isWindowopend;
    }

    /// Shows the results from before the player sat down.
    void pastResult()
    {
        foreach (var result in networkManager.gamePastResult)
        {
            if (NumberOf(result) is { } number)
                LastResult.Pass(number);
            else
                Log.Warning("exception came in pastresult");
        }
        results.ClearBet();
    }
}
