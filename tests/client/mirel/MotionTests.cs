/*
 * Checks the components that animate by themselves: the swinging wheel, the spinner, steady
 * rotation and the breathing live marks. The scene's clock is advanced by exact steps or seconds,
 * and the angle or alpha is compared with what that time should give. The lite tier is switched on
 * in between to see which motions stop.
 */
using System.Numerics;
using Salon.Client.Mirel;
using Salon.Engine;

namespace Salon.Client.Tests.Mirel;

public class MotionTests
{
    /// <summary>
    /// Reads the angle from where the X axis ends up, counted anticlockwise from 0 to 360. A
    /// clockwise turn of 7 therefore reads 353.
    /// </summary>
    static float Degrees(Node node)
    {
        var right = Vector3.Transform(Vector3.UnitX, node.LocalRotation);
        float degrees = MathF.Atan2(right.Y, right.X) * 180 / MathF.PI;
        return degrees < 0 ? degrees + 360 : degrees;
    }

    [Fact]
    public void A_swing_turns_clockwise_until_the_lite_tier_stops_it()
    {
        using var scene = new KitScene();
        var node = MirelWidgets.Rect("Wheel", scene.Root).Node;
        node.Add<MirelSwing>();
        scene.Step();
        scene.Seconds(3.5);
        Assert.Equal(360 - 179.48f, Degrees(node), 1f);
        scene.Seconds(3.5);
        Assert.Equal(108, Degrees(node), 2f);
        MirelLiteTier.Demote("test");
        scene.Seconds(1);
        // The wheel stops where it is and does not spring back to its starting angle.
        Assert.Equal(108, Degrees(node), 2f);
    }

    [Fact]
    public void Spinner_and_rotation_turn_by_their_speed()
    {
        using var scene = new KitScene();
        var spinner = MirelSpinner.Create(scene.Root, 22, Color.White).Node;
        var rotating = MirelWidgets.Rect("Rotating", scene.Root).Node;
        rotating.Add<MirelRotate>().DegreesPerSecond = 60;
        MirelLiteTier.Hold(true);
        scene.Step();
        // Under a hold the decorative rotation stands still, but the spinner goes on, as it shows
        // that work is in progress. It turns 7 degrees clockwise per frame.
        Assert.Equal((353, 0), (MathF.Round(Degrees(spinner), 2), Degrees(rotating)));
        MirelLiteTier.Hold(false);
        scene.Step();
        // At 60 degrees per second and 60 frames, one frame adds 1 degree, anticlockwise. The time
        // spent on hold is not made up.
        Assert.Equal((346, 1), (MathF.Round(Degrees(spinner), 2), MathF.Round(Degrees(rotating), 2)));
    }

    [Fact]
    public void All_live_marks_breathe_together()
    {
        using var scene = new KitScene();
        var dot = MirelWidgets.Img("Dot", scene.Root, null, Color.White);
        var live = dot.Node.Add<MirelLiveDot>();
        foreach (var (time, value) in ((double, float)[])[(0.45, 0.5f), (0.9, 1), (1.8, 0)])
        {
            // The times are absolute, and the scene has already run a little, so only the
            // remainder is waited for.
            scene.Seconds(time - Time.RealNow);
            Assert.Equal(value, MirelLiveClock.Value, 0.03f);
            Assert.Equal(0.35f + 0.65f * value, dot.DrawnAlpha, 0.03f);
        }
        live.Enabled = false;
        // The clock is at its lowest here, which would mean 0.35; switching the component off must
        // give back full opacity.
        Assert.Equal(1, dot.DrawnAlpha);
    }
}
