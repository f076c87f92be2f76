/*
 * Checks that plates can be stretched as sliced sprites instead of being painted anew for each
 * size. OnScreen shows a painting in a small scene and returns its colours; the test does this for
 * a narrow plate stretched to 200 and for one painted at 200, then compares the two.
 */
using Salon.Client.Art;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Art.Tests;

public class SlicedPictureTests
{
    /// <summary>
    /// A margin on every side, so that whatever a plate draws beyond its rectangle is compared too.
    /// </summary>
    const int Room = 40;

    static readonly Dictionary<string, Func<SKSize, Painting>> plates = new()
    {
        ["button"] = size => ButtonPainter.Paint(size, ButtonState.Idle, 1),
        ["offer"] = size => ButtonPainter.Paint(size, ButtonState.Offer, 1),
        ["tab"] = size => TabPainter.Paint(size, ButtonState.Hovered, 1),
        ["alert"] = size => AlertPainter.Paint(size, 1),
        ["window"] = size => WindowPainter.Paint(size, 1),
    };

    public static TheoryData<string> Names => [.. plates.Keys];

    [Theory, MemberData(nameof(Names))]
    public void A_stretched_picture_looks_like_one_painted_at_that_size(string name)
    {
        var wide = new SKSize(200, 90);
        // The height is 90 in both, so this tests stretching in width alone.
        var stretched = OnScreen(plates[name](new SKSize(120, 90)), wide);
        var painted = OnScreen(plates[name](wide), wide);

        var differences = stretched.Zip(painted, (a, b) => MathF.Abs(a - b) * 255).ToArray();
        Assert.InRange(differences.Average(), 0, 1.5);
        // The screen has 280 * 170 pixels of three values, 142,800 in all, so fewer than 714 may
        // differ by more than 48.
        Assert.True(differences.Count(difference => difference > 48) < differences.Length / 200);
        // Two empty screens would match perfectly; this makes sure that something was drawn.
        Assert.True(painted.Distinct().Count() > 100);
    }

    /// Returns red, green and blue of all pixels in and around the picture.
    static float[] OnScreen(Painting painting, SKSize size)
    {
        Scenes.Register("Plate", () =>
        {
            var canvas = Node.WithRect("Canvas");
            canvas.Add<CanvasScaler>();
            canvas.Add<Canvas>();
            var ground = Node.WithRect("Ground", canvas);
            ground.Rect!.Stretch();
            ground.Add<Picture>().Color = Color.Hex(0x2E8B57);
            var plate = Node.WithRect("Plate", canvas);
            plate.Rect!.At(Room, Room, size.Width, size.Height);
            plate.Add<Picture>(picture => (picture.Sprite, picture.Style) = (painting.ToSprite("plate"), PictureStyle.Sliced));
        });
        using var host = new TestHost("Plate");
        host.Step();
        var screen = TestHost.Paint();
        var pixels = from y in Enumerable.Range(0, (int)size.Height + 2 * Room)
                     from x in Enumerable.Range(0, (int)size.Width + 2 * Room)
                     select screen[x, y];
        // The query runs here, while the host still exists, and row by row, so both calls give
        // their values in the same order.
        return [.. pixels.SelectMany(pixel => (float[])[pixel.R, pixel.G, pixel.B])];
    }
}
