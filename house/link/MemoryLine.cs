using System.Text;
using Salon.Net;

namespace Salon.GameServer;

/// A line in memory. It carries bytes as a socket does, so a test can put anything between the client and the house.
public static class MemoryLine
{
    public static void Join(MemoryTransport client, Func<IWire, IWire> connect)
    {
        var toHouse = connect(new ToClient(client));
        client.LineSent += line => toHouse.Write(Encoding.UTF8.GetBytes(line + '\n'));
        client.Ended += toHouse.Close;
    }

    sealed class ToClient(MemoryTransport client) : IWire
    {
        readonly LineReader reader = new();

        public void Write(ReadOnlySpan<byte> bytes)
        {
            foreach (var line in reader.Take(bytes.ToArray()))
                client.Deliver(line);
        }

        public void Close() => client.Cut();
    }
}
