/*
 * Gives a table of regions its stake tip, its rule for small chips and its reaction to a loss;
 * BetRegionGameLogicTimer adds a clock. The tip rests on pointedAt: showToolTip records a region
 * and its stake, hideToolTip clears them, and OnFrame compares the record with the region to keep
 * the tip current.
 */
using System.Numerics;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.GameKit;

/// A table of regions that shows a region's stake beside the pointer, accepts a chip of 1 on any bet, and can't be left during a round.
public abstract class BetRegionGameLogic : RegionTable
{
    static readonly RegionTexts texts = new("Please click on Replay button", "Please place the bets", "Spot play will exceed max limit.");

    public PointerTip tooltip = null!;
    public Canvas parentCanvas = null!;

    /// The region under the pointer, and the stake in its tip.
    (BetRegion Region, double Stake)? pointedAt;

    bool toolStatus => tooltip.Node.Active;

    protected override RegionTexts Texts => texts;

    protected override bool MayLeaveMidRound => false;

    public void showToolTip(BetRegion bet, Vector3 position)
    {
        pointedAt = (bet, bet.Stake);
        // A stake of 1 or less hides the tip, but pointedAt keeps the region, so OnFrame can show
        // the tip once the stake grows, say from 1 to 6.
        tooltip.Node.Active = bet.Stake > 1 && !IsGameInProgress;
        tooltip.Node.Position = position;
        tooltip.Pinned = bet.Node.Position;
        tooltip.Text = AmountText.Of(bet.Stake);
    }

    public void hideToolTip()
    {
        pointedAt = null;
        tooltip.Node.Active = false;
    }

    /// Disabled regions stay visible here.
    public override void EnableBetRegions(bool enabled)
    {
        foreach (var region in Regions.All)
            region.Node.Get<Button>()!.Interactable = enabled;
    }

    protected override string? Objection(ChipCheck chip)
    {
        var isAtALimit = chip.IsTableMaxBetLimitReached || chip.Bet.IsBetRegionMaxLimitReached;
        var isCovered = chip.Chip <= chip.Balance;
        // With a minimum of 5, a chip of 1 is accepted on a region that already holds 5, but on an
        // empty one it gets the minimum message below.
        if (chip is { Chip: 1, Bet.totalBetPlaced: > 0 } && isCovered && !isAtALimit)
            return null;
        // A reached limit goes first, so a chip that is also too small gets the message about the
        // limit or the balance.
        if (chip.TooLittle is null || isAtALimit)
            return chip.TooMuch;
        return chip.Total != 0 && !isCovered ? RegionTexts.NoBalance : chip.TooLittle;
    }

    protected override void ShowLoss(bool hadStakes)
    {
        base.ShowLoss(hadStakes);
        if (hadStakes)
            Display.ShowLoosingScreen();
        else
            Play(TryAgainSound);
    }

    protected override void OnStart()
    {
        base.OnStart();
        hideToolTip();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // Covers a stake that changes under a resting pointer, and a round that starts while the
        // tip is visible: showToolTip then hides it, which also makes this condition false again.
        if (pointedAt is var (region, stake) && (region.Stake != stake || toolStatus && IsGameInProgress))
            showToolTip(region, region.Node.Position);
        if (toolStatus)
            tooltip.Node.MoveToPointer(parentCanvas);
    }
}

public abstract class BetRegionGameLogicTimer : BetRegionGameLogic
{
    public TimerScript timer = null!;

    protected abstract RoundCycle Cycle { get; }

    protected override double LinkLostSeconds => 3;

    /// Called if the table was opened when the time of its round was up.
    public void CloseTheGame() => showAlertBox("Please ReOpen the Table!", AlertKind.Closing);

    protected internal override void CloseBets(bool isInTime)
    {
        // Takes the previous win off the sign, so that it doesn't stand there during the new
        // round.
        base.CloseBets(isInTime);
        Display.ClearOutcome();
    }

    protected override void OnStart()
    {
        base.OnStart();
        SetGameTime();
    }

    void SetGameTime() => StartClock(timer, Cycle);
}
