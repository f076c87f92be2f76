/*
 * Paints a tab together with its two links as one sliced painting. The links are drawn first so
 * that the plate covers their lower ends; the plate is a Panel, or the gold of ButtonPainter for
 * an offer.
 */
using SkiaSharp;

namespace Salon.Client.Art;

/// A tab of the menu, hanging on two gold links.
public static class TabPainter
{
    const float LinkInset = 18, LinkRise = 9;

    static readonly Edges room = Light.Room(7, 8);

    static readonly Gradient link = new((0, Palette.Gold700), (0.5f, Palette.Gold100), (1, Palette.Gold500));

    public static Painting Paint(SKSize size, ButtonState state, float density)
    {
        var plate = state == ButtonState.Hovered
            ? new Panel(8, 7) { Gloss = 1.5f, Edge = 1, Wash = 0.14f }
            : new Panel(8, 7) { Edge = 0.75f, Gloss = state == ButtonState.Pressed ? 0.35f : 1, Sunken = state == ButtonState.Pressed };
        // The side slices are 18 + 6 = 24 wide and so contain the links, which keep their width
        // and their distance from the sides when the middle is stretched.
        return Easel.PaintSliced(size, room, new Edges(LinkInset + 6, 12, LinkInset + 6, 12), density, canvas =>
        {
            DrawLink(canvas, LinkInset);
            DrawLink(canvas, size.Width - LinkInset);
            if (state == ButtonState.Offer)
                ButtonPainter.DrawGold(canvas, SKRect.Create(size), ButtonState.Idle, 8);
            else
                plate.Draw(canvas, SKRect.Create(size));
        });
    }

    static void DrawLink(SKCanvas canvas, float x)
    {
        // The shadow, one unit to the right, goes first so that the gold lies over it.
        canvas.StrokeLine(x + 1, -LinkRise + 1, x + 1, 2, Palette.Black(0.5f), 2.4f);
        canvas.StrokeLine(x, -LinkRise, x, 2, Ink.Down(-LinkRise, 2, link), 2);
    }
}
