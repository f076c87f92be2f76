/*
 * Holds an on/off state that a left click or a submit flips through On, which stores it and
 * updates Mark before raising Changed.
 */
namespace Salon.Engine;

public partial class Toggle : Control, IPointerClick, ISubmit
{
    bool on;

    /// Raises Changed, also when set from code.
    public bool On { get => on; set { if (on != value) { SetQuietly(value); Changed.Invoke(value); } } }

    /// Visible while the toggle is on.
    public Graphic? Mark
    {
        get;
        set
        {
            field = value;
            // A newly assigned mark takes on the current state at once.
            ShowMark();
        }
    }

    public Signal<bool> Changed { get; } = new();

    /// <summary>
    /// Updates Mark but raises no signal, even when the value differs.
    /// </summary>
    public void SetQuietly(bool value)
    {
        on = value;
        ShowMark();
    }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == MouseButton.Left && CanInteract)
            On = !on;
    }

    public virtual void OnSubmit()
    {
        if (CanInteract)
            On = !on;
    }

    void ShowMark()
    {
        if (Mark is not null)
            Mark.Enabled = on;
    }
}
