namespace Salon.Engine;

/// Runs a hook of every component of a node and everything below it. It iterates over copies, as hooks may change the tree.
static class TreeHooks
{
    /// Runs the OnCreate hooks that are due, before any component is enabled.
    public static void Create(Node node)
    {
        if (!node.Active)
            return;
        foreach (var component in node.ComponentList.ToArray())
            component.CallCreated();
        foreach (var child in node.ChildList.ToArray())
            Create(child);
    }

    /// Enables or disables components after the node was shown or hidden.
    public static void Switch(Node node)
    {
        foreach (var component in node.ComponentList.ToArray())
            component.ShownChanged();
        foreach (var child in node.ChildList.ToArray())
            if (child.Active)
                Switch(child);
    }

    public static void ParentChanged(Node node)
    {
        foreach (var component in node.ComponentList.ToArray())
            component.CallParentChanged();
        foreach (var child in node.ChildList.ToArray())
            ParentChanged(child);
    }

    /// Children first.
    public static void Destroyed(Node node)
    {
        foreach (var child in node.ChildList.ToArray())
            Destroyed(child);
        foreach (var component in node.ComponentList.ToArray())
            component.CallDestroyed();
    }
}
