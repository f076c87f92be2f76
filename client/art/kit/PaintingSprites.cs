using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Art;

public static class PaintingSprites
{
    /// The picture as the interface shows it, with its margin outside the rectangle.
    public static Sprite ToSprite(this Painting painting, string name)
    {
        var (border, margin, density) = (painting.Border, painting.Margin, painting.Density);
        var texture = new Texture(painting.Width, painting.Height, painting.Paint, name);
        return new Sprite(
            texture,
            pivot: new Vector2(painting.Pivot.X, 1 - painting.Pivot.Y),
            pixelsPerUnit: density,
            border: new Border(border.Left * density, border.Bottom * density, border.Right * density, border.Top * density),
            overhang: new Inset(margin.Left, margin.Top, margin.Right, margin.Bottom));
    }
}
