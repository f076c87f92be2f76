namespace Salon.Engine;

public static class PointerEvents
{
    /// Calls every component of the node that takes such events; returns whether there was one.
    public static bool Send<T>(Node node, Action<T> call) where T : class
    {
        var any = false;
        foreach (var component in node.Components.ToArray())
            if (component.Running && component is T target)
            {
                any = true;
                component.Guarded(() => call(target));
            }
        return any;
    }

    /// The node itself or its nearest parent that takes such events.
    public static Node? Taker<T>(Node? node) where T : class
    {
        for (; node is not null; node = node.Parent)
            foreach (var component in node.Components)
                if (component.Running && component is T)
                    return node;
        return null;
    }
}
