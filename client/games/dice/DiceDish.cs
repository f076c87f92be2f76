using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Dice;

/// Sizes and positions in stage units.
public sealed record DishPlan(float X, float Y, float Radius, float DieEdge);

/// The dish with its three dice. While they roll, the dish throws them up and around; they come to rest in a triangle.
public sealed class DiceDish : Component
{
    /// The length of one unit of the dice's 3D world, in stage units.
    const float Unit = 100;

    const float EyeDistance = 14, EyeDegrees = 58, FloorDrop = 6, Shiver = 2, LandsAt = 0.66f;

    static readonly (float Until, float Height)[] hops = [(0.38f, 42), (0.66f, 20), (0.84f, 7)];
    static readonly Quaternion faceUp = Maths.Turn(-90, Vector3.UnitX);

    readonly List<DieRoll> dice = [];
    DishPlan plan = null!;
    Node bowl = null!;
    Throw from = new(-88, new(24, -18, 52)), to = null!;
    float progress = 1;

    /// How far the triangle of dice is turned, and each die in it, in degrees.
    sealed record Throw(float Bearing, Vector3 Yaws);

    /// The fraction of the roll that is over; 1 while the dice are at rest.
    public float Progress => dice[0].Progress;

    /// Anything placed in this node shakes with the dish.
    public Node Bowl => bowl;

    public static DiceDish Add(Node stage, DishPlan plan, Sprite dish)
    {
        var node = Node.WithRect("Dish", stage);
        node.Rect!.At(plan.X - plan.Radius, plan.Y - plan.Radius, 2 * plan.Radius, 2 * plan.Radius);
        return node.Add<DiceDish>(added =>
        {
            added.plan = plan;
            added.bowl = node.AddPainted("Bowl", dish).Node;
            added.bowl.Rect!.Stretch();
        });
    }

    /// Adds a glow around the dish. Returns the node that switches it on and off.
    public static Node AddGlow(Node stage, DishPlan plan)
    {
        var node = Node.WithRect("WinGlow", stage);
        node.Rect!.At(plan.X - plan.Radius, plan.Y - plan.Radius, 2 * plan.Radius, 2 * plan.Radius);
        var glow = node.AddPainted("Glow", Painted.Get($"dish glow {plan.Radius}", density => PaintGlow(plan.Radius, density)));
        glow.Rect.Stretch();
        var screen = Node.WithRect("Won", node);
        node.Add<SoftSwitch>(soft =>
        {
            (soft.Switch, soft.Seen, soft.SecondsOut) = (screen, glow.Node, 0.7);
            soft.Pose = fraction => glow.DrawnAlpha = fraction;
        });
        return screen;
    }

    public TDie[] AddDice<TDie>(params ReadOnlySpan<int> faces) where TDie : DieRoll, new()
    {
        var world = new Node("Dice");
        var half = plan.DieEdge / 2 / Unit;
        foreach (var face in faces)
        {
            var holder = new Node("DiePlace", world) { LocalScale = new(half) };
            var die = new Node($"Die{dice.Count + 1}", holder).Add<TDie>();
            die.Node.LocalRotation = die.Kind.Showing(face);
            die.Node.Add<Solid>(solid => (solid.Mesh, solid.Material, solid.ShadowRadius) = (DieKind.Mesh, die.Kind.Material, 1.3f));
            dice.Add(die);
        }
        AddView(world);
        to = from;
        Pose();
        return [.. dice.Cast<TDie>()];
    }

    void AddView(Node world)
    {
        var node = Node.WithRect("DiceView", Node);
        node.Rect!.Stretch(top: FloorDrop, bottom: -FloorDrop);
        node.Add<SolidView>(view =>
        {
            var (sin, cos) = MathF.SinCos(EyeDegrees * Maths.DegreesToRadians);
            view.World = world;
            view.Eye = new Vector3(0, sin, cos) * EyeDistance;
            view.FieldOfView = 2 * MathF.Atan(plan.Radius / Unit / EyeDistance) / Maths.DegreesToRadians;
            view.Lamp = Vector3.Normalize(new(-0.55f, 1, -0.12f));
            view.Ground = new(0);
            view.TakesPointer = false;
        });
    }

    protected override void OnLateFrame()
    {
        if (Progress == progress)
            return;
        if (Progress < progress)
            (from, to) = (to, NextThrow(to));
        if (progress < LandsAt && Progress >= LandsAt)
            SalonButton.Sound("Table/land", 1);
        progress = Progress;
        Pose();
    }

    static Throw NextThrow(Throw last)
    {
        return new(last.Bearing % 360 + 360 + Random.Shared.Next(120), new(Yaw(), Yaw(), Yaw()));

        // Never square to the player, so that he sees two sides of each die.
        static float Yaw() => Random.Shared.Next(18, 72);
    }

    void Pose()
    {
        var way = Ease.OutCubic.At(Math.Min(1, progress / 0.92f));
        var bearing = float.Lerp(from.Bearing % 360, to.Bearing, way);
        var yaws = Vector3.Lerp(from.Yaws, to.Yaws, way);
        var calm = Math.Max(0, 1 - progress / LandsAt);
        for (var i = 0; i < dice.Count; i++)
        {
            var (sin, cos) = MathF.SinCos((bearing + 120 * i) * Maths.DegreesToRadians);
            var reach = plan.DieEdge * (1.06f + 0.16f * calm * MathF.Abs(MathF.Sin(progress * (9 + 3 * i))));
            var height = plan.DieEdge / 2 * HeightOnFloor(dice[i].Node.LocalRotation) + Hop(progress * (1 + 0.05f * i));
            var holder = dice[i].Node.Parent!;
            holder.LocalPosition = new Vector3(cos * reach, height, sin * reach + 8) / Unit;
            holder.LocalRotation = Maths.Turn(yaws[i], Vector3.UnitY) * faceUp;
        }
        bowl.Rect!.AnchoredPosition = Shiver * calm * new Vector2(MathF.Sin(progress * 170), MathF.Sin(progress * 230));
    }

    /// Returns how high the centre of a die is when its lowest corner touches the floor, in half edges.
    static float HeightOnFloor(Quaternion turn)
    {
        var up = Vector3.Abs(Vector3.Transform(Vector3.UnitZ, Quaternion.Inverse(turn)));
        return (up.X + up.Y + up.Z) * (1 - DieKind.Rounding) + DieKind.Rounding;
    }

    static float Hop(float progress)
    {
        var begins = 0f;
        foreach (var (until, height) in hops)
        {
            var fraction = (progress - begins) / (until - begins);
            if (fraction < 1)
                return 4 * fraction * (1 - fraction) * height;
            begins = until;
        }
        return 0;
    }

    static Painting PaintGlow(float radius, float density) =>
        Figures.PaintInPlace(Shapes.Around(0, 0, radius), new Edges(44), density, canvas =>
        {
            canvas.Scale(1, DishPainter.Squash);
            var gold = Palette.Hex(0xFFD37A);
            var reach = radius + 44;
            canvas.FillCircle(
                0, 5, reach, Ink.Round(0, 5, reach, new Gradient((radius / reach, gold), (0.87f, gold.Faded(0.25f)), (1, gold.Faded(0)))));
        });
}
