namespace Salon.GameServer;

/// What one client sends. While the house is still busy with it, as with a password that is checked, the rest waits.
sealed class Inbox(Func<ReadOnlyMemory<byte>, Task> take)
{
    /// A client says next to nothing while its password is checked.
    const int MostWaiting = 1 << 14;

    readonly MemoryStream waiting = new();
    bool isBusy;

    /// False if more waits than an honest client sends.
    public bool Add(ReadOnlySpan<byte> bytes)
    {
        lock (waiting)
        {
            waiting.Write(bytes);
            if (isBusy)
                return waiting.Length <= MostWaiting;
            isBusy = true;
        }
        _ = TakeAll();
        return true;
    }

    async Task TakeAll()
    {
        while (Next() is { } bytes)
            await take(bytes);
    }

    byte[]? Next()
    {
        lock (waiting)
        {
            isBusy = waiting.Length > 0;
            var bytes = isBusy ? waiting.ToArray() : null;
            waiting.SetLength(0);
            return bytes;
        }
    }
}
