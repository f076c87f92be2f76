using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Art;

// A roulette wheel as a thing of nodes: the bowl stands, the rotor's node is turned, the ball's node is moved. Its outer
// radius is 1, it lies in the plane of x and z, y is up.
public sealed class RouletteWheel
{
    public const float BallRadius = WheelProfiles.BallRadius;

    public RouletteWheel(WheelPlan plan, Node? parent = null)
    {
        Plan = plan;
        Root = new("Wheel", parent);
        Bowl = new("Bowl", Root);
        Rotor = new("Rotor", Root);
        Ball = new("Ball", Root);

        foreach (var part in WheelPart.Bowl)
            Add(Bowl, part).Still = true;
        foreach (var part in WheelPart.Rotor(plan))
            Add(Rotor, part);
        Add(Ball, WheelPart.Ball).ShadeRadius = BallRadius;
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
        view.Light = WheelPart.Light(view.Lamp);
        view.Ground = new(-0.035f, 1);
    }

    static Solid Add(Node node, WheelPart part) => node.Add<Solid>(solid => (solid.Mesh, solid.Material) = (part.Mesh, part.Material));
}
