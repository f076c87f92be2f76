/*
 * Decides when the player may bet, rebet, spin or leave at a table without a betting clock. The
 * checks combine the wheel's state, a pending top-up, leaving and the autoplay pause. The play key
 * leads to sendBetsInfo, just as a new spin from autoplay does. Losing the link or leaving ends
 * autoplay first.
 */
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// A roulette that spins when the player asks for it. This file has what the player may do, and when; the round itself is in
/// OnDemandRoulette.Round.cs.
public abstract partial class OnDemandRoulette : RouletteTable
{
    public Node spinButton = null!;

    protected override Node? ConfirmButton => spinButton;

    public double minBetAmount => 2;

    public override RouletteTexts Texts => RouletteTexts.OnDemand;

    /// <summary>
    /// Between two automatic spins the table still counts as busy.
    /// </summary>
    public override bool IsAtRest => base.IsAtRest && !getIsAutoPlay();

    protected override double? CloseCameraSeconds => 0.5;

    protected override void OnStart()
    {
        base.OnStart();
        SetUpAutoplay();
    }

    protected override void SetAlertTypes(TableAlert alerts) => alerts
        .WhileUp(NewAlert.ReplacesWords)
        .With(AlertKind.Notice, 2)
        .With(AlertKind.LinkLost, 3, () => networkManager.reLoadLoginScreen());

    protected override void OnLinkLost()
    {
        // Also stops the pause routine, which would otherwise go on to send bets.
        EndAutoplay();
        showAlertBox(NetworkAlert, AlertKind.LinkLost);
    }

    public override bool TakesBets => base.TakesBets && !autowaittime;

    /// <summary>
    /// Refuses silently during the autoplay pause or while leaving; in the other cases the player
    /// is told why.
    /// </summary>
    public override bool MayChangeBets()
    {
        if (autowaittime || IsLeaving)
            return false;
        if (isWheelRotating)
            ShowTweenLabel("Please wait");
        else if (isRefreshChips)
            ShowTweenLabel("Accept Refresh Amount");
        else
            return true;
        return false;
    }

    protected override bool MayRebet()
    {
        if (autowaittime || IsLeaving || isWheelRotating)
            return false;
        if (isRefreshChips)
            ShowTweenLabel("Accept Refresh Amount");
        return !isRefreshChips;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // While the button is hidden, as after a request, the key does nothing.
        if (PlayKey.WentDown && spinButton.Shown)
            sendBetsInfo();
    }

    public override void LevelSelect()
    {
        EndAutoplay();
        base.LevelSelect();
    }
}
