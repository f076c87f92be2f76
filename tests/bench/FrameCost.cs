using Salon.Engine;
using Salon.Platform;

namespace Salon.Bench;

/// Measures what a table's whole frame costs, from the clock to the picture in the window.
sealed class FrameCost : IDisposable
{
    const int Width = 1280, Height = 720, FramesASample = 15, MinSamples = 6, MaxSamples = 24, BusiestSamples = 4;

    readonly SystemWindow window = new("Bench", Width, Height);
    readonly Presenter presenter = new();
    readonly BareLoop bareLoop = new();

    public FrameCost()
    {
        presenter.PrepareMore();
        Screen.Window = new(Width, Height);
    }

    /// Game: the milliseconds that the game's thread needs for a frame's step and draw list, in the slowest sample.
    /// AgainstBareLoop: the processor time of the whole process, nearly all of it drawing, as a multiple of what a bare loop needs
    /// for the same quads and solids, in the costliest samples. Frames are sampled throughout a round.
    public (double Game, double AgainstBareLoop) OfRound(TestHost table, Func<bool> until)
    {
        var samples = new List<(double Ours, double Bare, double Game)>();
        while (samples.Count < MinSamples || samples.Count < MaxSamples && !until())
        {
            Warm(table);
            samples.Add(Sample(table));
            table.Seconds(samples.Count < MinSamples ? 0.5 : 4);
        }
        var busiest = samples.OrderByDescending(sample => sample.Ours).Take(BusiestSamples).ToList();
        return (samples.Max(sample => sample.Game), busiest.Sum(sample => sample.Ours) / busiest.Sum(sample => sample.Bare));
    }

    /// Returns the bytes of garbage that a steady frame leaves: the worst of nine frames in ten, since now and then a message
    /// arrives or a second is counted.
    public long Garbage(TestHost table)
    {
        table.Seconds(3);
        Warm(table);
        var left = new long[120];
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
        for (var drawn = 0; drawn < 3;)
        {
            if (!Show(table))
                continue;
            Swap();
            drawn++;
        }
    }

    /// Returns whether a picture was drawn: there is none while textures are being uploaded.
    public bool Show(TestHost table)
    {
        table.Step();
        return !Scenes.HasNew && presenter.Draw(InterfaceDrawing.Draw());
    }

    /// Works like the game's own window: a frame that draws nothing uploads a texture that will be needed soon.
    public bool ShowIfNew(TestHost table)
    {
        table.Step();
        return DrawIfNew();
    }

    public bool DrawIfNew()
    {
        var shown = !Scenes.HasNew && InterfaceDrawing.Draw() is var list && presenter.IsNew(list) && presenter.Draw(list);
        if (!shown)
            presenter.BringNext();
        return shown;
    }

    /// Alternates between our frames and the bare loop's, so that both draw the same motion.
    (double Ours, double Bare, double Game) Sample(TestHost table)
    {
        var (ours, bare, game) = (0.0, 0.0, 0.0);
        for (var frame = 0; frame < FramesASample; frame++)
        {
            ours += Spent(() => Show(table));
            var began = ThreadTime.Milliseconds;
            table.Step();
            var list = InterfaceDrawing.Draw();
            game += ThreadTime.Milliseconds - began;
            presenter.Upload(list, patient: true);
            bare += Spent(() =>
            {
                presenter.PrepareSolids(list);
                bareLoop.Draw(list);
            });
        }
        return (ours, bare, game / FramesASample);
    }

    double Spent(Action frame)
    {
        var before = Environment.CpuUsage.TotalTime;
        frame();
        Swap();
        return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
    }

    public void Swap() => window.Swap();

    public void Dispose() => window.Dispose();
}
