namespace Salon.Engine;

/// A loaded scene: its name, a handle that is unique to this load, and its root nodes.
public sealed class Scene
{
    internal readonly List<Node> RootList = [];

    internal Scene(string name, int handle) => (Name, Handle) = (name, handle);

    public string Name { get; }
    public int Handle { get; }
    public IReadOnlyList<Node> Roots => RootList;

    internal void Add(Node root)
    {
        RootList.Add(root);
        Scenes.TreeVersion++;
    }
}
