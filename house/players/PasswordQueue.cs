using System.Collections.Concurrent;

namespace Salon.GameServer;

/// Hashes passwords on threads of its own, so that no round waits for them, and slows whoever guesses: after a few tries
/// at one name that no right one followed, it takes one a second.
public sealed class PasswordQueue : IDisposable
{
    const int FreeTries = 5;
    static readonly TimeSpan BetweenGuesses = TimeSpan.FromSeconds(1);
    static readonly TimeSpan Memory = TimeSpan.FromMinutes(1);

    readonly BlockingCollection<Action> waiting = [];
    readonly Dictionary<string, (int Count, TimeSpan LastTurn)> tries = [];
    readonly TimeProvider clock;

    public PasswordQueue(TimeProvider clock)
    {
        this.clock = clock;
        for (var i = 0; i < Math.Max(1, Environment.ProcessorCount / 2); i++)
            new Thread(Work) { IsBackground = true, Name = "passwords" }.Start();
    }

    /// Runs a check of a name's password in its turn. The check answers whether the password was right.
    public async Task Try(string name, Func<bool> check)
    {
        await Task.Delay(TakeTurn(name), clock);
        var turn = new Task<bool>(check, TaskCreationOptions.RunContinuationsAsynchronously);
        waiting.Add(turn.RunSynchronously);
        if (await turn)
            lock (tries)
                tries.Remove(name);
    }

    public void Dispose() => waiting.CompleteAdding();

    TimeSpan TakeTurn(string name)
    {
        var now = clock.GetElapsedTime(0);
        lock (tries)
        {
            foreach (var (known, _) in tries.Where(known => now - known.Value.LastTurn > Memory).ToList())
                tries.Remove(known);
            var (count, lastTurn) = tries.GetValueOrDefault(name);
            var turn = count < FreeTries || lastTurn + BetweenGuesses < now ? now : lastTurn + BetweenGuesses;
            tries[name] = (count + 1, turn);
            return turn - now;
        }
    }

    void Work()
    {
        foreach (var job in waiting.GetConsumingEnumerable())
            job();
    }
}
