using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Art;

public static class PaintingSprites
{
    /// The picture as the interface shows it. Where no overhang is told, its rectangle takes in the margin.
    public static Sprite ToSprite(this Painting painting, string name, Inset overhang = default)
    {
        var (border, density) = (painting.Border, painting.Density);
        var texture = new Texture(painting.Width, painting.Height, painting.Paint, name);
        return new Sprite(
            texture,
            pivot: new Vector2(painting.Pivot.X, 1 - painting.Pivot.Y),
            pixelsPerUnit: density,
            border: new Border(border.Left * density, border.Bottom * density, border.Right * density, border.Top * density))
        {
            Overhang = overhang,
        };
    }
}
