using System.Globalization;
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Wheel;

/// Turns its node: freely for a while, then on until the number is about a third of a turn from the pointer, then ever more
/// slowly until the number is under the pointer. Long frames are processed in short slices, so the wheel moves the same at
/// any frame rate, and each callback comes once per spin.
public abstract class WheelSpin : Component
{
    const double LongestSlice = 1 / 120.0, DegreesPerSpeed = 20, HandOverFrom = 110, HandOverBelow = 129;

    readonly Dictionary<int, double> allNumbers = [];
    double pointerAt, speed, unspent;
    Routine? turning;

    public float SpinningSpeed = 15;

    /// Seconds of the free turn.
    public float m_stopDuration = 3;

    /// Children of the wheel, each named after its number and placed in the direction of its field.
    public Node[] childObjects = [];

    /// The wheel's centre and a point on the pointer. If they aren't set, the pointer is straight above the wheel.
    public Node? BasePosition, StopPosition;

    /// Found by its tag unless the scene sets it.
    public WheelTable gameLogic = null!;

    /// The number to stop at. It may still change until the wheel settles.
    public int NumberToStop { get; set; }

    /// While true, the wheel keeps turning and doesn't look for its number: for wheels that start before the house has answered.
    public bool AwaitsNumber { get; set; }

    /// Degrees turned clockwise since the scene opened.
    public double Angle { get; private set; }

    public bool IsTurning => turning is { IsRunning: true };

    /// The number whose field is nearest to the pointer.
    public int NumberAtPointer => allNumbers.Keys.MinBy(Remaining);

    protected abstract SpinPlan Plan { get; }

    /// Returns the degrees between a number and the pointer, measured the shorter way round.
    public double Remaining(int number) => Math.Abs(Math.IEEERemainder(allNumbers[number] + Angle - pointerAt, 360));

    /// Starts a spin. One that is still running ends without its callbacks.
    public void StartRotating()
    {
        Halt();
        turning = StartRoutine(Turn());
    }

    /// Stops the wheel at once, without any callback.
    public void Halt() => StopRoutine(turning);

    /// Called when the free turn is over.
    protected virtual void OnFreeEnd() => gameLogic.StopUpdatingBonus();

    /// Called when the wheel begins to settle.
    protected virtual void OnHandOver() { }

    protected virtual void OnNear() { }

    protected virtual void OnStop() => gameLogic.CheckIfWheelHasStop();

    protected override void OnCreate()
    {
        gameLogic ??= Find.ByTag("GameController")?.Get<WheelTable>()!;
        foreach (var child in childObjects)
            allNumbers[int.Parse(child.Name, CultureInfo.InvariantCulture)] = Bearing(Node.ToLocal(child.Position));
        if (BasePosition is not null && StopPosition is not null)
            pointerAt = Bearing(Node.ToLocal(StopPosition.Position) - Node.ToLocal(BasePosition.Position));
    }

    IEnumerator<Wait> Turn()
    {
        unspent = 0;
        foreach (var slice in Rotate().Concat(CheckFinalRotation()).Concat(ToBall()))
        {
            if (slice)
                continue;
            Pose();
            yield return Wait.Frame;
            unspent = Time.Delta;
        }
        Pose();
    }

    /// Each phase yields true after a slice of its work, and false when the frame's time is used up.
    IEnumerable<bool> Rotate()
    {
        speed = SpinningSpeed;
        for (double elapsed = 0; elapsed <= m_stopDuration;)
        {
            var seconds = TakeSlice();
            Angle += Plan.Sense * DegreesPerSpeed * speed * seconds;
            elapsed += seconds;
            if (speed > Plan.Slowest)
                speed -= Plan.SpeedLost * seconds;
            yield return unspent > 0;
        }
        OnFreeEnd();
    }

    IEnumerable<bool> CheckFinalRotation()
    {
        while (AwaitsNumber || Remaining(NumberToStop) is < HandOverFrom or >= HandOverBelow)
        {
            Angle += Plan.Sense * DegreesPerSpeed * speed * TakeSlice();
            yield return unspent > 0;
        }
        OnHandOver();
    }

    IEnumerable<bool> ToBall()
    {
        var number = NumberToStop;
        foreach (var (degrees, call) in new (float, Action)[] { (Plan.NearAt, OnNear), (Plan.StopsAt, OnStop), (SpinPlan.Rest, () => { }) })
        {
            while (Remaining(number) > degrees)
            {
                var (share, half) = (Plan.SettleRate * TakeSlice(), double.DegreesToRadians(Remaining(number)) / 2);
                Angle += Plan.Sense * 2 * double.RadiansToDegrees(Math.Atan2(share * Math.Sin(half), 1 - share + share * Math.Cos(half)));
                yield return unspent > 0;
            }
            call();
        }
    }

    double TakeSlice()
    {
        var seconds = Math.Min(unspent, LongestSlice);
        unspent -= seconds;
        return seconds;
    }

    void Pose() => Node.LocalRotation = Maths.Turn((float)(Angle % 360), -Vector3.UnitZ);

    /// Returns the direction in degrees, clockwise from the top.
    static double Bearing(Vector3 way) => double.RadiansToDegrees(Math.Atan2(way.X, way.Y));
}
