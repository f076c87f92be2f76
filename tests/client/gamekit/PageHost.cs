using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Tests.GameKit;

/// A gallery page, or any few nodes, played without a window. It ends with no error in the log.
public sealed class PageHost : TestHost
{
    public PageHost(GalleryPage page, double framesPerSecond = 60) : this(page.Build, page.Name, framesPerSecond)
    {
    }

    public PageHost(Action<Node> build, string scene = "Page", double framesPerSecond = 60) : base(null, framesPerSecond)
    {
        Scenes.Register(scene, () =>
        {
            var canvas = Node.WithRect("Canvas");
            canvas.Add<CanvasScaler>();
            canvas.Add<Canvas>();
            build(canvas);
        });
        Open(scene);
        Frames(2);
    }

    public static bool Logged(string text) => Log.Recent.Any(line => line.Text == text);

    /// Two fingers move apart by so many pixels.
    public void Spread(float by)
    {
        foreach (var phase in (TouchPhase[])[TouchPhase.Began, TouchPhase.Moved, TouchPhase.Ended])
        {
            InputFeed.Touch(0, phase, new(400, 300));
            InputFeed.Touch(1, phase, new(600 + (phase == TouchPhase.Began ? 0 : by), 300));
            Step();
        }
        Step();
    }

    public void Swipe(Vector2 eachFrame, int frames)
    {
        for (var i = 0; i <= frames; i++)
        {
            InputFeed.Touch(0, i == 0 ? TouchPhase.Began : i < frames ? TouchPhase.Moved : TouchPhase.Ended, eachFrame * i);
            Step();
        }
        Step();
    }

    public override void Dispose()
    {
        var errors = Log.Recent.Where(line => line.Level == LogLevel.Error).ToList();
        base.Dispose();
        Assert.Empty(errors);
    }
}
