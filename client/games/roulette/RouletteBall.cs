using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Carries the ball round the wheel, releases it near the winning pocket, and keeps it moving until that pocket catches
/// it. This component is on the node that turns about the wheel's centre; the ball starts as a child of that node.
public abstract class RouletteBall : Component
{
    readonly Dictionary<string, Node> allNumbers = [];

    /// The initial angular velocity.
    public float _angularVelocity = -3;

    public SpinTuning Tuning = null!;

    /// Degrees that the released ball moves in each physics step.
    public float RotationSpeedWhileSlow = 2;

    public Node _ball = null!;
    public Node middle = null!;

    /// Its children are the pockets, named by their numbers.
    public Node innerWheel = null!;

    Vector3 home;
    Node? _basePos;
    RouletteCamera? closeCam;
    float rotSpeed;
    float mRunningTime;
    bool firstRotation = true;

    /// The number of the pocket in which the ball comes to rest.
    public int numberToStop { get; private set; }

    /// Whether the ball may leave the rim as soon as its pocket is near.
    public bool Ballfall { get; private set; }

    public bool IsCaught { get; private set; } = true;

    /// Whether the ball is still held above the wheel.
    public bool IsCarried => !IsCaught && Ball.Kinematic;

    /// The pocket in which the ball rests, or will rest.
    public Node? Pocket => _basePos;

    /// Degrees from one pocket to the next.
    public float PocketAngle => 360f / allNumbers.Count;

    Body Ball => _ball.Get<Body>()!;

    public void OnBallAddVelocity()
    {
        Ball.Kinematic = true;
        Node.LocalRotation = Quaternion.Identity;
        _ball.SetParent(Node, keepPlace: false);
        _ball.LocalPosition = home;
        _ball.LocalRotation = Quaternion.Identity;
        _ball.LocalScale = new(Tuning.BallScale);
        rotSpeed = RotationSpeedWhileSlow;
        mRunningTime = 0;
        Ballfall = false;
        IsCaught = false;

        var carrier = Node.Get<Body>()!;
        carrier.Kinematic = false;
        carrier.AngularVelocity = Vector3.Zero;
        carrier.AddTorque(-Vector3.UnitY * _angularVelocity * Tuning.TorqueFactor);
        StopRoutine(nameof(ReleaseLater));
        StartRoutine(ReleaseLater((firstRotation ? Tuning.FirstReleaseDelay : null) ?? Tuning.ReleaseDelay));
        firstRotation = false;
    }

    /// Throws if no pocket has the number.
    public virtual void SetPosition(int _numberToStop)
    {
        _basePos = allNumbers[_numberToStop.ToString()];
        numberToStop = _numberToStop;
        closeCam?.Follow(_basePos);
        Ball.RotationLocked = false;
    }

    /// Attaches the ball to the pocket, so that it turns with the wheel.
    public void RestIn(Node pocket)
    {
        IsCaught = true;
        Ballfall = false;
        rotSpeed = 0;
        Ball.Kinematic = true;
        Ball.RotationLocked = true;
        Node.Get<Body>()!.Kinematic = true;
        _ball.SetParent(pocket);
        _ball.Position = pocket.Position;
    }

    /// Called at the end of a spin: puts the ball in its pocket even if the pocket failed to catch it.
    public void RestAtLast()
    {
        if (!IsCaught && _basePos is not null)
            RestIn(_basePos);
    }

    protected override void OnCreate()
    {
        home = _ball.LocalPosition;
        foreach (var pocket in innerWheel.Children)
            allNumbers.Add(pocket.Name, pocket);
        closeCam = Find.ByName("GameLogic")?.Get<RouletteCamera>();
    }

    protected override void OnStep()
    {
        if (Ballfall && _basePos is not null && Vector3.Distance(_basePos.Position, _ball.Position) <= Tuning.ReleaseDistance)
            Ball.Kinematic = false;
        if (Ball.Kinematic)
            return;
        _ball.TurnAbout(middle.Position, -Vector3.UnitY, rotSpeed * Tuning.OrbitShare);
        StayOnWheel(_basePos!.Position.Y);
    }

    void StayOnWheel(float floor)
    {
        if (_ball.Position.Y >= floor)
            return;
        _ball.Position = _ball.Position with { Y = floor };
        Ball.Velocity = Vector3.Zero;
    }

    IEnumerator<Wait> ReleaseLater(float _releaseDelay)
    {
        while (mRunningTime <= _releaseDelay)
        {
            mRunningTime += Time.Delta;
            yield return Wait.Frame;
        }
        Ballfall = true;
    }
}
