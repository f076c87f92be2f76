/*
 * Checks the drawing arithmetic of ArtMath against values worked out by hand, and its two noise
 * functions by statistics. The table calls ArtMath while it is being built, so the theory only
 * compares two finished numbers and names the row that differs.
 */
using Salon.Client.Mirel.Core;

namespace Salon.MirelCore.Tests;

public class ArtMathTests
{
    /// <summary>
    /// Each row holds a name, the computed value and the expected one. The cut corner is 4/√2 =
    /// 2.828 outside, hence negative, and the middle is (5 + 5 - 4)/√2 = 4.243 inside. The point
    /// 13,4 is nearest to the segment's end at 10,0, so its distance is that of 3 and 4, which is
    /// 5. With 32 rays, 99.52,9.8 lies at about 0.098 radians, half the angle between two rays.
    /// </summary>
    public static TheoryData<string, float, float> Shapes => new()
    {
        { "edge, just outside", ArtMath.Cov(-0.5f), 0 },
        { "edge, through the pixel's middle", ArtMath.Cov(0), 0.5f },
        { "edge, just inside", ArtMath.Cov(0.5f), 1 },
        { "band, at its outer edge", ArtMath.Stroke(0, 1.5f), 0.5f },
        { "band, at its middle", ArtMath.Stroke(0.75f, 1.5f), 1 },
        { "band, at its inner edge", ArtMath.Stroke(1.5f, 1.5f), 0.5f },
        { "line, on it", ArtMath.Line(0, 1), 1 },
        { "line, half beside it", ArtMath.Line(-0.5f, 1), 0.5f },
        { "line, beside it", ArtMath.Line(1, 1), 0 },
        { "cut corner", ArtMath.Chamfer(0, 0, 10, 10, 4), -2.828427f },
        { "cut square's middle", ArtMath.Chamfer(5, 5, 10, 10, 4), 4.2426406f },
        { "segment without length", ArtMath.Segment(3, 4, 0, 0, 0, 0), 5 },
        { "beyond a segment's end", ArtMath.Segment(13, 4, 0, 0, 10, 0), 5 },
        { "angle below the axis", ArtMath.Angle(0, -1), 4.712389f },
        { "angle on the axis", ArtMath.Angle(1, 0), 0 },
        { "error function at 0", ArtMath.Erf(0), 0 },
        { "error function at 1", ArtMath.Erf(1), 0.8427007f },
        { "error function is odd", ArtMath.Erf(-0.3f) + ArtMath.Erf(0.3f), 0 },
        { "error function far out", ArtMath.Erf(9), 1 },
        { "ray at the origin", ArtMath.SunRay(0, 0, 32, 0.5f), 0.5f },
        { "on a ray", ArtMath.SunRay(100, 0, 32, 0.5f), 1 },
        { "between two rays", ArtMath.SunRay(99.52f, 9.8f, 32, 0.5f), 0 },
        { "first hash", ArtMath.Hash(0, 0, 0), 0 },
        { "scale's outline", ArtMath.Scallop(0, 23.25f, 24), 1 },
        { "scale's inner ring", ArtMath.Scallop(0, 0.62f * 24, 24), 1 },
        { "inside a scale", ArtMath.Scallop(0, 5, 24), 0 },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void A_pixel_is_covered_by_the_right_fraction_of_a_shape(string what, float actual, float expected) =>
        Assert.True(Math.Abs(actual - expected) < 1e-5f, $"{what}: {actual}, not {expected}");

    [Fact]
    public void Noise_and_hash_cover_their_whole_range()
    {
        // Four counters, one for each quarter of the range from 0 to 1. A value of 1 or more would
        // index past the end and fail the test.
        var noise = new int[4];
        var hash = new int[4];
        for (int y = 0; y < 64; y++)
        {
            for (int x = 0; x < 64; x++)
            {
                noise[(int)(ArtMath.Ign(x, y) * 4)]++;
                hash[(int)(ArtMath.Hash(x, y, 7) * 4)]++;
            }
        }
        // The 64 × 64 = 4096 samples give 1024 for an even quarter, and the limits leave room for
        // ordinary unevenness.
        Assert.All(noise.Concat(hash), count => Assert.InRange(count, 900, 1150));
    }
}
