namespace Salon.GameServer;

/// What one client sends. While the house is busy with one part, such as a password to check, the rest waits.
sealed class Inbox(Func<ReadOnlyMemory<byte>, Task> take)
{
    /// A client sends next to nothing while its password is checked.
    const int MaxWaiting = 1 << 14;

    readonly MemoryStream waiting = new();
    bool isBusy;

    /// Adds bytes. Returns false if more are waiting than an honest client would send.
    public bool Add(ReadOnlySpan<byte> bytes)
    {
        lock (waiting)
        {
            waiting.Write(bytes);
            if (isBusy)
                return waiting.Length <= MaxWaiting;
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
