/*
 * Declares native calls and memory layouts for talking to the X server through the display handle
 * from XOpenDisplay. Requests may wait in a buffer until XFlush, XSync or a call that needs an
 * answer sends them. Events come from XPending and XNextEvent, and generic ones also need
 * XGetEventData and XFreeEventData. A missing library shows up as a DllNotFoundException at the
 * first call into it, so libXi can be absent even where libX11 works.
 */
using System.Runtime.InteropServices;

namespace Salon.Platform;

/// Functions of the X11 client library that Raylib doesn't offer.
static unsafe partial class Xlib
{
    const string X11 = "libX11.so.6", Xi = "libXi.so.6";

    [LibraryImport(X11, StringMarshalling = StringMarshalling.Utf8)] public static partial nint XOpenDisplay(string? name);
    [LibraryImport(X11)] public static partial int XCloseDisplay(nint display);
    /// <summary>
    /// The handler applies to the whole process and so to every connection in it, not just to one
    /// display.
    /// </summary>
    [LibraryImport(X11)] public static partial nint XSetErrorHandler(delegate* unmanaged<nint, nint, int> handler);
    [LibraryImport(X11)] public static partial int XSync(nint display, int discard);
    [LibraryImport(X11)] public static partial int XFlush(nint display);
    [LibraryImport(X11)] public static partial int XFree(void* data);
    [LibraryImport(X11, StringMarshalling = StringMarshalling.Utf8)]
    public static partial int XQueryExtension(nint display, string name, out int opcode, out int firstEvent, out int firstError);

    [LibraryImport(X11)] public static partial int XPending(nint display);
    /// <summary>
    /// Blocks while the queue is empty, so XPending has to report an event first.
    /// </summary>
    [LibraryImport(X11)] public static partial int XNextEvent(nint display, Event* next);
    [LibraryImport(X11)] public static partial int XSendEvent(nint display, nint window, int propagate, nint mask, Event* sent);
    /// <summary>
    /// Returns 0 if there is no data to fetch. After any other result, Data is valid until
    /// XFreeEventData, which must follow.
    /// </summary>
    [LibraryImport(X11)] public static partial int XGetEventData(nint display, Event* next);
    [LibraryImport(X11)] public static partial void XFreeEventData(nint display, Event* next);
    [LibraryImport(Xi)] public static partial int XIQueryVersion(nint display, ref int major, ref int minor);
    [LibraryImport(Xi)] public static partial int XISelectEvents(nint display, nint window, EventMask* masks, int count);
    /// <summary>
    /// The result is the device's button count, which may exceed the length of the map, so a reader
    /// must stay below both.
    /// </summary>
    [LibraryImport(Xi)] public static partial int XGetDeviceButtonMapping(nint display, Device* device, byte* map, uint length);

    [LibraryImport(X11)] public static partial nint XDefaultRootWindow(nint display);
    [LibraryImport(X11, StringMarshalling = StringMarshalling.Utf8)]
    public static partial nint XInternAtom(nint display, string name, int onlyIfExists);
    [LibraryImport(X11)]
    public static partial int XQueryTree(nint display, nint window, out nint root, out nint parent, out nint* children, out uint count);
    /// <summary>
    /// Offset and length count units of 32 bits, yet items of format 32 arrive as C longs, 8 bytes
    /// each on 64-bit Linux. The caller frees the values with XFree.
    /// </summary>
    [LibraryImport(X11)]
    public static partial int XGetWindowProperty(nint display, nint window, nint property, nint offset, nint length, int delete, nint type,
        out nint actualType, out int format, out nint count, out nint left, out nint* values);

    [LibraryImport(X11)] public static partial int XkbGetState(nint display, uint device, KeyboardState* state);
    /// <summary>
    /// Level 0 is the key without Shift, so Latin letters arrive in lower case.
    /// </summary>
    [LibraryImport(X11)] public static partial nint XkbKeycodeToKeysym(nint display, byte code, int group, int level);

    /// The structs from here on have the library's layout on 64-bit systems.
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    public struct Event
    {
        /// <summary>
        /// XNextEvent fills in a whole event, so the struct needs its full 192 bytes although few
        /// fields are named.
        /// </summary>
        [FieldOffset(0)] public int Type;
        [FieldOffset(32)] public nint Window;
        /// <summary>
        /// Lies inside the 8 bytes of Window, as Format lies inside Data. Type decides which fields
        /// count: Kind and Data for generic events, the others for client messages.
        /// </summary>
        [FieldOffset(36)] public int Kind;
        [FieldOffset(40)] public nint Message;
        [FieldOffset(48)] public RawEvent* Data;
        [FieldOffset(48)] public int Format;
        [FieldOffset(56)] public fixed long Values[5];
    }

    [StructLayout(LayoutKind.Explicit)]
    public struct RawEvent
    {
        [FieldOffset(48)] public int Device;
        [FieldOffset(52)] public int Source;
        [FieldOffset(56)] public int Button;
    }

    public struct EventMask
    {
        public int Device, Length;
        /// <summary>
        /// One bit for each event type: type 15 is bit 7 of byte 1. Length counts bytes.
        /// </summary>
        public byte* Bits;
    }

    public struct Device
    {
        public nint Id;
        public int ClassCount;
        public void* Classes;
    }

    [StructLayout(LayoutKind.Explicit, Size = 18)]
    public struct KeyboardState
    {
        [FieldOffset(0)] public byte Group;
    }
}
