/*
 * Turns pointer events into a flag and raises Changed only when that flag flips, so repeated
 * enters or exits go unnoticed by listeners.
 */
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Reports whether the pointer is over its node.
public sealed class HoverRelay : Component, IPointerEnter, IPointerExit
{
    public event Action<bool>? Changed;

    public bool IsHovered { get; private set; }

    public static HoverRelay Add(Node node) => node.GetOrAdd<HoverRelay>();

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (MirelTheme.HasMouse)
            Set(true);
    }

    public void OnPointerExit(PointerEvent pointer) => Set(false);

    /// <summary>
    /// A disabled node may get no exit event, so the hover is ended here.
    /// </summary>
    protected override void OnDisable() => Set(false);

    void Set(bool hovered)
    {
        if (IsHovered == hovered)
            return;
        IsHovered = hovered;
        Changed?.Invoke(hovered);
    }
}
