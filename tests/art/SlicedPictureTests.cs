using Salon.Art.Gallery;
using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Art.Tests;

public class SlicedPictureTests
{
    static readonly Dictionary<string, Func<SKSize, Painting>> plates = new()
    {
        ["button"] = size => ButtonPainter.Paint(size, ButtonState.Idle, 2),
        ["offer"] = size => ButtonPainter.Paint(size, ButtonState.Offer, 2),
        ["tab"] = size => TabPainter.Paint(size, ButtonState.Hovered, 2),
        ["alert"] = size => AlertPainter.Paint(size, 2),
        ["window"] = size => WindowPainter.Paint(size, 2),
    };

    public static TheoryData<string> Names => [.. plates.Keys];

    [Theory, MemberData(nameof(Names))]
    public void A_stretched_picture_looks_like_one_painted_at_that_size(string name)
    {
        var wide = new SKSize(200, 90);
        var stretched = OnTable(plates[name](new SKSize(120, 90)), wide);
        var painted = OnTable(plates[name](wide), wide);

        var differences = stretched.Zip(painted, (a, b) => Math.Abs(a - b)).ToArray();
        Assert.InRange(differences.Average(), 0, 1.5);
        Assert.True(differences.Count(difference => difference > 48) < differences.Length / 200);
    }

    static byte[] OnTable(Painting painting, SKSize size)
    {
        using var table = new Tabletop(size.Width + 80, size.Height + 80, 2);
        table.Canvas.Clear(SKColors.SeaGreen);
        table.Stretch(painting, SKRect.Create(40, 40, size.Width, size.Height));
        using var bitmap = SKBitmap.Decode(table.Png());
        return bitmap.Bytes;
    }
}
