namespace Salon.Engine;

/// All that our tables ask of physics: few bodies, and volumes that notice them.
static class Physics
{
    static readonly List<Body> bodies = [];
    static readonly List<Collider> colliders = [];
    static readonly HashSet<(Collider Volume, Collider Mover)> inside = [];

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
        foreach (var body in bodies.ToArray())
            body.Move(Time.StepLength);
        foreach (var body in bodies.ToArray())
            if (body.Running && body.Node.Get<Collider>() is { Running: true } mover)
                Notice(mover);
    }

    static void Notice(Collider mover)
    {
        foreach (var volume in colliders.ToArray())
        {
            if (volume == mover || !volume.Running || !mover.Running)
                continue;
            var pair = (volume, mover);
            if (volume.Touches(mover))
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
        foreach (var component in volume.Node.Components.ToArray())
            if (component.Ready)
                call(component, mover);
        foreach (var component in mover.Node.Components.ToArray())
            if (component.Ready)
                call(component, volume);
    }
}
