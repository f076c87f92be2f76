using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// The ball that the player sees: it runs round the rim, down over the frets and into the winning pocket, always in time.
public sealed class BallFlight : Component
{
    const float RiseSeconds = 0.5f;

    /// How long the ball rests in its pocket before the wheel stops.
    const float RestSeconds = 0.8f;

    // Fractions of the fall: along the rim, down the slope, and over the frets.
    const float LeavesRim = 0.3f;
    const float ReachesFrets = 0.6f;

    const float HighestHop = 0.07f;
    const float LowestHop = 0.03f;
    // Degrees a second, clockwise. The wheel turns the other way.
    const float SpeedOnRim = 460;

    enum Stages { Resting, Rising, Falling }

    Stages stage;
    float elapsed;
    float way;
    float easing;
    float fret;
    Vector3 lay;

    public RouletteBall Ball = null!;

    public Signal LeftRim { get; } = new();
    public Signal HitFret { get; } = new();
    public Signal CameToRest { get; } = new();

    /// From 0, at rest, to 1 on the rim.
    public float Pace => stage switch
    {
        Stages.Rising => Math.Min(1, elapsed / RiseSeconds),
        Stages.Falling => Math.Max(0, 1 - elapsed / FallSeconds),
        _ => 0,
    };

    float FallSeconds => Ball.Tuning.LastTurnSeconds - RestSeconds;

    /// Degrees left to the pocket, relative to the turning wheel.
    float Ahead => way * MathF.Pow(1 - elapsed / FallSeconds, easing);

    protected override void OnLateFrame()
    {
        elapsed += Time.Delta;
        switch (stage)
        {
            case Stages.Resting when Ball.IsCarried:
                BeginRise();
                Rise();
                break;
            case Stages.Rising when Ball.IsCarried:
                Rise();
                break;
            case Stages.Rising:
                BeginFall();
                Fall();
                break;
            case Stages.Falling when elapsed < FallSeconds:
                Fall();
                break;
            case Stages.Falling:
                Enter(Stages.Resting);
                CameToRest.Invoke();
                Rest();
                break;
            default:
                Rest();
                break;
        }
    }

    void Enter(Stages next)
    {
        stage = next;
        elapsed = 0;
    }

    void Rest()
    {
        if (Ball.Pocket is { } pocket)
            Node.LocalPosition = InWorld(pocket);
        else
            Run(1);
    }

    /// Throws the ball in from where it rests. It soon moves with the physical ball, which is carried above the pockets.
    void BeginRise()
    {
        Enter(Stages.Rising);
        lay = Node.LocalPosition;
        way = MathF.IEEERemainder(Clockwise(lay) - Clockwise(Ball._ball), 360);
    }

    void Rise() => Run(Math.Min(1, elapsed / RiseSeconds));

    void Run(float outwards)
    {
        var radius = Maths.Lerp(new Vector2(lay.X, lay.Z).Length(), RouletteWheel.TrackRadius, outwards);
        var behind = way * (1 - Ease.InOutQuad.At(outwards));
        var place = RouletteWheel.BallAt(radius, Clockwise(Ball._ball) + behind);
        Node.LocalPosition = place with { Y = Math.Max(place.Y, Maths.Lerp(lay.Y, RimHeight, Ease.OutQuad.At(outwards))) };
    }

    /// Chooses the number of turns that fits the ball's speed best.
    void BeginFall()
    {
        Enter(Stages.Falling);
        var relativeSpeed = SpeedOnRim + WheelTurner.LastTurn * Ball.Tuning.LastTurnEasing;
        var natural = relativeSpeed * FallSeconds / 2;
        var first = Clockwise(Ball.Pocket!) - Clockwise(Ball._ball);
        way = first + 360 * MathF.Round((natural - first) / 360);
        easing = relativeSpeed * FallSeconds / way;
        fret = float.MaxValue;
    }

    void Fall()
    {
        var before = (elapsed - Time.Delta) / FallSeconds;
        var share = elapsed / FallSeconds;
        if (before < LeavesRim && share >= LeavesRim)
            LeftRim.Invoke();
        var slope = Math.Clamp((share - LeavesRim) / (ReachesFrets - LeavesRim), 0, 1);
        var radius = Maths.Lerp(RouletteWheel.TrackRadius, RouletteWheel.PocketRadius, slope * slope);
        var place = RouletteWheel.BallAt(radius, Clockwise(Ball.Pocket!) - Ahead);
        if (share > ReachesFrets)
            place.Y += Hop((share - ReachesFrets) / (1 - ReachesFrets));
        Node.LocalPosition = place;
    }

    /// The ball rises over each fret and touches the ground in each pocket.
    float Hop(float share)
    {
        var pocketsAhead = Ahead / Ball.PocketAngle;
        if (MathF.Round(pocketsAhead) < fret)
        {
            fret = MathF.Round(pocketsAhead);
            HitFret.Invoke();
        }
        return Maths.Lerp(HighestHop, LowestHop, share) * MathF.Abs(MathF.Sin(pocketsAhead * MathF.PI));
    }

    static float RimHeight => RouletteWheel.BallAt(RouletteWheel.TrackRadius, 0).Y;

    float Clockwise(Node node) => Clockwise(InWorld(node));

    /// Degrees from the far side, as seen from above.
    static float Clockwise(Vector3 place) => MathF.Atan2(place.X, -place.Z) / Maths.DegreesToRadians;

    Vector3 InWorld(Node node) => Node.Parent!.ToLocal(node.Position);
}
