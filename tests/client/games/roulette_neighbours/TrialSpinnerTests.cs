/*
 * Drives the trial wheel's spinner with hand-built nodes instead of a full table, from the free
 * turn of the base circle to the moment when the chosen number meets the ball and the base stops.
 */
using System.Numerics;
using Salon.Client.RouletteNeighbours;
using Salon.Engine;

namespace Salon.Client.Tests.Games.RouletteNeighbours;

public class TrialSpinnerTests
{
    [Theory]
    [InlineData(1, 0)]
    [InlineData(-1, 0)]
    public void The_spinner_brings_its_number_to_the_ball_and_stops_the_base(float x, float y)
    {
        using var evening = Evening.At("RouletteNeighbours");
        var (wheel, ball) = (new Node("Trial"), new Node("TrialBall") { Position = Vector3.UnitY });
        var number = new Node("0", wheel) { Position = new(x, y, 0) };
        var circle = new Node("TrialBase").Add<Rotate>();
        var spinner = wheel.Add<NERBallManager>(it =>
            (it.wheelCentre, it.ball, it.baseCircle, it.childObjects) = (wheel, ball, circle, [number]));
        evening.Frames(2);
        circle.innerCircleSpeed = 90;
        spinner.StartRotating();
        evening.Seconds(1);
        // At a speed of 90, one second is a quarter turn, which carries the up vector to X = 1;
        // the lower bound of 0.95 forgives about 18 degrees.
        Assert.InRange(Vector3.Transform(Vector3.UnitY, circle.Node.Rotation).X, 0.95, 1.01);
        spinner.StartRoutine(spinner.CheckFinalRotation(5));
        evening.Until(() => !circle.rotateBaseCircle, 20);
        Assert.InRange(Vector3.Distance(number.Position, ball.Position), 0, 0.01);
    }
}
