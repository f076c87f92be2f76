using System.Numerics;

namespace Salon.Engine;

/// A window of the interface onto solid things: all Solids below World, lit by one lamp in a painted room. It lies among
/// pictures and labels like any of them. Where nothing moves, its picture is kept.
public sealed class SolidView : Graphic
{
    /// Root of what is seen. Eye, lamp and ground are told in its own coordinates, y upwards, wherever it stands.
    public Node? World { get; set; }
    public Vector3 Eye { get; set; } = new(0, 2.95f, 2.45f);
    public Vector3 LooksAt { get; set; }
    /// Degrees from top to bottom.
    public float FieldOfView { get; set; } = 28;
    public Vector3 Lamp { get; set; } = Vector3.Normalize(new(-0.58f, 1, -0.42f));
    /// What shiny things mirror.
    public Texture Room { get; set; } = SolidRoom.Evening;
    /// What the things keep from each other of lamp and sky; none for things that stand free.
    public LightMap? Light { get; set; }
    public SolidGround Ground { get; set; } = new();

    /// The presenter's own handle.
    [field: NotCopied] public object? OnGpu { get; set; }

    internal override PixelFit PixelFit => PixelFit.Edges;

    protected internal override void Fill(MeshBuilder mesh) => mesh.AddQuad(Rect.Area, Color, new(0, 1), new(1, 0));

    protected override void OnDestroy()
    {
        (OnGpu as IDisposable)?.Dispose();
        OnGpu = null;
    }
}

/// The unseen plane that catches the shades of what stands on it.
public readonly record struct SolidGround(float Height, float FootRadius = 0)
{
    /// None: nothing is shaded.
    public bool Catches { get; init; } = true;

    public SolidGround() : this(0) => Catches = false;
}
