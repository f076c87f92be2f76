using System.Collections.Concurrent;

namespace Salon.Engine;

/// Brings awaits and finished work back to the game's thread, once a frame.
sealed class WorkQueue : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> posted = new();

    public override void Post(SendOrPostCallback call, object? state) => posted.Enqueue((call, state));
    public override void Send(SendOrPostCallback call, object? state) => call(state);
    public override SynchronizationContext CreateCopy() => this;

    public void Run()
    {
        for (var count = posted.Count; count > 0 && posted.TryDequeue(out var next); count--)
        {
            try
            {
                next.Call(next.State);
            }
            catch (Exception e)
            {
                Log.Error($"Posted work: {e}");
            }
        }
    }
}

/// The one door to other threads. In tests the work runs at once, on the same thread.
public static class Workers
{
    static Workers() => Statics.OnReset(() => Inline = true);

    /// Set by the window's host to false.
    public static bool Inline { get; set; } = true;

    /// Runs work away from the game's thread, then `then` with its result on it, in a later frame.
    public static void Run<T>(Func<T> work, Action<T> then, Action<Exception>? failed = null)
    {
        var home = Game.Posted;
        if (Inline)
            Work();
        else
            ThreadPool.QueueUserWorkItem(_ => Work());

        void Work()
        {
            try
            {
                var result = work();
                home.Post(_ => then(result), null);
            }
            catch (Exception e)
            {
                home.Post(_ => { if (failed is null) Log.Error($"Background work: {e}"); else failed(e); }, null);
            }
        }
    }
}
