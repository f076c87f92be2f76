using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Art.Tests;

public class LetteringTests
{
    const int Size = 600;

    [Theory]
    [InlineData(TextStyle.Display, 12)]
    [InlineData(TextStyle.Display, 36)]
    [InlineData(TextStyle.Strong, 12)]
    [InlineData(TextStyle.Extra, 36)]
    public void A_line_is_drawn_as_wide_as_it_is_measured(string font, float size)
    {
        var style = new TextStyle(font, size, 2);
        var alone = Drawn("H", style, Align.Left);
        var line = Drawn("HAVATAR H", style, Align.Left);

        // The first and the last H are the same letter, so the distance between them is every advance but the last one.
        Assert.Equal(style.Width("HAVATAR H") - style.Width("H"), line.Right - alone.Right, 1.01f);
    }

    [Theory]
    [InlineData(TextStyle.Display, 12)]
    [InlineData(TextStyle.DisplayBlack, 23)]
    [InlineData(TextStyle.Strong, 16)]
    [InlineData(TextStyle.Extra, 36)]
    public void Capitals_are_centred_vertically(string font, float size)
    {
        var ink = Drawn("HH", new TextStyle(font, size), Align.Center);

        Assert.Equal(Size / 2, ink.MidX, 1f);
        Assert.Equal(Size / 2, ink.MidY, 1f);
    }

    [Fact]
    public void Letters_missing_from_a_font_are_drawn_with_another()
    {
        var style = new TextStyle(TextStyle.Display, 30);

        Assert.InRange(Drawn("Жуков", style, Align.Left).Width, style.Width("Жуков") * 0.9f, style.Width("Жуков"));
    }

    /// Returns the box around all ink, in a picture whose centre is the line's position.
    static SKRectI Drawn(string text, TextStyle style, Align align)
    {
        var painting = Easel.Paint(
            new SKSize(Size, Size), 1, canvas => canvas.Text(text, Size / 2, Size / 2, style, SKColors.White, align));
        var inked = Enumerable.Range(0, Size * Size).Where(i => painting.Pixels[i * 4 + 3] > 100).ToArray();
        return new SKRectI(inked.Min(i => i % Size), inked[0] / Size, inked.Max(i => i % Size) + 1, inked[^1] / Size + 1);
    }
}
