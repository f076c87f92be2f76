namespace Salon.Engine;

/// What makes a node do something. The engine calls the hooks; override those you need.
public abstract partial class Component
{
    bool enabled = true, created, running, started;
    System.Numerics.Vector2? toldSize;

    public Node Node { get; internal set; } = null!;
    public NodeRect Rect => Node.Rect ?? throw new InvalidOperationException($"{Node.Name} has no rectangle");
    public string Name => Node.Name;

    /// False once the component or its node is destroyed.
    public bool Alive { get; private set; } = true;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (!Scenes.IsBuilding && Node is not null)
                ShownChanged();
        }
    }

    /// Enabled, on a shown node.
    public bool Running => enabled && Alive && Node.Shown;

    /// Once, when the whole scene stands; for a node that starts hidden, at its first showing.
    protected virtual void OnCreate() { }
    protected virtual void OnEnable() { }
    /// Once, before the component's first step or frame.
    protected virtual void OnStart() { }
    /// Every 0.02 s of game time, none to many times a frame.
    protected virtual void OnStep() { }
    protected virtual void OnFrame() { }
    /// After routines, tweens and layout: sees final places.
    protected virtual void OnLateFrame() { }
    protected virtual void OnDisable() { }
    protected virtual void OnDestroy() { }

    /// The node's rectangle has another size than when this was last called; the first time it is called after OnStart.
    protected virtual void OnRectChanged() { }
    protected virtual void OnParentChanged() { }

    protected virtual void OnTriggerEnter(Collider other) { }
    protected virtual void OnTriggerStay(Collider other) { }
    protected virtual void OnTriggerExit(Collider other) { }

    /// The machine went to sleep (true) or woke.
    protected virtual void OnPause(bool paused) { }
    protected virtual void OnQuit() { }

    /// The engine's own half of OnEnable and OnDisable, which a class may override without calling the base.
    internal virtual void Switched(bool on) { }

    /// Takes the component off its node at the end of the frame.
    public void Remove()
    {
        if (!Alive)
            return;
        Alive = false;
        Scenes.DoomedComponents.Add(this);
    }

    internal void ShownChanged()
    {
        if (!Node.Shown)
            EndRoutines();
        var runs = Running;
        if (Node.Shown && !created)
        {
            created = true;
            Guarded(OnCreate);
            runs = Running;
        }
        if (runs == running)
            return;
        running = runs;
        Scenes.TreeVersion++;
        if (runs)
        {
            Hooks.Add(this);
            Switched(true);
            Guarded(OnEnable);
        }
        else
        {
            Hooks.Remove(this);
            Guarded(OnDisable);
            Switched(false);
        }
    }

    /// First half of what a scene load does for all its components before any is enabled.
    internal void CallCreated()
    {
        if (created || !Node.Shown)
            return;
        created = true;
        Guarded(OnCreate);
    }

    internal void CallDestroyed()
    {
        if (running)
        {
            running = false;
            Hooks.Remove(this);
            Guarded(OnDisable);
            Switched(false);
        }
        Alive = false;
        EndRoutines();
        EndDelayedCalls();
        if (created)
            Guarded(OnDestroy);
    }

    internal bool CallStart()
    {
        if (started || !running)
            return false;
        started = true;
        Guarded(OnStart);
        return true;
    }

    internal bool Ready => running && started && Alive && Node.Alive;

    internal void CallStep() { try { OnStep(); } catch (Exception e) { Report(e); } }
    internal void CallFrame() { try { OnFrame(); } catch (Exception e) { Report(e); } }
    internal void CallLateFrame() { try { OnLateFrame(); } catch (Exception e) { Report(e); } }
    internal void TellSize()
    {
        if (Node.Rect is not { } rect || rect.Size == toldSize)
            return;
        toldSize = rect.Size;
        Guarded(OnRectChanged);
    }

    internal void CallParentChanged() { if (created && Alive) Guarded(OnParentChanged); }
    internal void CallPause(bool paused) => Guarded(() => OnPause(paused));
    internal void CallQuit() => Guarded(OnQuit);
    internal void CallTriggerEnter(Collider other) => Guarded(() => OnTriggerEnter(other));
    internal void CallTriggerStay(Collider other) { try { OnTriggerStay(other); } catch (Exception e) { Report(e); } }
    internal void CallTriggerExit(Collider other) => Guarded(() => OnTriggerExit(other));

    /// Runs a callback; an error in it is logged with its trace and goes no further.
    internal void Guarded(Action callback)
    {
        try
        {
            callback();
        }
        catch (Exception e)
        {
            Report(e);
        }
    }

    void Report(Exception e) => Log.Error($"{GetType().Name} on {Node?.Name}: {e}");
}

public static class ComponentExtensions
{
    /// The component, or none once it is destroyed.
    public static T? IfAlive<T>(this T? component) where T : Component =>
        component is { Alive: true } && component.Node.Alive ? component : null;
}
