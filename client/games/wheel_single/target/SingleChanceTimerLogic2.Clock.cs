using Salon.Client.GameKit;
using Salon.Engine;
using Salon.Rules;

namespace Salon.Client.WheelSingle;

/// The turns of the target's round, and its dial.
public sealed partial class SingleChanceTimerLogic2
{
    /// The wheel stops about when the next round opens, so its result stays a while into that.
    const double ResultLingers = 3;

    public Label m_timerLabel = null!;
    public Picture m_clockTimer = null!;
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
        m_timerLabel.Text = phase == RoundPhase.Closed ? " " : $"00:{left:00}";
        m_clockTimer.FillAmount = Cycle.ShareOf(left);
        m_clockTimer.Color = m_timerLabel.Color = phase switch
        {
            RoundPhase.Green => new(0, 1, 0),
            RoundPhase.Yellow => new(1, 0.92156863f, 0.015686275f),
            RoundPhase.Red => new(1, 0, 0),
            _ => new(0, 0, 0, 0),
        };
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
