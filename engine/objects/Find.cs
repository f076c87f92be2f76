/*
 * Walks the node trees of all loaded scenes anew for each search, parents before their children
 * and siblings in order. The single searches stop at the first match, while the others collect
 * matches in a new list, which stays valid when the caller then changes the tree. Nothing is
 * cached, so the cost grows with the number of nodes.
 */
namespace Salon.Engine;

/// Searches the loaded scenes, in tree order. Only visible nodes are found.
public static class Find
{
    public static Node? ByName(string name) => First(node => node.Name == name);
    public static List<Node> AllByName(string name) => All(node => node.Name == name);
    public static Node? ByTag(string tag) => First(node => node.Tag == tag);
    public static List<Node> AllByTag(string tag) => All(node => node.Tag == tag);
    public static T? ByType<T>() where T : class => First(node => node.Get<T>() is not null)?.Get<T>();

    /// <summary>
    /// With hidden, inactive nodes and what is below them are searched too, but never destroyed
    /// ones. A node with several fitting components contributes them all.
    /// </summary>
    public static List<T> AllByType<T>(bool hidden = false) where T : class =>
        [.. All(node => node.Get<T>() is not null, hidden).SelectMany(node => node.GetAll<T>())];

    static Node? First(Func<Node, bool> fits)
    {
        foreach (var scene in Scenes.All)
            foreach (var root in scene.RootList)
                if (First(root, fits) is { } found)
                    return found;
        return null;
    }

    static Node? First(Node node, Func<Node, bool> fits)
    {
        // Skipping the whole branch means that a node's own switch is enough to check, since its
        // parents have passed already. Destroyed nodes stay in the tree until the end of the
        // frame, hence Alive.
        if (!node.Active || !node.Alive)
            return null;
        if (fits(node))
            return node;
        foreach (var child in node.ChildList)
            if (First(child, fits) is { } found)
                return found;
        return null;
    }

    static List<Node> All(Func<Node, bool> fits, bool hidden = false)
    {
        var found = new List<Node>();
        foreach (var scene in Scenes.All)
            foreach (var root in scene.RootList)
                Collect(root);
        return found;

        void Collect(Node node)
        {
            if (!node.Alive || !hidden && !node.Active)
                return;
            if (fits(node))
                found.Add(node);
            foreach (var child in node.ChildList)
                Collect(child);
        }
    }
}
