namespace Salon.Engine;

/// A method that runs in slices: `IEnumerator<Wait>`. The first slice runs within the call that starts it.
public sealed class Routine
{
    readonly IEnumerator<Wait> slices;
    readonly Component owner;
    Wait wait;
    double due;
    bool slicing;

    internal Routine(Component owner, IEnumerator<Wait> slices)
    {
        this.owner = owner;
        this.slices = slices;
        Name = NameOf(slices.GetType().Name);
    }

    /// The name of the method that it runs.
    public string Name { get; }
    public bool IsRunning { get; private set; } = true;

    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        if (!slicing)
            Close();
    }

    internal bool WaitsForStep => wait.Kind == Wait.Kinds.Step;

    internal bool IsDue => wait.Kind switch
    {
        Wait.Kinds.Seconds => Time.Now >= due,
        Wait.Kinds.RealSeconds => Time.RealNow >= due,
        Wait.Kinds.Condition => ((Func<bool>)wait.Subject!)(),
        Wait.Kinds.Routine => !((Routine)wait.Subject!).IsRunning,
        _ => true,
    };

    internal void Slice()
    {
        slicing = true;
        try
        {
            if (slices.MoveNext())
            {
                wait = slices.Current;
                due = wait.Length + (wait.Kind == Wait.Kinds.RealSeconds ? Time.RealNow : Time.Now) - 1e-9;
            }
            else
                IsRunning = false;
        }
        catch (Exception e)
        {
            IsRunning = false;
            Log.Error($"{Name} of {owner.GetType().Name}: {e}");
        }
        slicing = false;
        if (!IsRunning)
            Close();
    }

    void Close()
    {
        try
        {
            slices.Dispose();
        }
        catch (Exception e)
        {
            Log.Error($"{Name} of {owner.GetType().Name}: {e}");
        }
    }

    /// The compiler names an iterator's class "<Method>d__3", and that of a local function "<<Outer>g__Method|0>d".
    static string NameOf(string iterator)
    {
        var local = iterator.IndexOf("g__", StringComparison.Ordinal);
        if (local >= 0)
            return iterator[(local + 3)..iterator.IndexOf('|')];
        return iterator.StartsWith('<') ? iterator[1..iterator.IndexOf('>')] : iterator;
    }
}

static class Routines
{
    static readonly List<Routine> running = [];

    static Routines() => Statics.OnReset(running.Clear);

    public static Routine Start(Component owner, IEnumerator<Wait> slices)
    {
        var routine = new Routine(owner, slices);
        routine.Slice();
        if (routine.IsRunning)
            running.Add(routine);
        return routine;
    }

    public static void RunAfterFrame() => Run(stepping: false);
    public static void RunAfterStep() => Run(stepping: true);

    static void Run(bool stepping)
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = running[i];
            if (!routine.IsRunning || routine.WaitsForStep != stepping)
                continue;
            try
            {
                if (!routine.IsDue)
                    continue;
            }
            catch (Exception e)
            {
                Log.Error($"{routine.Name}: {e}");
                routine.Stop();
                continue;
            }
            routine.Slice();
        }
        running.RemoveAll(static routine => !routine.IsRunning);
    }
}
