using static Salon.Platform.Xlib;

namespace Salon.Platform;

/// The window manager's full-screen mode. It hides borders and panels, lets other windows come to the front, and restores
/// the window's old position.
sealed unsafe class FullScreen
{
    const string States = "_NET_WM_STATE", Filling = "_NET_WM_STATE_FULLSCREEN";

    readonly XServer server;
    readonly nint window;

    FullScreen(XServer server, nint window) => (this.server, this.window) = (server, window);

    /// Call it before the window is shown, because a window manager may then put it inside a window of its own.
    public static FullScreen? Find(XServer? server)
    {
        if (server is null || XQueryTree(server.Display, server.Root, out _, out _, out var windows, out var count) == 0)
            return null;
        var ours = new ReadOnlySpan<nint>(windows, (int)count).ToArray()
            .LastOrDefault(window => server.Property(window, "_NET_WM_PID") is [var process] && process == Environment.ProcessId);
        XFree(windows);
        return ours == 0 ? null : new(server, ours);
    }

    /// False without a window manager.
    public bool IsOffered => server.Property(server.Root, "_NET_SUPPORTED").Contains(server.Atom(Filling));

    public bool IsOn => server.Property(window, States).Contains(server.Atom(Filling));

    public void Ask(bool on)
    {
        const int clientMessage = 33, numbers = 32, fromProgram = 1;
        const nint toManager = 1 << 19 | 1 << 20;
        var wish = new Event { Type = clientMessage, Window = window, Message = server.Atom(States), Format = numbers };
        (wish.Values[0], wish.Values[1], wish.Values[3]) = (on ? 1 : 0, server.Atom(Filling), fromProgram);
        XSendEvent(server.Display, server.Root, 0, toManager, &wish);
        XFlush(server.Display);
    }
}
