using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Salon.Engine;

namespace Salon.Platform.Graphics;

/// Detects whether a frame differs from the last one shown, so that an idle table isn't drawn sixty times a second.
sealed class FrameMemory
{
    /// An unchanged frame is still redrawn now and then, in case the system has lost the window's content.
    const int LongestRest = 30;

    ulong last;
    int rested;

    public bool IsNew(DrawList list)
    {
        var print = Fingerprint(list);
        if (print == last && ++rested < LongestRest)
            return false;
        last = print;
        rested = 0;
        return true;
    }

    public void Forget() => rested = LongestRest;

    static ulong Fingerprint(DrawList list)
    {
        var print = Mixed(Mixed(0, (ulong)Screen.Window.X), (ulong)Screen.Window.Y);
        foreach (ref readonly var item in list.Items)
        {
            print = Mixed(
                print,
                (ulong)RuntimeHelpers.GetHashCode(item.Texture is { Alive: false } ? null : item.Texture) << 32
                    | (uint)item.Material.Version);
            print = Mixed(print, (ulong)RuntimeHelpers.GetHashCode(item.Material) << 32 | (uint)item.Clip.GetHashCode());
            foreach (var part in MemoryMarshal.Cast<ScreenVertex, ulong>(item.Vertices.AsSpan(0, item.QuadCount * 4)))
                print = Mixed(print, part);
        }
        return print;
    }

    static ulong Mixed(ulong print, ulong part)
    {
        print = (print ^ part) * 0x9E3779B97F4A7C15;
        return print ^ print >> 32;
    }
}
