using System.Collections.Concurrent;
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Art;

/// A roulette wheel made of nodes: a static bowl, a rotor to turn and a ball to move. Its outer
/// radius is 1, and it is in the x-z plane, with y up. The first pocket is centred on the far side, at -z.
public sealed class RouletteWheel
{
    public const float BallRadius = WheelProfiles.BallRadius;

    static readonly ConcurrentDictionary<Vector3, Lazy<LightMap>> lights = new();

    public RouletteWheel(WheelPlan plan, Node? parent = null)
    {
        Plan = plan;
        Root = new("Wheel", parent);
        Bowl = new("Bowl", Root);
        Rotor = new("Rotor", Root);
        Turret = new("Object004", Rotor);
        Ball = new("Ball", Root);

        var parts = WheelParts.Of(plan);
        foreach (var part in parts.Bowl)
            Add(Bowl, part).Still = true;
        foreach (var part in parts.Rotor)
            Add(Rotor, part);
        Add(Turret, WheelParts.Turret);
        Add(Ball, WheelParts.Ball).ShadowRadius = BallRadius;
        Ball.LocalPosition = BallAt(TrackRadius, 0);
    }

    public WheelPlan Plan { get; }
    public Node Root { get; }
    public Node Bowl { get; }
    public Node Rotor { get; }

    /// The centre piece. It is on the rotor and can be turned separately.
    public Node Turret { get; }

    public Node Ball { get; }

    /// The ball's radius on the track, and in a pocket.
    public static float TrackRadius => WheelProfiles.TrackMiddle;
    public static float PocketRadius => WheelProfiles.PocketMiddle;

    /// Creates all textures and meshes in advance, on any thread, so that the table opens at once.
    public static void Prepare(WheelPlan plan)
    {
        var parts = WheelParts.Of(plan);
        foreach (var part in parts.Bowl.Concat(parts.Rotor))
            part.Material.Paint.Prepare();
        var view = new SolidView();
        view.Room.Prepare();
        LightFrom(view.Lamp).Texture.Prepare();
    }

    public static void KeepOnly(IEnumerable<WheelPlan> plans) => WheelParts.KeepOnly(plans);

    /// Centre of a pocket, clockwise from the far side as seen from above. Add the rotor's own rotation.
    public float DegreesOf(int pocket) => pocket * Plan.DegreesPerPocket;

    /// The centre of a ball on the wheel's surface at this radius, in degrees clockwise from the far side.
    public static Vector3 BallAt(float radius, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Maths.DegreesToRadians);
        return new(sin * radius, WheelProfiles.HeightAt(radius) + BallRadius, -cos * radius);
    }

    /// Turns the rotor clockwise by this many degrees.
    public float Turned { get; set { field = value; Rotor.LocalRotation = Maths.Turn(-value, Vector3.UnitY); } }

    public void ShowIn(SolidView view)
    {
        view.World = Root;
        view.Light = LightFrom(view.Lamp);
        view.Ground = new(WheelProfiles.Foot, 1);
    }

    static LightMap LightFrom(Vector3 lamp) => lights.GetOrAdd(lamp, _ => new(() => LightMap.OfRound(WheelProfiles.All, lamp))).Value;

    static Solid Add(Node node, WheelPart part) => node.Add<Solid>(solid => (solid.Mesh, solid.Material) = (part.Mesh, part.Material));
}
