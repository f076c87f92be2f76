using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Art;

// A roulette wheel as a thing of nodes: the bowl stands, the rotor's node is turned, the ball's node is moved. Its outer
// radius is 1, it lies in the plane of x and z, y is up.
public sealed class RouletteWheel
{
    static readonly SolidMaterial brass = new() { Tint = new(0.933f, 0.776f, 0.478f), Metal = 1, Roughness = 0.24f };
    static readonly SolidMaterial ivory = new() { Tint = new(0.98f, 0.965f, 0.925f), Roughness = 0.06f };

    public const float BallRadius = WheelProfiles.BallRadius;

    public RouletteWheel(WheelPlan plan, Node? parent = null)
    {
        Plan = plan;
        Root = new("Wheel", parent);
        Bowl = new("Bowl", Root);
        Rotor = new("Rotor", Root);
        Ball = new("Ball", Root);

        Add(Bowl, WheelMeshes.TurnedWood(), new() { Paint = WheelPaint.TurnedWood(), Roughness = 0.06f }, still: true);
        Add(Bowl, WheelMeshes.Apron(), new() { Paint = WheelPaint.Apron(), Roughness = 0.06f }, still: true);
        Add(Bowl, WheelMeshes.BowlBrass(), brass, still: true);
        Add(Rotor, WheelMeshes.Cone(), new() { Paint = WheelPaint.Cone(), Roughness = 0.06f });
        Add(Rotor, WheelMeshes.NumberRing(), new() { Paint = WheelPaint.Numbers(plan), Roughness = 0.12f, Varnish = 0.5f });
        Add(Rotor, WheelMeshes.PocketRing(), new() { Paint = WheelPaint.Pockets(plan), Roughness = 0.35f, Varnish = 0.15f });
        Add(Rotor, WheelMeshes.RotorBrass(plan.Pockets.Count), brass);
        Add(Ball, WheelMeshes.Ball(), ivory).ShadeRadius = BallRadius;
        Ball.Position = PocketPlace(0);
    }

    public WheelPlan Plan { get; }
    public Node Root { get; }
    public Node Bowl { get; }
    public Node Rotor { get; }
    public Node Ball { get; }

    /// Where a ball lies that fell into the pocket, from the rotor's own point of view.
    public Vector3 PocketPlace(int index)
    {
        var (sin, cos) = MathF.SinCos((index + 0.5f) * MathF.Tau / Plan.Pockets.Count);
        return new(cos * WheelProfiles.PocketMiddle, WheelProfiles.PocketFloor + BallRadius, sin * WheelProfiles.PocketMiddle);
    }

    public void ShowIn(SolidView view)
    {
        view.World = Root;
        view.Light = LightMap.OfRound(WheelProfiles.All, view.Lamp);
        view.Ground = new(-0.035f, 1);
    }

    static Solid Add(Node node, SolidMesh mesh, SolidMaterial material, bool still = false) => node.Add<Solid>(solid =>
    {
        solid.Mesh = mesh;
        solid.Material = material;
        solid.Still = still;
    });
}
