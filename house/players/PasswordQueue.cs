namespace Salon.GameServer;

/// Checks passwords on its own threads, so that no round has to wait. Checks for the same name run one after the other.
/// Guessing is slowed down: after a few wrong passwords for a name, only one a second is checked.
public sealed class PasswordQueue(TimeProvider clock)
{
    const int MaxWaiting = 2_000, MaxForOneName = 5, FreeGuesses = 5;
    static readonly TimeSpan BetweenGuesses = TimeSpan.FromSeconds(1);
    static readonly TimeSpan Memory = TimeSpan.FromMinutes(1);

    readonly SemaphoreSlim threads = new(Math.Max(1, Environment.ProcessorCount / 2));
    readonly Dictionary<string, Name> names = [];
    int waiting;

    TimeSpan Now => clock.GetElapsedTime(0);

    /// Runs a check, which returns whether the password was right. Returns false at once if too many are waiting already.
    /// A client that disconnects before its check begins loses its turn; a check that has begun counts.
    public async Task<bool> Try(string name, Func<bool> check, CancellationToken gone)
    {
        if (Enter(name) is not { } line)
            return false;
        try
        {
            using var turn = await Take(line.Turn, gone);
            await Task.Delay(line.PauseAt(Now), clock, gone);
            using var thread = await Take(threads, gone);
            line.Guesses++;
            line.LastTurn = Now;
            if (await Task.Factory.StartNew(check, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default))
                line.Guesses = 0;
            return true;
        }
        finally
        {
            lock (names)
            {
                line.Waiting--;
                waiting--;
            }
        }
    }

    Name? Enter(string name)
    {
        lock (names)
        {
            var now = Now;
            foreach (var (forgotten, _) in names.Where(known => known.Value.IsForgottenAt(now)).ToList())
                names.Remove(forgotten);
            if (!names.TryGetValue(name, out var line))
                names.Add(name, line = new());
            if (line.Waiting == MaxForOneName || waiting == MaxWaiting)
                return null;
            line.Waiting++;
            waiting++;
            return line;
        }
    }

    static async Task<IDisposable> Take(SemaphoreSlim places, CancellationToken gone)
    {
        await places.WaitAsync(gone);
        return new Place(places);
    }

    sealed class Name
    {
        public SemaphoreSlim Turn { get; } = new(1);
        public int Waiting { get; set; }
        public int Guesses { get; set; }
        public TimeSpan LastTurn { get; set; }

        public bool IsForgottenAt(TimeSpan now) => Waiting == 0 && (Guesses == 0 || now > LastTurn + Memory);

        public TimeSpan PauseAt(TimeSpan now) =>
            Guesses < FreeGuesses || now > LastTurn + BetweenGuesses ? TimeSpan.Zero : LastTurn + BetweenGuesses - now;
    }

    sealed class Place(SemaphoreSlim places) : IDisposable
    {
        public void Dispose() => places.Release();
    }
}
