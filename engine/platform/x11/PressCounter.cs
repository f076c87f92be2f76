using Salon.Engine;
using static Salon.Platform.Xlib;

namespace Salon.Platform;

/// Counts presses of mouse buttons on X11. Raylib misses a click that begins and ends between two polls, which happens on a
/// busy machine.
sealed unsafe class PressCounter
{
    const int AllMasterDevices = 1, RawButtonPress = 15, GenericEvent = 35;

    readonly int[] presses = new int[3];
    readonly XServer server;

    PressCounter(XServer server) => this.server = server;

    public static PressCounter? Open(XServer? server)
    {
        if (server is null)
            return null;
        try
        {
            int major = 2, minor = 2;
            XIQueryVersion(server.Display, ref major, ref minor);
            var bits = stackalloc byte[4];
            bits[RawButtonPress / 8] = 1 << RawButtonPress % 8;
            var mask = new EventMask { Device = AllMasterDevices, Length = 4, Bits = bits };
            XISelectEvents(server.Display, server.Root, &mask, 1);
            XFlush(server.Display);
            return new(server);
        }
        catch (DllNotFoundException)
        {
            return null;
        }
    }

    /// Presses since the start, in any window.
    public int this[MouseButton button] => presses[(int)button];

    public void Look()
    {
        var next = new Event();
        while (XPending(server.Display) > 0)
        {
            XNextEvent(server.Display, &next);
            if (next.Type != GenericEvent || XGetEventData(server.Display, &next) == 0)
                continue;
            if (next.Kind == RawButtonPress && ButtonOf(*next.Data) is { } button)
                presses[(int)button]++;
            XFreeEventData(server.Display, &next);
        }
    }

    /// Waits until the server has sent all clients everything that has been counted so far.
    public void Settle() => XSync(server.Display, 0);

    /// Converts the physical button to its function in the player's settings: first those of the mouse itself, then those of
    /// the pointer that all mice share.
    MouseButton? ButtonOf(RawEvent press) => Mapped(press.Device, Mapped(press.Source, press.Button)) switch
    {
        1 => MouseButton.Left,
        2 => MouseButton.Middle,
        3 => MouseButton.Right,
        _ => null,
    };

    int Mapped(int device, int button)
    {
        const int most = 32;
        var map = stackalloc byte[most];
        var asked = new Device { Id = device };
        var known = XGetDeviceButtonMapping(server.Display, &asked, map, most);
        return button >= 1 && button <= Math.Min(known, most) ? map[button - 1] : button;
    }
}
