/*
 * Holds what the target game needs around its wheel: the board, the chip buttons, and the pointer
 * glow and ball that change when a turn starts. Turn remembers the bonus, lets the base class turn
 * the wheel and then sets the ball rolling. The round's stages are left to the subclass.
 */
using Salon.Client.GameKit;
using Salon.Client.Wheel;
using Salon.Engine;
using Salon.Rules;
using Salon.Rules.WheelSingle;

namespace Salon.Client.WheelSingle;

/// The target's board and chips, and what moves with its wheel: the arrow's glow and the ball.
public abstract class SingleChanceGameManager2 : OneWheelTable
{
    public const string BallRolling = "BallRolling";

    public BlinkEffect cursor = null!;
    public Animator ballRollingAnimation = null!;
    public Button leaveTable = null!;

    public override Board Board => SingleWheelRules.TargetBoard;

    public override int[] chipsAmount { get; } = [2, 5, 10, 50, 100, 500, 1000, 3000];

    /// The bonus of the last result.
    public int m_indexBonusResult { get; private set; }

    /// <summary>
    /// The second argument is the chip's place in chipsAmount, counted from 1, so array and methods
    /// must be changed together. Despite its name, this one adds a chip of 2.
    /// </summary>
    public void AddChip1() => AddChip(2, 1);

    public void AddChip5() => AddChip(5, 2);

    public void AddChip10() => AddChip(10, 3);

    public void AddChip50() => AddChip(50, 4);

    public void AddChip100() => AddChip(100, 5);

    public void AddChip500() => AddChip(500, 6);

    public void AddChip1000() => AddChip(1000, 7);

    public void AddChip3000() => AddChip(3000, 8);

    protected override void Turn(WheelResult result)
    {
        // Stored before the base turn, so that code run by it already finds the new bonus.
        m_indexBonusResult = result.Bonus;
        base.Turn(result);
        cursor.StopBlinkEffect();
        ballRollingAnimation.Speed = 1;
        ballRollingAnimation.Enabled = true;
        ballRollingAnimation.Play(BallRolling);
    }

    /// <summary>
    /// 3.25 seconds hold two lit spells of 1.5 with one gap of 0.25.
    /// </summary>
    protected override void blinkBetRegion(SpotLight? light) => light?.Blink(on: 1.5, off: 0.25, seconds: 3.25);

    /// <summary>
    /// Null for a bonus that has no entry in bonusStrings, so callers need no range check of their
    /// own.
    /// </summary>
    protected override int? PastBonus(int bonus) => bonus >= 0 && bonus < bonusStrings.Length ? bonus : null;
}
