/*
 * Builds a draw list with a single textured rectangle and asks WholePicture.IsAll whether a target
 * of 16 × 9 pixels can get it as a plain copy.
 */
using Salon.Engine;
using Salon.Platform.Graphics;

namespace Salon.Platform.Tests;

public class WholePictureTests
{
    /// <summary>
    /// In the first row one texel falls on one pixel. The others differ from it in one thing: 8
    /// texels stretched over 16 pixels, a shift by one pixel, or a vertex color that is not full
    /// white.
    /// </summary>
    [Theory]
    [InlineData(16, 0, uint.MaxValue, true)]
    [InlineData(8, 0, uint.MaxValue, false)]
    [InlineData(16, 1, uint.MaxValue, false)]
    [InlineData(16, 0, 0x80FFFFFF, false)]
    public void Only_a_picture_that_is_not_scaled_moved_or_tinted_is_copied(int texels, float moved, uint color, bool isCopied)
    {
        var list = new DrawList();
        list.Add(new()
        {
            Vertices = [Corner(0, 1), Corner(0, 0), Corner(1, 0), Corner(1, 1)],
            QuadCount = 1,
            Texture = new(texels, 9, new byte[texels * 9 * 4]),
            Material = Material.Plain,
            Clip = Clip.None,
        });
        Assert.Equal(isCopied, WholePicture.IsAll(list, new(16, 9)));

        ScreenVertex Corner(float u, float v) => new() { X = 16 * u + moved, Y = 9 * v, U = u, V = v, Color = color };
    }
}
