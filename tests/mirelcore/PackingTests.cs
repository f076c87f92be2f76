/*
 * Checks ArtMath.Pack, which fills the caller's x and y arrays in the order of the input and
 * reports the area it used. Small cases pin the exact placement, and a larger random one checks
 * only that the result is valid.
 */
using Salon.Client.Mirel.Core;

namespace Salon.MirelCore.Tests;

public class PackingTests
{
    /// <summary>
    /// The sizes are 10×10, 20×10 and 10×20. The third goes first to 0,0, then the wider of the two
    /// low ones, then the first. In a bin of 25 the 20 does not fit beside the 10, so it moves up
    /// to 0,20.
    /// </summary>
    [Theory]
    [InlineData(30, "10,10 10,0 0,0", 30, 20)]
    [InlineData(25, "0,30 0,20 0,0", 20, 40)]
    public void The_tallest_rectangles_are_placed_first_and_as_low_and_left_as_possible(int bin, string places, int usedW, int usedH)
    {
        int[] x = new int[3];
        int[] y = new int[3];
        Assert.True(ArtMath.Pack([10, 20, 10], [10, 10, 20], bin, x, y, out int w, out int h));
        Assert.Equal(places, string.Join(' ', x.Zip(y, (a, b) => $"{a},{b}")));
        Assert.Equal((usedW, usedH), (w, h));
    }

    [Fact]
    public void Empty_input_needs_no_room_and_too_wide_rectangles_are_refused()
    {
        Assert.True(ArtMath.Pack([], [], 10, [], [], out int w, out int h));
        Assert.Equal((0, 0), (w, h));
        Assert.False(ArtMath.Pack([11], [1], 10, new int[1], new int[1], out _, out _));
    }

    [Fact]
    public void Rectangles_never_overlap_and_stay_in_the_bin()
    {
        // A fixed seed gives the same sixty rectangles in each run.
        var random = new Random(5);
        int[] w = [.. Enumerable.Range(0, 60).Select(_ => random.Next(1, 60))];
        int[] h = [.. Enumerable.Range(0, 60).Select(_ => random.Next(1, 60))];
        int[] x = new int[60];
        int[] y = new int[60];
        Assert.True(ArtMath.Pack(w, h, 200, x, y, out int usedW, out int usedH));
        // Sized by the reported area, so a rectangle that reaches beyond it fails with an index
        // error, and one that overlaps another finds its pixel taken.
        var taken = new bool[usedW, usedH];
        for (int i = 0; i < 60; i++)
        {
            for (int px = x[i]; px < x[i] + w[i]; px++)
            {
                for (int py = y[i]; py < y[i] + h[i]; py++)
                {
                    Assert.False(taken[px, py]);
                    taken[px, py] = true;
                }
            }
        }
    }
}
