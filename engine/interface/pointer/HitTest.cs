using System.Numerics;

namespace Salon.Engine;

/// Finds what is at a position on the screen.
public static class HitTest
{
    /// The front-most node there that takes the pointer, or null. The position is in pixels, y upwards.
    public static Node? At(Vector2 onScreen)
    {
        GraphicOrder.Refresh();
        return Find(onScreen);
    }

    /// The same, if everything is known to be up to date.
    internal static Node? Find(Vector2 onScreen)
    {
        var pixel = new Vector2(onScreen.X, Screen.Height - onScreen.Y);
        var entries = GraphicOrder.Entries;
        for (var i = entries.Count - 1; i >= 0; i--)
        {
            var (graphic, around) = entries[i];
            if (graphic.TakesPointer && around.TakesPointer && around.Canvas.TakesPointer && around.Clip.Contains(pixel.X, pixel.Y)
                && IsHitAt(graphic, Vector2.Transform(pixel, around.Root.FromPixels)))
                return graphic.Node;
        }
        return null;
    }

    static bool IsHitAt(Graphic graphic, Vector2 inWorld) =>
        graphic.Node.FromPlane(inWorld) is { } local && graphic.Rect.Area.Contains(local) && graphic.IsHitAt(local);
}
