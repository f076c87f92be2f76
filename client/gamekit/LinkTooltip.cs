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
