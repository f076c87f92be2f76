using System.Runtime.InteropServices;

namespace Salon.Tests.Tour;

/// Processor time of the calling thread, which doesn't depend on other programs on the machine.
static partial class ThreadTime
{
    const int OfThisThread = 3;

    [StructLayout(LayoutKind.Sequential)]
    struct TimeSpec
    {
        public nint Seconds, Nanoseconds;
    }

    public static double Milliseconds
    {
        get
        {
            _ = ReadClock(OfThisThread, out var time);
            return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int ReadClock(int clock, out TimeSpec time);
}
