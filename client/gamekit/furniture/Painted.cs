using System.Collections.Concurrent;
using System.Numerics;
using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// Paintings as the interface shows them, as sharp as the window is large. Each is made once.
public static class Painted
{
    sealed class Entry(Func<float, Painting> paint, string name)
    {
        float density = Density;

        public Sprite Sprite { get; } = Make(paint, name);

        public void FitWindow()
        {
            if (density == Density)
                return;
            density = Density;
            Sprite.Become(Make(paint, name));
        }

        static Sprite Make(Func<float, Painting> paint, string name)
        {
            var painting = paint(Density);
            var margin = painting.Margin;
            return painting.ToSprite(name, new(margin.Left, margin.Top, margin.Right, margin.Bottom));
        }
    }

    static readonly ConcurrentDictionary<string, Lazy<Entry>> made = new();

    /// Pixels a canvas unit, in quarters: not every step of a dragged window paints anew.
    public static float Density => MathF.Ceiling(Math.Clamp(Screen.Height / TablePlan.Height, 1, 4) * 4) / 4;

    /// The name tells the painting with all that it depends on but the density.
    public static Sprite Get(string name, Func<float, Painting> paint)
    {
        var entry = made.GetOrAdd(name, _ => new(() => new(paint, name))).Value;
        entry.FitWindow();
        return entry.Sprite;
    }

    /// The window has another size: paints all anew that isn't as sharp as it could be.
    public static void FitWindow()
    {
        foreach (var entry in made.Values)
            entry.Value.FitWindow();
    }

    /// Shows the thing just as large as the picture's node.
    public static Picture Wear(this Picture picture, Sprite thing)
    {
        picture.Sprite = thing;
        picture.Style = thing.Border == default ? PictureStyle.Simple : PictureStyle.Sliced;
        return picture;
    }

    /// Gives a picture the thing's own size, and the pivot by which the thing is held.
    public static void Hold(this NodeRect rect, Sprite thing)
    {
        var overhang = thing.Overhang;
        var size = thing.Size - new Vector2(overhang.Left + overhang.Right, overhang.Top + overhang.Bottom);
        rect.SizeDelta = size;
        rect.Pivot = (thing.Pivot * thing.Size - new Vector2(overhang.Left, overhang.Bottom)) / size;
    }

    /// For large pictures that others needn't wait for: hidden until a worker has painted them.
    public static void WearLater(this Picture picture, string name, Func<float, Painting> paint)
    {
        picture.Wear(Get(name, paint));
        if (Workers.Inline)
            return;
        picture.Enabled = false;
        Workers.Run(() => picture.Texture!.Pixels, _ =>
        {
            if (picture.Alive)
                picture.Enabled = true;
        });
    }

    public static Picture AddPainted(this Node parent, string name, Sprite thing)
    {
        var picture = Node.WithRect(name, parent).Add<Picture>();
        picture.TakesPointer = false;
        return picture.Wear(thing);
    }
}
