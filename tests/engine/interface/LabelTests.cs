/*
 * Checks how labels measure, break, fit and draw their text. Most tests build one label in an
 * InterfaceScene, change a property and read the measurements straight away, without running
 * another frame. Others look at the vertices from InterfaceDrawing or at painted pixels, where
 * canvas units are scaled by the window height over 720.
 */
namespace Salon.Engine.Tests;

public class LabelTests
{
    const string Words = "Wait for the AVATAR to place 17.50, ľúto";

    [Theory]
    [InlineData("Cinzel-Bold", 28, 720)]
    [InlineData("Montserrat-Medium", 13, 720)]
    [InlineData("Montserrat-SemiBold", 16, 1080)]
    [InlineData("Oswald-Bold", 21.5f, 777)]
    public void A_box_as_wide_as_the_measured_text_holds_it_on_one_line(string font, float size, int height)
    {
        Label label = null!;
        using var host = new InterfaceScene(
            root => label = root.Text(Words, 10, 10, 900, 40, font, size).Set(l => l.Anchor = Anchor.MiddleLeft), height * 16 / 9, height);
        var width = label.PreferredWidth;
        // The box gets exactly the measured width, so the slightest disagreement between measuring
        // and breaking would wrap the text.
        label.Rect.At(10, 10, width, 40);

        Assert.Single(label.Lines);
        Assert.Equal(width, label.Lines[0].Width, 0.01f);
        // At a height of 777 the factor is about 1.079, so the left edge at 10 units is expected
        // near pixel 10.8, give or take 2.
        var factor = height / 720f;
        var (left, right) = Extent(host);
        Assert.InRange(left, 10 * factor - 2, 10 * factor + 2);
        Assert.InRange(right, (10 + width) * factor - 2, (10 + width) * factor + 2);

        // One unit less must already wrap, which shows that the measured width has no slack.
        label.Rect.Width = width - 1;
        Assert.Equal(2, label.Lines.Count);
    }

    [Fact]
    public void Letters_just_below_the_large_size_use_the_right_part_of_the_atlas()
    {
        // Sizes on both sides of 48 must start at the same horizontal place in the atlas.
        Assert.Equal(Texels(48), Texels(47.999f));

        static float Texels(float size)
        {
            using var host = new InterfaceScene(
                root => root.Text("8", 10.4f, 10, 300, 90, "Montserrat-Bold", size).Set(l => l.Anchor = Anchor.MiddleLeft));
            return InterfaceDrawing.Draw().Items[0].Vertices[0].U;
        }
    }

    /// <summary>
    /// Finds the first inked pixel column and the one just after the last, looking only at the
    /// first 100 rows. Throws if nothing is painted there.
    /// </summary>
    static (float, float) Extent(InterfaceScene host)
    {
        var picture = TestHost.Paint();
        var inked = Enumerable.Range(0, picture.Width).Where(x => Enumerable.Range(0, 100).Any(y => picture[x, y].R > 0.2f)).ToArray();
        return (inked.First(), inked.Last() + 1);
    }

    [Fact]
    public void Each_visible_letter_is_one_quad_on_whole_pixels()
    {
        // At 1080 the scale is 1.5, which puts the left edge at 15.45 pixels, so whole vertices
        // can only come from rounding. Spaces, the line break and the tags make no quads, which
        // leaves a, b, c, d and e.
        using var host = new InterfaceScene(root => root.Text("a b\n<color=#FF0000FF>cd</color>  e", 10.3f, 10.7f, 300, 60), 1920, 1080);
        var item = InterfaceDrawing.Draw().Items[0];

        Assert.Equal(5, item.QuadCount);
        Assert.All(item.Vertices[..20], vertex => Assert.Equal((MathF.Round(vertex.X), MathF.Round(vertex.Y)), (vertex.X, vertex.Y)));
        Assert.Equal(
            [0xFFFFFFFF, 0xFFFFFFFF, 0xFF0000FF, 0xFF0000FF, 0xFFFFFFFF],
            Enumerable.Range(0, 5).Select(i => item.Vertices[i * 4].Color));
    }

    /// <summary>
    /// The last column lists the index in the source text at which each line starts, tags included:
    /// "three" is at 15 behind the bold tags. An empty line and the end after a closing line break
    /// count as lines, a word too wide for the box is split, and empty text still has one line.
    /// </summary>
    [Theory]
    [InlineData("one two three", 70, true, "0 8")]
    [InlineData("one two three", 70, false, "0")]
    [InlineData("one\ntwo", 70, true, "0 4")]
    [InlineData("one\n\ntwo\n", 70, true, "0 4 5 9")]
    [InlineData("<b>one</b> two three", 74, true, "0 15")]
    [InlineData("inseparableness", 70, true, "0 8")]
    [InlineData("", 70, true, "0")]
    public void Lines_break_between_words(string text, float width, bool wraps, string starts)
    {
        Label label = null!;
        using var host = new InterfaceScene(root => label = root.Text(text, 0, 0, width, 100).Set(l => l.Wraps = wraps));

        Assert.Equal(starts, string.Join(' ', label.Lines.Select(line => line.FirstCharacter)));
        // Tops decrease down the text, so their difference plus one line height spans all lines.
        Assert.Equal(label.Lines[0].Top - label.Lines[^1].Top + label.Lines[0].Height, label.PreferredHeight, 0.01f);
    }

    [Fact]
    public void Best_fit_takes_the_largest_size_that_fits_and_cutting_drops_lines()
    {
        Label label = null!;
        using var host = new InterfaceScene(root => label = root.Text("Some words to fit", 0, 0, 100, 60).Set(l => l.BestFit = true));
        var fitted = label.FittedSize;

        // The label was built with size 16, so best fit also enlarges.
        Assert.InRange(fitted, 17, 25);
        Assert.All(label.Lines, line => Assert.True(line.Width <= 100));
        // Forces a size just above the one that fits, so that cutting has to drop a line.
        label.BestFitMin = label.BestFitMax = fitted + 1;
        label.Cuts = true;
        Assert.True(label.PreferredHeight > 0 && label.Lines.Count * label.Lines[0].Height <= 60.1f);
    }

    [Fact]
    public void Tracking_is_added_between_letters_at_any_size()
    {
        Label label = null!;
        using var host = new InterfaceScene(root => label = root.Text("SALON", 0, 0, 400, 40).Set(l => l.Size = 10));
        var width = label.PreferredWidth;
        label.Tracking = 3;
        // Five letters have four gaps of 3 units, hence 12. Doubling the size doubles the letters
        // but not the gaps.
        Assert.Equal(width + 12, label.PreferredWidth, 0.01f);
        label.Size = 20;
        Assert.Equal(2 * width + 12, label.PreferredWidth, 0.01f);
    }

    [Fact]
    public void Rolling_digits_keep_their_positions()
    {
        Label label = null!;
        using var host = new InterfaceScene(
            root => label = root.Text("1111.11", 0, 0, 200, 40, "Cinzel-Bold", 28).Set(l => l.TabularDigits = true));
        var width = label.PreferredWidth;
        // Both texts have six digits and a point in the same place; only the digits differ.
        label.Text = "4088.40";

        Assert.Equal(width, label.PreferredWidth, 0.001f);
    }
}
