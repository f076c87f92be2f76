using System.Numerics;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.GameKit;

/// Shows painted things on the screen. Their shadow and glow extend beyond their own size.
public static class PaintedPictures
{
    /// Returns the size in whole units, so that things of nearly the same size share a painting.
    public static SKSize PaintedSize(this NodeRect rect) => new(MathF.Round(rect.Width), MathF.Round(rect.Height));

    /// Adds a node as large as its parent.
    public static Node AddLayer(this Node parent, string name)
    {
        var layer = Node.WithRect(name, parent);
        layer.Rect!.Stretch();
        return layer;
    }

    public static void At(this NodeRect rect, SKRect place) => rect.At(place.Left, place.Top, place.Width, place.Height);

    /// Shows the thing in the size of the picture's node.
    public static Picture ShowPainted(this Picture picture, Sprite thing)
    {
        picture.Sprite = thing;
        picture.Style = thing.Border == default ? PictureStyle.Simple : PictureStyle.Sliced;
        return picture;
    }

    /// Gives a node the thing's own size and pivot.
    public static void FitTo(this NodeRect rect, Sprite thing)
    {
        var overhang = thing.Overhang;
        var size = thing.Size - new Vector2(overhang.Left + overhang.Right, overhang.Top + overhang.Bottom);
        rect.SizeDelta = size;
        rect.Pivot = (thing.Pivot * thing.Size - new Vector2(overhang.Left, overhang.Bottom)) / size;
    }

    public static Picture AddPainted(this Node parent, string name, Sprite thing)
    {
        var picture = Node.WithRect(name, parent).Add<Picture>();
        picture.TakesPointer = false;
        return picture.ShowPainted(thing);
    }
}
