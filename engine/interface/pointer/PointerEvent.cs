using System.Numerics;

namespace Salon.Engine;

/// A pointer event. It can be passed on to another node with PointerEvents.Send.
public sealed class PointerEvent
{
    public MouseButton Button { get; init; }
    /// In pixels of the screen, y upwards.
    public Vector2 Position { get; set; }
    public Vector2 PressPosition { get; set; }
    public Vector2 Scroll { get; set; }
    public int Clicks { get; set; }
    public bool Dragging { get; set; }
    public bool IsTouch { get; init; }
    /// The node that the pointer hit.
    public Node? Met { get; set; }
    public Node? Pressed { get; set; }
    public Node? Dragged { get; set; }
}
