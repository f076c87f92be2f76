using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.WheelCricket;

/// The cricket wheel with rounds timed by the house. It counts them itself and never asks for the time.
public sealed class KCTimerLogic : KCGameManager
{
    static readonly WheelTexts texts = new() { BettingOver = null, SecondNotice = null, Disconnected = null };
    static readonly WheelPace pace = new() { Win = 4, Hint = 0.5 };

    public override string loadLevelLabel => "KivoCricketTimer";

    public override RoundCycle Cycle => RoundCycle.CountedWheel;

    public override int[] chipsAmount => ChipFaces;

    public override WheelTexts Texts => texts;

    protected override WheelPace Pace => pace;

    public override void SendBetDetails(bool bEmpty)
    {
        base.SendBetDetails(bEmpty);
        resetPrevResultHighlight(false);
    }

    protected override void OnStart()
    {
        base.OnStart();
        resetPrevResultHighlight(true);
        Rounds = new CountedRounds(this, Cycle, networkManager.SecondOfRound, setBy: "MR");
    }

    /// If the mark stayed, it would seem to promise its multiplier for the new bets.
    protected override void OnRoundReady()
    {
        base.OnRoundReady();
        multipliers.Unmark();
    }
}
