namespace Salon.Engine;

/// An object in a scene: a name, a position, children in order, and the components that define its behaviour.
public sealed partial class Node
{
    readonly List<Node> children = [];
    readonly List<Component> components = [];
    bool active = true;

    public Node(string name, Node? parent = null)
    {
        Name = name;
        Scene = parent?.Scene ?? Scenes.ForNew;
        if (parent is null)
            Scene.Add(this);
        else
            parent.children.Add(this);
        Parent = parent;
    }

    /// Creates a node of the interface, which has a rectangle.
    public static Node WithRect(string name, Node? parent = null)
    {
        var node = new Node(name, parent);
        node.Rect = new(node);
        return node;
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";
    public int Layer { get; set; }
    public Node? Parent { get; private set; }
    public Scene Scene { get; private set; }
    public NodeRect? Rect { get; private set; }
    public IReadOnlyList<Node> Children => children;
    public IReadOnlyList<Component> Components => components;

    /// The lists themselves, so that iterating over them makes no garbage.
    internal List<Node> ChildList => children;
    internal List<Component> ComponentList => components;

    /// False as soon as Destroy has been called.
    public bool Alive { get; private set; } = true;

    /// The node's own switch; see Shown.
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            if (Parent is null or { Shown: true })
                ShownChanged();
        }
    }

    /// Whether the node and all its parents are active.
    public bool Shown => active && Alive && (Parent?.Shown ?? true);

    public NodeRect EnsureRect()
    {
        if (Rect is null)
        {
            Rect = new(this);
            PlaceChanged();
        }
        return Rect;
    }

    internal float Depth
    {
        set
        {
            if (localPosition.Z == value)
                return;
            localPosition.Z = value;
            PlaceChanged();
        }
    }

    public int Index
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Scenes.TreeVersion++;
        }
    }

    public void ToFront() => Index = int.MaxValue;
    public void ToBack() => Index = 0;

    List<Node> Siblings => Parent?.children ?? Scene.RootList;

    /// keepPlace: keeps position, rotation and scale in the world instead of the local values.
    public void SetParent(Node? parent, bool keepPlace = true)
    {
        if (parent == Parent)
            return;
        for (var above = parent; above is not null; above = above.Parent)
            if (above == this)
                throw new InvalidOperationException($"{Name} can't be put below itself");
        var (position, rotation, scale, wasShown) = (Position, Rotation, Scale, Shown);
        Siblings.Remove(this);
        Parent = parent;
        JoinScene(parent?.Scene ?? Scene);
        Siblings.Add(this);
        Scenes.TreeVersion++;
        PlaceChanged();
        if (keepPlace)
        {
            var above = parent?.Scale ?? System.Numerics.Vector3.One;
            LocalScale = new(Part(scale.X, above.X), Part(scale.Y, above.Y), Part(scale.Z, above.Z));
            Rotation = rotation;
            Position = position;
        }
        if (wasShown != Shown)
            ShownChanged();
        TreeHooks.ParentChanged(this);

        static float Part(float whole, float fraction) => fraction == 0 ? whole : whole / fraction;
    }

    /// Keeps the node when the scene changes.
    public void KeepAcrossScenes()
    {
        if (Parent is not null)
            SetParent(null);
        MoveToScene(Scenes.Kept);
    }

    public void MoveToScene(Scene scene)
    {
        if (Parent is not null)
            throw new InvalidOperationException($"{Name} has a parent: only a root can change its scene");
        Scene.RootList.Remove(this);
        JoinScene(scene);
        scene.Add(this);
    }

    void JoinScene(Scene scene)
    {
        if (Scene == scene)
            return;
        Scene = scene;
        foreach (var child in children)
            child.JoinScene(scene);
    }

    /// Removes the node at the end of the frame; until then, it already counts as destroyed.
    public void Destroy()
    {
        if (!Alive)
            return;
        MarkDead();
        Scenes.Doomed.Add(this);
    }

    void MarkDead()
    {
        Alive = false;
        foreach (var child in children)
            child.MarkDead();
    }

    internal void Bury()
    {
        TreeHooks.Destroyed(this);
        if (Siblings.Remove(this))
            Scenes.TreeVersion++;
    }

    void ShownChanged()
    {
        Scenes.TreeVersion++;
        if (Scenes.IsBuilding)
            return;
        TreeHooks.Create(this);
        TreeHooks.Switch(this);
    }
}
