namespace Salon.Engine;

/// Resets process-wide state for every new game: a class with static state registers how to reset it.
public static class Statics
{
    static readonly List<Action> resets = [];

    /// Call it in the class's static constructor. It also runs the reset at once, so that the first game starts like any other.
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
