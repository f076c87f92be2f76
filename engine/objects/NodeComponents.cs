namespace Salon.Engine;

public sealed partial class Node
{
    /// Adds a component. setUp runs before the component's OnCreate. On a live node, OnCreate runs inside this call, and
    /// OnStart later, when it sees whatever the caller has set since.
    public T Add<T>(Action<T>? setUp = null) where T : Component, new()
    {
        var component = new T();
        Attach(component);
        setUp?.Invoke(component);
        if (!Scenes.IsBuilding)
            component.ShownChanged();
        return component;
    }

    internal void Attach(Component component)
    {
        component.Node = this;
        components.Add(component);
        Scenes.TreeVersion++;
    }

    internal void Detach(Component component)
    {
        components.Remove(component);
        Scenes.TreeVersion++;
    }

    /// The node's first component of type T, or null.
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component.Alive && component is T found)
                return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    public IEnumerable<T> GetAll<T>() where T : class => components.Where(c => c.Alive).OfType<T>();

    /// Searches the node itself, then its parents.
    public T? GetInParents<T>() where T : class
    {
        for (var node = this; node is not null; node = node.Parent)
            if (node.Get<T>() is { } found)
                return found;
        return null;
    }

    /// Searches the node itself and everything below it, depth first.
    public T? GetInChildren<T>(bool hidden = false) where T : class
    {
        if (!hidden && !Shown)
            return null;
        return Search(this, hidden);

        static T? Search(Node node, bool hidden)
        {
            if (node.Get<T>() is { } own)
                return own;
            foreach (var child in node.children)
                if (child.Alive && (hidden || child.active) && Search(child, hidden) is { } found)
                    return found;
            return null;
        }
    }

    public List<T> GetAllInChildren<T>(bool hidden = false) where T : class
    {
        var found = new List<T>();
        if (hidden || Shown)
            Collect(this);
        return found;

        void Collect(Node node)
        {
            found.AddRange(node.GetAll<T>());
            foreach (var child in node.children)
                if (child.Alive && (hidden || child.active))
                    Collect(child);
        }
    }

    /// Finds a child by name, or by a path of names separated by "/"; hidden ones too.
    public Node? Child(string path)
    {
        Node? node = this;
        foreach (var part in path.AsSpan().Split('/'))
            node = node?.ChildCalled(path.AsSpan(part));
        return node;
    }

    Node? ChildCalled(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
            if (child.Alive && name.SequenceEqual(child.Name))
                return child;
        return null;
    }
}
