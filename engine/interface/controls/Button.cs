namespace Salon.Engine;

/// Clicked with the pointer, or with Enter or Space while selected.
public partial class Button : Control, IPointerClick, ISubmit
{
    public Signal Clicked { get; } = new();

    /// Clicks it from code, if it is enabled.
    public void Press()
    {
        if (CanInteract)
            Clicked.Invoke();
    }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left)
            Press();
    }

    public virtual void OnSubmit()
    {
        if (!CanInteract)
            return;
        Flash();
        Press();
    }
}
