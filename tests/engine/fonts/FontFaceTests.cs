/*
 * Checks text measuring, font lookup and icon paths against outside references. GlyphRun widths
 * are held against HarfBuzzRuler, which shapes the same text with the same typeface. FontFiles and
 * IconFiles supply the data by name, and SkiaSharp measures the parsed icons.
 */
using Salon.Engine.Text;
using SkiaSharp;

namespace Salon.Engine.Tests.Fonts;

public class FontFaceTests
{
    [Theory]
    [InlineData("Cinzel-Bold", "PLACE YOUR BETS, AVATAR 17 LTY")]
    [InlineData("Montserrat-SemiBold", "Yves Tayloř: AVA To. Wij 1718, ľuďom")]
    [InlineData("Oswald-Bold", "TAVERN 14.70, LT \"Voyage\"")]
    [InlineData("Roboto-Regular", "Waiting for AT&T, Ty 4.70")]
    public void Line_widths_agree_with_a_text_shaper(string font, string text)
    {
        var face = FontFiles.Load(font);
        using var ruler = new HarfBuzzRuler(face.Typeface);

        // Size 1 makes the width come out in ems, the ruler's unit. The tolerance of 0.0005 em is
        // 0.014 pixels at size 28.
        Assert.Equal(ruler.Ems(text, tabular: false), GlyphRun.Width(face, text, 1), 0.0005f);
    }

    [Theory]
    [InlineData("Cinzel-Bold")]
    [InlineData("Montserrat-SemiBold")]
    [InlineData("Oswald-Bold")]
    [InlineData("Roboto-Regular")]
    public void Rolling_numbers_keep_their_width(string font)
    {
        var face = FontFiles.Load(font);
        // Digit 3 gives "1347.30". The ten widths must be equal to the last bit, since Distinct
        // compares floats exactly.
        var widths = Enumerable.Range(0, 10).Select(digit => GlyphRun.Width(face, $"1{digit}47.{digit}0", 28, 1, tabular: true));

        Assert.Single(widths.Distinct());
    }

    [Fact]
    public void Tabular_digits_come_from_the_font_if_it_has_them()
    {
        var face = FontFiles.Load("Montserrat-SemiBold");
        using var ruler = new HarfBuzzRuler(face.Typeface);

        Assert.Equal(ruler.Ems("11111", tabular: true), GlyphRun.Width(face, "11111", 1, tabular: true), 0.0005f);
        // A glyph other than the ordinary one shows that the font's own tabular form was chosen.
        Assert.NotEqual(face.Glyph('1'), face.Digit(1).Glyph);
    }

    [Fact]
    public void A_missing_letter_comes_from_the_next_font_in_the_same_weight()
    {
        var cinzel = FontFiles.Load("Cinzel-Bold");

        Assert.False(cinzel.Has('Ж'));
        Assert.Equal("Montserrat-Bold", cinzel.WhoDraws('Ж').Name);
        Assert.Same(cinzel, cinzel.WhoDraws('A'));
    }

    [Fact]
    public void Unknown_fonts_are_distinguished_from_installed_ones()
    {
        Assert.Null(FontFiles.TryLoad("Cinzel"));
        Assert.Null(FontFiles.TryLoad("Cinzel-Heavy"));
        Assert.Throws<FileNotFoundException>(() => FontFiles.Load("Nowhere-Bold"));
        // Loading a name twice gives one shared face, so disposing or changing it would affect
        // other users.
        Assert.Same(FontFiles.Load("Cinzel-Bold"), FontFiles.Load("Cinzel-Bold"));
    }

    [Theory]
    [InlineData("logout", 3, 3, 21, 21)]        // two paths, the second one starts relatively
    [InlineData("accessible", 5, 2, 19, 22)]    // a path and a circle
    public void Icons_are_complete(string name, float left, float top, float right, float bottom)
    {
        using var path = SKPath.ParseSvgPathData(IconFiles.PathData(name));
        var bounds = path.TightBounds;

        // TightBounds follows the curves themselves, where Bounds would also take in control
        // points lying outside them.
        Assert.Equal([left, top, right, bottom], [bounds.Left, bounds.Top, bounds.Right, bounds.Bottom], (a, b) => Math.Abs(a - b) < 0.05f);
    }
}
