using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Dice;

/// Turns a die: it tumbles about two axes at once, and stops on the face that the house has sent.
public abstract class DieRoll : Component
{
    public const float Seconds = 2;

    const float DegreesPerSecond = 1000;

    /// Fractions of the roll: the die keeps its speed until the first, and is at rest from the second.
    const float SlowsFrom = 0.45f, RestsFrom = 0.92f;

    public float rollSpeed = 1;

    public abstract DieKind Kind { get; }

    /// The face on which the die stops. May be set during the roll.
    public int Result { get; set; }

    public bool isRolling { get; private set; }

    /// The fraction of the roll that is over; 1 while the die is at rest.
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
            // While it turns too fast to be read, it is steered towards its face.
            var aim = Quaternion.Slerp(from, Kind.Showing(Result), Math.Min(1, Progress / SlowsFrom));
            Node.LocalRotation = Maths.Turn(-whole * StillToTurn(Progress), axis) * aim;
            yield return Wait.Frame;
        }
        Progress = 1;
        Node.LocalRotation = Kind.Showing(Result);
        isRolling = false;
        OnRest();
    }

    /// Returns how far the die has still to turn, as a fraction of a whole roll at full speed.
    static float StillToTurn(float progress)
    {
        const float slowing = RestsFrom - SlowsFrom;
        var left = Math.Max(0, RestsFrom - progress);
        return left > slowing ? left - slowing / 2 : left * left / (2 * slowing);
    }
}
