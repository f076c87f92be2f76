/*
 * Tracks hovering and pressing on a node and scales Target to match. A pointer press shrinks it
 * through ScaleTo and a release springs it back, each reported through Pressed. Hover has its own
 * flag and event, and an end is only handled if a start was recorded. Disabling the component
 * drops both states and restores the scale without an animation.
 */
using System.Numerics;
using Salon.Engine;

namespace Salon.Client.Mirel;

/// Shrinks a control slightly while it is pressed. It springs back on release.
public sealed class MirelPress : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp
{
    Tween? scaling;

    public event Action<bool>? Hover;
    public event Action<bool>? Pressed;

    /// The node to scale; its own by default.
    public Node? Target { get; set; }
    public float PressedScale { get; set; } = 0.97f;
    public float PressTime { get; set; } = 0.08f;
    public float ReleaseTime { get; set; } = 0.16f;
    public Control? Selectable { get; set; }
    public bool IsHovered { get; private set; }
    public bool IsPressed { get; private set; }

    /// <summary>
    /// Without a Selectable the control counts as interactable.
    /// </summary>
    public bool Interactable => Selectable?.CanInteract ?? true;

    public static MirelPress Add(Node node, Control? selectable, float pressedScale)
    {
        // A second Add on the same node reconfigures the existing component.
        var press = node.GetOrAdd<MirelPress>();
        press.Selectable = selectable;
        press.PressedScale = pressedScale;
        return press;
    }

    public void ScaleTo(float scale, float time, Ease ease)
    {
        // Stops the running tween first; a quick release would otherwise leave two tweens
        // competing for the same scale.
        scaling?.Kill();
        var target = Target ?? Node;
        var size = new Vector3(scale, scale, 1);
        // If tweening isn't possible, the final scale is set at once.
        if (MirelFx.CanTween)
            scaling = target.ScaleTo(size, time).Eased(ease).RealTime();
        else
            target.LocalScale = size;
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (!MirelTheme.HasMouse || IsHovered)
            return;
        IsHovered = true;
        Hover?.Invoke(true);
    }

    public void OnPointerExit(PointerEvent pointer) => EndHover();

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Button != MouseButton.Left || !Interactable)
            return;
        IsPressed = true;
        ScaleTo(PressedScale, PressTime, Ease.OutQuad);
        Pressed?.Invoke(true);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        // Only IsPressed is checked, not Interactable, so a control disabled during the press
        // still returns to full size.
        if (!IsPressed)
            return;
        IsPressed = false;
        ScaleTo(1, ReleaseTime, Ease.OutBack);
        Pressed?.Invoke(false);
    }

    protected override void OnDisable()
    {
        // The tween has to stop before the scale is reset, or it could overwrite it.
        scaling?.Kill();
        (Target ?? Node).LocalScale = Vector3.One;
        EndHover();
        IsPressed = false;
    }

    void EndHover()
    {
        if (!IsHovered)
            return;
        IsHovered = false;
        Hover?.Invoke(false);
    }
}
