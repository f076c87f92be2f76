using Salon.Engine;

namespace Salon.Client.GameKit;

/// Shows a tooltip beside the pointer while it is over the node.
public class LinkTooltip : Component, IPointerEnter, IPointerExit
{
    public Node m_tooltip = null!;
    public Canvas parentCanvas = null!;

    public void OnPointerEnter(PointerEvent pointer) => m_tooltip.Active = true;

    public void OnPointerExit(PointerEvent pointer) => m_tooltip.Active = false;

    protected override void OnStart() => m_tooltip.Active = false;

    protected override void OnFrame()
    {
        if (m_tooltip.Active)
            m_tooltip.MoveToPointer(parentCanvas);
    }
}

public static class PointerPlace
{
    /// Puts a node where the pointer is on a canvas.
    public static void MoveToPointer(this Node node, Canvas canvas) => node.MoveTo(canvas, Input.Pointer);

    public static void MoveTo(this Node node, Canvas canvas, System.Numerics.Vector2 onScreen)
    {
        var place = canvas.ToLocal(canvas.Rect, onScreen);
        node.Position = canvas.Node.ToWorld(new(place, 0));
    }
}
