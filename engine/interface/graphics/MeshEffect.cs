using System.Numerics;

namespace Salon.Engine;

/// Changes the mesh of the graphic on its node. Effects run in the order in which they were added.
public abstract class MeshEffect : Component
{
    public Graphic? Graphic => Node.Get<Graphic>();
    protected internal abstract void Change(MeshBuilder mesh);
    internal override void EnabledChanged(bool on) => MeshChanged();

    /// An effect applies to every graphic on its node, and the first may be just an invisible hit area.
    protected void MeshChanged()
    {
        foreach (var component in Node.ComponentList)
            (component as Graphic)?.MeshChanged();
    }
}

/// Puts a moved copy of the mesh beneath it, in one colour.
public class Shadow : MeshEffect
{
    Color color = Color.Black.WithAlpha(0.5f);
    Vector2 distance = new(1, -1);
    bool usesGraphicAlpha = true;

    public Color Color { get => color; set { color = value; MeshChanged(); } }
    public Vector2 Distance { get => distance; set { distance = value; MeshChanged(); } }
    public bool UsesGraphicAlpha { get => usesGraphicAlpha; set { usesGraphicAlpha = value; MeshChanged(); } }

    protected internal override void Change(MeshBuilder mesh) => Copy(mesh, mesh.VertexCount, mesh.Indices.Count, distance);

    private protected void Copy(MeshBuilder mesh, int vertices, int indices, Vector2 moved)
    {
        Color32 mine = color;
        mesh.AddCopyBelow(mesh.VertexCount - vertices, vertices, mesh.Indices.Count - indices, indices, moved,
            old => usesGraphicAlpha ? mine with { A = (byte)(mine.A * old.A / 255) } : mine);
    }
}

/// Four shadows, one towards each corner.
public sealed class Outline : Shadow
{
    protected internal override void Change(MeshBuilder mesh)
    {
        int vertices = mesh.VertexCount, indices = mesh.Indices.Count;
        foreach (var side in new Vector2[] { new(1, 1), new(1, -1), new(-1, 1), new(-1, -1) })
            Copy(mesh, vertices, indices, Distance * side);
    }
}
