namespace Salon.Engine;

/// The node that has the keyboard focus.
public static class Selection
{
    static Node? current;
    static int changedAt, releasedEnterAt;

    static Selection() => Statics.OnReset(() =>
    {
        (current, changedAt, releasedEnterAt, ByKeys) = (null, 0, int.MaxValue, false);
        DragThreshold = 10;
    });

    public static Node? Current
    {
        get => current is { Shown: true } ? current : null;
        set => Select(value, Input.WentDown(Key.Tab)
            || Input.WentDown(Key.Up) || Input.WentDown(Key.Down) || Input.WentDown(Key.Left) || Input.WentDown(Key.Right));
    }

    /// Whether it was selected with the keyboard. Only then do Enter and Space press it, and is it highlighted.
    public static bool ByKeys { get; private set; }

    /// Whether Enter belongs to the selected node. A disabled control leaves it to the game, unless it keeps it.
    public static bool TakesEnter =>
        ByKeys && Time.FrameCount <= releasedEnterAt && Current is { } node
        && node.Get<Control>() is not { CanInteract: false, KeepsEnter: false };

    /// How far a press has to move to become a drag, in device pixels.
    public static float DragThreshold { get; set; } = 10;

    /// Selects a node as if by keyboard, for example the button that Enter presses in a dialog.
    public static void Offer(Node node) => Select(node, byKeys: true);

    /// From the next frame until the selection changes, only Space presses the selected node.
    public static void ReleaseEnter() => releasedEnterAt = Time.FrameCount;

    internal static bool StaysOnClicks => Current?.Get<TextField>() is { KeepsKeyboard: true };

    internal static bool ChangedInFrame => changedAt == Time.FrameCount;

    internal static void Forget(Node node)
    {
        if (current == node)
            Select(null, byKeys: false);
    }

    internal static void Select(Node? node, bool byKeys)
    {
        ByKeys = byKeys && node is not null;
        if (current == node)
            return;
        releasedEnterAt = int.MaxValue;
        var old = current;
        current = node;
        changedAt = Time.FrameCount;
        if (old is { Alive: true })
            PointerEvents.Send<IDeselected>(old, target => target.OnDeselected());
        if (node is { Alive: true } && current == node)
            PointerEvents.Send<ISelected>(node, target => target.OnSelected());
    }
}
