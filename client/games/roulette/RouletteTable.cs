using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Client.Roulette;

/// What all roulette tables share: bets on a cloth, a wheel and its results.
public abstract partial class RouletteTable : TableLogic
{
    public RollingNumber totalBetLabel = null!;
    public TableSign winLabel = null!;
    public Label hid = null!;
    public ResultStrip previousResultsLabel = null!;

    public Node clearButton = null!;
    public Node doubleButton = null!;
    public Node rebetButton = null!;
    public Button ButtonHistory = null!;
    public Button ButtonRules = null!;

    public AudioClip? clipSound;
    public AudioClip? SpinSounds;

    /// The spots of the numbers, indexed by number.
    public RouletteSpot?[] betRegions = [];

    protected RouletteResults results = null!;

    public abstract RouletteKind Kind { get; }

    public abstract RouletteTexts Texts { get; }

    protected RouletteRound Round { get; set; }

    /// If true, the player has paid for the bets on the cloth, and they can still win.
    protected bool bIsnewBet => Round is RouletteRound.Betting or RouletteRound.Sent or RouletteRound.Awaited;

    /// Whether the previous round's bets may be repeated.
    public bool bIsRebetNSpinOn => Round == RouletteRound.Settled && totalBet > 0;

    /// True from the moment when the table is locked until the round is settled.
    public bool isWheelRotating => Round is RouletteRound.Awaited or RouletteRound.Spinning;

    /// Whether the table takes new bets now.
    public virtual bool TakesBets => !isWheelRotating;

    public override bool IsAtRest => !isWheelRotating && !(bIsnewBet && totalBet > 0) && !isRefreshChips;

    protected BetButtons Buttons { get; private set; } = null!;

    /// Spin or Bet OK.
    protected virtual Node? ConfirmButton => null;

    protected LastResult LastResult { get; private set; } = null!;

    /// The number that settled the bets on the cloth, as long as it is shown.
    public int? WinningNumber => LastResult.Number;

    /// What the sign asks the player to do now.
    public virtual string? Invitation =>
        !TakesBets ? null : Buttons.IsRebetOffered || isWindowopend && OffersRebet ? RebetInvitation : TableSign.PlaceBets;

    string RebetInvitation => (Texts.ChipBeforeRebet is null ? "BET OR PRESS " : "PRESS ") + Texts.RebetWord.ToUpperInvariant();

    public bool BIsWheelRotating() => isWheelRotating;

    protected override void OnStart()
    {
        base.OnStart();
        results = Find.ByType<RouletteResults>()!;
        LastResult = new LastResult(results, winLabel, hid, previousResultsLabel, Kind.StripWaits);
        Buttons = new BetButtons(clearButton, doubleButton, rebetButton, ConfirmButton);
        StartSceneActions();
        StartWindows();
        StartWheel();
        Buttons.Hide();
        Buttons.IsRebetOffered = false;
        hid.Rich = false;
    }

    protected override void OnFrame()
    {
        tip?.Follow(pointedAt);
        if (Input.WentDown(Key.D) && doubleButton.Shown)
            DoubleBet();
        if (Input.WentDown(Key.C) && clearButton.Shown)
            ClearAllBet();
        FitWheelToScreen();
        if (arrivedNumber is not { } number)
            return;
        arrivedNumber = null;
        SpinTo(number);
    }

    /// Returns whether bets can be changed now. If not, it tells the player why.
    public abstract bool MayChangeBets();

    public virtual bool MayRemoveBets() => MayChangeBets();

    protected abstract bool MayRebet();
}
