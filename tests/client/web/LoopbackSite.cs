/*
 * Serves in-memory files over HTTP on a free local port and records the names asked for. The
 * constructor starts listening, points the engine's shared web client here and runs Serve, which
 * hands connections to Answer. Tests may replace files with Put while it runs, hence the
 * concurrent collections.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Salon.Client.Tests.WebThings;

/// A web server on this machine, with a few files.
sealed class LoopbackSite : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly ConcurrentDictionary<string, (byte[] Bytes, int Missing)> files = [];

    public LoopbackSite()
    {
        listener.Start();
        // Without a proxy, requests to this machine cannot be diverted by the system's settings.
        Engine.Web.Client = new(new SocketsHttpHandler { UseProxy = false });
        _ = Task.Run(Serve);
    }

    public ConcurrentQueue<string> Asked { get; } = [];

    public string AddressOf(string name) => $"http://{listener.LocalEndpoint}/{name}";

    /// missing: how many of the announced bytes are never sent.
    public string Put(string name, byte[] bytes, int missing = 0)
    {
        files[name] = (bytes, missing);
        return AddressOf(name);
    }

    public string Put(string name, string text, int missing = 0) => Put(name, Encoding.UTF8.GetBytes(text), missing);

    public void Dispose() => listener.Dispose();

    async Task Serve()
    {
        // Answers are not awaited, so several clients are served at once. Disposing the listener
        // makes the accept throw, which ends the loop.
        while (true)
            _ = Answer(await listener.AcceptTcpClientAsync());
    }

    async Task Answer(TcpClient client)
    {
        using var stream = client.GetStream();
        var reader = new StreamReader(stream);
        // "GET /bundle HTTP/1.1" gives "bundle".
        var name = (await reader.ReadLineAsync())!.Split(' ')[1][1..];
        while (await reader.ReadLineAsync() is { Length: > 0 })
            continue;
        Asked.Enqueue(name);
        var status = files.TryGetValue(name, out var file) ? "200 OK" : "404 Not Found";
        // An unknown name leaves file at its default, so the body is empty.
        var body = file.Bytes ?? [];
        var head = $"HTTP/1.1 {status}\r\nContent-Length: {body.Length}\r\nConnection: close\r\n\r\n";
        await stream.WriteAsync(Encoding.ASCII.GetBytes(head));
        await stream.WriteAsync(body.AsMemory(0, body.Length - file.Missing));
    }
}
