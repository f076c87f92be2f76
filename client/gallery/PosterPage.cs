using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.Gallery;

/// The posters in the lobby.
public sealed class PosterPage : PaintingPage
{
    public override Color Background => Color.Hex(0x16151A);

    public override void Build(Node canvas)
    {
        Poster[] posters = [RoulettePosters.Classic, RoulettePosters.Timer, RoulettePosters.MiniTimer];
        for (var i = 0; i < posters.Length; i++)
        {
            var poster = posters[i];
            Put(canvas, $"{poster.Title} {poster.Subtitle}", density => PosterPainter.Paint(poster, density), 170 + 290 * i, 140);
        }
        foreach (var lit in (bool[])[false, true])
        {
            var x = lit ? 400 : 100;
            Put(canvas, $"roulette {lit}", density => CategoryEmblem.Roulette(lit, density), x, 640);
            Put(canvas, $"draws {lit}", density => CategoryEmblem.Draws(lit, density), x + 80, 640);
            Put(canvas, $"others {lit}", density => CategoryEmblem.Others(lit, density), x + 160, 640);
        }
    }
}
