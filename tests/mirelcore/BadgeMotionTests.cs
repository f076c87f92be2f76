/*
 * Pins the timing of the badge's animation, whose functions compute a state from a time instead of
 * advancing one. PlanBall works out the ball's whole course once, and BallAt and ImpactFlick then
 * read that plan at a given moment. The remaining tests check single curves and effects at their
 * starts, ends and in between. A changed constant in the motion therefore shows up here as a
 * changed number.
 */
using Salon.Client.Mirel.Core;

namespace Salon.MirelCore.Tests;

public class BadgeMotionTests
{
    /// <summary>
    /// Shared by the tests of the ball, which only read it; the numbers expected below hold for
    /// this argument.
    /// </summary>
    static readonly BallPlan plan = BadgeMotion.PlanBall(0.9665506482124329);

    /// <summary>
    /// The shine rows follow from a sweep that lasts 1.1: at 7.0 with a start of 6.45, 0.55/1.1 =
    /// 0.5. At 11.5 the elapsed 5.05 leaves 0.55 after one period of 4.5, so the second sweep is
    /// also half way. At 9.0 the elapsed 2.55 is past the sweep, which yields -1. A delay of 0.6
    /// moves the start to 7.05, so 7.0 is too early. The exponential's middle is 1 - 1/32 =
    /// 0.96875.
    /// </summary>
    public static TheoryData<string, double, double> Curves => new()
    {
        { "back-out before", BadgeMotion.BackOut(-2, 1.3), 0 },
        { "back-out at the start", BadgeMotion.BackOut(0, 1.3), 0 },
        { "back-out after", BadgeMotion.BackOut(3, 1.3), 1 },
        { "exponential at the start", BadgeMotion.ExpoOut(0), 0 },
        { "exponential half way", BadgeMotion.ExpoOut(0.5), 0.96875 },
        { "exponential at the end", BadgeMotion.ExpoOut(1), 1 },
        { "inverse half way", BadgeMotion.SmoothInverse(0.5), 0.5 },
        { "inverse of a smooth step", BadgeMotion.SmoothInverse(BadgeMotion.Smooth(0, 1, 0.3)), 0.3 },
        { "inverse below", BadgeMotion.SmoothInverse(-1), 0 },
        { "inverse above", BadgeMotion.SmoothInverse(2), 1 },
        { "remainder of a negative", BadgeMotion.PosMod(-370, 360), 350 },
        { "letter before its time", BadgeMotion.LetterScale(0.5, 3), 0 },
        { "letter after its pop", BadgeMotion.LetterScale(1.1, 3), 1 },
        { "rules after their growth", BadgeMotion.RuleScaleX(2, 11), 1 },
        { "no float at first", BadgeMotion.FloatY(1.42), 0 },
        { "shine before its delay", BadgeMotion.ShineU(7.0, 6.45, 0.6, 4.5), -1 },
        { "shine half way", BadgeMotion.ShineU(7.0, 6.45, 0, 4.5), 0.5 },
        { "shine between two sweeps", BadgeMotion.ShineU(9.0, 6.45, 0, 4.5), -1 },
        { "second sweep", BadgeMotion.ShineU(11.5, 6.45, 0, 4.5), 0.5 },
        { "a short period cuts the sweep", BadgeMotion.ShineU(1.05, 0, 0, 1), 0.05 / 1.1 },
        { "shine at its end", BadgeMotion.ShineEnv(1), 0 },
        { "curtain's first repeat", BadgeMotion.CurtainShineU(5.5, 4.5), 0 },
        { "glow gone", BadgeMotion.DialGlow(1.8), 0 },
        { "swing after a period", BadgeMotion.SwingDeg(7), 252 },
        { "swing half way", BadgeMotion.SwingDeg(3.5), 126 + 2 * 26.73803043943842 },
    };

    [Theory]
    [MemberData(nameof(Curves))]
    public void Curves_pass_through_their_points(string what, double actual, double expected) =>
        Assert.True(Math.Abs(actual - expected) < 1e-7, $"{what}: {actual}, not {expected}");

    [Fact]
    public void The_ball_leaves_the_track_at_the_point_that_brings_it_closest_to_its_final_position()
    {
        Assert.Equal(0.95, plan.DropH);
        Assert.Equal(1.0, plan.RideTau);
        Assert.Equal(0.4948008429403925, plan.LeaveS, 12);
        Assert.Equal(1.5972, plan.WLeave, 4);
        Assert.Equal(0.57665, plan.Tf, 5);
        Assert.Equal(0.72918, plan.FallX, 5);
        // The moment of the first impact includes the fall: 4.6 + Tf = 5.17665.
        Assert.Equal(5.17665, plan.Hit, 5);
        Assert.Equal(6, plan.Hops);
        // Each hop starts with about 0.65 of the speed before it: 2.618 × 0.65 = 1.702, then 1.106
        // and so on. Rounding to three decimals keeps the list readable.
        Assert.Equal([2.618, 1.702, 1.106, 0.719, 0.467, 0.304], plan.HopU.Select(speed => Math.Round(speed, 3)));
        Assert.Equal(6.43414, plan.Settle, 5);
        // Follows Settle by 0.02, and IntroEnd comes 1.8 after this, so both shift when the
        // bounces take longer.
        Assert.Equal(6.45414, plan.Cel, 5);
        Assert.Equal(8.25414, plan.IntroEnd, 5);
    }

