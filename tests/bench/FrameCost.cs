using System.Diagnostics;
using Raylib_cs;
using Salon.Engine;
using Salon.Platform;

namespace Salon.Bench;

/// What a table's frame costs: all of it, from the clock to the picture in the window.
sealed class FrameCost : IDisposable
{
    const int Width = 1280, Height = 720, Rounds = 8, FramesARound = 60;

    readonly Presenter presenter;

    public FrameCost()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.InitWindow(Width, Height, "Bench");
        presenter = new();
        presenter.PrepareMore();
        Engine.Screen.Window = new(Width, Height);
    }

    /// Processor time of the whole process, as a multiple of a bare loop's that draws the same quads.
    public double AgainstBareLoop(TestHost table)
    {
        Warm(table);
        var (ours, bare) = (TimeSpan.Zero, TimeSpan.Zero);
        for (var round = 0; round < Rounds; round++)
        {
            ours += Spent(() => Show(table));
            bare += Spent(() => BareLoop.Draw(InterfaceDrawing.Current));
        }
        return ours / bare;
    }

    /// Bytes of garbage that a steady frame leaves: the worst of nine in ten, since now and then the house speaks or a second
    /// is counted.
    public long Garbage(TestHost table)
    {
        Warm(table);
        var left = new long[Rounds * FramesARound];
        for (var frame = 0; frame < left.Length; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Show(table);
            left[frame] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        return left.Order().ElementAt(left.Length * 9 / 10);
    }

    void Warm(TestHost table)
    {
        for (var frame = 0; frame < 3 * FramesARound; frame++)
            Show(table);
    }

    /// Whether a picture was drawn: while textures are on their way, there is none.
    public bool Show(TestHost table)
    {
        table.Step();
        return Draw();
    }

    public bool Draw()
    {
        presenter.BringNext();
        return !Scenes.HasNew && presenter.Draw(InterfaceDrawing.Draw());
    }

    static TimeSpan Spent(Action frame)
    {
        using var process = Process.GetCurrentProcess();
        var before = process.TotalProcessorTime;
        for (var i = 0; i < FramesARound; i++)
        {
            frame();
            Raylib.SwapScreenBuffer();
        }
        process.Refresh();
        return process.TotalProcessorTime - before;
    }

    public void Dispose() => Raylib.CloseWindow();
}
