/*
 * Sets up a small 3D scene with one sample of each way to make a solid, and shows it through a
 * view that fills the canvas. Build makes the world first, hangs four shapes in it by way of Add,
 * and then hands it to the view with a camera and a ground.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.App.Gallery;

/// The shapes that solids are made of: turned, extruded and rounded, in brass, ivory and lacquer.
public sealed class ShapesPage : GalleryPage
{
    static readonly SolidMaterial
        brass = new() { Tint = new(0.933f, 0.776f, 0.478f), Metal = 1, Roughness = 0.24f },
        ivory = new() { Tint = new(0.98f, 0.94f, 0.86f), Roughness = 0.1f },
        ruby = new() { Tint = new(0.7f, 0.08f, 0.16f), Roughness = 0.06f };

    /// <summary>
    /// The outline to turn, as radius and height: up the outside from the foot to the rim at 0.74,
    /// then down the inside almost to the axis.
    /// </summary>
    static readonly Vector2[] cup =
    [
        new(0.3f, 0), new(0.32f, 0.03f), new(0.1f, 0.08f), new(0.07f, 0.2f), new(0.2f, 0.34f), new(0.32f, 0.5f),
        new(0.36f, 0.72f), new(0.34f, 0.74f), new(0.3f, 0.52f), new(0.14f, 0.36f), new(0.001f, 0.34f),
    ];

    /// <summary>
    /// Runs once around the arrow, mirrored about y = 0, with the tip at x = 0.42.
    /// </summary>
    static readonly Vector2[] arrow =
    [
        new(-0.4f, -0.1f), new(-0.4f, 0.1f), new(0.05f, 0.1f), new(0.05f, 0.26f),
        new(0.42f, 0), new(0.05f, -0.26f), new(0.05f, -0.1f),
    ];

    public override Color Background => Color.Hex(0x11683A);

    public override void Build(Node canvas)
    {
        // The world has no parent on the canvas; the view below is what brings it to the screen.
        var world = new Node("Shapes");
        // The mesh is lowered by the 0.36 that its node is raised, so the cup's foot stays at
        // height 0.
        Add(world, -1.35f, 0.36f, new SolidShape().At(Matrix4x4.CreateTranslation(0, -0.36f, 0)).Turn(cup, Skin.All, 96), brass, 0.34f);
        Add(world, -0.45f, 0.3f, new SolidShape().Box(new(0.3f), 0.08f), ivory, 0.36f).LocalRotation = Maths.Turn(30, Vector3.UnitY);
        Add(world, 0.45f, 0, new SolidShape().Extrude(arrow, 0.16f, Skin.All, 0.04f), ruby, 0.12f);
        Add(world, 1.35f, 0.32f, new SolidShape().Ellipsoid(new(0.32f), Skin.All, 64, 32), ivory, 0.32f);

        var node = Node.WithRect("View", canvas);
        node.Rect!.Stretch();
        node.Add<SolidView>(view =>
        {
            (view.World, view.Eye, view.LooksAt, view.FieldOfView) = (world, new(0, 2.6f, 4.4f), new(0, 0.25f, 0), 30);
            view.Ground = new(0) { Catches = true };
        });
    }

    static Node Add(Node world, float x, float y, SolidShape shape, SolidMaterial material, float shadowRadius)
    {
        var node = new Node("Shape", world) { LocalPosition = new(x, y, 0) };
        node.Add<Solid>(solid => (solid.Mesh, solid.Material, solid.ShadowRadius) = (shape.ToMesh(), material, shadowRadius));
        return node;
    }
}
