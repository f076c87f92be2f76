using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;

namespace Salon.Client.Gallery;

public sealed class DicePage : PaintingPage
{
    public override Color Background => Felts.Ruby.ToColor();

    public override void Build(Node canvas)
    {
        for (var i = 1; i <= 6; i++)
        {
            var value = i;
            Put(canvas, $"die {i}", density => DiePainter.Paint(new DiePose(value, 32 - 25 * value), 56, density), 150 + 150 * i, 190);
            Put(canvas, $"large die {i}", density => DiePainter.Paint(new DiePose(value, 20 * value), 90, density), 40 + 170 * i, 360);
            Put(canvas, $"face {i}", density => DieFacePainter.Paint(value, 44, density), 150 + 150 * i, 500);
            Put(canvas, $"small face {i}", density => DieFacePainter.Paint(value, 24, density), 150 + 150 * i, 560);
        }
    }
}
