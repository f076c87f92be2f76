namespace Salon.Engine;

/// Gives a node its behaviour. The engine calls the hooks; override those you need.
public abstract partial class Component
{
    bool enabled = true, created, running, started;
    System.Numerics.Vector2? toldSize;

    public Node Node { get; internal set; } = null!;
    public NodeRect Rect => Node.Rect ?? throw new InvalidOperationException($"{Node.Name} has no rectangle");
    public string Name => Node.Name;

    /// False once the component or its node has been destroyed.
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

    /// Whether it is enabled and its node is visible.
    public bool Running => enabled && Alive && Node.Shown;

    /// Called once, after the whole scene has been built; on a node that starts hidden, when it is first shown.
    protected virtual void OnCreate() { }
    protected virtual void OnEnable() { }
    /// Called once, before the component's first step or frame.
    protected virtual void OnStart() { }
    /// Called every 0.02 s of game time: not at all, once or several times in a frame.
    protected virtual void OnStep() { }
    protected virtual void OnFrame() { }
    /// Called after routines, tweens and layout, when all positions are final.
    protected virtual void OnLateFrame() { }
    protected virtual void OnDisable() { }
    protected virtual void OnDestroy() { }

    /// Called when the size of the node's rectangle has changed, and for the first time after OnStart.
    protected virtual void OnRectChanged() { }
    protected virtual void OnParentChanged() { }

    protected virtual void OnTriggerEnter(Collider other) { }
    protected virtual void OnTriggerStay(Collider other) { }
    protected virtual void OnTriggerExit(Collider other) { }

    /// The computer went to sleep (true) or woke up.
    protected virtual void OnPause(bool paused) { }
    protected virtual void OnQuit() { }

    /// The engine's own part of OnEnable and OnDisable, so that classes can override those without calling the base.
    internal virtual void EnabledChanged(bool on) { }

    /// Removes the component from its node at the end of the frame.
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
            EnabledChanged(true);
            Guarded(OnEnable);
        }
        else
        {
            Hooks.Remove(this);
            Guarded(OnDisable);
            EnabledChanged(false);
        }
    }

    /// When a scene is loaded, this is called for all of its components before any is enabled.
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
            EnabledChanged(false);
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

    /// Runs a callback. Exceptions are logged and not passed on.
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
    /// The component, or null if it has been destroyed.
    public static T? IfAlive<T>(this T? component) where T : Component =>
        component is { Alive: true } && component.Node.Alive ? component : null;
}
