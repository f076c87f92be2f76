using System.Runtime.InteropServices;
using Salon.Engine;

namespace Salon.Platform;

/// Gives back what a table has used, when the player leaves it. A game that makes no garbage at rest never makes the
/// collector run, so screen-sized pictures would pile up; and the C library keeps what the graphics driver has freed.
sealed class MemorySweep
{
    const int FramesUntilFreed = 30;

    bool wasOnStage;
    int framesLeft;

    /// Once a frame, after its step.
    public void Follow()
    {
        if (Scenes.HasNew && wasOnStage && !Screen.OnStage || Game.HasLeftMuchBehind)
        {
            Game.HasLeftMuchBehind = false;
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            framesLeft = FramesUntilFreed;
        }
        wasOnStage = Screen.OnStage;
        if (framesLeft > 0 && --framesLeft == 0 && OperatingSystem.IsLinux())
            ThreadPool.QueueUserWorkItem(_ => Trim());
    }

    static unsafe void Trim()
    {
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
