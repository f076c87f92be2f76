using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// The moving parts of a wheel, without their looks. The wheel's radius is one unit, its middle the world's origin.
public sealed record WheelRig(Node Wheel, Node Middle, RouletteWheel Turner, RouletteBall Carrier, BallFlight Ivory)
{
    public const float RimRadius = 0.885f;
    public const float RimHeight = 0.134f;
    public const float PocketRadius = 0.45f;
    public const float PocketHeight = -0.016f;
    public const float BallRadius = 0.026f;

    // The ball proper is carried closely over the pockets. What one sees runs along the rim meanwhile.
    const float CarriedRadius = 0.5f;
    const float CarriedHeight = 0.1f;
    const float CarriedScale = 0.4f;

    /// The pockets in the order in which they lie on the wheel, against the clock's sense.
    public static readonly int[] SingleZero =
    [
        0, 32, 15, 19, 4, 21, 2, 25, 17, 34, 6, 27, 13, 36, 11, 30, 8, 23, 10,
        5, 24, 16, 33, 1, 20, 14, 31, 9, 22, 18, 29, 7, 28, 12, 35, 3, 26,
    ];

    public static WheelRig Build<TWheel, TBall, TPocket>(Node world, int[] numbers, float secondsOnRim)
        where TWheel : RouletteWheel, new()
        where TBall : RouletteBall, new()
        where TPocket : RoulettePocket, new()
    {
        var wheel = new Node("Wheel", world);
        wheel.Add<CylinderCollider>(volume =>
        {
            volume.Radius = 0.6f;
            volume.Height = 0.1f;
            volume.Center = new(0, -0.02f, 0);
        });
        var turner = wheel.Add<TWheel>();
        var middle = new Node("Object004", wheel);

        var pockets = new Node("Pockets", wheel);
        for (var i = 0; i < numbers.Length; i++)
            AddPocket<TPocket>(pockets, numbers[i], i / (float)numbers.Length);

        var carrier = new Node("BallCarrier", world);
        carrier.Add<Body>(body => body.UsesGravity = false);
        var ball = AddBall(carrier);
        var mover = carrier.Add<TBall>(mover =>
        {
            mover._ball = ball;
            mover.middle = world;
            mover.innerWheel = pockets;
            mover._angularVelocity = 400;
            mover._releaseDelay = secondsOnRim;
        });
        var ivory = new Node("Ivory", world).Add<BallFlight>(flight => flight.Ball = mover);
        return new WheelRig(wheel, middle, turner, mover, ivory);
    }

    static void AddPocket<TPocket>(Node pockets, int number, float turn) where TPocket : RoulettePocket, new()
    {
        var pocket = new Node(number.ToString(), pockets)
        {
            LocalPosition = Place(turn * 360, PocketRadius, PocketHeight),
            LocalRotation = Maths.Turn(turn * 360, Vector3.UnitY),
        };
        pocket.Add<BoxCollider>(volume => volume.Size = new(0.2f, 0.1f, 0.06f));
        pocket.Add<TPocket>();
    }

    static Node AddBall(Node carrier)
    {
        var ball = new Node("Ball", carrier)
        {
            Tag = "Player",
            LocalPosition = Place(0, CarriedRadius, CarriedHeight),
            LocalScale = new(CarriedScale),
        };
        ball.Add<Body>(body => body.Kinematic = true);
        ball.Add<SphereCollider>(volume => volume.Radius = BallRadius / CarriedScale);
        return ball;
    }

    /// A place by its angle about the middle, in degrees from the x axis in the sense in which the wheel turns.
    public static Vector3 Place(float angle, float radius, float height)
    {
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        return new(radius * cos, height, -radius * sin);
    }

    public static float AngleOf(Vector3 place) => MathF.Atan2(-place.Z, place.X) / Maths.DegreesToRadians;
}
