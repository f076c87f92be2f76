using Salon.Engine;

namespace Salon.Engine.Tests;

public class InputTests
{
    class Watcher : Component
    {
        public int InFrames, InSteps;
        protected override void OnFrame() => InFrames += Input.WentDown(Key.C) ? 1 : 0;
        protected override void OnStep() => InSteps += Input.WentDown(Key.C) ? 1 : 0;
    }

    [Theory]
    [InlineData(20)]
    [InlineData(60)]
    [InlineData(144)]
    public void Each_press_is_reported_in_exactly_one_frame_and_one_step(double framesPerSecond)
    {
        Watcher watcher = null!;
        Scenes.Register("Test", () => watcher = new Node("w").Add<Watcher>());
        using var host = new TestHost("Test", framesPerSecond);
        for (var i = 0; i < 50; i++)
        {
            InputFeed.Key(Key.C, true);
            InputFeed.Key(Key.C, false);
            host.Seconds(0.05);
        }
        Assert.Equal((50, 50), (watcher.InFrames, watcher.InSteps));
    }
}
