namespace Salon.Engine;

/// Clicked by pointer, or by Enter and Space while selected.
public partial class Button : Control, IPointerClick, ISubmit
{
    public Signal Clicked { get; } = new();

    /// As if clicked, if it can be.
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
