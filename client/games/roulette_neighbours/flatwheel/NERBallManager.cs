/*
 * Turns a flat wheel towards NumberToStop by rotating its own node, while a separate Rotate
 * component turns the base circle. A click calls StartRotating, which runs Spin and sets the base
 * circle's flag. CheckFinalRotation turns until the number is in range and then hands over to
 * ToBall, which closes the gap and clears the flag. Angles are measured around wheelCentre.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.RouletteNeighbours;

/// A spinner for testing a flat wheel: any click starts it. No table uses it.
public sealed class NERBallManager : Component
{
    const float StepDegrees = 20;

    public Node wheelCentre = null!;
    public Node ball = null!;
    public Rotate baseCircle = null!;

    /// Named by their numbers.
    public Node[] childObjects = [];

    public float SpinningSpeed = 15;
    public float m_stopDuration;

    public int NumberToStop { get; set; }

    public void StartRotating()
    {
        StartRoutine(Spin());
        baseCircle.rotateBaseCircle = true;
    }

    /// Turns until the number is about a third of a turn from the ball, then closes in.
    public IEnumerator<Wait> CheckFinalRotation(float speed)
    {
        var toBall = DirectionOf(ball);
        // The cast drops the fraction, so the loop ends from 110 up to just under 129 degrees.
        while ((int)AngleTo(toBall) is < 110 or > 128)
        {
            Turn(StepDegrees, speed * Time.Delta);
            yield return Wait.Frame;
        }
        StartRoutine(ToBall());
    }

    public IEnumerator<Wait> ToBall()
    {
        var toBall = DirectionOf(ball);
        // Each frame takes a share of what is left, about 2.5% at 60 frames a second, so the turn
        // slows down and would never quite reach zero. The 0.05 degrees end it.
        for (var angle = AngleTo(toBall); angle > 0.05f; angle = AngleTo(toBall))
        {
            // The angle has no sign, yet this turn runs against Spin's. A number on the far side
            // first moves away past 180 degrees and then comes in.
            Turn(-angle, 1.5f * Time.Delta);
            yield return Wait.Frame;
        }
        baseCircle.rotateBaseCircle = false;
    }

    protected override void OnFrame()
    {
        if (Input.WentDown(MouseButton.Left))
            StartRotating();
    }

    IEnumerator<Wait> Spin()
    {
        var factor = SpinningSpeed;
        for (var elapsed = 0f; elapsed <= m_stopDuration; elapsed += Time.Delta)
        {
            Turn(StepDegrees, factor * Time.Delta);
            // Falls by one a second until it reaches about 5, so a start at 15 takes ten seconds
            // to get there.
            factor -= factor > 5 ? Time.Delta : 0;
            yield return Wait.Step;
        }
    }

    void Turn(float degrees, float share) => Node.Rotation = Maths.Turn(degrees * Math.Min(1, share), Vector3.UnitZ) * Node.Rotation;

    Vector3 DirectionOf(Node node) => Vector3.Normalize(node.Position - wheelCentre.Position);

    float AngleTo(Vector3 direction)
    {
        // First throws if no child bears the number as its name.
        var toNumber = DirectionOf(childObjects.First(number => number.Name == $"{NumberToStop}"));
        // Gives 0 to 180 degrees. Atan2 stays exact near both ends, where an arc cosine loses
        // precision.
        return float.RadiansToDegrees(MathF.Atan2(Vector3.Cross(toNumber, direction).Length(), Vector3.Dot(toNumber, direction)));
    }
}
