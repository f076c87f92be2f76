/*
 * Checks how often a key press is seen by frames and by steps, which run at different rates. A
 * Watcher, created by the registered scene, counts both while the TestHost feeds keys and lets
 * time pass.
 */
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
            // Down and up arrive before the next frame, so the press must be reported although the
            // key is already released.
            InputFeed.Key(Key.C, true);
            InputFeed.Key(Key.C, false);
            // This is one frame at 20 frames per second and about seven at 144.
            host.Seconds(0.05);
        }
        Assert.Equal((50, 50), (watcher.InFrames, watcher.InSteps));
    }

    [Fact]
    public void A_letter_or_digit_with_Control_Alt_or_Command_is_not_pressed()
    {
        Watcher watcher = null!;
        Scenes.Register("Test", () => watcher = new Node("w").Add<Watcher>());
        using var host = new TestHost("Test");
        foreach (var modifier in (Key[])[Key.Control, Key.Alt, Key.Command])
        {
            host.Press(Key.C, modifier);
            host.WhileFrozen(() => host.Press(Key.C, modifier));
        }
        host.Seconds(0.1);
        Assert.Equal((0, 0), (watcher.InFrames, watcher.InSteps));
        // Shift does not suppress the letter, and the count of 1 shows that the zeros above aren't
        // due to a deaf watcher.
        host.Press(Key.C, Key.Shift);
        host.Seconds(0.1);
        Assert.Equal((1, 1), (watcher.InFrames, watcher.InSteps));
    }
}
