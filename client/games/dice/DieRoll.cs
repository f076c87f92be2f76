using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Dice;

/// Turns a die: it tumbles about two axes at once, and runs out on the face that the house has told.
public abstract class DieRoll : Component
{
    public const float Seconds = 2;

    const float DegreesPerSecond = 1000;

    /// Shares of the roll: until then it keeps its speed, and from then on it lies.
    const float SlowsFrom = 0.45f, LiesFrom = 0.92f;

    public float rollSpeed = 1;

    public abstract DieKind Kind { get; }

    /// May be set while it rolls.
    public int Result { get; set; }

    public bool isRolling { get; private set; }

    /// How much of the roll is over; 1 while it lies.
    public float Progress { get; private set; } = 1;

    public void StartRolling(Vector3 pan, Vector3 tilt)
    {
        isRolling = true;
        StopRoutine(nameof(Roll));
        StartRoutine(Roll(pan + tilt));
    }

    protected virtual void OnRest()
    {
    }

    IEnumerator<Wait> Roll(Vector3 axis)
    {
        var whole = DegreesPerSecond * rollSpeed * axis.Length() * Seconds;
        var from = Maths.Turn(whole * StillToTurn(0), axis) * Node.LocalRotation;
        for (Progress = 0; Progress < 1; Progress += Time.Delta / Seconds)
        {
            // While it is too fast to be read, it steers for its face.
            var aim = Quaternion.Slerp(from, Kind.Showing(Result), Math.Min(1, Progress / SlowsFrom));
            Node.LocalRotation = Maths.Turn(-whole * StillToTurn(Progress), axis) * aim;
            yield return Wait.Frame;
        }
        Progress = 1;
        Node.LocalRotation = Kind.Showing(Result);
        isRolling = false;
        OnRest();
    }

    /// As a share of what a whole roll at full speed would turn.
    static float StillToTurn(float progress)
    {
        const float slowing = LiesFrom - SlowsFrom;
        var left = Math.Max(0, LiesFrom - progress);
        return left > slowing ? left - slowing / 2 : left * left / (2 * slowing);
    }
}
