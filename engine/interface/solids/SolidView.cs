using System.Numerics;

namespace Salon.Engine;

/// Shows solids in the interface: all Solids below World, lit by one lamp in a painted room. It can be placed among other
/// graphics. While nothing moves, its picture is cached.
public sealed class SolidView : Graphic
{
    /// The root of the visible solids. Eye, Lamp and Ground are in its own coordinates, y upwards.
    public Node? World { get; set; }
    public Vector3 Eye { get; set; } = new(0, 2.95f, 2.45f);
    public Vector3 LooksAt { get; set; }
    /// Vertical, in degrees.
    public float FieldOfView { get; set; } = 28;
    public Vector3 Lamp { get; set; } = Vector3.Normalize(new(-0.58f, 1, -0.42f));
    /// The surroundings that shiny solids reflect.
    public Texture Room { get; set; } = SolidRoom.Evening;
    /// The shadows that solids cast on each other; null if there are none.
    public LightMap? Light { get; set; }
    public SolidGround Ground { get; set; } = new();

    /// Used by the presenter.
    [field: NotCopied] public object? OnGpu { get; set; }

    internal override PixelFit PixelFit => PixelFit.Edges;

    protected internal override void Fill(MeshBuilder mesh) => mesh.AddQuad(Rect.Area, Color, new(0, 1), new(1, 0));

    protected override void OnDestroy() => ForgetPicture();

    /// The next frame then draws it anew.
    public void ForgetPicture()
    {
        (OnGpu as IDisposable)?.Dispose();
        OnGpu = null;
    }
}

/// An invisible plane that receives the shadows of what is on it.
public readonly record struct SolidGround(float Height, float FootRadius = 0)
{
    /// If false, there are no shadows.
    public bool Catches { get; init; } = true;

    public SolidGround() : this(0) => Catches = false;
}
