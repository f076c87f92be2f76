using System.Globalization;
using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules.Slot;

namespace Salon.Client.Slot;

/// The stake, which the player builds in steps. Each step is taken off the balance immediately. After a round the stake
/// stays but is unpaid, and the first step starts a new one.
public sealed partial class ThreeReelSlotManager
{
    const double minBet = SlotHands.MinBet, maxBet = SlotHands.MaxBet;

    public TextField betInput = null!;
    public RollingNumber playLabel = null!;
    public Button plusButton = null!, minusButton = null!, clearButton = null!, spinButton = null!;

    /// The stake is left from the last round and not paid yet.
    bool bisRebet;

    public double totalBetAmt { get; private set; }

    /// Whether the player has changed the stake since the last round.
    public bool isChanged { get; private set; }

    double Paid => bisRebet ? 0 : totalBetAmt;

    /// Whether the stake is paid or the balance covers it.
    bool CoversStake => Paid > 0 || dBalance >= totalBetAmt;

    public void IncreaseBet()
    {
        if (!TryReadStep(out var betAmt))
            return;
        minusButton.Interactable = true;
        if (CheckBetValidness(betAmt, increaseBet: true))
            SetStake(Paid + betAmt);
        else
            plusButton.Interactable = false;
    }

    public void DecreaseBet()
    {
        if (!TryReadStep(out var betAmt))
            return;
        plusButton.Interactable = true;
        if (!CheckBetValidness(betAmt, increaseBet: false))
        {
            minusButton.Interactable = false;
            return;
        }
        SetStake(bisRebet ? 0 : totalBetAmt - betAmt);
        if (totalBetAmt > 0)
            return;
        minusButton.Interactable = false;
        ShowTweenLabel("Please Increase Bet!!");
    }

    public void ClearAllBet()
    {
        if (!MayBet)
            return;
        SetStake(0);
        betInput.Text = "1";
        ResetBet();
        ResetTheModifierBtn();
        reelController.ResetToNoEffect();
    }

    public void ResetTheModifierBtn() => plusButton.Interactable = minusButton.Interactable = !isSpinning;

    /// Returns whether the player can play on after a round. A stake that the player has changed since then is left alone.
    public bool ButtonEnableOrDisable()
    {
        if (!bisRebet)
            return totalBetAmt > 0;
        var canPlay = dBalance >= minBet && totalBetAmt <= maxBet;
        AllowSpin(canPlay);
        if (!canPlay)
            ShowTweenLabel("Insufficient balance to Play Further!!");
        return canPlay;
    }

    /// Reads the step from its field. Returns false if it isn't a whole number of chips, or if no bets can be placed now.
    bool TryReadStep(out double step)
    {
        step = 0;
        if (!MayBet)
            return false;
        if (betInput.Text == "")
            betInput.Text = "1";
        if (!double.TryParse(betInput.Text, NumberStyles.Float, CultureInfo.InvariantCulture, out step)
            || !double.IsInteger(step) || step == 0)
            return false;
        ResetBet();
        return true;
    }

    bool CheckBetValidness(double betAmt, bool increaseBet)
    {
        var tempTotalBet = increaseBet ? Paid + betAmt : totalBetAmt - betAmt;
        var refusal =
            betAmt < 0 ? "Cannot enter negative values"
            : increaseBet && betAmt > dBalance ? "Insufficient Balance!"
            : increaseBet && tempTotalBet > maxBet ? "Will reach more than Max Bet!"
            : tempTotalBet != 0 && tempTotalBet < minBet ? "Will reach less than Min Bet!"
            : null;
        if (refusal is not null)
            ShowTweenLabel(refusal);
        else if (tempTotalBet == 0)
            ShowTweenLabel("Please place a Bet!");
        return refusal is null;
    }

    void SetStake(double stake)
    {
        Alerts.HideRefusal();
        Sound(stake == 0 ? "ModernUI/Audio/mirel_collect" : Paid == 0 ? "Table/chip_felt" : "Table/chip");
        Credit(Paid - stake);
        totalBetAmt = stake;
        bisRebet = reelController.reelRotationComplete = false;
        isChanged = true;
        playLabel.Show(stake);
        AllowSpin(stake > 0);
    }

    void AllowSpin(bool allowed) => spinButton.Interactable = clearButton.Interactable = allowed;
}
