namespace Salon.Engine;

/// Arranges all rectangles once a frame, and notifies components whose size has changed.
static class InterfaceLayout
{
    const int MaxPasses = 5;

    static readonly List<Component> arrangers = [];
    static int treeVersion = -1, asked, settledAsked = -1, settledPlaces = -1;

    static InterfaceLayout() => Statics.OnReset(() =>
    {
        arrangers.Clear();
        (treeVersion, settledAsked, settledPlaces) = (-1, -1, -1);
    });

    /// Call it when something changes that affects layouts or hit tests.
    public static void Ask() => asked++;

    /// Stays the same while nothing in the interface changes.
    public static (int, int, int) State => (Scenes.TreeVersion, Node.Changes, asked);

    public static void Settle()
    {
        GraphicOrder.Refresh();
        for (var pass = 0; pass < MaxPasses; pass++)
        {
            Arrange();
            var places = Node.Changes;
            Hooks.RectListeners(static component => component.TellSize());
            if (places == Node.Changes)
                break;
        }
    }

    /// Runs size fitters from the inside out and layouts from the outside in, until nothing moves any more.
    public static void Arrange()
    {
        if (treeVersion == Scenes.TreeVersion && settledAsked == asked && settledPlaces == Node.Changes)
            return;
        if (treeVersion != Scenes.TreeVersion)
            Collect();
        for (var pass = 0; pass < MaxPasses && arrangers.Count > 0; pass++)
        {
            var places = Node.Changes;
            for (var i = arrangers.Count - 1; i >= 0; i--)
                (arrangers[i] as SizeFitter)?.Fit();
            foreach (var arranger in arrangers)
                (arranger as Layout)?.Arrange();
            if (places == Node.Changes)
                break;
        }
        (settledAsked, settledPlaces) = (asked, Node.Changes);
    }

    static void Collect()
    {
        treeVersion = Scenes.TreeVersion;
        arrangers.Clear();
        foreach (var scene in Scenes.All)
            foreach (var root in scene.RootList)
                Collect(root);
    }

    static void Collect(Node node)
    {
        if (!node.Active || !node.Alive)
            return;
        if (node.Rect is not null)
            foreach (var component in node.ComponentList)
                if (component is Layout or SizeFitter && component is { Enabled: true, Alive: true })
                    arrangers.Add(component);
        foreach (var child in node.ChildList)
            Collect(child);
    }
}
