using System.Numerics;

namespace Salon.Engine;

/// Something visible in the interface: fills a mesh, which is kept until something about it changes.
public abstract class Graphic : Component
{
    Color color = Color.White;
    Material material = Material.Plain;

    public Color Color { get => color; set { if (color != value) { color = value; MeshChanged(); } } }

    /// Laid over all of it when drawn, apart from its colour: fades and greys without building the mesh anew.
    public Color DrawnTint { get; set; } = Color.White;
    public float DrawnAlpha { get => DrawnTint.A; set => DrawnTint = DrawnTint.WithAlpha(value); }

    public Material Material { get => material; set => material = value; }

    /// Whether the pointer meets it.
    public bool TakesPointer { get; set { field = value; InterfaceLayout.Ask(); } } = true;

    public virtual Texture? Texture => null;

    public Canvas? Canvas => Node.GetInParents<Canvas>();

    /// The mesh will be filled anew before it is next drawn.
    public void MeshChanged()
    {
        MeshVersion++;
        InterfaceLayout.Ask();
    }

    [field: NotCopied] internal int MeshVersion { get; private set; } = 1;

    /// False when the kept mesh can't be drawn any more, though nothing about the graphic changed.
    internal virtual bool MeshServes => true;

    /// How its vertices take to the pixels of the screen while it rests.
    internal virtual PixelFit PixelFit => PixelFit.None;

    /// In the rectangle's own coordinates: origin at the pivot, y upwards.
    protected internal abstract void Fill(MeshBuilder mesh);

    /// Whether a place inside its rectangle, in its own coordinates, counts as met.
    public virtual bool Meets(Vector2 local) => true;

    /// What the drawing keeps of it between frames.
    [field: NotCopied] internal GraphicMesh? Kept { get; set; }

    /// Fills the mesh and lets the effects on the node work it over.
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
