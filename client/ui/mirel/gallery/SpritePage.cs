/*
 * Sets out the sprites of one density in rows, from left to right, starting a new row when one is
 * full. The abstract page does all the work; its subclasses only choose the density, which selects
 * the catalogue and completes the page's name.
 */
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Every sprite of the catalogue at one texel per screen pixel, to check for soft edges.
public abstract class SpritePage : KitPage
{
    protected abstract int Density { get; }

    public override string Name => "Sprites at density " + Density;

    protected override void Build(NodeRect page)
    {
        var pieces = new List<Piece>();
        MirelArt.Catalogue(pieces, Density);
        // One screen pixel in canvas units. At a ScreenScale of 2 it is 0.5, so a piece 100 texels
        // wide takes 50 units.
        float pixel = 1 / MirelArt.ScreenScale;
        float x = 30;
        float y = 64;
        float row = 0;
        foreach (var piece in pieces)
        {
            var size = Size(piece.W * pixel, piece.H * pixel);
            // At x = 1200 a piece 60 wide would end at 1260, so it moves to x = 30, 8 below the
            // tallest piece of the finished row.
            if (x + size.X > 1250)
            {
                x = 30;
                y += row + 8;
                row = 0;
            }
            var picture = MirelWidgets.Img(piece.Name, page, MirelArt.Standalone(piece), Color.White);
            picture.Style = PictureStyle.Simple;
            picture.Rect.At(x, y, size.X, size.Y);
            x += size.X + 8;
            row = Math.Max(row, size.Y);
        }
    }
}

public sealed class SpriteOnePage : SpritePage
{
    protected override int Density => 1;
}

public sealed class SpriteTwoPage : SpritePage
{
    protected override int Density => 2;
}

public sealed class SpriteThreePage : SpritePage
{
    protected override int Density => 3;
}
