/*
 * Keeps the running components and calls their hooks. A component enters through Add when it
 * starts to run and leaves through Remove when it stops; KindsOf decides which of the four hook
 * lists it joins. StartNew must come before a component's first hook, because the lists skip
 * components that are not Ready, and being started is part of that. HookList lets hooks enable and
 * disable components while a list is being run.
 */
using System.Reflection;

namespace Salon.Engine;

/// Which components get which hook, in the order in which they were enabled. Hooks that a class doesn't override cost nothing.
static class Hooks
{
    [Flags]
    enum Kinds { None = 0, Step = 1, Frame = 2, Late = 4, Rect = 8 }

    /// <summary>
    /// Survives a reset, as it holds facts about types and no components.
    /// </summary>
    static readonly Dictionary<Type, Kinds> known = [];
    static readonly List<Component> all = [], fresh = [];
    static readonly HookList step = new(), frame = new(), late = new(), rect = new();

    static Hooks() => Statics.OnReset(() =>
    {
        all.Clear();
        fresh.Clear();
        foreach (var list in new[] { step, frame, late, rect })
            list.Clear();
    });

    public static void Add(Component component)
    {
        all.Add(component);
        fresh.Add(component);
        var kinds = KindsOf(component.GetType());
        if (kinds.HasFlag(Kinds.Step)) step.Add(component);
        if (kinds.HasFlag(Kinds.Frame)) frame.Add(component);
        if (kinds.HasFlag(Kinds.Late)) late.Add(component);
        if (kinds.HasFlag(Kinds.Rect)) rect.Add(component);
    }

    public static void Remove(Component component)
    {
        all.Remove(component);
        fresh.Remove(component);
        var kinds = KindsOf(component.GetType());
        if (kinds.HasFlag(Kinds.Step)) step.Remove(component);
        if (kinds.HasFlag(Kinds.Frame)) frame.Remove(component);
        if (kinds.HasFlag(Kinds.Late)) late.Remove(component);
        if (kinds.HasFlag(Kinds.Rect)) rect.Remove(component);
    }

    public static void StartNew()
    {
        // OnStart may enable further components. They land in the emptied list and get their turn
        // in the next round, until a round brings no new ones.
        while (fresh.Count > 0)
        {
            var batch = fresh.ToArray();
            fresh.Clear();
            foreach (var component in batch)
                component.CallStart();
        }
    }

    public static void Step() => step.Run(component => component.CallStep());
    public static void Frame() => frame.Run(component => component.CallFrame());
    public static void LateFrame() => late.Run(component => component.CallLateFrame());

    /// Components to be notified of size changes by the layout.
    public static void RectListeners(Action<Component> tell) => rect.Run(tell);

    public static void Everyone(Action<Component> tell)
    {
        // The copy allows changes during the loop, and Ready is checked only at each component's
        // turn, so one that an earlier call disabled is skipped.
        foreach (var component in all.ToArray())
            if (component.Ready)
                tell(component);
    }

    static Kinds KindsOf(Type type)
    {
        if (known.TryGetValue(type, out var kinds))
            return kinds;
        kinds = (Has("OnStep") ? Kinds.Step : 0) | (Has("OnFrame") ? Kinds.Frame : 0)
            | (Has("OnLateFrame") ? Kinds.Late : 0) | (Has("OnRectChanged") ? Kinds.Rect : 0);
        return known[type] = kinds;

        // An override anywhere between the class and Component changes the declaring type. The
        // hooks are looked up by name, so renaming one in Component without changing it here makes
        // GetMethod return null and this throw.
        bool Has(string hook) =>
            type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);
    }
}

/// A list that keeps its order when members are added or removed during a run.
sealed class HookList
{
    readonly List<Component?> members = [];
    int running;
    bool holes;

    public void Add(Component component) => members.Add(component);

    public void Remove(Component component)
    {
        var at = members.LastIndexOf(component);
        if (at < 0)
            return;
        // Removing the entry during a run would shift the later ones and make the loop skip one. A
        // hole keeps the positions until the run is over.
        if (running == 0)
            members.RemoveAt(at);
        else
            (members[at], holes) = (null, true);
    }

    public void Clear() => members.Clear();

    public void Run(Action<Component> call)
    {
        running++;
        // Members added during the run are left for the next one. So a component that is disabled
        // and enabled again by a hook isn't called twice.
        var count = members.Count;
        for (var i = 0; i < count; i++)
            if (members[i] is { Ready: true } component)
                call(component);
        // Runs can be nested, and an outer one still relies on its positions, so only the
        // outermost closes the holes.
        if (--running > 0 || !holes)
            return;
        members.RemoveAll(member => member is null);
        holes = false;
    }
}
