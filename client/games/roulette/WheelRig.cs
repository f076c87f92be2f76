using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// Makes a wheel turn and a ball fall. The wheel's outer radius is 1, its centre is the origin, and y points up.
public sealed record WheelRig(WheelTurner Turner, RouletteBall Carrier, BallFlight Flight)
{
    // The physical ball is carried just above the pockets. The ball that the player sees runs along the rim meanwhile.
    const float CarriedRadius = 0.5f;
    const float CarriedHeight = 0.1f;

    /// root: doesn't turn and isn't scaled. rotor: the part that turns. ivory: the ball that the player sees.
    public static WheelRig Build<TWheel, TBall, TPocket>(WheelPlan plan, Node root, Node rotor, Node ivory, SpinTuning tuning)
        where TWheel : WheelTurner, new()
        where TBall : RouletteBall, new()
        where TPocket : RoulettePocket, new()
    {
        rotor.Add<CylinderCollider>(volume =>
        {
            volume.Radius = 0.6f;
            volume.Height = 0.1f;
            volume.Center = new(0, -0.02f, 0);
        });
        var turner = rotor.Add<TWheel>(turner => turner.Tuning = tuning);
        var pockets = new Node("Pockets", rotor);
        for (var i = 0; i < plan.Pockets.Count; i++)
            AddPocket<TPocket>(pockets, $"{plan.Pockets[i].Number}", i * plan.DegreesPerPocket);

        var carrier = new Node("BallCarrier", root);
        carrier.Add<Body>(body => body.UsesGravity = false);
        var ball = AddBall(carrier, tuning.BallScale);
        var mover = carrier.Add<TBall>(mover =>
        {
            mover._ball = ball;
            mover.middle = root;
            mover.innerWheel = pockets;
            mover._angularVelocity = 400 / tuning.TorqueFactor;
            mover.Tuning = tuning;
        });
        var flight = ivory.Add<BallFlight>(flight => flight.Ball = mover);
        ivory.Add<BallSounds>();
        return new WheelRig(turner, mover, flight);
    }

    /// clockwise: the angle from the far side, in degrees.
    static void AddPocket<TPocket>(Node pockets, string label, float clockwise) where TPocket : RoulettePocket, new()
    {
        var pocket = new Node(label, pockets)
        {
            LocalPosition = RouletteWheel.BallAt(RouletteWheel.PocketRadius, clockwise),
            LocalRotation = Maths.Turn(-clockwise, Vector3.UnitY),
        };
        pocket.Add<BoxCollider>(volume => volume.Size = new(0.06f, 0.1f, 0.2f));
        pocket.Add<TPocket>();
    }

    static Node AddBall(Node carrier, float scale)
    {
        var ball = new Node("Ball", carrier)
        {
            Tag = "Player",
            LocalPosition = new(0, CarriedHeight, -CarriedRadius),
            LocalScale = new(scale),
        };
        ball.Add<Body>(body => body.Kinematic = true);
        ball.Add<SphereCollider>(volume => volume.Radius = RouletteWheel.BallRadius / scale);
        return ball;
    }
}
