using System.Numerics;

namespace Salon.Engine;

public enum Transition { None, Color, Sprite }
public enum ControlState { Normal, Hovered, Pressed, Selected, Disabled }

/// Tints of a control's picture by its state.
public record struct ControlColors(Color Normal, Color Hovered, Color Pressed, Color Selected, Color Disabled, float Multiplier = 1, float FadeSeconds = 0.1f)
{
    public static readonly ControlColors Default = new(
        Color.White, Color.Hex(0xF5F5F5), Color.Hex(0xC8C8C8), Color.Hex(0xF5F5F5), Color.Hex(0xC8C8C8, 0.5f));
}

/// Where the arrow keys and Tab lead. Automatic: the nearest control in that direction.
public sealed class Navigation
{
    public bool Automatic { get; set; } = true;
    public Control? Up { get; set; }
    public Control? Down { get; set; }
    public Control? Left { get; set; }
    public Control? Right { get; set; }
}

/// What can be hovered, pressed, selected and switched off.
public abstract partial class Control : Component
{
    bool interactable = true;

    public bool Interactable { get => interactable; set { if (interactable != value) { interactable = value; StateChanged(); } } }

    /// Its own switch and those of all fade groups around it.
    public bool CanInteract => interactable && Running && FadeGroup.Interacts(Node);

    public Transition Transition { get; set; } = Transition.Color;
    public ControlColors Colors { get; set; } = ControlColors.Default;
    public Sprite? HoveredSprite { get; set; }
    public Sprite? PressedSprite { get; set; }
    public Sprite? SelectedSprite { get; set; }
    public Sprite? DisabledSprite { get; set; }
    /// The graphic that shows its state; by default the one on its node.
    public Graphic? Target { get; set; }
    public Navigation Navigation { get; } = new();
    public ControlState State { get; private set; }
}

/// Clicked by pointer, or by Enter and Space while selected.
public partial class Button : Control
{
    public Signal Clicked { get; } = new();

    /// As if clicked, if it can be.
    public void Press()
    {
        if (CanInteract)
            Clicked.Invoke();
    }
}

public partial class Toggle : Control
{
    bool on;

    /// Telling listeners, also when set by code.
    public bool On { get => on; set { if (on != value) { SetQuietly(value); Changed.Invoke(value); } } }
    /// Shown while on.
    public Graphic? Mark { get; set; }
    public Signal<bool> Changed { get; } = new();

    public void SetQuietly(bool value)
    {
        on = value;
        if (Mark is not null)
            Mark.Enabled = value;
    }
}
