using System.Threading.Channels;

namespace Salon.GameServer;

/// Sends to one client over its stream. The house never waits for it: a client that doesn't read loses its link.
sealed class SocketWire(Stream stream) : IWire
{
    const int MaxUnsent = 1 << 20;

    readonly Channel<byte[]> unsent = Channel.CreateUnbounded<byte[]>(new() { SingleReader = true });
    readonly TaskCompletionSource closed = new(TaskCreationOptions.RunContinuationsAsynchronously);
    int unsentBytes;

    public Task Closed => closed.Task;

    public void Write(ReadOnlySpan<byte> bytes)
    {
        if (Interlocked.Add(ref unsentBytes, bytes.Length) > MaxUnsent)
            Close();
        else
            unsent.Writer.TryWrite(bytes.ToArray());
    }

    public void Close()
    {
        unsent.Writer.TryComplete();
        closed.TrySetResult();
    }

    /// Sends what is written to the wire. Returns once the wire is closed and everything is sent.
    public async Task SendAll()
    {
        await foreach (var bytes in unsent.Reader.ReadAllAsync())
        {
            await stream.WriteAsync(bytes);
            Interlocked.Add(ref unsentBytes, -bytes.Length);
        }
    }
}
