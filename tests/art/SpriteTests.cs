/*
 * Checks how a Painting, whose pivot and edges count from the top, turns into a sprite, and that a
 * cached texture can supply its pixels again after an upload.
 */
using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Art.Tests;

public class SpriteTests
{
    [Fact]
    public void Sprites_measure_their_pivot_and_border_from_the_bottom()
    {
        var painting = new Painting(40, 20, new Lazy<byte[]>(new byte[40 * 20 * 4]), 2)
        {
            Border = new Edges(1, 2, 3, 4),
            Pivot = new Vector2(0.25f, 0.1f),
        };

        var sprite = painting.ToSprite("plate");

        // 40 by 20 pixels at density 2 give 20 by 10 units, while the border comes out in pixels:
        // the top edge of 2 becomes 4.
        Assert.Equal(new Vector2(20, 10), sprite.Size);
        Assert.Equal(new Vector2(0.25f, 0.9f), sprite.Pivot);
        Assert.Equal(new Border(Left: 2, Bottom: 8, Right: 6, Top: 4), sprite.Border);
    }

    [Fact]
    public void Uploaded_pixels_are_painted_again_if_somebody_reads_them()
    {
        var plate = Painted.Get(
            "test plate", density => Easel.Paint(new SKSize(40, 20), density, canvas => canvas.Clear(SKColors.Red)));
        var texture = plate.Texture;
        var pixels = texture.Pixels;

        texture.Uploaded();

        Assert.NotSame(pixels, texture.Pixels);
        Assert.Equal(pixels, texture.Pixels);
    }
}
