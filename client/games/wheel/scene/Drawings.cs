using System.Numerics;
using Salon.Client.Art;
using Salon.Client.GameKit;
using Salon.Engine;
using SkiaSharp;

namespace Salon.Client.Wheel;

/// Drawings around an origin, and points to place them on.
public static class Drawings
{
    /// The name must include everything that the drawing depends on; the box must contain all of it.
    public static Sprite Get(string name, SKRect box, Action<SKCanvas> draw) =>
        Painted.Get(name, density => Easel.PaintAround(box, density, draw));

    /// Adds a node without a size. Its position is relative to its parent's upper left corner.
    public static Node AddPoint(this Node parent, string name, SKPoint place = default)
    {
        var node = Node.WithRect(name, parent);
        node.Rect!.At(place.X, place.Y, 0, 0);
        return node;
    }

    /// Places the drawing's origin on the parent's upper left corner, which for a point is the point itself.
    public static Picture AddDrawing(this Node parent, string name, Sprite drawing)
    {
        var picture = parent.AddPainted(name, drawing);
        picture.Rect.AnchorMin = picture.Rect.AnchorMax = new(0, 1);
        picture.Rect.FitTo(drawing);
        return picture;
    }

    /// Fades the seen node in and out. Returns the node that code shows and hides for that.
    public static Node AddFading(this Node parent, string name, Node seen, double secondsIn = 0.15)
    {
        var place = parent.AddPoint(name + "Place");
        var shown = place.AddPoint(name);
        var fade = seen.Add<FadeGroup>(fade => fade.TakesPointer = false);
        place.Add<SoftSwitch>(soft =>
        {
            soft.Switch = shown;
            soft.Seen = seen;
            soft.SecondsIn = secondsIn;
            soft.Pose = share => fade.Alpha = share;
        });
        return shown;
    }

    /// For code that looks up a picture by its name.
    public static Sprite Named(this Sprite sprite, string name)
    {
        sprite.Name = name;
        return sprite;
    }

    public static void TurnClockwise(this Node node, float degrees) => node.LocalRotation = Maths.Turn(degrees, -Vector3.UnitZ);

    public static void Enlarge(this Node node, float scale) => node.LocalScale = new(scale, scale, 1);
}
