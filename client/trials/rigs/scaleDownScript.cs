/*
 * Slows a spin in two phases and shrinks the rig's node so that the ball moves inwards.
 * SpiralBallInwards starts a routine that waits, scales the node, starts the sound and raises
 * startSlowingDown, after which OnFrame lowers the speed of ball and wheel together. A finished
 * phase clears its own flag and raises a measuring flag on ballManager. The second phase runs
 * while startSuperSlowDown is up, which this class clears but does not raise, and starts from the
 * speed the first one left in lerpedSpeed.
 */
using System.Numerics;
using Salon.Client.RouletteNeighbours;
using Salon.Engine;

namespace Salon.Client.Trials;

/// Moves the rig's ball inwards, and slows down ball and wheel in two phases.
public sealed class scaleDownScript : Component
{
    public TestScript ballManager = null!;
    public Rotate innerCircleManager = null!;

    /// Its node has the spin's sound.
    public NERGameLogicTimer? gameLogicTimer;

    public float desiredDuration = 4.5f, slowDesiredDuration = 1, totalDesiredDuration = 13;
    public bool startSlowingDown, startSuperSlowDown;

    float elapsedTime, slowPhaseelapsedTime, lerpedSpeed;

    public void SpiralBallInwards() => StartRoutine(Spiral());

    public void Reset()
    {
        // Stopping the routine first keeps a waiting Spiral from raising startSlowingDown after
        // the reset.
        StopRoutines();
        Tweens.Kill(Node);
        Node.ScaleTo(new Vector3(1.3f, 1.3f, 1), 1);
        Node.LocalRotation = Quaternion.Identity;
        innerCircleManager.innerCircleSpeed = 800;
        elapsedTime = slowPhaseelapsedTime = lerpedSpeed = 0;
    }

    protected override void OnFrame()
    {
        if (startSlowingDown)
        {
            var percentageComplete = (elapsedTime += Time.Delta) / desiredDuration;
            SetSpeeds(lerpedSpeed = Maths.Lerp(800, 50, percentageComplete));
            // Rounding lets about 0.675 pass, so the phase ends after some 3.04 s of the 4.5, at a
            // speed near 294 and not at 50.
            if (MathF.Round(percentageComplete, 2) >= 0.68f)
            {
                Log.Info("elapsed1");
                (ballManager.startMeasuring, startSlowingDown) = (true, false);
            }
        }
        if (startSuperSlowDown)
        {
            var slowPhasePercentageComplete = (slowPhaseelapsedTime += Time.Delta) / slowDesiredDuration;
            SetSpeeds(Maths.Lerp(lerpedSpeed, 35, slowPhasePercentageComplete));
            if (MathF.Round(slowPhasePercentageComplete, 2) >= 0.98f)
            {
                Log.Info("elapsed4 ");
                (ballManager.startSlowPhaseMeasuring, startSuperSlowDown) = (true, false);
            }
        }
    }

    void SetSpeeds(float speed) => ballManager.speed = innerCircleManager.innerCircleSpeed = speed;

    internal IEnumerator<Wait> Spiral()
    {
        yield return Wait.Seconds(0.75);
        Tweens.Kill(Node);
        Node.ScaleTo(0.78f, 0.75);
        if (gameLogicTimer?.Node.Get<AudioSource>() is { } sound)
        {
            sound.Play();
            sound.Loop = true;
        }
        startSlowingDown = true;
        yield return Wait.Seconds(totalDesiredDuration);
        yield return Wait.Frame;
        // If the second phase is still running 13 s after the slowdown began, its measuring is
        // started without waiting for the 0.98 mark.
        if (startSuperSlowDown)
            ballManager.startSlowPhaseMeasuring = true;
    }
}
