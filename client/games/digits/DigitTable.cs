using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.Digits;

/// A wheel table whose rings show a digit each, with boards of a hundred numbers. This file has what is on the table, and says
/// when a click is refused.
public abstract partial class DigitTable : WheelTable
{
    /// Null if the table isn't timed.
    public MessagePlate? WinScreen;

    /// Looped by one of the rings while it turns freely.
    public Engine.Audio.AudioClip? SpinSounds => Resources.Load<Engine.Audio.AudioClip>("Table/turning");

    public DigitBoard Numbers = null!;
    public StakeTip toolTip = null!;

    /// During a long touch anywhere on the table, a spot removes its bet instead of taking a chip.
    public LongPress Press { get; } = new();

    public override WheelTexts Texts => DigitTexts.Usual;

    protected override bool SwapsWindows => true;

    protected override bool AllowsWindows => IsTimed ? BetAcceptFlag : !bIsWheelRotating;

    /// If true, an offered top-up is accepted without a click.
    protected virtual bool TakesTopUpItself => false;

    protected override void OnStart()
    {
        base.OnStart();
        if (IsTimed)
            pastResult();
        WinScreen?.TakeTurnsWith(Alerts);
    }

    protected override void OnFrame()
    {
        Press.Watch();
        if (isRefreshChips && TakesTopUpItself)
            RefreshChips();
        base.OnFrame();
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (Numbers.IsStale)
            ShowStakes();
        toolTip.Show(isAllowed: bIsnewBet && !IsWindowOpened);
    }

    protected virtual void ShowStakes() => Numbers.ShowStakes();

    /// Called when some cells have changed their numbers.
    public void toggleBetsBasedOnBetPos() => Numbers.IsStale = true;

    public bool toolStatus => toolTip.Amount > 0;

    public void showToolTip(DigitSpot spot) => toolTip.PointedAt = spot;

    public void hideToolTip() => toolTip.PointedAt = null;

    /// Shows the refusal on the plate, if the table has one.
    protected bool RefusesOnPlate(bool reason, string why)
    {
        if (WinScreen is null)
            return Refuses(reason, why);
        if (reason && WinScreen.ShowWords(why))
            SoundRefusal();
        return reason;
    }

    public void HideRefusal()
    {
        Alerts.HideRefusal();
        WinScreen?.HideWords();
    }

    /// Returns whether chips can neither be placed nor removed now.
    public bool RefusesAtSpot() =>
        RefusesDuringSpin()
        || RefusesForTopUp()
        || RefusesWhenClosed()
        || Refuses(bIsRebetNSpinOn, Texts.RepeatAtPlacing)
        || Refuses(betAmt == 0, Texts.NoChip);

    bool RefusesAtButton() =>
        RefusesDuringSpin() || RefusesWhenClosed() || RefusesForTopUp() || Refuses(IsTimed && bIsRebetNSpinOn, Texts.RepeatAtPlacing);

    bool RefusesDuringSpin() => !IsReady || IsLeaving || autowaittime || Refuses(bIsWheelRotating, DigitTexts.PleaseWait);

    bool RefusesWhenClosed() => Refuses(!BetAcceptFlag || AreBetsIn, Texts.Closed);

    public override void OpenBets()
    {
        base.OpenBets();
        if (!IsRoundRunning)
            OfferKeptTopUp();
    }

    public override void CloseBets()
    {
        base.CloseBets();
        if (Turning is null)
            EndResult();
    }

    /// The rings stop only just before a new round, so the result stays until the player bets or betting closes.
    protected override void OnRoundReady()
    {
    }
}
