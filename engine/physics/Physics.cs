namespace Salon.Engine;

/// The little physics that our tables need: a few bodies, and volumes that detect them.
static class Physics
{
    static readonly List<Body> bodies = [];
    static readonly List<Collider> colliders = [];
    static readonly HashSet<(Collider Volume, Collider Mover)> inside = [];

    /// Copies for iterating, since hooks may add and remove members.
    static readonly List<Body> movers = [];
    static readonly List<Collider> volumes = [];

    static Physics() => Statics.OnReset(() =>
    {
        bodies.Clear();
        colliders.Clear();
        inside.Clear();
    });

    public static void Add(Body body) => bodies.Add(body);
    public static void Remove(Body body) => bodies.Remove(body);
    public static void Add(Collider collider) => colliders.Add(collider);

    public static void Remove(Collider collider)
    {
        colliders.Remove(collider);
        inside.RemoveWhere(pair => pair.Volume == collider || pair.Mover == collider);
    }

    public static void Step()
    {
        if (bodies.Count == 0)
            return;
        movers.AddRange(bodies);
        foreach (var body in movers)
            body.Move(Time.StepLength);
        foreach (var body in movers)
            if (body.Running && body.Node.Get<Collider>() is { Running: true } mover)
                Notice(mover);
        movers.Clear();
        volumes.Clear();
    }

    static void Notice(Collider mover)
    {
        volumes.Clear();
        volumes.AddRange(colliders);
        foreach (var volume in volumes)
        {
            if (volume == mover || !volume.Running || !mover.Running)
                continue;
            var pair = (volume, mover);
            if (volume.HasMoved(mover) ? volume.Touches(mover) : inside.Contains(pair))
            {
                if (inside.Add(pair))
                    Tell(volume, mover, static (component, other) => component.CallTriggerEnter(other));
                else
                    Tell(volume, mover, static (component, other) => component.CallTriggerStay(other));
            }
            else if (inside.Remove(pair))
                Tell(volume, mover, static (component, other) => component.CallTriggerExit(other));
        }
    }

    static void Tell(Collider volume, Collider mover, Action<Component, Collider> call)
    {
        Tell(volume.Node, mover, call);
        Tell(mover.Node, volume, call);
    }

    static void Tell(Node node, Collider other, Action<Component, Collider> call)
    {
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i].Ready)
                call(node.Components[i], other);
    }
}
