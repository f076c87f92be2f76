using Salon.Client.GameKit;
using Salon.Client.Roulette;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.RouletteNeighbours;

namespace Salon.Client.RouletteNeighbours;

/// A flat wheel slides in with the result and often runs into the next round. Replay appears when it has left.
public sealed class NERGameLogicTimer : NERGameManagerTimer
{
    const double SlideSeconds = 0.5, ResultSeconds = 5, PromptSeconds = 0.75, BlinkSeconds = 0.2;

    static readonly Color dim = new(0.2826f, 0.8679f, 0.1268f, 0.0705f), bright = dim.WithAlpha(0.5529f);

    public Node NewWheelPanel = null!;
    public Node WheelObj = null!;

    /// The flat wheel's positions while it plays and while it waits.
    public Node startPos = null!, endPos = null!;

    public RotateCoroutine newWheelBallManager = null!;
    public NeighboursTableBetRegion NeighbourbetTable = null!;
    public Picture ResultLabelField = null!;

    DelayedCall? nextStep;

    public override string loadLevelLabel => "RouletteNeighboursTimer";

    public override RouletteKind Kind => NeighbourKinds.Timer;

    public override RouletteTexts Texts { get; } = RouletteTexts.Timed with { CannotReplay = null };

    /// Whether the player has been invited to the next round.
    public bool isLabelShown { get; private set; }

    /// Until Replay appears, the player can only place new chips.
    public override string? Invitation => TakesBets && !isLabelShown ? TableSign.PlaceBets : base.Invitation;

    protected override RoundCycle Cycle => NeighbourRules.Timer;

    protected override string OtherName => "ERouletteTimer";

    protected override void OnStart()
    {
        base.OnStart();
        Placed.Shown += bet => NeighbourbetTable.SetChips(bet.Kind, bet.Position, bet.Amount);
        Placed.Removed += bet => NeighbourbetTable.ClearChipsOnRightClick(bet.Kind, bet.Position);
        Placed.AllHidden += NeighbourbetTable.ClearChips;
        NewWheelPanel.Active = false;
        StopResultLabelBlink();
    }

    protected override bool MayRebet() => isLabelShown && base.MayRebet();

    public override void StartWheelRotation()
    {
        base.StartWheelRotation();
        nextStep?.Cancel();
        StopResultLabelBlink();
        NewWheelPanel.Active = true;
        Slide(startPos);
        newWheelBallManager.Reset();
        newWheelBallManager.DropTheBall();
    }

    /// Only sets the sound. The flat wheel starts it when its ball spirals inwards.
    protected override void PlaySpinSound() => Node.Get<AudioSource>()!.Clip = SpinSounds;

    protected override void EndRound()
    {
        base.EndRound();
        AllowReplay(false);
        StopResultLabelBlink();
        StartRoutine(ResultLabelBlink());
        nextStep?.Cancel();
        nextStep = After(ResultSeconds, WaitForResultShow);
    }

    void WaitForResultShow()
    {
        StopResultLabelBlink();
        Slide(endPos).Then(() =>
        {
            newWheelBallManager.Reset();
            NewWheelPanel.Active = false;
        });
        nextStep = After(PromptSeconds, InvokeLabel);
    }

    /// Does nothing: the player is invited when the flat wheel has left, not in the round's first second.
    protected override void Prompt()
    {
    }

    void InvokeLabel()
    {
        AllowReplay(true);
        if (!BetAcceptFlag || isWindowopend)
            return;
        if (totalBet == 0 && dBalance < 2 && !isRefreshChips)
            showAlertBox("Insufficient Balance to Play", AlertKind.Notice);
        else
            base.Prompt();
    }

    void AllowReplay(bool allowed) => isLabelShown = Buttons.IsRebetReady = allowed;

    Tween Slide(Node to)
    {
        Tweens.Kill(WheelObj);
        return WheelObj.MoveLocalTo(to.LocalPosition, SlideSeconds);
    }

    IEnumerator<Wait> ResultLabelBlink()
    {
        for (var isBright = false; ; isBright = !isBright)
        {
            ResultLabelField.Color = isBright ? bright : dim;
            yield return Wait.Seconds(BlinkSeconds);
        }
    }

    void StopResultLabelBlink()
    {
        StopRoutine(nameof(ResultLabelBlink));
        ResultLabelField.Color = dim;
    }
}
