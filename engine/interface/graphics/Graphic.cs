using System.Numerics;

namespace Salon.Engine;

/// The base of everything visible in the interface. It fills a mesh, which is kept until the graphic changes.
public abstract class Graphic : Component
{
    Color color = Color.White;
    Material material = Material.Plain;

    public Color Color { get => color; set { if (color != value) { color = value; MeshChanged(); } } }

    /// Multiplied with its colours when drawn, for fades and greyed-out looks that don't rebuild the mesh.
    public Color DrawnTint { get; set; } = Color.White;
    public float DrawnAlpha { get => DrawnTint.A; set => DrawnTint = DrawnTint.WithAlpha(value); }

    public Material Material { get => material; set => material = value; }

    /// Whether the pointer can hit it.
    public bool TakesPointer { get; set { field = value; InterfaceLayout.Ask(); } } = true;

    public virtual Texture? Texture => null;

    public Canvas? Canvas => Node.GetInParents<Canvas>();

    /// Call it when something changes that Fill reads: the mesh is then rebuilt before it is next drawn.
    public void MeshChanged()
    {
        MeshVersion++;
        InterfaceLayout.Ask();
    }

    [field: NotCopied] internal int MeshVersion { get; private set; } = 1;

    /// False if the cached mesh is no longer valid although the graphic itself hasn't changed.
    internal virtual bool IsMeshValid => true;

    /// How its vertices are aligned to whole pixels while it isn't moving.
    internal virtual PixelFit PixelFit => PixelFit.None;

    /// In the rectangle's own coordinates: origin at the pivot, y upwards.
    protected internal abstract void Fill(MeshBuilder mesh);

    /// Whether the pointer hits it at a position inside its rectangle, in its own coordinates.
    public virtual bool IsHitAt(Vector2 local) => true;

    /// The cached mesh.
    [field: NotCopied] internal GraphicMesh? CachedMesh { get; set; }

    /// Fills the mesh and applies the node's mesh effects.
    public void Build(MeshBuilder mesh)
    {
        mesh.Clear();
        try
        {
            Fill(mesh);
            foreach (var component in Node.ComponentList)
                if (component is MeshEffect { Enabled: true, Alive: true } effect)
                    effect.Change(mesh);
        }
        catch (Exception e)
        {
            mesh.Clear();
            Log.Error($"Mesh of {GetType().Name} on {Node.Name}: {e}");
        }
    }
}
