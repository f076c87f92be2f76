/*
 * Owns the TCP socket of a session and moves commands and responses over it. Run connects, calls
 * `connected` once, then passes each response that isn't empty to `heard` until the server closes
 * the connection or the socket fails. Send may run meanwhile on other threads, and SocketPacket
 * does the framing for both directions. A link serves one connection, as Close disposes its
 * socket.
 */
using System.Net;
using System.Net.Sockets;
using Salon.Engine;

namespace Salon.Client.Session.Older;

/// The socket. Any thread may write. A response is passed on with the last command written.
sealed class OlderLink
{
    public const int ConnectionRequest = 199;

    readonly Socket socket = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
    readonly SocketPacket frames;
    readonly Lock gate = new();
    int seq, lastSentCommand;

    public OlderLink(Base64 code) => frames = new(socket, code);

    public async Task Run(string url, int port, Action connected, Action<int, string> heard)
    {
        try
        {
            await socket.ConnectAsync(IPAddress.Parse(url), port).ConfigureAwait(false);
        }
        catch (Exception error) when (error is SocketException or FormatException or ObjectDisposedException)
        {
            Log.Error("Socket Connection exception " + error.Message);
            return;
        }
        connected();
        try
        {
            while (await frames.Receive().ConfigureAwait(false) is { } response)
                if (response != "")
                    heard(LastCommand, response);
        }
        catch (Exception error) when (error is ObjectDisposedException or SocketException { SocketErrorCode: SocketError.OperationAborted })
        {
            // Close disposes the socket under a waiting Receive, so this is how a deliberate close
            // ends the loop.
            Log.Info("The socket has been closed");
        }
        catch (Exception error) when (error is SocketException or InvalidDataException)
        {
            Log.Error(error.Message);
            Close();
        }
    }

    public bool Send(int command, string payload)
    {
        try
        {
            // The lock keeps sequence numbers in the order of sending. It also covers
            // lastSentCommand, so a response that arrives at once waits in LastCommand until its
            // command is recorded.
            lock (gate)
            {
                // A connection request goes out as 0 and uses up no number, so the first other
                // command is 0 too.
                frames.Send(command == ConnectionRequest ? 0 : seq++, payload);
                lastSentCommand = command;
            }
            return true;
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            Log.Error("Exception while sending bytes to tcp socket" + error.Message);
            return false;
        }
    }

    public void Close() => socket.Dispose();

    int LastCommand
    {
        get
        {
            lock (gate)
                return lastSentCommand;
        }
    }
}
