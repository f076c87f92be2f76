namespace Salon.Engine;

public enum Transition { None, Color, Sprite }
public enum ControlState { Normal, Hovered, Pressed, Selected, Disabled }

/// Tints of a control's graphic in each state.
public record struct ControlColors(
    Color Normal, Color Hovered, Color Pressed, Color Selected, Color Disabled, float Multiplier = 1, float FadeSeconds = 0.1f)
{
    public static readonly ControlColors Default = new(
        Color.White, Color.Hex(0xF5F5F5), Color.Hex(0xC8C8C8), Color.Hex(0xF5F5F5), Color.Hex(0xC8C8C8, 0.5f));

    public readonly Color Of(ControlState state)
    {
        var color = state switch
        {
            ControlState.Hovered => Hovered,
            ControlState.Pressed => Pressed,
            ControlState.Selected => Selected,
            ControlState.Disabled => Disabled,
            _ => Normal,
        };
        return new(color.R * Multiplier, color.G * Multiplier, color.B * Multiplier, color.A * Multiplier);
    }
}

/// How a control shows its state on a graphic.
public abstract partial class Control
{
    Transition transition = Transition.Color;
    ControlColors colors = ControlColors.Default;
    [NotCopied] Tween? fade;

    public Transition Transition
    {
        get => transition;
        set
        {
            if (transition == value)
                return;
            RemoveLook();
            transition = value;
            Show(atOnce: true);
        }
    }

    public ControlColors Colors { get => colors; set { colors = value; Show(atOnce: false); } }
    public Sprite? HoveredSprite { get; set { field = value; Show(atOnce: true); } }
    public Sprite? PressedSprite { get; set { field = value; Show(atOnce: true); } }
    public Sprite? SelectedSprite { get; set { field = value; Show(atOnce: true); } }
    public Sprite? DisabledSprite { get; set { field = value; Show(atOnce: true); } }

    /// The graphic that shows its state; by default the one on its node.
    public Graphic? Target
    {
        get => field.IfAlive() ?? Node.Get<Graphic>();
        set { RemoveLook(); field = value; Show(atOnce: true); }
    }

    void Show(bool atOnce)
    {
        if (Node is null || Scenes.IsBuilding || !Running || Target is not { } target)
            return;
        if (transition == Transition.Color)
            Fade(target, colors.Of(State), atOnce ? 0 : colors.FadeSeconds);
        else if (transition == Transition.Sprite && target is Picture picture)
            picture.StateSprite = State switch
            {
                ControlState.Hovered => HoveredSprite,
                ControlState.Pressed => PressedSprite,
                ControlState.Selected => SelectedSprite ?? HoveredSprite,
                ControlState.Disabled => DisabledSprite,
                _ => null,
            };
    }

    void Fade(Graphic target, Color to, float seconds)
    {
        fade?.Kill();
        fade = null;
        if (seconds <= 0 || !Game.Playing)
            target.DrawnTint = to;
        else if (target.DrawnTint != to)
            fade = Tweens.To(null, () => target.DrawnTint, tint => target.DrawnTint = tint, to, seconds).Eased(Ease.Linear).RealTime();
    }

    /// Removes from the graphic what the current transition has applied to it.
    void RemoveLook()
    {
        if (Node is null || Scenes.IsBuilding || Target is not { } target)
            return;
        fade?.Kill();
        if (transition == Transition.Color)
            target.DrawnTint = Color.White;
        else if (transition == Transition.Sprite && target is Picture picture)
            picture.StateSprite = null;
    }
}
