using System.Collections.Concurrent;
using Salon.Engine;

namespace Salon.Client.Art;

/// One part of a wheel: its shape and material.
sealed record WheelPart(SolidMesh Mesh, SolidMaterial Material);

/// The parts shared by all wheels, and those that each plan adds. Created once, on any thread.
sealed class WheelParts
{
    static readonly SolidMaterial brass = new() { Tint = new(0.933f, 0.776f, 0.478f), Metal = 1, Roughness = 0.24f };
    static readonly SolidMaterial ivory = new() { Tint = new(0.98f, 0.965f, 0.925f), Roughness = 0.06f };

    static readonly Lazy<SolidMesh> turnedWood = new(WheelMeshes.TurnedWood), apron = new(WheelMeshes.Apron), cone = new(WheelMeshes.Cone);

    static readonly Lazy<WheelPart>
        turret = new(() => new(WheelMeshes.Turret(), brass)),
        bowlBrass = new(() => new(WheelMeshes.BowlBrass(), brass)),
        ball = new(() => new(WheelMeshes.Ball(), ivory));

    static readonly ConcurrentDictionary<WheelPlan, Lazy<WheelParts>> made = new();

    WheelParts(WheelPlan plan)
    {
        Bowl =
        [
            new(turnedWood.Value, Polished(WheelPaint.TurnedWood(plan))),
            new(apron.Value, Polished(WheelPaint.Apron(plan))),
            bowlBrass.Value,
        ];
        Rotor =
        [
            new(cone.Value, Polished(WheelPaint.Cone(plan))),
            new(WheelMeshes.NumberRing(plan.Pockets.Count), new() { Paint = WheelPaint.Numbers(plan), Roughness = 0.12f, Varnish = 0.5f }),
            new(WheelMeshes.PocketRing(plan.Pockets.Count), new() { Paint = WheelPaint.Pockets(plan), Roughness = 0.35f, Varnish = 0.15f }),
            new(WheelMeshes.RotorBrass(plan.Pockets.Count), brass),
        ];
    }

    public static WheelPart Ball => ball.Value;
    public static WheelPart Turret => turret.Value;
    public WheelPart[] Bowl { get; }
    public WheelPart[] Rotor { get; }

    public static WheelParts Of(WheelPlan plan) => made.GetOrAdd(plan, _ => new(() => new(plan))).Value;

    /// Frees the textures of all other wheels. No scene may still be showing them.
    public static void KeepOnly(IEnumerable<WheelPlan> kept)
    {
        foreach (var plan in made.Keys.Except(kept))
        {
            if (!made.TryRemove(plan, out var parts))
                continue;
            foreach (var part in parts.Value.Bowl.Concat(parts.Value.Rotor).Where(part => part.Material.Paint.OnlyForGpu))
                part.Material.Paint.Destroy();
        }
    }

    static SolidMaterial Polished(Texture paint) => new() { Paint = paint, Roughness = 0.06f };
}
