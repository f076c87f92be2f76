/*
 * Gives the single-chance game its clock-driven form purely by overriding the settings its base
 * class reads; the one live condition is IsGrey, which follows BetAcceptFlag.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.WheelSingle;

/// Orvanta with rounds timed by the house's clock.
public sealed class SingleChanceTimerLogic : SingleChanceGameManager, IKitTable
{
    /// <summary>
    /// Copies of the shared pace and texts with a few entries replaced, so a change to
    /// WheelPace.Timed or RepeatTexts reaches this table too.
    /// </summary>
    static readonly WheelPace pace = WheelPace.Timed with { NewAlert = NewAlert.Replaces, SecondNotice = 1.5 };
    static readonly WheelTexts texts = RepeatTexts with { SecondNotice = "Please wait!!" };

    public Node EffectForDouble1 = null!, EffectForRebet1 = null!;

    public override string loadLevelLabel => "SingleChanceTimer";

    public override RoundCycle Cycle => RoundCycle.KitWheel;

    public override WheelTexts Texts => texts;

    protected override WheelPace Pace => pace;

    protected override bool IsGrey => !BetAcceptFlag;
}
