using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Roulette;

/// The ball as one sees it: round the rim, down over the frets and into the pocket of the result, always in time.
public sealed class BallFlight : Component
{
    const float RiseSeconds = 0.5f;
    const float FallSeconds = 2.2f;

    // Shares of the fall: along the rim, down the slope, and over the frets.
    const float LeavesRim = 0.3f;
    const float ReachesFrets = 0.6f;

    const float HighestHop = 0.07f;
    const float LowestHop = 0.03f;
    const float SpeedOnRim = -460;
    const float SpeedOfWheel = 225;

    /// The ball's middle on its way down the wood: radius and height.
    static readonly Vector2[] descent =
    [
        new(WheelRig.RimRadius, WheelRig.RimHeight), new(0.843f, 0.132f), new(0.64f, 0.062f), new(0.604f, 0.048f),
        new(0.512f, 0.026f), new(WheelRig.PocketRadius, WheelRig.PocketHeight),
    ];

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

    /// Degrees to go until the pocket, seen from the turning wheel.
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

    /// From where it lies it is thrown in, and soon runs with the ball that is carried over the pockets.
    void BeginRise()
    {
        Enter(Stages.Rising);
        lay = Node.LocalPosition;
        way = MathF.IEEERemainder(WheelRig.AngleOf(Node.LocalPosition) - AngleOf(Ball._ball), 360);
    }

    void Rise() => Run(Math.Min(1, elapsed / RiseSeconds));

    void Run(float outwards)
    {
        var height = Maths.Lerp(lay.Y, WheelRig.RimHeight, Ease.OutQuad.At(outwards));
        var radius = Maths.Lerp(new Vector2(lay.X, lay.Z).Length(), WheelRig.RimRadius, outwards);
        var behind = way * (1 - Ease.InOutQuad.At(outwards));
        Node.LocalPosition = WheelRig.Place(AngleOf(Ball._ball) + behind, radius, height);
    }

    /// Chooses the number of rounds that fits the ball's speed best.
    void BeginFall()
    {
        Enter(Stages.Falling);
        const float relativeSpeed = SpeedOfWheel - SpeedOnRim;
        const float natural = relativeSpeed * FallSeconds / 2;
        var first = AngleOf(Ball._ball) - AngleOf(Ball.Pocket!);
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
        var radius = Maths.Lerp(WheelRig.RimRadius, WheelRig.PocketRadius, slope * slope);
        var height = HeightAt(radius);
        if (share > ReachesFrets)
            height += Hop((share - ReachesFrets) / (1 - ReachesFrets));
        Node.LocalPosition = WheelRig.Place(AngleOf(Ball.Pocket!) + Ahead, radius, height);
    }

    static float HeightAt(float radius)
    {
        for (var i = 1; i < descent.Length; i++)
        {
            var (from, to) = (descent[i - 1], descent[i]);
            if (radius >= to.X)
                return Maths.Lerp(to.Y, from.Y, (radius - to.X) / (from.X - to.X));
        }
        return descent[^1].Y;
    }

    /// Over each fret the ball rises, in each pocket it touches the ground.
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

    float AngleOf(Node node) => WheelRig.AngleOf(InWorld(node));

    Vector3 InWorld(Node node) => Node.Parent!.ToLocal(node.Position);
}
