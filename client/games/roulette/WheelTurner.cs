/*
 * Runs a spin as two routines in a row. StartRotating launches Rotate, which turns the node until
 * the ball enters the trigger or the time is up, and that starts FinalRotation, which eases out
 * the last turn and calls OnStop. SetResult only stores the number, so it has to come before
 * OnStop shows it. OnFrame turns the centre piece separately while KeepRotating is set.
 */
using System.Numerics;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Turns the wheel: fast until the ball has fallen in, then more slowly until it stops and shows the result.
public abstract class WheelTurner : Component
{
    /// In degrees.
    public const float LastTurn = 150;

    const float DegreesAtSpeedOne = 20;
    const float SlowestSpeed = 4;
    /// <summary>
    /// From the initial 20, the speed takes (20 - 4) / 2 = 8 seconds to fall to the slowest.
    /// </summary>
    const float SpeedLostASecond = 2;
    const float LongestSpin = 8;

    public float speed = 20;
    public SpinTuning Tuning = null!;

    protected int wheelResult1;
    protected RouletteTable gameLogic = null!;
    protected RouletteResults results = null!;

    /// Whether the ball has fallen in. The last turn waits for it.
    bool bHasBallCollider;
    RouletteBall ball = null!;
    Node? m_gMiddlewheel;
    float middleTurned;

    public bool bIsWheelStop { get; private set; }

    /// Whether the centre piece is turning. It keeps turning between two spins.
    public abstract bool KeepRotating { get; set; }

    public void StartRotating()
    {
        bIsWheelStop = false;
        bHasBallCollider = false;
        // Either routine may still be running from an earlier spin, and would turn the wheel as
        // well as the new one.
        StopRoutine(nameof(Rotate));
        StopRoutine(nameof(FinalRotation));
        StartRoutine(Rotate());
    }

    public void SetResult(int num) => wheelResult1 = num;

    protected override void OnStart()
    {
        gameLogic = Find.ByTag("GameController")!.Get<RouletteTable>()!;
        results = Find.ByType<RouletteResults>()!;
        ball = Find.ByType<RouletteBall>()!;
        m_gMiddlewheel = Find.ByName("Object004");
    }

    /// <summary>
    /// The flag is static in the generic subclass and outlives this component, so it is cleared
    /// here.
    /// </summary>
    protected override void OnDestroy() => KeepRotating = false;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Node.Tag == "Player")
            bHasBallCollider = true;
    }

    protected override void OnFrame()
    {
        if (!KeepRotating)
            return;
        middleTurned = (middleTurned + Tuning.MiddleDegreesASecond * Time.Delta) % 360;
        m_gMiddlewheel?.LocalRotation = Maths.Turn(middleTurned, Vector3.UnitY);
    }

    protected virtual void OnStop()
    {
        results.ShowNumber(wheelResult1);
        gameLogic.CheckIfWheelHasStop();
    }

    IEnumerator<Wait> Rotate()
    {
        for (var elapsed = 0f; !bHasBallCollider && elapsed < LongestSpin; elapsed += Time.Delta)
        {
            // Min keeps a long frame to 20 degrees. At speed 20, a frame of 0.02 seconds turns 20
            // * 0.4 = 8.
            Turn(DegreesAtSpeedOne * Math.Min(1, speed * Time.Delta));
            speed = Math.Max(speed - SpeedLostASecond * Time.Delta, SlowestSpeed);
            yield return Wait.Frame;
        }
        StartRoutine(FinalRotation());
    }

    IEnumerator<Wait> FinalRotation()
    {
        var left = LastTurn;
        for (var elapsed = 0f; elapsed <= Tuning.LastTurnSeconds; elapsed += Time.Delta)
        {
            // Each frame takes a share of what is left: with a share of 0.1, first 15 degrees,
            // then 13.5. The loop ends by time, and any remainder is not turned.
            var turn = left * Math.Min(1, Tuning.LastTurnEasing * Time.Delta);
            Turn(turn);
            left -= turn;
            KeepRotating = true;
            yield return Wait.Frame;
        }
        speed = Tuning.SpeedAfterStop;
        bIsWheelStop = true;
        ball.RestAtLast();
        OnStop();
    }

    void Turn(float degrees) => Node.Rotation = Maths.Turn(degrees, Vector3.UnitY) * Node.Rotation;
}

/// Gives each kind of wheel its own switch for the centre piece.
public abstract class WheelTurner<TSelf> : WheelTurner where TSelf : WheelTurner<TSelf>
{
    /// <summary>
    /// A generic class has one such field for each TSelf, so wheels of one kind share it and other
    /// kinds don't.
    /// </summary>
    static bool m_bkeepRotating;

    static WheelTurner() => Statics.OnReset(() => m_bkeepRotating = false);

    public override bool KeepRotating { get => m_bkeepRotating; set => m_bkeepRotating = value; }
}
