namespace Salon.Engine;

/// Process-wide state starts clean with every game: a class with statics registers how they are reset.
public static class Statics
{
    static readonly List<Action> resets = [];

    /// Call it in the class's static constructor: it also runs at once, so that the first game starts as clean as the next.
    public static void OnReset(Action reset)
    {
        lock (resets)
            resets.Add(reset);
        reset();
    }

    internal static void Reset()
    {
        Action[] all;
        lock (resets)
            all = [.. resets];
        foreach (var reset in all)
            reset();
    }
}
