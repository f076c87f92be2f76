using System.Runtime.InteropServices;
using Salon.Engine;

namespace Salon.Platform;

/// Counts presses of mouse buttons on X11 through a connection of its own, where none is overwritten by the release that
/// followed it. Raylib loses a click that begins and ends between two looks, as on a busy machine.
sealed unsafe partial class PressCounter : IDisposable
{
    const int AllMasterDevices = 1, RawButtonPress = 15, GenericEvent = 35;

    readonly int[] presses = new int[3];
    readonly nint display;

    PressCounter(nint display) => this.display = display;

    /// None where there is no such system.
    public static PressCounter? Open()
    {
        if (!OperatingSystem.IsLinux())
            return null;
        try
        {
            var display = XOpenDisplay(0);
            if (display == 0)
                return null;
            int major = 2, minor = 2;
            XIQueryVersion(display, ref major, ref minor);
            var bits = stackalloc byte[4];
            bits[RawButtonPress / 8] = 1 << RawButtonPress % 8;
            var mask = new EventMask { Device = AllMasterDevices, Length = 4, Bits = bits };
            XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
            XFlush(display);
            return new(display);
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            return null;
        }
    }

    /// Since the start, in whatever window.
    public int this[MouseButton button] => presses[(int)button];

    public void Look()
    {
        var next = new Event();
        while (XPending(display) > 0)
        {
            XNextEvent(display, &next);
            if (next.Type != GenericEvent || XGetEventData(display, &next) == 0)
                continue;
            if (next.Kind == RawButtonPress && ButtonOf(next.Data->Button) is { } button)
                presses[(int)button]++;
            XFreeEventData(display, &next);
        }
    }

    /// Waits until the server has sent everybody what was counted so far.
    public void Settle() => XSync(display, 0);

    static MouseButton? ButtonOf(int number) => number switch
    {
        1 => MouseButton.Left,
        2 => MouseButton.Middle,
        3 => MouseButton.Right,
        _ => null,
    };

    public void Dispose() => XCloseDisplay(display);

    [StructLayout(LayoutKind.Sequential)]
    struct EventMask
    {
        public int Device, Length;
        public byte* Bits;
    }

    /// As the library lays them out on 64-bit systems.
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public RawEvent* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    struct RawEvent
    {
        [FieldOffset(56)] public int Button;
    }

    [LibraryImport("libX11.so.6")] private static partial nint XOpenDisplay(nint name);
    [LibraryImport("libX11.so.6")] private static partial nint XDefaultRootWindow(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XSync(nint display, int discard);
    [LibraryImport("libX11.so.6")] private static partial int XPending(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XFlush(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XNextEvent(nint display, Event* next);
    [LibraryImport("libX11.so.6")] private static partial int XGetEventData(nint display, Event* next);
    [LibraryImport("libX11.so.6")] private static partial void XFreeEventData(nint display, Event* next);
    [LibraryImport("libX11.so.6")] private static partial int XCloseDisplay(nint display);
    [LibraryImport("libXi.so.6")] private static partial int XIQueryVersion(nint display, ref int major, ref int minor);
    [LibraryImport("libXi.so.6")] private static partial int XISelectEvents(nint display, nint window, EventMask* masks, int count);
}
