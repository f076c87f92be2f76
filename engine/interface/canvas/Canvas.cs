using System.Numerics;

namespace Salon.Engine;

public enum CanvasMode
{
    /// Drawn on top of all cameras; one world unit is a device pixel.
    Overlay,
    /// Placed in front of a camera, filling its view.
    Camera,
    /// Placed in the world like any other node.
    World,
}

/// The root of an interface. Its node's rectangle is the screen in canvas units; a nested canvas only groups its content.
public sealed partial class Canvas : Component
{
    public CanvasMode Mode { get; set => Reorder(ref field, value); } = CanvasMode.Overlay;
    public Camera? Camera { get; set => Reorder(ref field, value); }
    public float PlaneDistance { get; set => Reorder(ref field, value); } = 1;
    public int SortingOrder { get; set => Reorder(ref field, value); }
    /// For a nested canvas: it is drawn by its own SortingOrder instead of its place in the tree.
    public bool OwnOrder { get; set => Reorder(ref field, value); }
    /// Set it if the canvas covers the whole screen: what is beneath is then neither drawn nor hit by the pointer.
    public bool CoversAll { get; set => Reorder(ref field, value); }
    /// If false, the canvas is visible, but the pointer goes through it.
    public bool TakesPointer { get; set { field = value; InterfaceLayout.Ask(); } } = true;

    public bool IsRoot => Node.Parent?.GetInParents<Canvas>() is null;
    public Canvas Root => Node.Parent?.GetInParents<Canvas>()?.Root ?? this;

    /// Device pixels per canvas unit.
    public float ScaleFactor => Root.Node.Get<CanvasScaler>()?.Factor ?? 1;
    public Area PixelArea => new(0, 0, Screen.Width, Screen.Height);

    /// Converts a screen position, in pixels, to a rectangle's own coordinates.
    public Vector2 ToLocal(NodeRect rect, Vector2 onScreen)
    {
        var local = rect.Node.ToLocal(ToWorld(onScreen));
        return new(local.X, local.Y);
    }

    public Vector3 ToWorld(Vector2 onScreen) =>
        Root is { Eye: { } eye } root ? eye.ToWorld(onScreen, root.Node.Position.Z) : new(onScreen, 0);

    public Vector2 ToScreen(Vector3 inWorld) => Root.Eye is { } eye ? eye.ToScreen(inWorld) : new(inWorld.X, inWorld.Y);

    protected override void OnCreate() => Fit();

    /// Fits the root node's rectangle to the screen.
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
