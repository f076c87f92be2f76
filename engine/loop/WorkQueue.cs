using System.Collections.Concurrent;

namespace Salon.Engine;

/// Runs continuations and the results of background work on the game's thread, once a frame.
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

/// The only way to run work on other threads. In tests it runs at once, on the same thread.
public static class Workers
{
    static Workers() => Statics.OnReset(() => Inline = true);

    /// The window's host sets it to false.
    public static bool Inline { get; set; } = true;

    /// Runs work in the background, then passes its result to `then` on the game's thread in a later frame.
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
