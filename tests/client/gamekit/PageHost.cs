/*
 * Hosts a page or a few nodes on a scaled canvas and feeds them touches frame by frame. The
 * constructors register a scene, open it and run two frames, so a test starts with the page
 * already built. Disposal turns logged errors into a failed test.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Tests.GameKit;

/// Plays a gallery page, or any few nodes, without a window. Fails at the end if an error was logged.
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

    /// Moves two fingers apart by that many pixels.
    public void Spread(float by)
    {
        // Each phase gets its own step, so that the page sees the fingers land, part and lift in
        // separate frames.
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
        // With three frames the finger lands at zero, moves to one and two times the offset, and
        // lifts at three times. It needs at least one frame, or the finger is never lifted.
        for (var i = 0; i <= frames; i++)
        {
            InputFeed.Touch(0, i == 0 ? TouchPhase.Began : i < frames ? TouchPhase.Moved : TouchPhase.Ended, eachFrame * i);
            Step();
        }
        Step();
    }

    public override void Dispose()
    {
        // The errors are copied before the host shuts down and asserted afterwards, so a failure
        // does not prevent the cleanup.
        var errors = Log.Recent.Where(line => line.Level == LogLevel.Error).ToList();
        base.Dispose();
        Assert.Empty(errors);
    }
}
