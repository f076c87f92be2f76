using System.Runtime.InteropServices;
using Salon.Engine;
using static Salon.Platform.Xlib;

namespace Salon.Platform;

/// Our own connection to the X server, separate from Raylib's.
sealed unsafe class XServer : IDisposable
{
    XServer(nint display) => (Display, Root) = (display, XDefaultRootWindow(display));

    public nint Display { get; }
    public nint Root { get; }

    /// Null if there is no X server.
    public static XServer? Open()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        try
        {
            var display = XOpenDisplay(null);
            if (display == 0)
                return null;
            XSetErrorHandler(&NoteError);
            return new(display);
        }
        catch (DllNotFoundException)
        {
            return null;
        }
    }

    public nint Atom(string name) => XInternAtom(Display, name, 0);

    /// A window's property that is a list of numbers or atoms; empty if it isn't set.
    public long[] Property(nint window, string name)
    {
        const int anyType = 0, most = 1024;
        var status = XGetWindowProperty(
            Display, window, Atom(name), 0, most, 0, anyType, out _, out var format, out var count, out _, out var values);
        if (status != 0 || values == null)
            return [];
        var numbers = format == 32 ? new ReadOnlySpan<long>(values, (int)count).ToArray() : [];
        XFree(values);
        return numbers;
    }

    /// By default, the library ends the program on any error, even if only a mouse was unplugged.
    [UnmanagedCallersOnly]
    static int NoteError(nint display, nint error)
    {
        Log.Warning("The X server refused a request");
        return 0;
    }

    public void Dispose() => XCloseDisplay(Display);
}
