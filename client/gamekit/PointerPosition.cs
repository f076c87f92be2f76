using Salon.Engine;

namespace Salon.Client.GameKit;

public static class PointerPosition
{
    /// Moves a node to the pointer's position on a canvas.
    public static void MoveToPointer(this Node node, Canvas canvas) => node.MoveTo(canvas, Input.Pointer);

    public static void MoveTo(this Node node, Canvas canvas, System.Numerics.Vector2 onScreen)
    {
        var place = canvas.ToLocal(canvas.Rect, onScreen);
        node.Position = canvas.Node.ToWorld(new(place, 0));
    }
}
