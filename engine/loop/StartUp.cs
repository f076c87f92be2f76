namespace Salon.Engine;

/// Hooks that run before and after the first scene opens. The program registers them once; they run for every new game.
public static class StartUp
{
    static readonly List<Action> before = [], after = [];

    public static void Before(Action hook) => before.Add(hook);
    public static void After(Action hook) => after.Add(hook);

    public static void Clear()
    {
        before.Clear();
        after.Clear();
    }

    internal static void BeforeFirstScene() => Run(before);
    internal static void AfterFirstScene() => Run(after);

    static void Run(List<Action> hooks)
    {
        foreach (var hook in hooks)
        {
            try
            {
                hook();
            }
            catch (Exception e)
            {
                Log.Error($"Start-up: {e}");
            }
        }
    }
}
