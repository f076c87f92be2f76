using System.Runtime.InteropServices;
using Salon.Engine;

namespace Salon.Platform;

/// Frees memory when the player leaves a table. A game that makes no garbage while idle never triggers the garbage
/// collector, so screen-sized pictures would pile up; and the C library keeps memory that the graphics driver has freed.
sealed class MemorySweep
{
    const int FramesUntilFreed = 30;

    bool wasOnStage;
    int framesLeft;

    /// Call it once a frame, after Game.Step.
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
