using System.Numerics;

namespace Salon.Engine;

/// What a pointer does to a node. The same event may be handed on to another node with PointerEvents.Send.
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
    /// The node that the pointer met.
    public Node? Met { get; set; }
    public Node? Pressed { get; set; }
    public Node? Dragged { get; set; }
}
