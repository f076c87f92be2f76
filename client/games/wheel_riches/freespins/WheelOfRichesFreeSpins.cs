using System.Numerics;
using Salon.Engine;

namespace Salon.Client.WheelRiches;

/// The small wheel that shows how many free spins the house has granted.
public sealed class WheelOfRichesFreeSpins : Component
{
    const float DegreesPerSpeed = 20, SpeedLost = 5, Crawl = 1, ShortestWay = 120;
    const double ShowSeconds = 2;

    readonly Dictionary<string, List<Node>> dictNumbers = [];
    Quaternion initRotation;
    float angle;

    public float spinningSpeed = 15;

    /// Its children are the segments, clockwise from the top, each named after its count.
    public Node NumberPositions = null!;

    public WheelOfRichesFreeSpinsLogic freespinsLogic = null!;
    public WheelofRichesFSCursorDetection cursor = null!;

    public int SpinsCount { get; set; }

    /// Whether the wheel is slowing down.
    public bool StopRotation { get; private set; }

    /// Whether the pointer has reached the chosen segment.
    public bool ShowResult { get; set; }

    public Node? postoStop { get; private set; }

    public bool Has(int count) => NumberPositions.Child($"{count}") is not null;

    public void StartRotating() => StartRoutine(RotateWheel());

    protected override void OnCreate()
    {
        foreach (var segments in NumberPositions.Children.GroupBy(segment => segment.Name))
            dictNumbers[segments.Key] = [.. segments];
        initRotation = Node.LocalRotation;
    }

    IEnumerator<Wait> RotateWheel()
    {
        freespinsLogic.PlaySound();
        StopRotation = ShowResult = false;
        var speed = spinningSpeed;
        while (speed >= spinningSpeed - SpeedLost)
        {
            speed -= Time.Delta;
            TurnTo(angle + speed * DegreesPerSpeed * Time.Delta);
            yield return Wait.Frame;
        }
        StopRotation = true;
        StartRoutine(FinalRotation(speed));
    }

    /// Slows down evenly, so that the wheel is barely moving when the chosen segment reaches the pointer.
    IEnumerator<Wait> FinalRotation(float speed)
    {
        var segments = dictNumbers[$"{SpinsCount}"];
        postoStop = segments[Random.Shared.Next(segments.Count)];
        var start = angle % 360;
        var way = (720 - postoStop.Index * 360f / NumberPositions.Children.Count - start) % 360;
        if (way < ShortestWay)
            way += 360;
        var (first, last) = (speed * DegreesPerSpeed, Crawl * DegreesPerSpeed);
        var seconds = 2 * way / (first + last);
        for (var passed = 0f; passed < seconds; passed += Time.Delta)
        {
            TurnTo(start + passed * (first + (last - first) * passed / seconds / 2));
            yield return Wait.Frame;
        }
        TurnTo(start + way);
        cursor.Meet(postoStop);
        freespinsLogic.StopSound();
        yield return Wait.Seconds(ShowSeconds);
        freespinsLogic.CheckIfFreeSpinWheelHasStop();
    }

    /// Called between two uses, while the wheel is hidden.
    public void Rewind() => TurnTo(0);

    void TurnTo(float degrees)
    {
        angle = degrees;
        Node.LocalRotation = initRotation * Maths.Turn(degrees % 360, -Vector3.UnitZ);
    }
}
