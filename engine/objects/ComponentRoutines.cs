namespace Salon.Engine;

public abstract partial class Component
{
    List<Routine>? routines;
    List<DelayedCall>? delayed;

    /// Runs until it ends or is stopped, or until the node is hidden or destroyed. Disabling the component doesn't stop it.
    public Routine StartRoutine(IEnumerator<Wait> slices)
    {
        routines ??= [];
        routines.RemoveAll(static old => !old.IsRunning);
        var routine = Routines.Start(this, slices);
        if (!routine.IsRunning)
            return routine;
        if (Node.Shown)
            routines.Add(routine);
        else
            routine.Stop();
        return routine;
    }

    /// Stops all running routines of the method with this name.
    public void StopRoutine(string name)
    {
        foreach (var routine in routines?.ToArray() ?? [])
            if (routine.Name == name)
                routine.Stop();
    }

    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopRoutines() => EndRoutines();

    public bool IsRunning(string routine) => routines?.Exists(r => r.IsRunning && r.Name == routine) == true;

    void EndRoutines()
    {
        if (routines is null)
            return;
        var ending = routines.ToArray();
        routines.Clear();
        foreach (var routine in ending)
            routine.Stop();
    }

    /// Calls once after a number of seconds of game time, even if the node is hidden by then, but not if it has been destroyed.
    public DelayedCall After(double seconds, Action call) => Delay(new(this, call, seconds, 0));

    public DelayedCall Every(double firstAfter, double seconds, Action call) => Delay(new(this, call, firstAfter, Math.Max(seconds, 1e-3)));

    DelayedCall Delay(DelayedCall call)
    {
        delayed ??= [];
        delayed.RemoveAll(static old => !old.Waiting);
        delayed.Add(call);
        DelayedCall.All.Add(call);
        return call;
    }

    void EndDelayedCalls()
    {
        foreach (var call in delayed ?? [])
            call.Cancel();
        delayed?.Clear();
    }
}

public sealed class DelayedCall
{
    internal static readonly List<DelayedCall> All = [];

    readonly Component owner;
    readonly Action call;
    readonly double period;
    double due;

    static DelayedCall() => Statics.OnReset(All.Clear);

    internal DelayedCall(Component owner, Action call, double seconds, double period)
    {
        (this.owner, this.call, this.period) = (owner, call, period);
        due = Time.Now + seconds - 1e-9;
    }

    public bool Waiting { get; private set; } = true;
    public void Cancel() => Waiting = false;

    internal static void RunDue()
    {
        var count = All.Count;
        for (var i = 0; i < count; i++)
        {
            var next = All[i];
            if (!next.Waiting || Time.Now < next.due)
                continue;
            if (next.period > 0)
                next.due += next.period;
            else
                next.Waiting = false;
            next.owner.Guarded(next.call);
        }
        All.RemoveAll(static call => !call.Waiting);
    }
}
