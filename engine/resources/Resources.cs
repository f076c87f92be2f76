namespace Salon.Engine;

/// Pictures, sounds and fonts by path, without extension. Each path has a maker, which runs when the resource is first needed.
public static class Resources
{
    static readonly Dictionary<(Type, string), Func<object?>> makers = [];
    static readonly Dictionary<(Type Type, string Path), Func<string, object?>> folders = [];
    static readonly Dictionary<(Type, string), object?> made = [];
    static readonly HashSet<(Type, string)> missed = [];

    static Resources() => Statics.OnReset(() => { lock (made) missed.Clear(); });

    /// Makers and what they have made stay when a new game begins; Unload removes a resource.
    public static void Register<T>(string path, Func<T?> maker) where T : class => makers[(typeof(T), path)] = maker;

    /// Covers everything under "folder/": the maker gets the rest of the path and returns null if there is no such resource.
    public static void RegisterFolder<T>(string folder, Func<string, T?> maker) where T : class =>
        folders[(typeof(T), folder + "/")] = maker;

    /// Returns null if there is no such resource, and logs that once.
    public static T? Load<T>(string path) where T : class
    {
        var key = (typeof(T), path);
        lock (made)
            if (made.TryGetValue(key, out var ready))
                return (T?)ready;
        var found = (T?)Make(key);
        lock (made)
        {
            if (found is null)
            {
                if (missed.Add(key))
                    Log.Warning($"There is no {typeof(T).Name} \"{path}\"");
                return null;
            }
            if (made.TryGetValue(key, out var other))
                return (T?)other;
            made[key] = found;
        }
        return found;
    }

    /// Loads it in a worker and passes it on in a later frame.
    public static void LoadLater<T>(string path, Action<T?> then) where T : class => Workers.Run(() => Load<T>(path), then);

    public static void Unload<T>(string path) where T : class
    {
        object? old;
        lock (made)
            if (!made.Remove((typeof(T), path), out old))
                return;
        (old as Texture ?? (old as Sprite)?.Texture)?.Destroy();
    }

    static object? Make((Type Type, string Path) key)
    {
        if (makers.TryGetValue(key, out var maker))
            return maker();
        foreach (var (folder, make) in folders)
            if (folder.Type == key.Type && key.Path.StartsWith(folder.Path, StringComparison.Ordinal)
                && make(key.Path[folder.Path.Length..]) is { } found)
                return found;
        return key.Type == typeof(Font) ? Font.Installed(key.Path) : null;
    }
}
