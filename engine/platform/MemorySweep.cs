using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;
using Salon.Engine;
using Salon.Engine.Audio;

namespace Salon.Platform;

/// Frees memory when the player leaves a table, and once he has sat down at one. Building a scene leaves much garbage, but a
/// game that makes none while idle never triggers the garbage collector; and the C library keeps memory that the graphics
/// driver has freed.
sealed class MemorySweep
{
    const int FramesUntilFreed = 30;
    const long Much = 16_000_000, Little = 100_000;

    static readonly TimeSpan shortRest = TimeSpan.FromSeconds(0.3), longSilence = TimeSpan.FromSeconds(5);

    bool wasOnStage, isCompact;
    int framesLeft;
    TimeSpan rest, silence;
    long allocated, allocatedBefore;

    /// Call it at the end of each frame. isUntouched: the player has done nothing. isStill: the picture hasn't changed.
    public void Follow(TimeSpan frame, bool isUntouched, bool isStill)
    {
        if (Scenes.HasNew && wasOnStage && !Screen.OnStage)
            Free();
        else if (Game.HasLeftMuchBehind)
            FreeQuickly();
        else if (IsGoodMoment(frame, isUntouched, isStill))
            FreeInTwoParts();
        wasOnStage = Screen.OnStage;
        if (framesLeft > 0 && --framesLeft == 0 && OperatingSystem.IsLinux())
            ThreadPool.QueueUserWorkItem(_ => Trim());
    }

    /// Waits until nothing moves or sounds, and no worker paints what the player will see next. At a table with ornaments that
    /// always move, a long silence has to do: whatever moves in a game can be heard.
    bool IsGoodMoment(TimeSpan frame, bool isUntouched, bool isStill)
    {
        var now = GC.GetTotalAllocatedBytes();
        var isQuiet = isUntouched && now - allocated < Little && now - allocatedBefore > Much && Speakers.Mixer.IsSilent;
        allocated = now;
        silence = isQuiet ? silence + frame : TimeSpan.Zero;
        rest = isQuiet && isStill ? rest + frame : TimeSpan.Zero;
        return rest >= shortRest || silence >= longSilence;
    }

    /// While music plays, a pause can be heard, and moving large objects takes the longest. They wait for a good moment.
    void FreeQuickly()
    {
        Collect(GCCollectionMode.Forced);
        Game.HasLeftMuchBehind = false;
        framesLeft = FramesUntilFreed;
    }

    /// Two short pauses instead of a long one: the first moves what is still used together, the second returns the rest to the system.
    void FreeInTwoParts()
    {
        if (isCompact)
        {
            Free();
            return;
        }
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        Collect(GCCollectionMode.Forced);
        isCompact = true;
    }

    void Free()
    {
        Collect(GCCollectionMode.Aggressive);
        Game.HasLeftMuchBehind = isCompact = false;
        allocatedBefore = GC.GetTotalAllocatedBytes();
        framesLeft = FramesUntilFreed;
    }

    static void Collect(GCCollectionMode mode)
    {
        var began = Stopwatch.GetTimestamp();
        GC.Collect(GC.MaxGeneration, mode, blocking: true, compacting: true);
        Log.Info($"Collected garbage in {Stopwatch.GetElapsedTime(began).TotalMilliseconds:F1} ms");
    }

    static unsafe void Trim()
    {
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
