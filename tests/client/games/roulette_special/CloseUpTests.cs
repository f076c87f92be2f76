/*
 * Checks the flat close-up on a hand-built picture at a slow and a fast frame rate, because a stop
 * that depends on frame length would miss the ball at one of them.
 */
using System.Numerics;
using Salon.Client.RouletteSpecial;
using Salon.Engine;

namespace Salon.Client.Tests.Games.RouletteSpecial;

public class CloseUpTests
{
    [Theory]
    [InlineData(20)]
    [InlineData(144)]
    public void The_flat_close_up_lines_its_number_up_with_the_ball(int framesPerSecond)
    {
        using var evening = Evening.At("Roulette12");
        evening.Frame = TimeSpan.FromSeconds(1.0 / framesPerSecond);
        var (wheel, ball) = (new Node("Picture"), new Node("PictureBall") { Position = Vector3.UnitY });
        // The mark starts a quarter turn away from the ball, so it can only meet the ball if the
        // panel really turns the wheel.
        var mark = new Node("37", wheel) { Position = -Vector3.UnitX };
        var panel = new Node("Panel").Add<CloseCamLineTwoD>(it =>
        {
            (it.wheelBase, it.wheel, it.wheelCentre, it.ballCentre, it.allPos) = (wheel, wheel, wheel, ball, [mark]);
            it.resultText = Node.WithRect("Figure", it.Node).Add<Label>();
        });
        evening.Frames(2);
        panel.SetNumberToStop(37);
        evening.Until(() => !panel.rotate, 2.5);
        // Pocket 37 stands for the double zero, so the label must not read 37.
        Assert.Equal("00", panel.resultText.Text);
        Assert.InRange(Vector3.Distance(mark.Position, ball.Position), 0, 0.01);
    }
}
