using Salon.Client.Art;
using Salon.Engine;

namespace Salon.Client.GameKit;

/// The visible part of a button whose own node is invisible: its plate, its words, and how they react to the pointer.
public sealed class ButtonFace : Component
{
    const float HoverSeconds = 0.12f, DownSeconds = 0.06f, UpSeconds = 0.14f;
    const float Lift = 1, Sink = 1.2f, PressedScale = 0.97f;

    static readonly Color onGold = Palette.TextOnGold.ToColor(), lit = Palette.Gold50.ToColor(), pressed = Palette.Gold300.ToColor();

    [NotCopied] readonly List<(Graphic Graphic, Color Ink)> marks = [];
    Picture plate = null!, light = null!;
    Func<ButtonState, Sprite> paint = null!;
    ButtonState shown, shownLight;
    float hover, press;

    public Control Control { get; private set; } = null!;

    /// The state in which a button shines now and then to attract the player: as if hovered, or all in gold.
    public ButtonState Shine { get; set; } = ButtonState.Hovered;

    /// True if the plate is always gold: the words then keep their colour.
    public bool IsGold { get; set; }

    /// While this returns true, the button looks disabled, but it can still be clicked, so that the table can explain why.
    public Func<bool> IsDimmed { get; set; } = () => false;

    /// The opacity of the shine, 0 to 1.
    public float Shining { get; set; }

    /// Set by code that moves the whole face.
    public float Scale { get; set; } = 1;

    /// Returns the face of any button, given the node that code shows and hides.
    public static ButtonFace Of(Node button) => RailButton.Of(button)?.Face ?? button.GetInChildren<ButtonFace>()!;

    internal static ButtonFace Add(Node parent, Control control, Func<ButtonState, Sprite> paint)
    {
        var node = Node.WithRect("Face", parent);
        node.Rect!.Stretch();
        return node.Add<ButtonFace>(face =>
        {
            (face.Control, face.paint) = (control, paint);
            face.plate = AddPlate("Plate");
            face.light = AddPlate("Light");
            face.light.DrawnAlpha = 0;
        });

        Picture AddPlate(string name)
        {
            var plate = Node.WithRect(name, node);
            plate.Rect!.Stretch();
            return plate.Add<Picture>(picture => picture.TakesPointer = false);
        }
    }

    /// Adds words or an icon, which take the colour that fits the plate's state.
    internal void AddMark(Graphic graphic) => marks.Add((graphic, graphic.Color));

    /// By now the button has its size.
    protected override void OnCreate()
    {
        plate.ShowPainted(paint(shown = ButtonState.Idle));
        light.ShowPainted(paint(shownLight = ButtonState.Hovered));
    }

    protected override void OnLateFrame()
    {
        var state = IsDimmed() ? ControlState.Disabled : Control.State;
        var isPressed = state == ControlState.Pressed;
        var isHovered = isPressed || state is ControlState.Hovered or ControlState.Selected;
        hover = Maths.MoveTowards(hover, isHovered ? 1 : 0, Time.Delta / HoverSeconds);
        press = Maths.MoveTowards(press, isPressed ? 1 : 0, Time.Delta / (isPressed ? DownSeconds : UpSeconds));
        UpdateLook(state);
        Move(isPressed ? press : 1 - Ease.OutBack.At(1 - press));
    }

    void UpdateLook(ControlState state)
    {
        Show(plate, ref shown, state switch
        {
            ControlState.Pressed => ButtonState.Pressed,
            ControlState.Disabled => ButtonState.Disabled,
            _ => ButtonState.Idle,
        });
        Show(light, ref shownLight, Shining > 0 ? Shine : ButtonState.Hovered);
        light.DrawnAlpha = state is ControlState.Pressed or ControlState.Disabled ? 0 : Math.Max(hover, Shining);
        var turnsGold = shownLight == ButtonState.Offer;
        foreach (var (graphic, ink) in marks)
            graphic.Color = state switch
            {
                // Without its gold, the plate is as dark as any other.
                ControlState.Disabled => (IsGold ? Words.ButtonInk : ink).WithAlpha(0.45f),
                _ when IsGold => ink,
                ControlState.Pressed => pressed,
                _ when turnsGold => light.DrawnAlpha > 0.5f ? onGold : ink,
                _ => Color.Lerp(ink, lit, light.DrawnAlpha),
            };
    }

    void Show(Picture picture, ref ButtonState current, ButtonState state)
    {
        if (current == state)
            return;
        current = state;
        picture.ShowPainted(paint(state));
    }

    void Move(float pushed)
    {
        var scale = Scale * (1 - (1 - PressedScale) * pushed);
        Node.LocalScale = new(scale, scale, 1);
        Rect.AnchoredPosition = new(0, Lift * hover * (1 - pushed) - Sink * pushed);
    }
}
