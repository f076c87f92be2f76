/*
 * Sets three roulette posters in a row above two groups of the same three category emblems and
 * returns the page as PNG. The first group is painted with false, the second with true, so the two
 * looks can be compared.
 */
using Salon.Client.Art;

namespace Salon.Art.Gallery;

static class PosterScene
{
    public static byte[] Paint(float density, string folder)
    {
        using var page = new Tabletop(820, 290, density);
        page.Canvas.Clear(Palette.Hex(0x16151A));
        page.Put(PosterPainter.Paint(RoulettePosters.Classic, density), 140, 110);
        page.Put(PosterPainter.Paint(RoulettePosters.Timer, density), 410, 110);
        page.Put(PosterPainter.Paint(RoulettePosters.MiniTimer, density), 680, 110);
        page.Put(CategoryEmblem.Roulette(false, density), 40, 250);
        page.Put(CategoryEmblem.Draws(false, density), 100, 250);
        page.Put(CategoryEmblem.Others(false, density), 160, 250);
        page.Put(CategoryEmblem.Roulette(true, density), 240, 250);
        page.Put(CategoryEmblem.Draws(true, density), 300, 250);
        page.Put(CategoryEmblem.Others(true, density), 360, 250);
        return page.Png();
    }
}
