using System.Collections.Concurrent;
using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// A painted thing: its picture, and how far shade and glow reach beyond it.
public sealed record PaintedThing(Sprite Sprite, Inset Overhang);

/// Paintings as the interface shows them, as sharp as the window is large. Each is made once.
public static class Painted
{
    static readonly ConcurrentDictionary<(string, float), PaintedThing> made = new();

    /// Pixels a canvas unit, in quarters: not every step of a dragged window paints anew.
    public static float Density => MathF.Ceiling(Math.Clamp(Screen.Height / TablePlan.Height, 1, 4) * 4) / 4;

    /// The name tells the painting with all that it depends on but the density.
    public static PaintedThing Get(string name, Func<float, Painting> paint)
    {
        var density = Density;
        return made.GetOrAdd((name, density), _ =>
        {
            var painting = paint(density);
            var margin = painting.Margin;
            return new(painting.ToSprite(name), new(margin.Left, margin.Top, margin.Right, margin.Bottom));
        });
    }

    /// Shows the thing just as large as the picture's node.
    public static Picture Wear(this Picture picture, PaintedThing thing)
    {
        picture.Sprite = thing.Sprite;
        picture.Overhang = thing.Overhang;
        picture.Style = thing.Sprite.Border == default ? PictureStyle.Simple : PictureStyle.Sliced;
        return picture;
    }

    /// Gives a picture the thing's own size, and the pivot by which the thing is held.
    public static void Hold(this NodeRect rect, PaintedThing thing)
    {
        var (sprite, overhang) = (thing.Sprite, thing.Overhang);
        var size = sprite.Size - new Vector2(overhang.Left + overhang.Right, overhang.Top + overhang.Bottom);
        rect.SizeDelta = size;
        rect.Pivot = (sprite.Pivot * sprite.Size - new Vector2(overhang.Left, overhang.Bottom)) / size;
    }

    /// For large pictures: painted away from the game's thread, and hidden until they are there.
    public static void WearLater(this Picture picture, string name, Func<float, Painting> paint)
    {
        picture.Enabled = false;
        Workers.Run(() => Get(name, paint), thing =>
        {
            if (picture.Alive)
                picture.Wear(thing).Enabled = true;
        });
    }

    public static Picture AddPainted(this Node parent, string name, PaintedThing thing)
    {
        var picture = Node.WithRect(name, parent).Add<Picture>();
        picture.TakesPointer = false;
        return picture.Wear(thing);
    }
}
