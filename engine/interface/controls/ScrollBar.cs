namespace Salon.Engine;

/// A vertical scroll bar. Its handle moves within its parent's rectangle.
public sealed class ScrollBar : Control, IBeginDrag, IDrag
{
    const float ShortestHandle = 24;

    float value = 1, shown = 1;
    [NotCopied] float grip;

    /// Keyboard navigation skips it: the keys scroll the list itself.
    public ScrollBar() => Navigation.Automatic = false;

    public NodeRect? Handle { get; set { field = value; PlaceHandle(); } }

    /// 0..1; 1 is the top.
    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (value == this.value)
                return;
            this.value = value;
            PlaceHandle();
            Changed.Invoke(value);
        }
    }

    public Signal<float> Changed { get; } = new();

    /// Called when the scroll view has moved; doesn't raise Changed.
    internal void Follow(float value, float shown)
    {
        shown = Math.Clamp(shown, 0, 1);
        if (value == this.value && shown == this.shown)
            return;
        (this.value, this.shown) = (value, shown);
        PlaceHandle();
    }

    NodeRect Track => Handle?.Node.Parent?.Rect ?? Rect;

    float HandleFraction => Math.Clamp(Math.Max(shown, ShortestHandle / Math.Max(1, Track.Height)), 0, 1);

    /// Hides the handle if everything is visible.
    void PlaceHandle()
    {
        if (Handle is not { } handle || Node is null)
            return;
        handle.Node.Active = shown < 1;
        var fraction = HandleFraction;
        var from = value * (1 - fraction);
        (handle.AnchorMin, handle.AnchorMax) = (handle.AnchorMin with { Y = from }, handle.AnchorMax with { Y = from + fraction });
        (handle.AnchoredPosition, handle.SizeDelta) = (handle.AnchoredPosition with { Y = 0 }, handle.SizeDelta with { Y = 0 });
    }

    /// The pointer's position along the track, 0..1.
    float Hand(PointerEvent pointer)
    {
        var place = Node.GetInParents<Canvas>()!.ToLocal(Track, pointer.Position);
        var area = Track.Area;
        return (place.Y - area.Y) / Math.Max(1, area.Height);
    }

    /// A press outside the handle moves the handle to the pointer.
    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (pointer.Button != MouseButton.Left || !CanInteract)
            return;
        var from = value * (1 - HandleFraction);
        grip = Hand(pointer) - from;
        if (grip >= 0 && grip <= HandleFraction)
            return;
        grip = HandleFraction / 2;
        OnDrag(pointer);
    }

    public void OnBeginDrag(PointerEvent pointer) { }

    public void OnDrag(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left && CanInteract && HandleFraction < 1)
            Value = (Hand(pointer) - grip) / (1 - HandleFraction);
    }
}
