using Salon.Client.Art;

namespace Salon.Art.Gallery;

static class PosterScene
{
    public static byte[] Paint(float density, string folder)
    {
        using var page = new Tabletop(820, 220, density);
        page.Canvas.Clear(Palette.Hex(0x16151A));
        page.Put(PosterPainter.Paint(RoulettePosters.Classic, density), 140, 110);
        page.Put(PosterPainter.Paint(RoulettePosters.Timer, density), 410, 110);
        page.Put(PosterPainter.Paint(RoulettePosters.MiniTimer, density), 680, 110);
        return page.Png();
    }
}
