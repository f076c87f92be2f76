using System.Net;
using System.Net.Sockets;

namespace Salon.Net.Tests;

/// A port whose queue of waiting connections is full, so that further ones hang.
sealed class BusyPort : IDisposable
{
    readonly Socket listener = new(SocketType.Stream, ProtocolType.Tcp);
    readonly List<Socket> callers = [];

    public BusyPort()
    {
        listener.Bind(new IPEndPoint(IPAddress.IPv6Any, 0));
        listener.Listen(0);
        for (var i = 0; i < 4; i++)
        {
            var caller = new Socket(SocketType.Stream, ProtocolType.Tcp) { Blocking = false };
            callers.Add(caller);
            try
            {
                caller.Connect(IPAddress.Loopback, Port);
            }
            catch (SocketException)
            {
                // Expected: a connection that isn't waited for is still in progress.
            }
        }
    }

    public int Port => ((IPEndPoint)listener.LocalEndPoint!).Port;

    public void Dispose()
    {
        callers.ForEach(caller => caller.Dispose());
        listener.Dispose();
    }
}
