/*
 * Sets a fixed larger scale on enter and scale 1 on exit, so repeated calls don't add up and a
 * scale set elsewhere is lost.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.GameKit.Pointers;

public sealed class OnMouseHover : Component
{
    public Picture icon = null!;

    public void PointerEnter() => icon.Node.LocalScale = new Vector3(1.3f);
    public void PointerExit() => icon.Node.LocalScale = Vector3.One;
}

public sealed class MouseOver : Component
{
    public void PointerEnter() => Node.LocalScale = new(1.2f, 1.2f, 0);
    public void PointerExit() => Node.LocalScale = new(1, 1, 0);
    /// <summary>
    /// Shrinks the node although the pointer may still be over it; the next PointerEnter enlarges
    /// it again.
    /// </summary>
    public void PointerClick() => PointerExit();
}