    [Fact]
    public void A_taller_view_only_raises_the_start_of_the_drop()
    {
        var taller = BadgeMotion.PlanBall(1.5);
        Assert.Equal(1.75873, taller.DropH, 5);
        // Compared exactly, without a tolerance: the height of the drop must not influence the
        // later times at all.
        Assert.Equal((plan.Hit, plan.Settle, plan.LeaveS), (taller.Hit, taller.Settle, taller.LeaveS));
        // An infinite argument must not produce an infinite drop; it gives the same height as the
        // plan above.
        Assert.Equal(0.95, BadgeMotion.PlanBall(double.PositiveInfinity).DropH);
    }

    [Fact]
    public void The_ball_moves_smoothly_until_it_rests()
    {
        // Just before 2.15 there is no ball: the method returns false and sets its results to
        // zero.
        Assert.False(BadgeMotion.BallAt(plan, 2.149, out double lastX, out double lastY, out double r));
        Assert.Equal((0, 0, 0), (lastX, lastY, r));
        Assert.True(BadgeMotion.BallAt(plan, 2.15, out lastX, out lastY, out _));
        // Steps of a thousandth from the first visible moment to well after the ball has settled.
        // A break between two phases of the course would appear as a jump larger than the ball can
        // travel in one step.
        for (double t = 2.151; t < 9; t += 0.001)
        {
            Assert.True(BadgeMotion.BallAt(plan, t, out double x, out double y, out r));
            Assert.True(Math.Abs(x - lastX) + Math.Abs(y - lastY) < 0.018, $"jump at {t}");
            (lastX, lastY) = (x, y);
        }
        // The last sample must match the ball's sprite in the atlas table, so that the moving ball
        // ends exactly where the finished badge shows it.
        Assert.Equal(BadgeGeo.Ball.Cx, lastX, 4);
        Assert.Equal(BadgeGeo.Ball.Cy, lastY, 4);
        // The ball's diameter, 2r, takes up 0.875 of its sprite's width, so the division turns the
        // radius into the size of the sprite.
        Assert.Equal(BadgeGeo.Ball.Sx, 2 * r / 0.875, 4);
    }

    [Fact]
    public void Every_bounce_flashes()
    {
        // Only the first Hops entries of HopT0 are taken, and the final contact is added: 6 + 1 =
        // 7 flashes.
        var contacts = plan.HopT0.Take(plan.Hops).Append(plan.Settle);
        // Sampled a millionth after the contact, so that rounding cannot put the moment before it.
        Assert.All(contacts, contact => Assert.InRange(BadgeMotion.ImpactFlick(plan, contact + 1e-6), 0.99, 1));
        Assert.Equal(0, BadgeMotion.ImpactFlick(plan, plan.Hit - 0.01));
        Assert.Equal(0, BadgeMotion.ImpactFlick(plan, plan.Settle + 0.06));
    }

    [Fact]
    public void The_burst_is_the_same_every_time()
    {
        var sparks = BadgeMotion.Sparks();
        Assert.Equal(22, sparks.Length);
        // A second call must give equal sparks in the same order, so nothing may depend on a
        // random state that carries over.
        Assert.Equal(sparks, BadgeMotion.Sparks());
        var first = sparks[0];
        // These values pin the sequence itself; drawing the numbers in another order would change
        // them even if the burst stayed repeatable.
        Assert.Equal(0.6209, first.Th, 4);
        Assert.Equal(1.4927, first.V, 4);
        Assert.Equal(0.07025, first.Size, 5);
        Assert.Equal(0.02527, first.Delay, 5);
        Assert.Equal(4.3762, first.Spin, 4);
    }

    [Fact]
    public void Effects_that_are_over_or_have_not_begun_yield_zeros()
    {
        var spark = BadgeMotion.Sparks()[0];
        Assert.False(BadgeMotion.Ripple(0.19, 1, out double a, out double b));
        Assert.False(BadgeMotion.RimShine(4.5, out double c, out double d, out double e, out double f));
        // This spark's delay is about 0.02527, so 0.02 is before its start.
        Assert.False(BadgeMotion.SparkAt(spark, 0.02, out double g, out double h, out double i, out double j, out double k));
        Assert.False(BadgeMotion.RevealBand(1, out double l, out double m));
        Assert.False(BadgeMotion.SpinnerPose(1.15, out double n, out double o));
        // The results must be zero and not left at some intermediate value, so a caller that
        // ignores the returned false still draws nothing odd.
        Assert.All([a, b, c, d, e, f, g, h, i, j, k, l, m, n, o], value => Assert.Equal(0, value));
    }

    [Fact]
    public void The_curtains_small_wheel_pops_in()
    {
        Assert.True(BadgeMotion.SpinnerPose(0, out double scale, out double alpha));
        // The scale comes out of a calculation and is rounded before the comparison; the alpha
        // must be exactly 0.
        Assert.Equal((0.6, 0), (Math.Round(scale, 9), alpha));
        Assert.True(BadgeMotion.SpinnerPose(0.5, out scale, out alpha));
        Assert.Equal((1, 1), (scale, alpha));
    }

    [Fact]
    public void A_letter_lights_up_when_the_band_passes_it()
    {
        // SmoothInverse turns the letter's place, 0.25, into the moment at which the band reaches
        // it.
        double passes = BadgeMotion.SmoothInverse(0.25);
        BadgeMotion.WordReveal(passes, 0.25, out double light, out double glow);
        Assert.Equal((0, 0), (light, glow));
        BadgeMotion.WordReveal(passes + 0.001, 0.25, out light, out glow);
        // Just after that moment the light has barely begun to rise while the glow is already near
        // its peak; 0.6 later the light is full and the glow gone.
        Assert.InRange(light, 0.001, 0.1);
        Assert.InRange(glow, 0.24, 0.25);
        BadgeMotion.WordReveal(passes + 0.6, 0.25, out light, out glow);
        Assert.Equal((1, 0), (light, glow));
    }
}
