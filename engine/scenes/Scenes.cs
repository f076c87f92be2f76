namespace Salon.Engine;

/// The registered scenes and the loaded ones. Each is built by code.
public static class Scenes
{
    sealed record Plan(string Name, Action Build, bool OnStage);

    static readonly List<Plan> plans = [];
    static readonly List<Scene> loaded = [];
    static readonly List<(Plan Plan, bool Additive)> asked = [];
    static int handles;

    internal static readonly List<Node> Doomed = [];
    internal static readonly List<Component> DoomedComponents = [];

    static Scenes()
    {
        Statics.OnReset(Reset);
        Reset();
    }

    static void Reset()
    {
        loaded.Clear();
        asked.Clear();
        Doomed.Clear();
        DoomedComponents.Clear();
        Loaded = null;
        Kept = new("", 0);
        loaded.Add(Kept);
        Active = Kept;
        ForNew = Kept;
        IsBuilding = false;
        IsSeen = true;
        HasNew = false;
    }

    /// Raised when a scene has been loaded, after its OnCreate hooks and before its OnStart hooks.
    public static event Action<Scene, bool>? Loaded;

    /// The last scene that was loaded on its own; additive scenes don't change it.
    public static Scene Active { get; private set; } = null!;
    /// Holds the nodes that are kept when the scene changes.
    public static Scene Kept { get; private set; } = null!;
    public static IReadOnlyList<Scene> All => loaded;

    /// The active scene ends with this frame, because another one was requested.
    public static bool IsEnding => asked.Exists(next => !next.Additive);

    /// A scene was built at the end of this frame. Nothing in it has started yet, so it shouldn't be shown.
    public static bool HasNew { get; internal set; }

    /// Whether the player already sees the active scene. While its pictures are still being painted, the previous scene stays on
    /// the screen, and clicks there aren't meant for the new one. Set by a host with a window.
    public static bool IsSeen { get; set; } = true;

    /// Changes whenever a node or component is added, removed, moved in the tree, shown or hidden.
    public static int TreeVersion { get; internal set; }

    internal static Scene ForNew { get; private set; } = null!;
    internal static bool IsBuilding { get; private set; }

    /// Registers how to build a scene. Its index is given by the order of registration, unless `index` sets it.
    /// onStage: drawn on the fixed 16:9 stage.
    public static void Register(string name, Action build, bool onStage = true, int? index = null)
    {
        var plan = new Plan(name, build, onStage);
        var old = plans.FindIndex(p => p.Name == name);
        if (old >= 0)
            plans.RemoveAt(old);
        plans.Insert(index ?? (old < 0 ? plans.Count : old), plan);
    }

    public static bool Exists(string name) => plans.Exists(plan => plan.Name == name);

    /// Takes effect at the end of the frame. Throws if there is no scene of that name.
    public static void Load(string name, bool additive = false) =>
        Ask(plans.Find(plan => plan.Name == name) ?? throw new ArgumentException($"There is no scene \"{name}\""), additive);

    public static void Load(int index) =>
        Ask(index >= 0 && index < plans.Count ? plans[index] : throw new ArgumentException($"There is no scene {index}"), false);

    static void Ask(Plan plan, bool additive)
    {
        if (!additive)
            asked.Clear();
        asked.Add((plan, additive));
    }

    /// Removes what was destroyed, then opens the requested scenes.
    internal static void Change()
    {
        Bury();
        while (asked.Count > 0)
        {
            var (plan, additive) = asked[0];
            asked.RemoveAt(0);
            if (!additive)
                CloseOthers();
            Build(plan, additive);
            Bury();
        }
    }

    internal static void CloseAll()
    {
        CloseOthers();
        Close(Kept);
    }

    static void CloseOthers()
    {
        foreach (var scene in loaded.ToArray())
            if (scene != Kept)
            {
                Close(scene);
                loaded.Remove(scene);
            }
    }

    static void Close(Scene scene)
    {
        foreach (var root in scene.RootList.ToArray())
            root.Destroy();
        Bury();
    }

    static void Bury()
    {
        for (var i = 0; i < Doomed.Count; i++)
            Doomed[i].Bury();
        Doomed.Clear();
        for (var i = 0; i < DoomedComponents.Count; i++)
        {
            DoomedComponents[i].CallDestroyed();
            DoomedComponents[i].Node.Detach(DoomedComponents[i]);
        }
        DoomedComponents.Clear();
    }

    static void Build(Plan plan, bool additive)
    {
        var scene = new Scene(plan.Name, ++handles);
        loaded.Add(scene);
        ForNew = scene;
        if (!additive)
        {
            Active = scene;
            IsSeen = Workers.Inline;
            Screen.OnStage = plan.OnStage;
        }
        IsBuilding = HasNew = true;
        try
        {
            plan.Build();
        }
        catch (Exception e)
        {
            Log.Error($"Building {plan.Name}: {e}");
        }
        finally
        {
            IsBuilding = false;
        }
        var roots = scene.RootList.ToArray();
        foreach (var root in roots)
            TreeHooks.Create(root);
        foreach (var root in roots)
            if (root.Active)
                TreeHooks.Switch(root);
        ForNew = Active;
        try
        {
            Loaded?.Invoke(scene, additive);
        }
        catch (Exception e)
        {
            Log.Error($"After loading {scene.Name}: {e}");
        }
    }
}
