/*
 * Adds to the shared table what a player-started round needs: its pace and texts, an invitation to
 * spin after a repeat, and the exchange of the spin and stop buttons. The overridden steps call
 * the base class first, except Turn, which hides the rules before the round begins.
 * ShowCountButtons replaces the base version.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.WheelSingle;

/// Orvanta with rounds that the player starts.
public sealed class SingleChanceLogic : SingleChanceGameManager
{
    static readonly WheelPace pace = new() { Alert = 10, Bonus = 0.08, AutoPause = 0.8 };

    /// <summary>
    /// The copy made by "with" changes two texts and leaves the shared RepeatTexts as they are.
    /// </summary>
    static readonly WheelTexts texts = RepeatTexts with
    {
        RepeatOffer = "Please Click on Repeat Button",
        TooLittleForSeries = "Not Enough Balance To Repeat!",
    };

    public SpinButtonTween SpinTweenScripts = null!;
    public Node EffectForDouble = null!, EffectForRebet = null!, BlockerForNoMiddleBet = null!;

    public override string loadLevelLabel => "SingleChance";

    /// A player who can still afford a chip is asked to place one.
    public override WheelTexts Texts => dBalance >= chipsAmount[0] ? texts with { TooLittleToRepeat = "Please Place the Bet!" } : texts;

    protected override WheelPace Pace => pace;

    protected override bool IsGrey => IsRoundRunning || bIsRebetNSpinOn;

    protected override bool AllowsWindows => true;

    protected override bool AllowsRules => Turning is null;

    protected override void OnStart()
    {
        base.OnStart();
        // Dimming changes the look without disabling the button, so it can still take a press.
        ButtonFace.Of(spinButton!).IsDimmed = () => !CanArrangeBets;
        foreach (var step in (Button[])[autoIncreaseButton!, autoDecreaseButton!])
            ButtonFace.Of(step.Node).IsDimmed = () => IsRoundRunning;
    }

    public override void Rebet()
    {
        // Read before the base call, because repeating the bets can end the offer.
        var wasOffered = IsRebetOffered;
        base.Rebet();
        // The button punches only if a repeat was offered and there are now bets to arrange.
        // Otherwise the flag is false, and the call below just stops a running tween.
        SpinTweenScripts.isSpinTween = wasOffered && CanArrangeBets;
        SpinTweenScripts.StartCoForTween();
    }

    protected override void Turn(WheelResult result)
    {
        HideRules();
        base.Turn(result);
    }

    /// During a round these buttons say "Please Wait".
    protected override void ShowCountButtons()
    {
        // The last entry of AutoCounts is the upper limit and 1 the lower: at 1 only the increase
        // button works, provided the limit is higher. A running round isn't checked here.
        autoIncreaseButton!.Interactable = CountShown < Pace.AutoCounts[^1];
        autoDecreaseButton!.Interactable = CountShown > 1;
    }

    protected override void ShowButtons()
    {
        base.ShowButtons();
        // The spin button gives way while the stop button is shown.
        spinButton!.Active = !ShowsStop;
        middleBetBlocker();
    }

    /// <summary>
    /// Covers the middle bets whenever isAbleToBet is false, which on this table means during a
    /// pause between automatic rounds.
    /// </summary>
    void middleBetBlocker() => BlockerForNoMiddleBet.Active = !isAbleToBet;
}
