using System.Numerics;

namespace Salon.Engine;

public enum CanvasMode
{
    /// Lies over all cameras; one world unit is a device pixel.
    Overlay,
    /// Stands before a camera and fills its view.
    Camera,
    /// Stands in the world like anything else.
    World,
}

/// Root of an interface. Its node's rectangle is the screen in canvas units; a canvas below another one only groups.
public sealed partial class Canvas : Component
{
    public CanvasMode Mode { get; set => Reorder(ref field, value); } = CanvasMode.Overlay;
    public Camera? Camera { get; set => Reorder(ref field, value); }
    public float PlaneDistance { get; set => Reorder(ref field, value); } = 1;
    public int SortingOrder { get; set => Reorder(ref field, value); }
    /// For a nested canvas: draws by its own order instead of its place in the tree.
    public bool OwnOrder { get; set => Reorder(ref field, value); }
    /// Promises to cover the whole screen: what lies beneath is neither drawn nor met by the pointer.
    public bool CoversAll { get; set => Reorder(ref field, value); }
    /// Off: shown, but the pointer goes through it.
    public bool TakesPointer { get; set { field = value; InterfaceLayout.Ask(); } } = true;

    public bool IsRoot => Node.Parent?.GetInParents<Canvas>() is null;
    public Canvas Root => Node.Parent?.GetInParents<Canvas>()?.Root ?? this;

    /// Device pixels a canvas unit.
    public float ScaleFactor => Root.Node.Get<CanvasScaler>()?.Factor ?? 1;
    public Area PixelArea => new(0, 0, Screen.Width, Screen.Height);

    /// A place on the screen, in pixels, as a place in a rectangle's own coordinates.
    public Vector2 ToLocal(NodeRect rect, Vector2 onScreen)
    {
        var local = rect.Node.ToLocal(ToWorld(onScreen));
        return new(local.X, local.Y);
    }

    public Vector3 ToWorld(Vector2 onScreen) =>
        Root is { Eye: { } eye } root ? eye.ToWorld(onScreen, root.Node.Position.Z) : new(onScreen, 0);

    public Vector2 ToScreen(Vector3 inWorld) => Root.Eye is { } eye ? eye.ToScreen(inWorld) : new(inWorld.X, inWorld.Y);

    protected override void OnCreate() => Fit();

    /// Gives the root node the size and place that the screen asks for.
    internal void Fit()
    {
        if (!IsRoot || Mode == CanvasMode.World)
            return;
        var rect = Node.EnsureRect();
        var (unit, place) = (1f, new Vector3(Screen.Width / 2, Screen.Height / 2, 0));
        if (Eye is { } eye)
            (unit, place) = (1 / eye.PixelsPerUnit, eye.Node.Position + new Vector3(0, 0, PlaneDistance));
        var factor = ScaleFactor;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new(0.5f, 0.5f);
        rect.SizeDelta = new Vector2(Screen.Width, Screen.Height) / factor;
        rect.AnchoredPosition = new(place.X, place.Y);
        Node.Depth = place.Z;
        Node.LocalScale = new(factor * unit, factor * unit, factor * unit);
    }

    static void Reorder<T>(ref T field, T value)
    {
        field = value;
        Scenes.TreeVersion++;
    }
}
