/*
 * Holds every picture in Pictures.All to three rules: nearly transparent edges, identical pixels
 * on each run and thread, and premultiplied colours. Each theory gets a name and looks up the
 * painter by it.
 */
using Salon.Client.Art;

namespace Salon.Art.Tests;

public class PaintingTests
{
    public static TheoryData<string> Names => Pictures.Names;

    [Theory, MemberData(nameof(Names))]
    public void Nothing_is_cut_off_at_the_edges(string name)
    {
        foreach (var density in (float[])[1, 1.5f, 2])
        {
            var painting = Pictures.All[name](density);
            // Allows an alpha of 5 out of 255, so the faint end of a soft edge passes but a shape
            // that is cut off does not.
            Assert.True(HighestEdgeAlpha(painting) <= 5,
                $"{name} at {density}: alpha {HighestEdgeAlpha(painting)} on the outermost pixels");
        }
    }

    [Theory, MemberData(nameof(Names))]
    public void A_picture_is_the_same_each_time_on_any_thread(string name)
    {
        var first = Pictures.All[name](1).Pixels;
        var others = new byte[4][];
        // Each run writes to its own slot, so no lock is needed.
        Parallel.For(0, others.Length, i => others[i] = Pictures.All[name](1).Pixels);

        Assert.All(others, other => Assert.True(first.AsSpan().SequenceEqual(other)));
    }

    [Theory, MemberData(nameof(Names))]
    public void Colours_are_premultiplied(string name)
    {
        var pixels = Pictures.All[name](1).Pixels;

        // A premultiplied channel can't exceed its alpha: red 120 with alpha 100 would fail.
        for (var i = 0; i < pixels.Length; i += 4)
            Assert.True(Math.Max(pixels[i], Math.Max(pixels[i + 1], pixels[i + 2])) <= pixels[i + 3]);
    }

    static int HighestEdgeAlpha(Painting painting)
    {
        int Alpha(int x, int y) => painting.Pixels[(y * painting.Width + x) * 4 + 3];
        var level = Enumerable.Range(0, painting.Width).Max(x => Math.Max(Alpha(x, 0), Alpha(x, painting.Height - 1)));
        var upright = Enumerable.Range(0, painting.Height).Max(y => Math.Max(Alpha(0, y), Alpha(painting.Width - 1, y)));
        return Math.Max(level, upright);
    }
}
