using System.Numerics;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// The solids of a view, their positions when last checked, and what has changed since.
sealed unsafe class SolidStage
{
    struct Actor
    {
        public Solid Solid;
        public Matrix4x4 Place;
        public bool Shown;
        public SolidMesh? Mesh;
        public SolidMaterial Material;
    }

    readonly record struct Light(
        Vector3 Eye, Vector3 LooksAt, float FieldOfView, Vector3 Lamp, Texture Room, LightMap? Map, SolidGround Ground);

    readonly Vector4[] balls = new Vector4[SolidShader.MaxBalls];
    Actor[] actors = [];
    Node? world;
    int treeVersion = -1, ballCount;
    Light light;

    public bool StillChanged { get; private set; }
    public bool Changed { get; private set; }

    /// Centre and radius of each solid that casts a shadow on others.
    public ReadOnlySpan<Vector4> Balls => balls.AsSpan(0, ballCount);

    /// Checks for changes. They add up until Drawn is called.
    public void Look(SolidView view)
    {
        if (view.World != world || treeVersion != Scenes.TreeVersion)
            Gather(view.World);
        var now = new Light(view.Eye, view.LooksAt, view.FieldOfView, view.Lamp, view.Room, view.Light, view.Ground);
        if (now != light)
            Changed = StillChanged = true;
        light = now;

        var toView = world is not null && Matrix4x4.Invert(world.World, out var inverse) ? inverse : Matrix4x4.Identity;
        ballCount = 0;
        for (var i = 0; i < actors.Length; i++)
        {
            ref var actor = ref actors[i];
            var solid = actor.Solid;
            var place = solid.Node.World * toView;
            if (place != actor.Place || solid.Running != actor.Shown || solid.Mesh != actor.Mesh || solid.Material != actor.Material)
            {
                Changed = true;
                StillChanged |= solid.Still;
                (actor.Place, actor.Shown, actor.Mesh, actor.Material) = (place, solid.Running, solid.Mesh, solid.Material);
            }
            if (solid.ShadowRadius > 0 && actor.Shown && ballCount < balls.Length)
                balls[ballCount++] = new(place.Translation, solid.ShadowRadius * new Vector3(place.M11, place.M12, place.M13).Length());
        }
    }

    public void Drawn() => Changed = StillChanged = false;

    void Gather(Node? root)
    {
        treeVersion = Scenes.TreeVersion;
        var found = root?.GetAllInChildren<Solid>(hidden: true) ?? [];
        if (root == world && found.Count == actors.Length && found.TrueForAll(solid => Array.Exists(actors, actor => actor.Solid == solid)))
            return;
        world = root;
        actors = [.. found.Select(solid => new Actor { Solid = solid, Material = solid.Material })];
        Changed = StillChanged = true;
    }

    public bool Upload(TextureUploads uploads)
    {
        var all = true;
        foreach (ref readonly var actor in actors.AsSpan())
            all &= uploads.Bring(actor.Material.Paint);
        return all;
    }

    public void Draw(SolidShader shader, bool still)
    {
        foreach (ref readonly var actor in actors.AsSpan())
        {
            if (!actor.Shown || actor.Solid.Still != still || actor.Mesh is null)
                continue;
            Gl.BindTexture(Gl.Texture2D, TextureUploads.IdOf(actor.Material.Paint));
            shader.SetMaterial(actor.Material);
            shader.SetPlace(actor.Place);
            GpuMesh.Of(actor.Mesh).Draw();
        }
    }
}
