namespace Salon.Engine;

/// Look-ups through the loaded scenes, in tree order. They see shown nodes only and answer nothing where there is none.
public static class Find
{
    public static Node? ByName(string name) => First(node => node.Name == name);
    public static List<Node> AllByName(string name) => [.. Shown().Where(node => node.Name == name)];
    public static Node? ByTag(string tag) => First(node => node.Tag == tag);
    public static List<Node> AllByTag(string tag) => [.. Shown().Where(node => node.Tag == tag)];

    public static T? ByType<T>() where T : class
    {
        foreach (var node in Shown())
            if (node.Get<T>() is { } found)
                return found;
        return null;
    }

    public static List<T> AllByType<T>(bool hidden = false) where T : class =>
        [.. (hidden ? Scenes.All.SelectMany(scene => scene.Roots).SelectMany(Everything) : Shown()).SelectMany(node => node.GetAll<T>())];

    static Node? First(Func<Node, bool> fits)
    {
        foreach (var node in Shown())
            if (fits(node))
                return node;
        return null;
    }

    static IEnumerable<Node> Shown()
    {
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Roots.ToArray())
                foreach (var node in Below(root))
                    yield return node;

        static IEnumerable<Node> Below(Node node)
        {
            if (!node.Active || !node.Alive)
                yield break;
            yield return node;
            foreach (var child in node.Children.ToArray())
                foreach (var deeper in Below(child))
                    yield return deeper;
        }
    }

    static IEnumerable<Node> Everything(Node node) =>
        node.Alive ? node.Children.SelectMany(Everything).Prepend(node) : [];
}
