/*
 * Builds meshes by turning the outlines of WheelProfiles around the y axis and adding ellipsoids
 * and frets. Pieces that don't start at the axis are modelled along +x and then brought to their
 * place by a matrix. System.Numerics applies a product of matrices from left to right, so the
 * order of the factors matters. FirstPocket aligns the rings and the frets, and has to be used for
 * all of them alike.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Art;

/// The wheel's parts as solids: one mesh per material, with static and rotating parts separate.
static class WheelMeshes
{
    const int FretSteps = 6;
    /// <summary>
    /// Measured from the blade's middle to its side, so a fret is 0.0068 thick.
    /// </summary>
    const float FretThickness = 0.0034f;

    /// Corners are more visible on thin beads than on broad walls.
    const int BeadSteps = 444;

    /// <summary>
    /// All vertices get the same texture point, for parts whose material is one plain colour.
    /// </summary>
    static readonly Skin plain = Skin.Spot(new(0.5f, 0.5f));

    /// <summary>
    /// Rim and track share one texture: the rim takes its upper half, the track its lower half.
    /// </summary>
    public static SolidMesh TurnedWood() => new SolidShape()
        .Turn(WheelProfiles.Rim, new(Vector2.Zero, new(1, 0.5f)))
        .Turn(WheelProfiles.Track, new(new(0, 0.5f), Vector2.One))
        .ToMesh();

    public static SolidMesh Apron() => new SolidShape().Turn(WheelProfiles.Apron, Skin.All).ToMesh();
    public static SolidMesh Cone() => new SolidShape().Turn(WheelProfiles.Cone, Skin.All).ToMesh();

    public static SolidMesh BowlBrass()
    {
        var shape = new SolidShape()
            .Turn(WheelProfiles.RimBead, plain, BeadSteps)
            .Turn(WheelProfiles.TrackBead, plain, BeadSteps)
            .Turn(WheelProfiles.Lip, plain, BeadSteps);
        const float radius = 0.755f, height = 0.0795f, slope = 0.35f;
        for (var i = 0; i < 8; i++)
        {
            // Alternately along the slope and across it.
            var half = i % 2 == 0 ? new Vector3(0.05f, 0.017f, 0.016f) : new Vector3(0.016f, 0.017f, 0.05f);
            // Tilt first, then move out to the radius, then turn around the wheel. Tilting after
            // the move would swing the piece about the wheel's centre. The half step puts the
            // eight at 22.5, 67.5 degrees and so on.
            shape.At(Matrix4x4.CreateRotationZ(slope) * Matrix4x4.CreateTranslation(radius, height, 0)
                    * Matrix4x4.CreateRotationY(-(i + 0.5f) * MathF.Tau / 8))
                .Ellipsoid(half, plain, 24, 12);
        }
        return shape.ToMesh();
    }

    /// The first pocket is centred on the far side.
    static Matrix4x4 FirstPocket(int pockets) => Matrix4x4.CreateRotationY(MathF.PI / 2 + MathF.PI / pockets);

    public static SolidMesh NumberRing(int pockets) =>
        new SolidShape().At(FirstPocket(pockets)).Turn(WheelProfiles.Numbers, Skin.All).ToMesh();

    public static SolidMesh PocketRing(int pockets) =>
        new SolidShape().At(FirstPocket(pockets)).Turn(WheelProfiles.Pocket, Skin.All).ToMesh();

    public static SolidMesh RotorBrass(int pockets)
    {
        var shape = new SolidShape()
            .Turn(WheelProfiles.Edge, plain, BeadSteps)
            .Turn(WheelProfiles.Sill, plain, BeadSteps)
            .Turn(WheelProfiles.Hoop, plain, BeadSteps);
        // Negative angles go clockwise seen from above. With 37 pockets, frets 0 and 1 stand 4.86
        // degrees before and after the far side and so enclose the first pocket.
        for (var i = 0; i < pockets; i++)
            AddFret(shape.At(Matrix4x4.CreateRotationY(-i * MathF.Tau / pockets) * FirstPocket(pockets)));
        return shape.ToMesh();
    }

    public static SolidMesh Turret()
    {
        var shape = new SolidShape().Turn(WheelProfiles.Turret, plain, 64);
        for (var i = 0; i < 4; i++)
        {
            var turn = Matrix4x4.CreateRotationY(-(i + 0.5f) * MathF.Tau / 4);
            // The arm's outline is turned around y, so it is first laid down along +x, then
            // raised, then turned to its quarter. The knob below uses the same turn to stay on its
            // arm.
            shape.At(Matrix4x4.CreateRotationZ(-MathF.PI / 2) * Matrix4x4.CreateTranslation(0, WheelProfiles.ArmHeight, 0) * turn)
                .Turn(WheelProfiles.Arm, plain, 16);
            shape.At(Matrix4x4.CreateTranslation(WheelProfiles.KnobPlace, WheelProfiles.ArmHeight, 0) * turn)
                .Ellipsoid(new(WheelProfiles.KnobRadius), plain, 24, 16);
        }
        return shape.ToMesh();
    }

    public static SolidMesh Ball() => new SolidShape().Ellipsoid(new(WheelProfiles.BallRadius), plain, 32, 20).ToMesh();

    /// A thin blade between two pockets, with a round back.
    static void AddFret(SolidShape shape)
    {
        // The shape already holds other vertices, so each grid needs the index where its own
        // begin.
        var first = shape.VertexCount;
        for (var step = 0; step <= FretSteps; step++)
        {
            // A half circle from the +z side over the top to the -z side. Step 3 of 6 is the
            // ridge, at FretHeight + FretThickness.
            var (sin, cos) = MathF.SinCos(step * MathF.PI / FretSteps);
            Pair(new(0, sin, cos), WheelProfiles.FretHeight + sin * FretThickness, cos * FretThickness);
        }
        shape.Grid(first, 2, FretSteps + 1);
        foreach (var side in (ReadOnlySpan<int>)[1, -1])
        {
            first = shape.VertexCount;
            Pair(new(0, 0, side), WheelProfiles.FretHeight, side * FretThickness);
            // The sides end slightly below the pocket's floor, so that no gap shows between them.
            Pair(new(0, 0, side), WheelProfiles.PocketFloor - 0.003f, side * FretThickness);
            shape.Grid(first, 2, 2);
        }

        // Adds the inner and the outer end of one row, in this order; the grids count on two
        // vertices per row.
        void Pair(Vector3 normal, float height, float across)
        {
            shape.Add(new(WheelProfiles.PocketInner, height, across), normal, plain.From);
            shape.Add(new(WheelProfiles.PocketOuter, height, across), normal, plain.From);
        }
    }
}
