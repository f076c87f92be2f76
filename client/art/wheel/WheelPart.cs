/*
 * Pairs meshes with materials and keeps them for reuse. The bowl, the ball and the cone are made
 * once with the type, while the other rotor parts depend on the plan and are made at its first
 * request.
 */
using System.Collections.Concurrent;
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Art;

// What wheels are made of. Each part is made once and serves every wheel that has it.
sealed record WheelPart(SolidMesh Mesh, SolidMaterial Material)
{
    /// <summary>
    /// Static initialisers run in textual order, so the materials must stay above the parts that
    /// use them. Bowl and rotor share this brass; changing it changes both.
    /// </summary>
    static readonly SolidMaterial brass = new() { Tint = new(0.933f, 0.776f, 0.478f), Metal = 1, Roughness = 0.24f };
    static readonly SolidMaterial ivory = new() { Tint = new(0.98f, 0.965f, 0.925f), Roughness = 0.06f };

    static readonly ConcurrentDictionary<WheelPlan, WheelPart[]> rotors = new();
    static readonly ConcurrentDictionary<Vector3, LightMap> lights = new();

    public static WheelPart[] Bowl { get; } =
    [
        new(WheelMeshes.TurnedWood(), new() { Paint = WheelPaint.TurnedWood(), Roughness = 0.06f }),
        new(WheelMeshes.Apron(), new() { Paint = WheelPaint.Apron(), Roughness = 0.06f }),
        new(WheelMeshes.BowlBrass(), brass),
    ];

    public static WheelPart Ball { get; } = new(WheelMeshes.Ball(), ivory);

    static WheelPart Cone { get; } = new(WheelMeshes.Cone(), new() { Paint = WheelPaint.Cone(), Roughness = 0.06f });

    /// <summary>
    /// Callers with an equal plan get the same array, so it must not be modified. Threads that race
    /// may build it twice, but only one result is kept and returned.
    /// </summary>
    public static WheelPart[] Rotor(WheelPlan plan) => rotors.GetOrAdd(plan, static plan =>
    [
        Cone,
        new(WheelMeshes.NumberRing(), new() { Paint = WheelPaint.Numbers(plan), Roughness = 0.12f, Varnish = 0.5f }),
        new(WheelMeshes.PocketRing(), new() { Paint = WheelPaint.Pockets(plan), Roughness = 0.35f, Varnish = 0.15f }),
        new(WheelMeshes.RotorBrass(plan.Pockets.Count), brass),
    ]);

    /// <summary>
    /// Depends on the lamp's position alone, as the profiles are the same for all plans.
    /// </summary>
    public static LightMap Light(Vector3 lamp) => lights.GetOrAdd(lamp, static lamp => LightMap.OfRound(WheelProfiles.All, lamp));
}
