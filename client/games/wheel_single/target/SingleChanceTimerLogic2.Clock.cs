using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.WheelSingle;

/// The stages of the target's round, and its dial.
public sealed partial class SingleChanceTimerLogic2
{
    /// The wheel stops about when the next round opens, so its result stays for that many seconds of the new round.
    const double ResultLingers = 3;

    public BlinkEffect timerBg = null!;

    public override void OpenBets()
    {
        base.OpenBets();
        isLeavingBarred = false;
    }

    public override void CloseBets()
    {
        base.CloseBets();
        if (!held.IsWaiting)
            EndResult();
    }

    public override void ShowClock(int left, RoundPhase phase)
    {
        base.ShowClock(left, phase);
        isLeavingBarred |= phase == RoundPhase.Red;
        if (phase != RoundPhase.Yellow)
        {
            timerBg.StopBlinkEffect();
            return;
        }
        timerBg.StartBlinkEffect();
        cursor.StopBlinkEffect();
    }

    protected override void OnRoundReady()
    {
        var lingering = Shown;
        After(ResultLingers, () =>
        {
            if (Shown == lingering && !held.IsWaiting)
                EndResult();
        });
    }
}
