/*
 * Checks a lobby poster's crop by sampling points just inside and outside the part that should
 * show, and telling them apart by how colourful they are.
 */
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Art.Tests;

public class LobbyPictureTests
{
    [Fact]
    public void The_picture_on_a_poster_fills_exactly_the_part_that_tiles_show()
    {
        LobbyPictures.RegisterPoster("poster", RoulettePosters.Timer);
        var poster = Resources.Load<Sprite>("poster")!;

        Assert.Equal(new(250, 200), poster.Size);
        // Felt inside each upper corner and wood inside each lower one, lacquer outside; positions from the lower left.
        Assert.All([(70, 180), (180, 180), (78, 72), (170, 72)], place => Assert.True(IsColoured(poster, place.Item1, place.Item2)));
        Assert.All([(46, 120), (202, 120), (100, 54)], place => Assert.False(IsColoured(poster, place.Item1, place.Item2)));
    }

    static bool IsColoured(Sprite sprite, int x, int y)
    {
        var texture = sprite.Texture;
        // Rows are stored from the top but y counts from the bottom, so it is flipped; a pixel
        // takes four bytes.
        var at = ((texture.Height - 1 - y) * texture.Width + x) * 4;
        var pixel = texture.Pixels.AsSpan(at, 3).ToArray();
        // Grey has equal channels, so a wide spread means colour.
        return pixel.Max() - pixel.Min() > 25;
    }
}
