/*
 * Fetches a whole web resource, or a local file where the caller allows it, into memory while a
 * routine or a blocked thread waits. The constructor starts Run and drops its task, so the outcome
 * is only visible through the properties: Run fills Bytes or Error and sets isDone last. One token
 * source serves both as the limit on silence and as the way to cancel.
 */
using System.Text;

namespace Salon.Engine;

/// A download that a routine can wait for. It never throws; see Error.
public sealed class Download : IDisposable
{
    const int MaxBytesOfText = 1 << 20;
    static readonly TimeSpan longestSilence = TimeSpan.FromSeconds(30);

    readonly CancellationTokenSource stop = new(longestSilence);
    /// <summary>
    /// Volatile and written last, so a thread that sees true also sees the final Bytes, Error and
    /// Progress.
    /// </summary>
    volatile bool isDone;

    Download(string place, int mostBytes, bool mayBeFile) => _ = Run(place, mostBytes, mayBeFile);

    public static Download FromWeb(string url, int mostBytes = MaxBytesOfText) => new(url, mostBytes, mayBeFile: false);

    /// Also accepts a path or a file:// address. Use it only for addresses from the settings, never for those from a server.
    public static Download FromWebOrFile(string place, int mostBytes = MaxBytesOfText) => new(place, mostBytes, mayBeFile: true);

    public bool IsDone => isDone;

    public Wait Done => Wait.Until(() => isDone);

    /// From 0 to 1. It stays at 0 until the end if the length is unknown.
    public float Progress { get; private set; }

    public string? Error { get; private set; }

    public byte[] Bytes { get; private set; } = [];

    public string Text => Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');

    /// Blocks until the download is done.
    public Download Finish()
    {
        SpinWait.SpinUntil(() => isDone);
        return this;
    }

    public void Dispose() => stop.Cancel();

    async Task Run(string place, int mostBytes, bool mayBeFile)
    {
        try
        {
            if (mayBeFile && !Web.IsAddress(place))
            {
                // Nothing is awaited on this path, so the file has been read before the
                // constructor returns.
                using var file = File.OpenRead(place.StartsWith("file://", StringComparison.Ordinal) ? new Uri(place).LocalPath : place);
                Bytes = new byte[Within(mostBytes, file.Length)];
                file.ReadExactly(Bytes);
            }
            else
            {
                using var answer = await Web.Ask(place, stop.Token).ConfigureAwait(false);
                var body = await answer.Content.ReadAsStreamAsync(stop.Token).ConfigureAwait(false);
                await Read(body, answer.Content.Headers.ContentLength, mostBytes).ConfigureAwait(false);
            }
            Progress = 1;
        }
        catch (Exception error)
        {
            // Silence and a call to Dispose both end here, with the same text.
            Error = error is OperationCanceledException ? "The server does not answer" : error.Message;
        }
        stop.CancelAfter(Timeout.InfiniteTimeSpan);
        isDone = true;
    }

    async Task Read(Stream from, long? length, int mostBytes)
    {
        var all = new MemoryStream();
        var block = new byte[1 << 16];
        while (await from.ReadAsync(block, stop.Token).ConfigureAwait(false) is > 0 and var count)
        {
            // Counts the block before storing it, because the announced length may be missing or
            // wrong.
            Within(mostBytes, all.Length + count);
            // Restarts the 30 seconds with each block, so a slow download may take longer in
            // total.
            stop.CancelAfter(longestSilence);
            all.Write(block, 0, count);
            // 65,536 of 262,144 bytes give 0.25; a null length fails the comparison and gives 0.
            Progress = length > 0 ? all.Length / (float)length : 0;
        }
        Bytes = all.ToArray();
    }

    static long Within(int mostBytes, long count) =>
        count <= mostBytes ? count : throw new InvalidDataException($"The file has more than {mostBytes} bytes");
}
