using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Net;
using Salon.Rules;

namespace Salon.Client.WheelCricket;

/// The cricket wheel whose rounds the house clocks. It counts them itself and never asks the time.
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
        Rounds = new CountedRounds(this, Cycle, networkManager.SecondOfRound);
    }

    /// A mark that stayed would seem to promise its multiplier to the new bets.
    protected override void OnRoundReady()
    {
        base.OnRoundReady();
        multipliers.Unmark();
    }

    protected override bool TellsFailure(NetObject told) => false;
}
