/*
 * Runs the end of a spin at the single wheel with a multiplier. At the hand-over a routine slows
 * the rolling ball and then swaps its picture for a face from bonusImgs; when the wheel stops, the
 * light at the pointer blinks. Both reach their parts through the game manager, so the ball and
 * the cursor must be set there first.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;

namespace Salon.Client.WheelSingle;

/// While the wheel settles, the ball slows down and turns up the multiplier.
public sealed class SingleChanceSpin2 : WheelSpin
{
    const double BallSeconds = 1.2;

    static readonly SpinPlan plan = new();

    public Sprite[] bonusImgs = [];

    protected override SpinPlan Plan => plan;

    SingleChanceGameManager2 Table => (SingleChanceGameManager2)gameLogic;

    protected override void OnHandOver() => StartRoutine(ToMultiplier());

    protected override void OnStop()
    {
        base.OnStop();
        Table.cursor.StartBlinkEffect();
    }

    IEnumerator<Wait> ToMultiplier()
    {
        var ball = Table.ballRollingAnimation;
        Tweens.To(ball, () => ball.Speed, speed => ball.Speed = speed, 0.3f, BallSeconds);
        yield return Wait.Seconds(BallSeconds);
        ball.Enabled = false;
        yield return Wait.Frame;
        // The ball's animator writes sprites too, so it is switched off a frame earlier; otherwise
        // a rolling frame could replace the multiplier.
        ball.Node.Get<Picture>()!.Sprite = bonusImgs[Table.m_indexBonusResult];
    }
}

/// Shows its stake next to the pointer.
public sealed class SingleChanceBetRegion2 : TooltipSpot
{
    public enum BetType { NONE, STRAIGHT, OTHER }

    public BetType betType => (BetType)BetTypeNumber;

    protected override bool TellsStake => gameLogic.BetAcceptFlag && !gameLogic.bIsRebetNSpinOn;
}

public sealed class SingleChanceCursorDetection2 : WheelPointer;

public sealed class SingleChanceResults2 : WheelResults;

public sealed class SCHistoryResult2 : HistoryCell;

public sealed class SingleChanceWinScreen2 : WheelWinScreen;
