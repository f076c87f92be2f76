namespace Salon.Engine;

/// Which node the keyboard speaks to.
public static class Selection
{
    static Node? current;
    static int changedAt, leftEnterAt;

    static Selection() => Statics.OnReset(() =>
    {
        (current, changedAt, leftEnterAt, ByKeys) = (null, 0, int.MaxValue, false);
        DragThreshold = 10;
    });

    public static Node? Current
    {
        get => current is { Shown: true } ? current : null;
        set => Select(value, Input.WentDown(Key.Tab)
            || Input.WentDown(Key.Up) || Input.WentDown(Key.Down) || Input.WentDown(Key.Left) || Input.WentDown(Key.Right));
    }

    /// Whether the keyboard led here. Only then do Enter and Space press what is selected, and is it shown as selected.
    public static bool ByKeys { get; private set; }

    public static bool TakesEnter => ByKeys && Current is not null && Time.FrameCount <= leftEnterAt;

    /// Device pixels that a press moves before it is a drag.
    public static float DragThreshold { get; set; } = 10;

    /// Selects as if the keys had led there: for the button that Enter presses in a dialog.
    public static void Offer(Node node) => Select(node, byKeys: true);

    /// From the next frame on, and until the selection moves, only Space presses what is selected.
    public static void LeaveEnter() => leftEnterAt = Time.FrameCount;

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
        leftEnterAt = int.MaxValue;
        var old = current;
        current = node;
        changedAt = Time.FrameCount;
        if (old is { Alive: true })
            PointerEvents.Send<IDeselected>(old, target => target.OnDeselected());
        if (node is { Alive: true } && current == node)
            PointerEvents.Send<ISelected>(node, target => target.OnSelected());
    }
}
