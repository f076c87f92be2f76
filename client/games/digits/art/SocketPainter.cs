using Salon.Client.Art;
using SkiaSharp;

namespace Salon.Client.Digits;

/// The empty place of a future result: a hollow with a hint of the enamel that will fill it.
public static class SocketPainter
{
    public static void Socket(this Enamel enamel, SKCanvas canvas, SKRect box, float cut)
    {
        using var hollow = Shapes.Cut(box, cut);
        canvas.Recess(hollow, 0.8f);
        canvas.Fill(hollow, Ink.Down(box.Top, box.Bottom, new Gradient(enamel.Bright.Faded(0.06f), enamel.Bright.Faded(0.26f))));
        canvas.FillDiamond(box.MidX, box.MidY, box.Height / 8, Palette.Gold500.Faded(0.8f));
    }
}
