using System.Runtime.InteropServices;
using Salon.Engine;

namespace Salon.Platform;

/// By default, the X11 client library ends the program on any error, even if another program has just closed its window.
static unsafe partial class XErrors
{
    public static void Survive() => XSetErrorHandler(&Note);

    [UnmanagedCallersOnly]
    static int Note(nint display, nint error)
    {
        Log.Warning("The X server refused a request");
        return 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetErrorHandler(delegate* unmanaged<nint, nint, int> handler);
}
